export { InterventionModule } from './interventionModule';
