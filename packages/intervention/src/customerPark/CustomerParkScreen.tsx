import {
  type ChipItem,
  getOwnerId,
  SearchTreeView,
  SelectionChips,
  useSelector,
  useStoredList,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { EquipmentRow } from '../equipment/EquipmentRow';
import {
  equipmentReducer,
  searchEquipmentApi,
  searchPlaceEquipment,
} from '../equipment/equipmentSlice';
import { ClientProspectSearchBar } from '../equipmentForm/ClientProspectSearchBar';
import { PlaceTitle } from './PlaceTitle';

const { equipmentList } = equipmentReducer.places;

const displayName = ({ name }: EquipmentRecord) => name ?? '';
const renderPlace = ({ item }: { item: EquipmentRecord }) => <PlaceTitle place={item} />;
const renderEquipment = ({ item }: { item: EquipmentRecord }) => <EquipmentRow equipment={item} />;

/** The equipment of a customer, by the places where it stands. */
export function CustomerParkScreen() {
  const { t } = useTranslator();
  const { Equipment } = useTypes();
  const [customer, setCustomer] = useState<{ id: number } | null>(null);
  const [chips, setChips] = useState<ChipItem[]>([]);
  const partnerId = customer?.id;
  const inService = chips[0]?.key as boolean | undefined;
  const search = useMemo(() => ({ partnerId, inService }), [partnerId, inService]);
  const writes = useSelector((state) => state.intervention_equipment.equipmentWrites);
  const { rows, isLoading, isLoadingMore, isListEnd, failedPart } = useStoredList(
    equipmentList,
    getOwnerId(search, equipmentList.owner ?? []),
  );

  const placeType = Equipment?.typeSelect?.Place;
  const isPlace = useCallback(
    ({ typeSelect }: EquipmentRecord) => typeSelect === placeType,
    [placeType],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: open places follow what is written.
  const fetchContent = useCallback(
    async (parentPlaceId: EquipmentRecord['id']) =>
      searchEquipmentApi({ ...search, parentPlaceId }),
    [search, writes],
  );

  return (
    <Screen removeSpaceOnTop>
      <SearchTreeView<EquipmentRecord>
        headerTopChildren={
          <ClientProspectSearchBar required defaultValue={customer} onChange={setCustomer} />
        }
        sliceParentFunction={searchPlaceEquipment}
        sliceParentFunctionData={{ partnerId }}
        displayParentSearchValue={displayName}
        searchParentPlaceholder="Intervention_ParentPlace"
        parentFieldName="parentEquipment"
        searchPlaceholder={t('Base_Search')}
        chipComponent={
          <SelectionChips
            selection={Equipment?.serviceSelect}
            selectedItems={chips}
            onChange={setChips}
          />
        }
        list={rows}
        loading={isLoading}
        moreLoading={isLoadingMore}
        isListEnd={isListEnd}
        failedPart={failedPart}
        sliceFunction={equipmentList.search}
        sliceFunctionData={search}
        sliceFunctionDataParentIdName="parentPlaceId"
        sliceFunctionDataNoParentName="noParent"
        occasion={writes}
        emptyText={partnerId === undefined ? t('Intervention_ChooseCustomer') : undefined}
        branchCondition={isPlace}
        renderBranch={renderPlace}
        renderLeaf={renderEquipment}
        fetchBranchData={fetchContent}
      />
    </Screen>
  );
}
