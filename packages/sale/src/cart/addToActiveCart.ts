import { addCartLine } from './cartLineSlice';
import { changeActiveCart } from './changeActiveCart';

export const addToActiveCart = (line: { productId: number; qty: number }) =>
  changeActiveCart((cart) =>
    addCartLine({ cartId: cart?.id, cartVersion: cart?.version, ...line }),
  );
