import type { ServerModule } from '../suite/ServerModule.ts';
import { base } from './base/index.ts';
import { crm } from './crm/index.ts';
import { helpdesk } from './helpdesk/index.ts';
import { hr } from './hr/index.ts';
import { intervention } from './intervention/index.ts';
import { manufacturing } from './manufacturing/index.ts';
import { project } from './project/index.ts';
import { quality } from './quality/index.ts';
import { sale } from './sale/index.ts';
import { stock } from './stock/index.ts';

/** In this order: a module may refer to the records of those before it, and widen them. */
export const modules: ServerModule[] = [
  base,
  stock,
  manufacturing,
  crm,
  sale,
  project,
  hr,
  intervention,
  helpdesk,
  quality,
];
