import { DropdownMenu, DropdownMenuItem } from '@yav/ui';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { arrangeActions } from '../header/arrangeActions';
import type { GenericActionsByKey } from '../header/HeaderActionsProvider';
import type { HeaderAction, HeaderOptions } from '../header/HeaderOptions';
import { PopupPrintTemplate } from '../printing/PopupPrintTemplate';
import { useIsRecordAwaited } from '../screens/awaitedRecord';
import { useIsFocused } from '../screens/useIsFocused';
import { HeaderOptionMenuItem } from './HeaderOptionMenuItem';
import { useBasicActions } from './useBasicActions';
import { useGenericActions } from './useGenericActions';
import { useSettledId } from './useSettledId';

const NARROW_WINDOW = 300;
const NO_ACTIONS: HeaderAction[] = [];
const NO_GENERIC_ACTIONS: GenericActionsByKey = {};

type HeaderOptionsMenuProps = Omit<HeaderOptions, 'headerTitle'> & {
  genericActions?: GenericActionsByKey;
};

function DropdownEntries({ actions, isColored }: { actions: HeaderAction[]; isColored?: boolean }) {
  return actions.map((action, index) => (
    <DropdownMenuItem
      key={`${action.key}${index}`}
      placeholder={action.title}
      icon={action.iconName}
      color={isColored ? action.iconColor : undefined}
      indicator={action.indicator}
      hideIf={action.hideIf}
      disableIf={action.disableIf}
      onPress={action.onPress}
      customComponent={action.customComponent}
    />
  ));
}

/** The actions of a screen's header: two icons at most, the rest in a dropdown. */
export function HeaderOptionsMenu({
  actions = NO_ACTIONS,
  genericActions = NO_GENERIC_ACTIONS,
  ...options
}: HeaderOptionsMenuProps) {
  const isAwaited = useIsRecordAwaited();
  const record = { ...options, modelId: useSettledId(isAwaited ? undefined : options.modelId) };
  const [isNarrow] = useState(() => Dimensions.get('window').width <= NARROW_WINDOW);
  const generic = useGenericActions(genericActions, record);
  const isFocused = useIsFocused();
  const basic = useBasicActions(record);
  const { icons, entries } = arrangeActions(
    [
      basic.attachedFilesAction,
      basic.mailMessagesAction,
      basic.printAction,
      basic.barcodeAction,
      basic.jsonFieldsAction,
    ],
    actions,
    generic,
  );
  if (isAwaited || icons.length + entries.length === 0) return null;

  return (
    <View style={styles.menu}>
      {!isNarrow &&
        icons.map((action, index) => (
          <HeaderOptionMenuItem
            key={`${action.key}${index}`}
            title={action.title}
            icon={action.iconName}
            color={action.iconColor}
            indicator={action.indicator}
            hideIf={action.hideIf}
            disableIf={action.disableIf}
            onPress={action.onPress}
            customComponent={action.customComponent}
          />
        ))}
      {(isNarrow || entries.length > 0) && (
        // Made anew when an entry leads elsewhere: whoever comes back finds the menu closed.
        <DropdownMenu key={`${isFocused}${basic.isTemplateSelectorVisible}`}>
          {isNarrow && <DropdownEntries actions={icons} isColored />}
          <DropdownEntries actions={entries} />
        </DropdownMenu>
      )}
      {basic.isTemplateSelectorVisible && record.model && record.modelId != null && (
        <PopupPrintTemplate
          visible
          onClose={basic.closePrintTemplateSelector}
          model={record.model}
          modelId={record.modelId}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', alignItems: 'center', marginRight: 12 },
});
