import { buildWeb, WEB_ROOT } from './buildWeb.mjs';
import { install } from './install.mjs';
import { start } from './shell.mjs';

const port = process.env.PORT ?? 8080;

await install();
await buildWeb();
start(`node tools/stand-in-server/src/main.ts --port ${port} --web "${WEB_ROOT}"`);
