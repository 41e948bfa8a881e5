import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useSelector,
} from '@yav/core';
import { memo } from 'react';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PartnerRecordCard } from '../partners/PartnerRecordCard';
import { personList } from '../shared/personList';
import { statusFilter } from '../shared/statusFilter';
import { prospectReducer } from './prospectSlice';

const { prospectList, prospectStatusList } = prospectReducer.places;

const PROSPECTS: RecordListTable<PartnerRecord> = {
  ...personList,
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
  filters: [...personList.filters, statusFilter(prospectStatusList)],
};

/** Some companies take their prospects through statuses. */
export function ProspectsListScreen() {
  const hasStatus = useSelector(({ appConfig }) => appConfig.crm?.crmProcessOnPartner === true);
  return <RecordListScreen table={hasStatus ? PROSPECTS_WITH_STATUS : PROSPECTS} />;
}
