/*
 * Lets the user add a line to a delivery in steps, where each step appears once the one before it
 * is filled. The chosen location opens the search for the products available there, and the picked
 * stock line opens the product card, the quantity card and the Add button. The three states depend
 * on each other in that order, so changes go through changeLocation and changePicked, which clear
 * what no longer fits.
 */
import { EntryScreen, type ScreenProps } from '@yav/core';
import { useState } from 'react';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useNewestMove } from '../moveLines/useNewestMove';
import { LineProductCard } from '../products/LineProductCard';
import { AvailableProductsSearchBar } from '../stockLocations/AvailableProductsSearchBar';
import type {
  StockLocationLineRecord,
  StockLocationRecord,
} from '../stockLocations/StockLocationRecord';
import { CustomerDeliveryLineCreationButton } from './CustomerDeliveryLineCreationButton';
import { CustomerDeliveryLineQuantityCard } from './CustomerDeliveryLineQuantityCard';
import { customerDeliveryKind } from './customerDeliveryKind';

/** Asks for the location, then for a product in stock there, then for the quantity. */
export function CustomerDeliveryLineCreationScreen({
  route: { params },
}: ScreenProps<'CustomerDeliveryLineCreationScreen'>) {
  // The params carry the delivery as it was when the screen was opened; the hook gives the one to
  // work with.
  const delivery = useNewestMove(customerDeliveryKind, params);
  // The delivery's own location is only the starting value: useState ignores it after the first
  // render, so a delivery read again later does not move the user's choice.
  const [stockLocation, setStockLocation] = useState<StockLocationRecord | null>(
    delivery.fromStockLocation ?? null,
  );
  // A stock line rather than a bare product, since it brings the product and its tracking number
  // together.
  const [picked, setPicked] = useState<StockLocationLineRecord | null>(null);
  // Zero stands for nothing entered yet: isFilled turns true only above it.
  const [realQty, setRealQty] = useState(0);
  const product = picked?.product;

  // Every change of the pick comes through here, from the product search as well as from a change
  // of location.
  const changePicked = (available: StockLocationLineRecord | null) => {
    setPicked(available);
    // A quantity without a product would keep isFilled true, so an emptied pick takes it back to
    // 0.
    if (!available) setRealQty(0);
  };
  // Compares ids, not objects. Going from location 3 to null gives undefined against 3, so the
  // pick is cleared; choosing 3 again keeps both the pick and the quantity.
  const changeLocation = (location: StockLocationRecord | null) => {
    // The stock at another location is another one: what was picked is to be picked again.
    if (location?.id !== stockLocation?.id) changePicked(null);
    setStockLocation(location);
  };

  return (
    <EntryScreen
      isFilled={realQty > 0}
      header={<MoveHeader move={delivery} />}
      buttons={
        <CustomerDeliveryLineCreationButton
          customerDelivery={delivery}
          product={product}
          trackingNumber={picked?.trackingNumber}
          realQty={realQty}
          fromStockLocation={stockLocation}
          visible={picked != null}
        />
      }
    >
      <LineLocationSearchBar
        placeholderKey="Stock_FromStockLocation"
        defaultValue={stockLocation}
        onChange={changeLocation}
        scanKey="from-stock-location_customer-delivery-line-creation"
        isFocus={!stockLocation}
        defaultStockLocation={delivery.fromStockLocation}
        isScrollViewContainer={!picked}
      />
      {stockLocation && (
        <AvailableProductsSearchBar
          // Another location's takes the scanner back from the field of the location.
          key={stockLocation.id}
          defaultValue={picked}
          onChange={changePicked}
          stockLocationId={stockLocation.id}
          scanKey="product-tracking-number_customer-delivery-line-creation"
          isFocus
          isScrollViewContainer={!picked}
        />
      )}
      {picked && (
        <>
          <LineProductCard product={product} trackingNumber={picked.trackingNumber} />
          <CustomerDeliveryLineQuantityCard
            customerDelivery={delivery}
            unitName={product?.unit?.name}
            realQty={realQty}
            setRealQty={setRealQty}
          />
        </>
      )}
    </EntryScreen>
  );
}
