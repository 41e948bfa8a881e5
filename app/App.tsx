import { Application } from '@yav/core';
import { app_config } from './app_config';
import { version } from './package.json';

const MODULES: [] = [];

export function App() {
  return (
    <Application
      modules={MODULES}
      mainMenu="auth_menu_user"
      version={version}
      configuration={app_config}
    />
  );
}
