import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordsFilter,
  useSelector,
} from '@yav/core';
import { memo } from 'react';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PartnerRecordCard } from '../partners/PartnerRecordCard';
import { partnerList } from '../partners/partnerList';
import { prospectReducer } from './prospectSlice';

const { prospectList, prospectStatusList } = prospectReducer.places;

const PROSPECTS: RecordListTable<PartnerRecord> = {
  ...partnerList,
  place: prospectList,
  Card: memo(({ record: prospect, onOpen }: RecordCardProps<PartnerRecord>) => (
    <PartnerRecordCard
      partner={prospect}
      partnerScoring={prospect.leadScoringSelect ?? 0}
      partnerStatus={prospect.partnerStatus}
      allProspectStatus={useSelector((state) => state.prospect.prospectStatusList)}
      onPress={() => onOpen(prospect)}
    />
  )),
  screen: 'ProspectDetailsScreen',
  param: 'idProspect',
  placeholder: 'Crm_Prospects',
};

const PROSPECTS_WITH_STATUS: RecordListTable<PartnerRecord> = {
  ...PROSPECTS,
  filters: [
    ...partnerList.filters,
    recordsFilter('statusList', {
      place: prospectStatusList,
      title: 'Base_Status',
      spot: 'fixed',
    }),
  ],
};

/** Some companies take their prospects through statuses. */
export function ProspectsListScreen() {
  const hasStatus = useSelector(({ appConfig }) => appConfig.crm?.crmProcessOnPartner === true);
  return <RecordListScreen table={hasStatus ? PROSPECTS_WITH_STATUS : PROSPECTS} />;
}
