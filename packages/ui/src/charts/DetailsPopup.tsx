/*
 * Shows the label and value of a pressed point in a dialog, and draws nothing until a point has
 * been selected.
 */
import { Text } from '../elements/Text';
import { Alert } from '../feedback/Alert';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';
import type { ChartPoint } from './ChartPoint';

type DetailsPopupProps = {
  modalVisible: boolean;
  translator?: Translator;
  closeModal: () => void;
  selectedItem: ChartPoint | null;
  unit?: string;
};

export function DetailsPopup({
  modalVisible,
  translator,
  closeModal,
  selectedItem,
  unit,
}: DetailsPopupProps) {
  if (selectedItem == null) {
    return null;
  }
  // A point without a label is named by its title, or by nothing if that is missing too. Without a
  // unit the value line still ends in a space, as in 'Value: 12.50 '.
  const { label, title, value } = selectedItem;

  return (
    <Alert
      visible={modalVisible}
      title={translator?.('Base_Details') ?? 'Details'}
      translator={translator}
      confirmButtonConfig={{ onPress: closeModal }}
    >
      <Text>
        {`${translator?.('Base_Label') ?? 'Label'}: ${checkNullString(label) ? (title ?? '') : label}`}
      </Text>
      <Text>
        {`${translator?.('Base_Value') ?? 'Value'}: ${value} ${checkNullString(unit) ? '' : unit}`}
      </Text>
    </Alert>
  );
}
