import { Application, type Module } from '@yav/core';
import { CrmModule } from '@yav/crm';
import { HelpDeskModule } from '@yav/helpdesk';
import { HrModule } from '@yav/hr';
import { InterventionModule } from '@yav/intervention';
import { ManufacturingModule } from '@yav/manufacturing';
import { ProjectModule } from '@yav/project';
import { QualityModule } from '@yav/quality';
import { SaleModule } from '@yav/sale';
import { StockModule } from '@yav/stock';
import { app_config } from './app_config';
import { version } from './package.json';

const getModules = (): Module[] => [
  StockModule,
  ManufacturingModule,
  CrmModule,
  HelpDeskModule,
  HrModule,
  QualityModule,
  InterventionModule,
  SaleModule,
  ProjectModule,
];

export function App() {
  return (
    <Application
      modules={getModules}
      mainMenu="auth_menu_user"
      version={version}
      configuration={app_config}
    />
  );
}
