import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useIsAdmin,
  useNoOpening,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Screen, WarningCard } from '@yav/ui';
import { memo } from 'react';
import { statusFilter } from '../shared/statusFilter';
import { CatalogCard } from './CatalogCard';
import type { CatalogRecord } from './CatalogRecord';
import { catalogReducer } from './catalogSlice';

const { catalogList, catalogTypeList } = catalogReducer.places;

const CatalogRow = memo(({ record: catalog }: RecordCardProps<CatalogRecord>) => (
  <CatalogCard
    {...catalog}
    category={catalog.catalogType?.name}
    catalogueType={catalog.catalogType}
    allCatalogType={useSelector((state) => state.catalog.catalogTypeList)}
  />
));

const CATALOGS: RecordListTable<CatalogRecord> = {
  place: catalogList,
  Card: CatalogRow,
  useOpening: useNoOpening,
  placeholder: 'Crm_Catalogs',
  displayRecord: ({ name }) => name ?? '',
  keepsFound: true,
  filters: [statusFilter(catalogTypeList)],
};

/** For whoever comes by a shortcut: the menu is hidden where the server manages no catalogs. */
function DisabledCatalogs() {
  const { t } = useTranslator();
  const isAdmin = useIsAdmin();
  const texts = [t('Crm_Catalogs_Disabled'), isAdmin && t('Crm_Catalogs_Disabled_Admin')];
  return (
    <Screen>
      <WarningCard errorMessage={texts.filter(Boolean).join('\n')} />
    </Screen>
  );
}

export function CatalogListScreen() {
  const isManaged = useSelector(({ appConfig }) => appConfig.crm?.isManageCatalogs);
  if (isManaged == null) return <Screen loading />;
  return isManaged ? <RecordListScreen table={CATALOGS} /> : <DisabledCatalogs />;
}
