/*
 * Lists the expense lines without a report, grouped by day, and lets the user open, photograph or
 * select them. One selection, held by the screen and shared through a context, decides what is
 * offered: while it is on, the camera and the header's creation entries give way to the buttons
 * that cancel it or open the popup. The list and its day headings both take the count of writes as
 * their occasion, so a stored change concerns both.
 */
import {
  CameraButton,
  type MetaFile,
  RecordList,
  type RecordListTable,
  useCreationHeader,
  useHeaderOptions,
  useNavigation,
  usePermitted,
  useSelector,
  useTranslator,
} from '@yav/core';
import { DoubleIcon, Screen, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { MODEL } from '../models/MODEL';
import { DateSeparator } from '../shared/DateSeparator';
import { useUserAsOwner } from '../shared/useUserAsOwner';
import { ExpenseAddPopup } from './ExpenseAddPopup';
import type { ExpenseLineRecord } from './ExpenseLineRecord';
import { ExpenseLineValidationButton } from './ExpenseLineValidationButton';
import { getNumberExpenseLineByDate } from './expenseLineApi';
import { expenseLineReducer } from './expenseLineReducer';
import { SelectableLine } from './SelectableLine';
import { LineSelectionContext, useLineSelection } from './useLineSelection';

const HEADER = 'hr_expenseLine_list';

/**
 * A hook of its own, because the screen and each day heading subscribe to the same value
 * separately.
 */
const useWrites = () => useSelector(({ expenseLine }) => expenseLine.expenseLineWrites);

/**
 * Stands outside the screen so that its identity stays the same: a component defined during a
 * render would be a new type each time, and React would mount every heading afresh.
 */
const DayOfLines = ({ title }: { title: string }) => (
  <DateSeparator
    title={title}
    fetchNumberOfItems={getNumberExpenseLineByDate}
    occasion={useWrites()}
  />
);

/**
 * Constant for all renders, so nothing in it can depend on the screen's state; the cards get the
 * selection from the context instead. Lines without a date share the group with the empty title.
 */
const LINES: RecordListTable<ExpenseLineRecord> = {
  place: expenseLineReducer.places.expenseLineList,
  Card: SelectableLine,
  screen: 'ExpenseLineFormScreen',
  // Hands over the whole record, which makes the form edit instead of create. No idExpense goes
  // along, as these lines belong to no report.
  getParams: (line) => ({ expenseLine: line }),
  groups: { getTitle: ({ expenseDate }) => expenseDate ?? '', Header: DayOfLines },
};

/** Offers to gather lines for a report, while that isn't being done. */
function useSelectionHeader(isSelecting: boolean, start: () => void) {
  const { t } = useTranslator();
  const { primaryColor, secondaryColor_dark } = useThemeColor();
  useHeaderOptions(
    HEADER,
    () => ({
      actions: [
        {
          key: 'openSelectionMode',
          order: 5,
          title: t('Hr_OpenSelectionMode'),
          showInHeader: true,
          hideIf: isSelecting,
          // The wrapper keeps out whatever the header passes to onPress: start takes an optional
          // id, and a stray argument would become the first selected entry.
          onPress: () => start(),
          customComponent: (
            <DoubleIcon
              bottomIconConfig={{
                name: 'credit-card-fill',
                color: secondaryColor_dark.background,
              }}
              topIconConfig={{ name: 'plus-lg', color: primaryColor.background, size: 16 }}
              predefinedPosition="top-right"
              topIconPosition={{ top: -9 }}
            />
          ),
        },
      ],
    }),
    [t, primaryColor, secondaryColor_dark, isSelecting, start],
  );
}

/** The user's expenses that no report holds yet: to photograph, complete and gather them. */
export function ExpenseLinesListScreen() {
  const navigation = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.ExpenseLine });
  const selection = useLineSelection();
  // Used twice below, for the button itself and to tell the list that a button lies over it, so
  // that the two can't disagree.
  const hasCamera = canCreate && !selection.isOn;
  // Separate from the selection, which stays on while the popup is open because the popup needs
  // its ids.
  const [isAdding, setIsAdding] = useState(false);

  useSelectionHeader(selection.isOn, selection.start);
  useCreationHeader(HEADER, {
    key: 'newExpenseLines',
    title: 'Hr_NewExpenseLine',
    model: MODEL.ExpenseLine,
    screen: 'ExpenseLineFormScreen',
    isHidden: selection.isOn,
  });

  return (
    <LineSelectionContext value={selection}>
      <Screen
        removeSpaceOnTop
        fixedItems={
          selection.isOn && (
            <ExpenseLineValidationButton
              selectedItems={selection.ids}
              onOpen={() => setIsAdding(true)}
              onChangeMode={selection.end}
            />
          )
        }
      >
        <RecordList
          table={LINES}
          owner={useUserAsOwner()}
          occasion={useWrites()}
          isBelowButton={hasCamera}
          disabledRefresh={selection.isOn}
        />
        {hasCamera && (
          <CameraButton<MetaFile>
            cameraKey="expense-line_justication_picture"
            getFileName={({ user, dateTime, extension }) =>
              `Expense_${user?.name ?? ''}_${dateTime}.${extension}`
            }
            onUpload={(justificationMetaFile) =>
              navigation.navigate('ExpenseLineFormScreen', { justificationMetaFile })
            }
          />
        )}
        <ExpenseAddPopup
          visible={isAdding}
          selectedItems={selection.ids}
          onClose={() => {
            // Both steps belong together: with [7, 9] selected, closing hides the popup and also
            // empties the selection and switches it off, so the camera comes back.
            setIsAdding(false);
            selection.end();
          }}
        />
      </Screen>
    </LineSelectionContext>
  );
}
