import { type ServerRecord, StatusCard, useDateFormat, useTranslator } from '@yav/core';
import { StarScore } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAmountFormat } from './useAmountFormat';

type OpportunityCardProps = {
  reference?: string | null;
  name?: string | null;
  amount?: number | string | null;
  currencySymbol?: string | null;
  expectedCloseDate?: string | null;
  opportunityScoring?: number | null;
  opportunityStatus?: ServerRecord | null;
  /** They give the status its colour. */
  allOpportunityStatus?: ServerRecord[] | null;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** An opportunity in a list, with its status at the edge. */
export function OpportunityCard({
  reference,
  name,
  amount,
  currencySymbol,
  expectedCloseDate,
  opportunityScoring,
  opportunityStatus,
  allOpportunityStatus,
  style,
  onPress,
}: OpportunityCardProps) {
  const { t } = useTranslator();
  const formatDay = useDateFormat();
  const formatAmount = useAmountFormat();

  return (
    <StatusCard
      status={{ record: opportunityStatus, among: allOpportunityStatus }}
      badges={[
        {
          customComponent: <StarScore score={opportunityScoring} showMissingStar size={14} />,
        },
      ]}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: reference, isTitle: true },
          { displayText: name, isTitle: true, numberOfLines: 4, hideIfNull: true },
          {
            indicatorText: t('Crm_Opportunity_Amount'),
            displayText: formatAmount(amount, currencySymbol),
            hideIf: amount == null,
          },
          {
            iconName: 'clock-fill',
            indicatorText: t('Crm_Opportunity_ExpectedCloseDate'),
            displayText: formatDay(expectedCloseDate),
            hideIf: !expectedCloseDate,
            numberOfLines: 2,
          },
        ],
      }}
    />
  );
}
