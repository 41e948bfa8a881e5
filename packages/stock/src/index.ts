export { StockModule } from './stockModule';
