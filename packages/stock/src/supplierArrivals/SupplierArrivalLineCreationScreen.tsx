import { EntryScreen, type ScreenProps, useTypes } from '@yav/core';
import { useState } from 'react';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useNewestMove } from '../moveLines/useNewestMove';
import { LineProductCard } from '../products/LineProductCard';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { ProductTrackingNumberSearchBar } from '../trackingNumbers/ProductTrackingNumberSearchBar';
import type { ProductOrTrackingNumber } from '../trackingNumbers/productTrackingNumberSlice';
import { splitPick } from '../trackingNumbers/splitPick';
import { ConformityPicker } from './ConformityPicker';
import { SupplierArrivalLineCreationButton } from './SupplierArrivalLineCreationButton';
import { SupplierArrivalLineQuantityCard } from './SupplierArrivalLineQuantityCard';
import { SupplierProductInfo } from './SupplierProductInfo';
import { supplierArrivalKind } from './supplierArrivalKind';
import { useSupplierCatalog } from './useSupplierCatalog';

/** Adds what has arrived without having been announced. */
export function SupplierArrivalLineCreationScreen({
  route: { params },
}: ScreenProps<'SupplierArrivalLineCreationScreen'>) {
  const { statusSelect, conformitySelect } = useTypes().StockMove ?? {};
  const arrival = useNewestMove(supplierArrivalKind, params);
  const [picked, setPicked] = useState<ProductOrTrackingNumber | null>(null);
  const [toStockLocation, setToStockLocation] = useState(arrival.toStockLocation ?? null);
  // After the product, the scanner is for the place where it goes.
  const [isPlaced, setIsPlaced] = useState(false);
  const [realQty, setRealQty] = useState(0);
  const [conformity, setConformity] = useState<number | undefined>(conformitySelect?.None);
  const { product, trackingNumber } = splitPick(picked);
  useSupplierCatalog(arrival, product?.id);

  const changePicked = (pick: ProductOrTrackingNumber | null) => {
    setPicked(pick);
    setIsPlaced(false);
    // The destination stays: a scan of another product empties the field for a moment, too.
    if (!pick) setRealQty(0);
  };

  const changeLocation = (location: StockLocationRecord | null) => {
    setToStockLocation(location);
    setIsPlaced(location !== null);
  };

  return (
    <EntryScreen
      isFilled={realQty > 0}
      header={<MoveHeader move={arrival} />}
      buttons={
        <SupplierArrivalLineCreationButton
          supplierArrival={arrival}
          product={product}
          trackingNumber={trackingNumber}
          toStockLocation={toStockLocation}
          realQty={realQty}
          conformity={conformity}
          visible={product !== null}
        />
      }
    >
      <ProductTrackingNumberSearchBar
        defaultValue={picked}
        onChange={changePicked}
        scanKey="product-tracking-number_supplier-arrival-line-creation"
        isFocus={!product}
        isScrollViewContainer={!picked}
      />
      {product && (
        <>
          <LineProductCard product={product} trackingNumber={trackingNumber} />
          <SupplierProductInfo />
          <SupplierArrivalLineQuantityCard
            supplierArrival={arrival}
            unitName={product.unit?.name}
            realQty={realQty}
            setRealQty={setRealQty}
          />
          <LineLocationSearchBar
            placeholderKey="Stock_ToStockLocation"
            defaultValue={toStockLocation}
            onChange={changeLocation}
            scanKey="to-stock-location_supplier-arrival-line-creation"
            isFocus={!isPlaced}
            defaultStockLocation={arrival.toStockLocation}
            isScrollViewContainer
          />
          <ConformityPicker
            defaultValue={conformity}
            onChange={setConformity}
            readonly={arrival.statusSelect === statusSelect?.Realized}
          />
        </>
      )}
    </EntryScreen>
  );
}
