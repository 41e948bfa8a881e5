/*
 * Draws a report as a card, in a plain form and in one with its next step. The second wraps the
 * first and hands it all its props, so both show the same content; the wrapper gets the status,
 * and the callbacks that dispatchable actions are made from.
 */
import {
  AnomalyBubble,
  checkNullString,
  StatusCard,
  useTranslator,
  useTwoDecimalFormat,
  useTypes,
} from '@yav/core';
import { Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MODEL } from '../models/MODEL';
import { ReportActionCard } from '../shared/ReportActionCard';
import { useCompanyCurrency } from '../shared/useCompanyCurrency';
import type { ExpenseRecord } from './ExpenseRecord';
import { sendExpense, validateExpense } from './expenseActions';

type LiteExpenseCardProps = {
  expense: ExpenseRecord;
  /** Where the reports of others are shown. */
  employeeName?: string | null;
  onPress: () => void;
};

/**
 * Shows the report without any action but the press. The employee's name is hidden when it is
 * missing, so a list of the user's own reports just leaves it out.
 */
export function LiteExpenseCard({ expense, employeeName, onPress }: LiteExpenseCardProps) {
  const { t } = useTranslator();
  const { Expense } = useTypes();
  // The currency comes from the company and isn't read from the report.
  const currency = useCompanyCurrency();
  const formatAmount = useTwoDecimalFormat();
  const { id, expenseSeq, period, inTaxTotal, statusSelect } = expense;
  // A total of null or undefined gives the badge no title, while '0' is still shown, as the test
  // is for absence and not for a falsy value. The period is hidden without a code, which would
  // otherwise read as "undefined". The bubble gets the whole record as its occasion, so a newly
  // read object counts as new even with the same id.
  return (
    <StatusCard
      status={{ selection: Expense?.statusSelect, value: statusSelect }}
      badges={[{ title: inTaxTotal == null ? null : `${formatAmount(inTaxTotal)} ${currency}` }]}
      onPress={onPress}
      upperTexts={{
        items: [
          {
            customComponent: (
              <View style={styles.title}>
                <AnomalyBubble
                  objectName="expense"
                  objectId={id}
                  occasion={expense}
                  isIndicationDisabled
                />
                <Text writingType="title">{expenseSeq}</Text>
              </View>
            ),
          },
          {
            displayText: `${t('Hr_Period')} : ${period?.code}`,
            numberOfLines: 2,
            hideIf: checkNullString(period?.code),
          },
          { displayText: employeeName, iconName: 'person-fill', hideIfNull: true },
        ],
      }}
    />
  );
}

/** A report in a list, with its next step. */
export function ExpenseCard(props: LiteExpenseCardProps) {
  const { expense } = props;
  // The version goes along with either step, so the request names the state of the report that the
  // user has seen, such as version 2 of report 4.
  const { id: expenseId, version } = expense;
  return (
    <ReportActionCard
      model={MODEL.Expense}
      report={expense}
      statusSelect={expense.statusSelect}
      send={() => sendExpense({ expenseId, version })}
      validate={() => validateExpense({ expenseId, version })}
    >
      <LiteExpenseCard {...props} />
    </ReportActionCard>
  );
}

const styles = StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
