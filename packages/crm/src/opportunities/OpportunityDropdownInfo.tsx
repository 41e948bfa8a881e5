import { FoldedCards, LabelledValues, useDateFormat, useSelector } from '@yav/core';
import type { OpportunityRecord } from './OpportunityRecord';
import { getCurrencySymbol, useAmountFormat } from './useAmountFormat';

export function OpportunityDropdownInfo({ opportunity }: { opportunity: OpportunityRecord }) {
  const formatDay = useDateFormat();
  const formatAmount = useAmountFormat();
  const isRecurrenceManaged = useSelector(
    ({ appConfig }) => appConfig.crm?.isManageRecurrent === true,
  );
  const { expectedCloseDate, user, amount, recurrentAmount, currency } = opportunity;
  const format = (value: OpportunityRecord['amount']) =>
    Number(value ?? 0) === 0 ? null : formatAmount(value, getCurrencySymbol(currency));

  return (
    <FoldedCards
      cards={[
        [
          'Crm_Informations',
          <LabelledValues
            key="informations"
            rows={[
              ['Crm_Opportunity_ExpectedCloseDate', formatDay(expectedCloseDate), 'clock-fill'],
              ['Crm_Opportunity_AssignedTo', user?.fullName],
              ['Crm_Opportunity_Amount', format(amount)],
              [
                'Crm_Opportunity_RecurrentAmount',
                isRecurrenceManaged ? format(recurrentAmount) : null,
              ],
            ]}
          />,
        ],
      ]}
    />
  );
}
