export type { StoredRecord } from './database/Database.ts';
export type { Fault } from './http/Faults.ts';
export type { LoggedRequest } from './http/RequestLog.ts';
export { modules } from './modules/modules.ts';
export type { ServerSettings } from './ServerSettings.ts';
export { StandInControl } from './StandInControl.ts';
export {
  type StandInOptions,
  type StandInServer,
  startStandInServer,
} from './startStandInServer.ts';
export type { ServerModule } from './suite/ServerModule.ts';
