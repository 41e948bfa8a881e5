import { checkNullString, getOwnedList, useSelector, useTranslator } from '@yav/core';
import { CircleButton, FieldRow, Picker } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { RangeRecord } from './QuestionRecord';

export type RangeChoice = {
  interventionId: number;
  /** Without one the questions of all ranges are shown. */
  selectedRangeId?: number | null;
  onChangeRangeId: (rangeId: number | null) => void;
};

const displayRange = ({ equipment, rangeVal }: RangeRecord) =>
  [equipment?.name, rangeVal?.title].filter((text) => !checkNullString(text)).join(' - ');

/** Chooses a range of the survey, or steps from one to the next. */
export function SurveyRangeNavigation({
  interventionId,
  selectedRangeId = null,
  onChangeRangeId,
}: RangeChoice) {
  const { t } = useTranslator();
  const ranges = useSelector((state) =>
    getOwnedList<RangeRecord>(state.intervention_question, 'rangeList', interventionId),
  );
  const index = ranges.findIndex(({ id }) => id === selectedRangeId);

  const drawStep = (iconName: string, label: string, target?: RangeRecord) => (
    <CircleButton
      iconName={iconName}
      accessibilityLabel={label}
      size={44}
      isNeutralBackground
      disabled={selectedRangeId === null || target === undefined}
      onPress={() => target && onChangeRangeId(target.id)}
    />
  );

  return (
    <FieldRow>
      {drawStep('chevron-left', t('Base_Previous'), ranges[index - 1])}
      <Picker<RangeRecord, number | null>
        listItems={ranges}
        displayValue={displayRange}
        valueField="id"
        defaultValue={selectedRangeId}
        placeholder={t('Base_All')}
        onValueChange={onChangeRangeId}
        translator={t}
        style={styles.picker}
      />
      {drawStep('chevron-right', t('Base_Next'), ranges[index + 1])}
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1, width: undefined, alignSelf: 'auto' },
});
