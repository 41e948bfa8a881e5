import type { ModuleTool } from '@yav/core';
import { isCartHidden } from './isCartHidden';

/** The quick actions: they show where the server manages carts. */
export const catalogTools: ModuleTool[] = [
  {
    key: 'sale_accessActiveCart',
    title: 'Sale_AccessCart',
    iconName: 'basket2-fill',
    hideIf: ({ storeState }) => isCartHidden(storeState.appConfig),
    onPress: ({ navigation }) => navigation.navigate('ActiveCartScreen'),
  },
];
