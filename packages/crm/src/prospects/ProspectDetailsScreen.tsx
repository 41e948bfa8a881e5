import {
  RecordScreen,
  type ScreenProps,
  useStoredRecord,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { ProspectBottom } from './ProspectBottom';
import { ProspectDropdownCards } from './ProspectDropdownCards';
import { ProspectHeader } from './ProspectHeader';
import { prospectReducer } from './prospectSlice';

export function ProspectDetailsScreen({ route }: ScreenProps<'ProspectDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<PartnerRecord>(
    prospectReducer.places.prospect,
    route.params.idProspect,
  );
  // The list has them; a contact opens its prospect without it.
  useWholeList(prospectReducer.places.prospectStatusList);

  return (
    <RecordScreen
      source={source}
      header={(prospect) => <ProspectHeader prospect={prospect} />}
      floatingItems={({ id }) => <ProspectBottom idProspect={id} />}
    >
      {(prospect) => (
        <>
          <NotesCard title={t('Crm_Notes')} data={prospect.description} />
          <ProspectDropdownCards prospect={prospect} />
        </>
      )}
    </RecordScreen>
  );
}
