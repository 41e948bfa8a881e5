import { getModelId, type ModuleTool, type ScreenContext } from '@yav/core';
import { addProductToActiveCart } from './cart/cartSlice';
import { inTurn } from './cart/changeActiveCart';
import { isCartHidden } from './isCartHidden';
import { MODEL } from './models/MODEL';

/** Of the one product that the screen shows. */
function getProductId(screenContext?: ScreenContext): number | null {
  const id = getModelId(screenContext, MODEL.Product);
  return typeof id === 'number' ? id : null;
}

/** The quick actions: they show where the server manages carts. */
export const catalogTools: ModuleTool[] = [
  {
    key: 'sale_addProductToCart',
    title: 'Sale_AddProductToCart',
    iconName: 'cart-plus',
    hideIf: ({ storeState, screenContext }) =>
      isCartHidden(storeState.appConfig) || getProductId(screenContext) === null,
    onPress: ({ dispatch, storeState, screenContext }) => {
      const productId = getProductId(screenContext);
      if (productId === null) return;
      const { userId } = storeState.auth;
      return dispatch(inTurn(addProductToActiveCart({ userId, productId, qty: 1 })));
    },
  },
  {
    key: 'sale_accessActiveCart',
    title: 'Sale_AccessCart',
    iconName: 'basket2-fill',
    hideIf: ({ storeState }) => isCartHidden(storeState.appConfig),
    onPress: ({ navigation }) => navigation.navigate('ActiveCartScreen'),
  },
];
