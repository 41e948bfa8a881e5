/*
 * Shows a card over a dimmed app, with a header, the caller's content and a row of cancel and
 * confirm buttons. Whether it is open is up to the caller: the buttons and the system's way back
 * merely call handlers. The content gets contexts of its own, so that going back is first offered
 * to what is open inside the pop-up, and revealing a field doesn't scroll the screen behind.
 */
import { type ReactNode, useContext, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button, type ButtonProps } from '../buttons/Button';
import { BackContext, createBackListeners } from '../config/BackContext';
import { useLabels } from '../config/labels';
import { PopupOverlayContext } from '../config/PopupOverlayContext';
import { RevealContext, staysInPlace } from '../config/RevealContext';
import { Card } from '../elements/Card';
import { FootPlace } from '../elements/FootPlace';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { ownClickProps } from '../platform/ownClickProps';
import { useCoveredEdges } from '../platform/useCoveredEdges';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';

/**
 * Three fields steer the pop-up itself, and are taken out again before the rest goes to the
 * button.
 */
export type AlertButtonConfig = ButtonProps & {
  hide?: boolean;
  /** Cancel only: an icon in the header in place of a button below the body. */
  showInHeader?: boolean;
  /**
   * Size of the close icon, 20 by default. The title's side margins follow it, even if the cancel
   * button stands below the body.
   */
  headerSize?: number;
};

/**
 * A button config of null counts like an absent one: that button isn't drawn.
 */
type AlertProps = {
  visible?: boolean;
  title?: string | null;
  noBoldTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  cancelButtonConfig?: AlertButtonConfig | null;
  confirmButtonConfig?: AlertButtonConfig | null;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Without a translator the default titles are the bare keys, such as Base_OK, so a caller gives
 * either a translator or titles.
 */
const keepKey: Translator = (key) => key;

type HeaderProps = Pick<AlertProps, 'title' | 'noBoldTitle' | 'titleStyle' | 'cancelButtonConfig'>;

function AlertHeader({ title, noBoldTitle, titleStyle, cancelButtonConfig }: HeaderProps) {
  const { getLabel } = useLabels();
  // The fallback object lets a pop-up without a cancel config pass through the same checks.
  const { headerSize = 20, hide, showInHeader, onPress } = cancelButtonConfig ?? {};
  const hasCloseIcon = !hide && showInHeader === true;
  // With neither title nor icon the whole row goes, and its bottom margin with it.
  if (checkNullString(title) && !hasCloseIcon) {
    return null;
  }
  // The icon is positioned absolutely and takes no room: the minimum height makes room for it when
  // there is no title. The title keeps headerSize + 8 free on both sides, 28 by default, so it
  // stays centred and clear of the icon.
  return (
    <View style={[styles.header, hasCloseIcon && { minHeight: headerSize }]}>
      {!checkNullString(title) && (
        <Text
          writingType={noBoldTitle ? undefined : 'title'}
          fontSize={20}
          style={[
            styles.title,
            cancelButtonConfig != null && { marginHorizontal: headerSize + 8 },
            titleStyle,
          ]}
        >
          {title}
        </Text>
      )}
      {hasCloseIcon && (
        <Icon
          name="x-lg"
          size={headerSize}
          touchable
          onPress={onPress}
          accessibilityLabel={getLabel('Cancel')}
          style={styles.closeIcon}
        />
      )}
    </View>
  );
}

/** A pop-up over the whole app. It stays until its caller clears `visible`. */
export function Alert({
  visible = false,
  title,
  noBoldTitle = false,
  titleStyle,
  children,
  cancelButtonConfig,
  confirmButtonConfig,
  translator = keepKey,
  style,
  buttonsContainerStyle,
}: AlertProps) {
  const Colors = useThemeColor();
  // Follows a turn of the device: in a window of 400 by 800 the card is 360 wide and at most 560
  // high, unless the caller's style says otherwise.
  const window = useWindowDimensions();
  // A native modal lies above the rest of the app, so what must be seen over it has to be drawn
  // inside it.
  const overlay = useContext(PopupOverlayContext);
  const coveredEdges = useCoveredEdges();
  // Made once and kept through all renders: a new set would lose the listeners that the content
  // has added.
  const [back] = useState(createBackListeners);

  const cancel = cancelButtonConfig;
  // The counterpart of the header's check: cancel stands either in the header or down here, not in
  // both.
  const hasCancelButton = cancel != null && !cancel.hide && !cancel.showInHeader;
  const hasConfirmButton = confirmButtonConfig != null && !confirmButtonConfig.hide;

  return (
    <Modal
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={() => {
        // Content that handles the step back keeps the pop-up open. Otherwise this acts as cancel,
        // also when that button is hidden; without a cancel handler nothing happens.
        if (!back.goBack()) cancel?.onPress?.();
      }}
    >
      <View {...ownClickProps} style={[styles.window, coveredEdges]}>
        <KeyboardAvoidingView behavior="padding" style={styles.room}>
          <Card
            style={[
              styles.card,
              { width: window.width * 0.9, maxHeight: window.height * 0.7 },
              style,
            ]}
          >
            <AlertHeader
              title={title}
              noBoldTitle={noBoldTitle}
              titleStyle={titleStyle}
              cancelButtonConfig={cancel}
            />
            <View style={styles.body}>
              {/* The screen behind must not move. */}
              <RevealContext.Provider value={staysInPlace}>
                <BackContext.Provider value={back.listen}>{children}</BackContext.Provider>
              </RevealContext.Provider>
            </View>
            {(hasCancelButton || hasConfirmButton) && (
              <FootPlace isInPopup style={[styles.buttons, buttonsContainerStyle]}>
                {hasCancelButton && (
                  <Button
                    title={translator('Base_Cancel')}
                    color={Colors.errorColor}
                    iconName="x-lg"
                    {...getButtonProps(cancel)}
                    style={[styles.cancelButton, cancel.width == null && styles.button]}
                  />
                )}
                {hasConfirmButton && (
                  <Button
                    title={translator('Base_OK')}
                    color={Colors.primaryColor}
                    iconName="check-lg"
                    style={confirmButtonConfig.width == null && styles.button}
                    {...getButtonProps(confirmButtonConfig)}
                  />
                )}
              </FootPlace>
            )}
          </Card>
        </KeyboardAvoidingView>
        {overlay}
      </View>
    </Modal>
  );
}

/** What the caller gave for the button; a field left out, also as `undefined`, keeps its default. */
function getButtonProps(config: AlertButtonConfig): ButtonProps {
  const { hide: _hide, showInHeader: _showInHeader, headerSize: _headerSize, ...props } = config;
  // Spread as it is, an undefined title would wipe out the default one. A null is kept, and does
  // replace a default.
  const given = Object.entries(props).filter(([, value]) => value !== undefined);
  // The null comes first, so a width from the caller replaces it. While it stays null, the
  // button's own style sets a minimum of 115.
  return { width: null, ...Object.fromEntries(given) };
}

/**
 * The header doesn't shrink, so in a low window the body yields first and the title stays whole.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  room: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  card: {
    // Makes way for the keyboard.
    flexShrink: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 15,
    paddingLeft: 20,
    paddingRight: 20,
  },
  header: { width: '100%', flexShrink: 0, justifyContent: 'center', marginBottom: 8 },
  title: { textAlign: 'center' },
  closeIcon: { position: 'absolute', top: 0, right: 0 },
  // Gives way before the buttons do when the window is low, and fills a pop-up of a set height: a
  // list in it has no height of its own.
  body: {
    width: '100%',
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttons: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginTop: 10,
  },
  // Wider for a longer title, or larger letters.
  button: { minWidth: 115, flexShrink: 1 },
  cancelButton: { marginRight: 10 },
});
