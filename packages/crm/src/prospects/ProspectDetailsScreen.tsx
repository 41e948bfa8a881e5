import {
  RecordScreen,
  type ScreenProps,
  useDispatch,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { useEffect } from 'react';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { ProspectBottom } from './ProspectBottom';
import { ProspectDropdownCards } from './ProspectDropdownCards';
import { ProspectHeader } from './ProspectHeader';
import { fetchProspectStatus, prospectReducer } from './prospectSlice';

export function ProspectDetailsScreen({ route }: ScreenProps<'ProspectDetailsScreen'>) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const source = useStoredRecord<PartnerRecord>(
    prospectReducer.places.prospect,
    route.params.idProspect,
  );
  useEffect(() => {
    // The list has them; a contact opens its prospect without it.
    dispatch(fetchProspectStatus({}));
  }, [dispatch]);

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
