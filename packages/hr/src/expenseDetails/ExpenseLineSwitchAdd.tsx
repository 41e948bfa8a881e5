import { useNavigation, usePermitted, useSelector, useTranslator } from '@yav/core';
import { CircleButton } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { MODEL } from '../models/MODEL';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import { ExpenseLineTypeDisplay } from './ExpenseLineTypeDisplay';
import type { ShownLines } from './useShownLines';

type ExpenseLineSwitchAddProps = { expense: ExpenseRecord; lines: ShownLines };

/** The kinds of lines that a report has and, while it is a draft, the way to a new one. */
export function ExpenseLineSwitchAdd({ expense, lines }: ExpenseLineSwitchAddProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.ExpenseLine });
  const { readonly } = usePermitted({ modelName: MODEL.Expense });
  const isAllowed = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isLineCreationOfExpenseDetailsAllowed === true,
  );
  const isDraft = expense.statusSelect === REPORT_STATUS.Draft;
  return (
    <View style={styles.row}>
      <ExpenseLineTypeDisplay {...lines} />
      {isAllowed && isDraft && canCreate && !readonly && (
        <CircleButton
          iconName="plus-lg"
          size={38}
          accessibilityLabel={t('Hr_NewExpenseLine')}
          onPress={() =>
            navigation.navigate('ExpenseLineFormScreen', {
              idExpense: expense.id,
              versionExpense: expense.version,
              modeExpense: lines.mode,
            })
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8 },
});
