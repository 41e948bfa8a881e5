/*
 * Declares the manufacturing screens three times over: the parameters each one takes, a lazily
 * loaded component, and the entry that registers it with a title and options. The screen's name
 * links the three, so a new or renamed screen has to be changed in each, and in the package's
 * index where it is exported. Most parameters carry either a whole manufacturing order or just an
 * id, and callers have to pass the form that the screen declares.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockProductRecord, TrackingNumberRecord } from '@yav/stock';
import type { ManufOrderRecord } from './orders/ManufOrderRecord';
import type { ProdProductLine } from './products/ProdProductLine';

/**
 * The whole record travels with the navigation, so these screens get the order as it was when they
 * were opened.
 */
type OfOrder = { manufOrder: ManufOrderRecord };

/** Without a line they add a product, which is given then. */
type ProductDetails = {
  /**
   * Needed both for an existing line and for a new one, as it tells which order the line belongs
   * to. It is an id, unlike the manufOrder record that the selection screens take.
   */
  manufOrderId: number;
  product?: StockProductRecord;
  trackingNumber?: TrackingNumberRecord;
};

/**
 * Merges these entries into the ScreenParams interface of the core package. This exists for the
 * type checker alone and leaves nothing at run time, so registering a screen still takes an entry
 * in ManufacturingScreens.
 */
declare module '@yav/core' {
  interface ScreenParams {
    /**
     * Undefined means that the screen is opened without parameters.
     */
    ManufacturingOrderListScreen: undefined;
    /**
     * The key is manufacturingOrderId here but manufOrderId on the product screens; the two are
     * not interchangeable.
     */
    ManufacturingOrderDetailsScreen: { manufacturingOrderId: number };
    ManufacturingOrderListSaleOrderScreen: OfOrder;
    ManufacturingOrderOperationListScreen: OfOrder;
    ManufacturingOrderListProductionOrderScreen: OfOrder;
    ConsumedProductListScreen: OfOrder;
    /**
     * For example, manufOrderId 7 with a consumedProdProduct opens that line, while manufOrderId 7
     * with a product, and perhaps a trackingNumber, prepares a new one.
     */
    ConsumedProductDetailsScreen: ProductDetails & { consumedProdProduct?: ProdProductLine };
    ConsumedProductSelectProductScreen: OfOrder;
    /**
     * The parameters grow along the selection: the product screen needs only the order, this one
     * also the chosen product, and the details screen accepts the product together with its
     * tracking number.
     */
    ConsumedProductSelectTrackingScreen: OfOrder & { product: StockProductRecord };
    ChildrenManufOrderListScreen: OfOrder;
    ProducedProductListScreen: OfOrder;
    /**
     * Same shape as for a consumed product except for the key of the line, so a line has to be
     * passed under the name that fits its screen.
     */
    ProducedProductDetailsScreen: ProductDetails & { producedProdProduct?: ProdProductLine };
    ProducedProductSelectProductScreen: OfOrder;
    ProducedProductSelectTrackingScreen: OfOrder & { product: StockProductRecord };
    WasteProductListScreen: OfOrder;
    /** A waste product, or the product of a new one. */
    WasteProductDetailsScreen: {
      /**
       * Waste is identified by wasteProductId, where consumed and produced products pass the line
       * itself. There is no tracking number among these parameters.
       */
      manufOrderId: number;
      wasteProductId?: number;
      product?: StockProductRecord;
    };
    WasteProductSelectProductScreen: OfOrder;
    OperationOrderListScreen: undefined;
    OperationOrderDetailsScreen: { operationOrderId: number };
    /**
     * Null is accepted beside a missing value, so a caller can hand over an optional link's id
     * without checking it first.
     */
    ProductionFileScreen: { prodProcessLineId?: number | null };
    OperationOrderPlanningScreen: undefined;
    /** `type` is one of `ProductIndicator.type`. */
    ProductManufacturingIndicatorDetails: { type: number; productId: number };
  }
}

/**
 * The dynamic import runs only when lazyScreen calls the function, so declaring a screen does not
 * load its code. The string repeats the screen's name and has to follow when the component is
 * renamed, as here and in the declarations below.
 */
export const ManufacturingOrderListScreen = lazyScreen(
  () => import('./orders/ManufacturingOrderListScreen'),
  'ManufacturingOrderListScreen',
);
export const ManufacturingOrderDetailsScreen = lazyScreen(
  () => import('./orderDetails/ManufacturingOrderDetailsScreen'),
  'ManufacturingOrderDetailsScreen',
);
export const ManufacturingOrderListSaleOrderScreen = lazyScreen(
  () => import('./orders/ManufacturingOrderListSaleOrderScreen'),
  'ManufacturingOrderListSaleOrderScreen',
);
/**
 * Lists the operations of the one order passed to it, unlike OperationOrderListScreen, which takes
 * no order.
 */
export const ManufacturingOrderOperationListScreen = lazyScreen(
  () => import('./operations/ManufacturingOrderOperationListScreen'),
  'ManufacturingOrderOperationListScreen',
);
export const ManufacturingOrderListProductionOrderScreen = lazyScreen(
  () => import('./orders/ManufacturingOrderListProductionOrderScreen'),
  'ManufacturingOrderListProductionOrderScreen',
);
export const ConsumedProductListScreen = lazyScreen(
  () => import('./products/ConsumedProductListScreen'),
  'ConsumedProductListScreen',
);
export const ConsumedProductDetailsScreen = lazyScreen(
  () => import('./products/ConsumedProductDetailsScreen'),
  'ConsumedProductDetailsScreen',
);
/**
 * Choosing a product comes before the details of a new line, which is why this screen takes the
 * order and no product.
 */
export const ConsumedProductSelectProductScreen = lazyScreen(
  () => import('./products/ConsumedProductSelectProductScreen'),
  'ConsumedProductSelectProductScreen',
);
export const ConsumedProductSelectTrackingScreen = lazyScreen(
  () => import('./products/ConsumedProductSelectTrackingScreen'),
  'ConsumedProductSelectTrackingScreen',
);
export const ChildrenManufOrderListScreen = lazyScreen(
  () => import('./orders/ChildrenManufOrderListScreen'),
  'ChildrenManufOrderListScreen',
);
export const ProducedProductListScreen = lazyScreen(
  () => import('./products/ProducedProductListScreen'),
  'ProducedProductListScreen',
);
export const ProducedProductDetailsScreen = lazyScreen(
  () => import('./products/ProducedProductDetailsScreen'),
  'ProducedProductDetailsScreen',
);
export const ProducedProductSelectProductScreen = lazyScreen(
  () => import('./products/ProducedProductSelectProductScreen'),
  'ProducedProductSelectProductScreen',
);
export const ProducedProductSelectTrackingScreen = lazyScreen(
  () => import('./products/ProducedProductSelectTrackingScreen'),
  'ProducedProductSelectTrackingScreen',
);
export const WasteProductListScreen = lazyScreen(
  () => import('./waste/WasteProductListScreen'),
  'WasteProductListScreen',
);
/**
 * Has to cope with either optional parameter: an id for an existing waste product, or a product
 * for a new one.
 */
export const WasteProductDetailsScreen = lazyScreen(
  () => import('./waste/WasteProductDetailsScreen'),
  'WasteProductDetailsScreen',
);
export const WasteProductSelectProductScreen = lazyScreen(
  () => import('./waste/WasteProductSelectProductScreen'),
  'WasteProductSelectProductScreen',
);
export const OperationOrderListScreen = lazyScreen(
  () => import('./operations/OperationOrderListScreen'),
  'OperationOrderListScreen',
);
export const OperationOrderDetailsScreen = lazyScreen(
  () => import('./operations/OperationOrderDetailsScreen'),
  'OperationOrderDetailsScreen',
);
/**
 * May be opened with a null or missing prodProcessLineId, as its parameters allow.
 */
export const ProductionFileScreen = lazyScreen(
  () => import('./productionFiles/ProductionFileScreen'),
  'ProductionFileScreen',
);
export const OperationOrderPlanningScreen = lazyScreen(
  () => import('./operations/OperationOrderPlanningScreen'),
  'OperationOrderPlanningScreen',
);
/**
 * This screen and the next one are about a product rather than an order, and their entries below
 * carry the stock title.
 */
export const ProductStockDetailsScreen = lazyScreen(
  () => import('./productStock/ProductStockDetailsScreen'),
  'ProductStockDetailsScreen',
);
/**
 * Needs both a type and a product id: the type selects which indicator of that product is shown.
 */
export const ProductManufacturingIndicatorDetails = lazyScreen(
  () => import('./productStock/ProductManufacturingIndicatorDetails'),
  'ProductManufacturingIndicatorDetails',
);

/**
 * One object shared by reference, so a change here reaches every entry that names it. The two
 * product screens at the end leave it out and keep the default header.
 */
const options = { shadedHeader: false };

/**
 * The keys are the names used for navigation, and the menus of ManufacturingModule refer to them
 * as plain strings. Only the three screens without parameters are marked isUsableOnShortcut, since
 * a shortcut has no order or id to give. Titles are translation keys, and several screens share
 * one: changing the text of Manufacturing_ManufacturingOrder renames the details as well as the
 * lists.
 */
export const ManufacturingScreens: ModuleScreens = {
  ManufacturingOrderListScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ManufacturingOrderListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ManufacturingOrderDetailsScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ManufacturingOrderDetailsScreen,
    actionID: 'manufacturing_manufacturingOrder_details',
    options,
  },
  ManufacturingOrderListSaleOrderScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ManufacturingOrderListSaleOrderScreen,
    options,
  },
  ManufacturingOrderOperationListScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ManufacturingOrderOperationListScreen,
    options,
  },
  ManufacturingOrderListProductionOrderScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ManufacturingOrderListProductionOrderScreen,
    options,
  },
  ConsumedProductListScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ConsumedProductListScreen,
    options,
  },
  ConsumedProductDetailsScreen: {
    title: 'Manufacturing_ConsumedProduct',
    component: ConsumedProductDetailsScreen,
    options,
  },
  ConsumedProductSelectProductScreen: {
    title: 'Manufacturing_ConsumedProduct',
    component: ConsumedProductSelectProductScreen,
    options,
  },
  ConsumedProductSelectTrackingScreen: {
    title: 'Manufacturing_ConsumedProduct',
    component: ConsumedProductSelectTrackingScreen,
    options,
  },
  ChildrenManufOrderListScreen: {
    title: 'Manufacturing_ConsumedProduct',
    component: ChildrenManufOrderListScreen,
    options,
  },
  ProducedProductListScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: ProducedProductListScreen,
    actionID: 'manufacturing_producedProduct_list',
    options,
  },
  ProducedProductDetailsScreen: {
    title: 'Manufacturing_ProducedProduct',
    component: ProducedProductDetailsScreen,
    options,
  },
  ProducedProductSelectProductScreen: {
    title: 'Manufacturing_ProducedProduct',
    component: ProducedProductSelectProductScreen,
    options,
  },
  ProducedProductSelectTrackingScreen: {
    title: 'Manufacturing_ProducedProduct',
    component: ProducedProductSelectTrackingScreen,
    options,
  },
  WasteProductListScreen: {
    title: 'Manufacturing_ManufacturingOrder',
    component: WasteProductListScreen,
    options,
  },
  WasteProductDetailsScreen: {
    title: 'Manufacturing_WasteDeclaration',
    component: WasteProductDetailsScreen,
    options,
  },
  WasteProductSelectProductScreen: {
    title: 'Manufacturing_WasteDeclaration',
    component: WasteProductSelectProductScreen,
    options,
  },
  OperationOrderListScreen: {
    title: 'Manufacturing_OperationOrder',
    component: OperationOrderListScreen,
    options,
    isUsableOnShortcut: true,
  },
  OperationOrderDetailsScreen: {
    title: 'Manufacturing_OperationOrder',
    component: OperationOrderDetailsScreen,
    actionID: 'manufacturing_operationOrder_details',
    options,
  },
  ProductionFileScreen: {
    title: 'Manufacturing_ProductionFile',
    component: ProductionFileScreen,
    options,
  },
  OperationOrderPlanningScreen: {
    title: 'Manufacturing_OperationOrder',
    component: OperationOrderPlanningScreen,
    options,
    isUsableOnShortcut: true,
  },
  ProductStockDetailsScreen: {
    title: 'Stock_Product',
    component: ProductStockDetailsScreen,
    actionID: 'stock_product_stockDetails',
  },
  ProductManufacturingIndicatorDetails: {
    title: 'Stock_Product',
    component: ProductManufacturingIndicatorDetails,
  },
};
