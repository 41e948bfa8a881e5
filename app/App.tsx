import { Application } from '@yav/core';
import { app_config } from './app_config';
import { version } from './package.json';

const loadModules = async () => (await import('./businessModules')).businessModules;

export function App() {
  return (
    <Application
      modules={loadModules}
      mainMenu="auth_menu_user"
      version={version}
      configuration={app_config}
    />
  );
}
