import { useDispatch, useNavigation, useSelector, useTranslator } from '@yav/core';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { isLineIncomplete } from '../moveLines/isLineIncomplete';
import { SearchLineContainer } from '../moveLines/SearchLineContainer';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { useIsLineAdditionAllowed } from '../moveLines/useIsLineAdditionAllowed';
import { useLineOpening } from '../moveLines/useLineOpening';
import { useCustomerLinesWithRacks } from '../moveLines/useLinesWithRacks';
import { CustomerDeliveryLineRow } from './CustomerDeliveryLineRow';
import { customerDeliveryLineRoutes } from './customerDeliveryLineRoutes';
import { fetchCustomerDeliveryLines } from './customerDeliveryLineSlice';

/** The lines of the open delivery: the next one to pick, and a search that opens the scanned one. */
export function CustomerDeliverySearchLineContainer() {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const delivery: StockMoveRecord = useSelector((state) => state.customerDelivery.customerDelivery);
  const { customerDeliveryLineList, totalNumberLines } = useCustomerLinesWithRacks(delivery);
  const { openLine, openFoundLine } = useLineOpening(customerDeliveryLineRoutes, delivery);
  const isAdditionAllowed = useIsLineAdditionAllowed(
    delivery,
    'isCustomerDeliveryLineAdditionEnabled',
  );

  // A delivery read anew brings its lines anew.
  const searchLines = useCallback(
    ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) =>
      dispatch(fetchCustomerDeliveryLines({ customerDeliveryId: delivery.id, searchValue, page })),
    [dispatch, delivery],
  );
  const openScreen = (name: string) => navigation.navigate(name, { customerDelivery: delivery });

  return (
    <SearchLineContainer
      title={t('Stock_CustomerDeliveryLines')}
      numberOfItems={totalNumberLines}
      showAction={isAdditionAllowed}
      onAction={() => openScreen('CustomerDeliveryLineCreationScreen')}
      objectList={customerDeliveryLineList}
      handleSelect={openFoundLine}
      handleSearch={searchLines}
      scanKey="trackingNumber-or-product_dustomer-delivery-details"
      filterLine={isLineIncomplete}
      renderItem={(line) => (
        <CustomerDeliveryLineRow
          customerDelivery={delivery}
          line={line}
          onOpen={openLine}
          style={styles.line}
        />
      )}
      onViewPress={() => openScreen('CustomerDeliveryLineListScreen')}
    />
  );
}

const styles = StyleSheet.create({ line: { marginHorizontal: 0, marginVertical: 8 } });
