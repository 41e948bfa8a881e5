export { CrmModule } from './crmModule';
