/*
 * Draws a button that sends the form's current object to the server, together with the action and
 * model that the field names. The call counts as a write and passes through the save guard, whose
 * state blocks the button until it is done.
 */
import { Button, useThemeColor } from '@yav/ui';
import { runServerCall } from '../server/handlerApiCall';
import { useSaveOnce } from '../store/useSaveOnce';
import { uncheckedText } from '../translations/TextTable';
import type { CustomWidgetProps } from './CustomWidgetProps';
import { executeButtonAction } from './customFieldApi';
import type { StudioField } from './StudioField';

type CustomButtonProps = Pick<
  CustomWidgetProps<never>,
  'style' | 'title' | 'readonly' | 'objectState'
> & { item: StudioField };

/** Runs a server action on what the form holds. */
export function CustomButton({
  style,
  title = '',
  readonly = false,
  objectState,
  item,
}: CustomButtonProps) {
  const Colors = useThemeColor();
  const { save: runAction, isSaving } = useSaveOnce(() =>
    runServerCall({
      fetchFunction: () => executeButtonAction(item.onClick, item.uniqueModel, objectState),
      // A failure is told with the button's own title.
      action: uncheckedText(title),
      isWrite: true,
    }),
  );

  // A read-only button stays visible in the secondary colour. While the action runs only the press
  // is blocked; the colour stays.
  return (
    <Button
      style={style}
      title={title}
      color={readonly ? Colors.secondaryColor : Colors.primaryColor}
      disabled={readonly || isSaving}
      onPress={runAction}
    />
  );
}
