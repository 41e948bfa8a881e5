import { RecordScrollView, useTypes } from '@yav/core';
import { HeaderContainer } from '@yav/ui';
import type { ComponentProps } from 'react';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { DropdownCards } from './DropdownCards';
import { GtCard } from './GtCard';
import { InterventionHeader } from './InterventionHeader';
import { InterventionStopwatch } from './InterventionStopwatch';

type GeneralInformationViewProps = Pick<ComponentProps<typeof RecordScrollView>, 'source'> & {
  intervention: InterventionRecord;
};

export function GeneralInformationView({ intervention, source }: GeneralInformationViewProps) {
  const { Started, Finished } = useTypes().Intervention.statusSelect;
  const { customerRequest, contract, statusSelect } = intervention;
  return (
    <>
      <HeaderContainer
        expandableFilter={false}
        fixedItems={<InterventionHeader intervention={intervention} />}
      />
      <RecordScrollView source={source}>
        <GtCard
          titleKey="Intervention_MaxGIT"
          maxDate={customerRequest?.maxGitDateTime}
          realGt={customerRequest?.realGit}
          plannedGt={contract?.guaranteedInterventionTime}
          interventionStatus={statusSelect}
          gtStatus={Started}
        />
        <GtCard
          titleKey="Intervention_MaxGRT"
          maxDate={customerRequest?.maxGrtDateTime}
          realGt={customerRequest?.realGrt}
          plannedGt={contract?.guaranteedRecoveryTime}
          interventionStatus={statusSelect}
          gtStatus={Finished}
        />
        <DropdownCards intervention={intervention} />
        <InterventionStopwatch intervention={intervention} />
      </RecordScrollView>
    </>
  );
}
