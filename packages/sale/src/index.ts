export { SaleModule } from './saleModule';
