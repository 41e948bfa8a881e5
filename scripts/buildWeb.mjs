import { join } from 'node:path';
import { exportApp } from './exportApp.mjs';
import { root } from './shell.mjs';

/** Where the browser build lies. */
export const WEB_ROOT = join(root, 'app/dist/web');

export const buildWeb = () => exportApp('web', 'index.html');
