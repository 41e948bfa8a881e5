import { createSelectionPicker, getTypes } from '@yav/core';

const VerdictPicker = createSelectionPicker({
  type: 'StockMove',
  field: 'conformitySelect',
  keys: ['Compliant', 'Non_Compliant'],
  title: 'Stock_Conformity',
});

type ConformityPickerProps = {
  defaultValue?: number;
  onChange: (conformity: number) => void;
  readonly: boolean;
};

/** The verdict on what has arrived; the empty row stands for none. */
export const ConformityPicker = ({ onChange, ...picker }: ConformityPickerProps) => (
  <VerdictPicker
    {...picker}
    onChange={(value) =>
      onChange(typeof value === 'number' ? value : getTypes().StockMove.conformitySelect.None)
    }
  />
);
