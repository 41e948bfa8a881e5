/*
 * Shows the stock figures of one product and lets the user change the company, the stock location
 * and the locker. The product is read first; its id and version then feed the requests for the
 * figures and the locker, which ask for nothing while the id is missing. Company and location are
 * local state, and changing either changes the place handed to the hooks, the link and the tiles.
 * The figures themselves reach the children through the store, not through props.
 */
import {
  RecordScreen,
  SavedInput,
  type ScreenProps,
  useContextRegister,
  usePermitted,
  useSelector,
  useTranslator,
} from '@yav/core';
import { HorizontalRule, Picker } from '@yav/ui';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MODEL } from '../models/MODEL';
import { ProductStockHeader } from '../products/ProductStockHeader';
import { updateProductLocker } from '../products/productSlice';
import { useProductFromId } from '../products/useProductFromId';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { useOwnLocation } from '../stockLocations/useOwnLocation';
import { ProductCardStockIndicatorList } from './ProductCardStockIndicatorList';
import { ProductSeeStockLocationDistribution } from './ProductSeeStockLocationDistribution';
import type { StockIndicatorEntry } from './StockIndicatorEntry';
import { useProductIndicators } from './useProductIndicators';
import { useProductLocker } from './useProductLocker';

type Id = number | null | undefined;

type CompanyPickerProps = { companyId: Id; onChange: (companyId: Id) => void };

/** For users who work for several companies and have none of their own. */
function CompanyPicker({ companyId, onChange }: CompanyPickerProps) {
  const { t } = useTranslator();
  const companyList = useSelector((state) => state.company.companyList);
  // Both conditions must hold, and a missing base configuration counts as multi-company being off.
  const isOffered = useSelector(
    ({ appConfig, user }) => appConfig.base?.enableMultiCompany === true && user.canModifyCompany,
  );
  if (!isOffered) return null;
  return (
    <Picker
      title={t('User_Company')}
      listItems={companyList}
      labelField="name"
      valueField="id"
      defaultValue={companyId}
      onValueChange={onChange}
      isScrollViewContainer
      translator={t}
    />
  );
}

type ProductStockDetailsScreenProps = ScreenProps<'ProductStockDetailsScreen'> & {
  /** Follow the figures of the stock module. */
  addtionalIndicators?: StockIndicatorEntry[];
};

/** How much of a product there is for a company and at a stock location. */
export function ProductStockDetailsScreen({
  route,
  addtionalIndicators,
}: ProductStockDetailsScreenProps) {
  const { t } = useTranslator();
  const { id } = route.params.product;
  const ownLocation = useOwnLocation();
  // The user's own location is only the starting value; a later change of it doesn't override what
  // was picked, and clearing the search bar can leave null.
  const [stockLocation, setStockLocation] = useState<StockLocationRecord | null>(ownLocation);
  const activeCompanyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const [companyId, setCompanyId] = useState<Id>(activeCompanyId);
  // Hidden lines take away the link to the distribution, and read-only lines take away the locker
  // field.
  const lineAccess = usePermitted({ modelName: MODEL.StockLocationLine });
  // The memo keeps the same context object between renders, so it changes only with the product
  // id.
  useContextRegister(useMemo(() => ({ models: [{ model: MODEL.Product, id }] }), [id]));

  const source = useProductFromId(id);
  // Both come from the loaded record rather than the route, so they are undefined until it
  // arrives.
  const { id: productId, version } = source.record ?? {};
  const stockLocationId = stockLocation?.id;
  const place = { productId, companyId, stockLocationId };
  // Only the refresh is used here; the version goes into the request but isn't part of the place
  // that identifies the figures.
  const figures = useProductIndicators({ ...place, version });
  const { locker, refresh: refreshLocker } = useProductLocker(productId, stockLocationId);
  // One pull reloads the product, its figures and its locker together, so that they don't drift
  // apart on screen.
  const refresh = () => {
    source.refresh();
    figures.refresh();
    refreshLocker();
  };

  // The locker field is keyed by product and location, such as 7/1, so choosing another location
  // mounts a new field and text typed for the former one can't be saved to it. It needs a
  // location, since the update names one.
  return (
    <RecordScreen source={{ ...source, refresh }}>
      {(product) => (
        <>
          <ProductStockHeader
            product={product}
            companyId={companyId}
            stockLocation={stockLocation}
          />
          <HorizontalRule style={styles.rule} />
          <CompanyPicker companyId={companyId} onChange={setCompanyId} />
          {!lineAccess.hidden && <ProductSeeStockLocationDistribution {...place} />}
          <StockLocationSearchBar
            scanKey="stock-location_product-indicators"
            defaultValue={stockLocation}
            onChange={setStockLocation}
            isScrollViewContainer
          />
          {!lineAccess.readonly && stockLocationId != null && (
            <SavedInput
              key={`${id}/${stockLocationId}`}
              placeholder={t('Stock_Locker')}
              value={locker}
              write={(newLocker) =>
                updateProductLocker({ productId: id, stockLocationId, newLocker, version })
              }
            />
          )}
          <ProductCardStockIndicatorList {...place} addtionalIndicators={addtionalIndicators} />
        </>
      )}
    </RecordScreen>
  );
}

const styles = StyleSheet.create({
  rule: { width: '80%', alignSelf: 'center', marginVertical: 8 },
});
