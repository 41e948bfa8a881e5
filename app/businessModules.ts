import type { Module } from '@yav/core';
import { CrmModule } from '@yav/crm';
import { HelpDeskModule } from '@yav/helpdesk';
import { HrModule } from '@yav/hr';
import { InterventionModule } from '@yav/intervention';
import { ManufacturingModule } from '@yav/manufacturing';
import { ProjectModule } from '@yav/project';
import { QualityModule } from '@yav/quality';
import { SaleModule } from '@yav/sale';
import { StockModule } from '@yav/stock';

export const businessModules: Module[] = [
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
