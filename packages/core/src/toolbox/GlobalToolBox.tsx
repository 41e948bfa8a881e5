import { DraggableWrapper, FloatingButton, useConfig, useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { ScreenContext } from '../screens/ScreenContext';
import { useNavigation } from '../screens/useNavigation';
import type { StoreState } from '../store/StoreState';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import type { LooseRecord } from '../values/records';
import type { GlobalTool } from './addToolDefaultValues';
import { useActiveScreen } from './useActiveScreen';

type OfferedTool = { tool: GlobalTool; disabled: boolean };

const isSameOffer = (left: OfferedTool[], right: OfferedTool[]) =>
  left.length === right.length &&
  left.every(
    ({ tool, disabled }, index) => tool === right[index].tool && disabled === right[index].disabled,
  );

type ToolButtonProps = { tools: GlobalTool[]; screenContext?: ScreenContext };

function ToolButton({ tools, screenContext }: ToolButtonProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const navigation = useNavigation();
  const { dispatch, getState } = useStore<StoreState>();

  // Asked at every change of the store, drawn only when the answers differ.
  const offeredTools = useSelector((storeState) => {
    const context = { dispatch, storeState, screenContext };
    return tools
      .filter(({ hideIf }) => !hideIf(context))
      .sort((left, right) => left.order - right.order)
      .map((tool) => ({ tool, disabled: tool.disabledIf(context) }));
  }, isSameOffer);

  const actions = useMemo(
    () =>
      offeredTools.map(({ tool, disabled }) => ({
        key: tool.key,
        title: tool.title,
        iconName: tool.iconName,
        color: (Colors as LooseRecord)[tool.color ?? ''],
        disabled,
        onPress: () =>
          tool.onPress({ dispatch, storeState: getState(), screenContext, navigation }),
      })),
    [offeredTools, Colors, dispatch, getState, screenContext, navigation],
  );

  return (
    <View style={styles.overlay}>
      <DraggableWrapper>
        <FloatingButton
          actions={actions}
          translator={I18n.t}
          label={I18n.t('Base_QuickActions')}
          iconName="grid-1x2"
          closeIconName="grid-1x2-fill"
          useCircleStyle
          expandable={false}
          defaultOpenValue={false}
          buttonColor={{ ...Colors.primaryColor, foreground: Colors.primaryColor.background }}
          buttonStyle={styles.button}
          style={styles.floating}
        />
      </DraggableWrapper>
    </View>
  );
}

/** The quick actions that apply to the screen in front of the user, above all navigation. */
export function GlobalToolBox() {
  const isLogged = useSelector((state) => state.auth.token != null);
  const { showToolbox } = useConfig();
  const { name, context, tools } = useActiveScreen();

  if (!isLogged || !showToolbox || name == null) return null;
  return <ToolButton tools={tools} screenContext={context} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', bottom: 80, right: 10, zIndex: 999, pointerEvents: 'box-none' },
  floating: { position: 'relative', bottom: 0, right: 0 },
  button: { backgroundColor: 'transparent' },
});
