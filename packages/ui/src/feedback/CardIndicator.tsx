import { type ReactNode, useEffect, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useClosedByBack } from '../config/BackContext';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { Card } from '../elements/Card';
import { Text } from '../elements/Text';
import { useStableCallback } from '../utils/hooks';
import { checkNullString } from '../utils/texts';
import { Alert } from './Alert';

type CardIndicatorProps = {
  children?: ReactNode;
  indication?: string | null;
  isVisible?: boolean;
  handleClose?: () => void;
  position?: 'left' | 'right';
  /** From the edge of the row; 8 % of the window when absent. */
  space?: number;
  usePopup?: boolean;
  style?: StyleProp<ViewStyle>;
  textIndicationStyle?: StyleProp<ViewStyle>;
};

/** Shows an indication beside its children until the user touches elsewhere or goes back. */
export function CardIndicator({
  children,
  indication,
  isVisible = false,
  handleClose,
  position = 'right',
  space,
  usePopup = false,
  style,
  textIndicationStyle,
}: CardIndicatorProps) {
  const window = useWindowDimensions();
  const wrapperRef = useRef(null);
  const touchPlace = useClickOutside({ wrapperRef });
  const raisedStyle = useRaisedWhile(isVisible && !usePopup, wrapperRef);
  const close = useStableCallback(handleClose);
  useClosedByBack(isVisible && !usePopup, close);

  useEffect(() => {
    // A pop-up has its own way out, and a browser draws it outside the row.
    if (isVisible && !usePopup && touchPlace === OUTSIDE_INDICATOR) {
      close();
    }
  }, [isVisible, touchPlace, usePopup, close]);

  const distance = space ?? window.width * 0.08;
  const isShown = isVisible && !checkNullString(indication);
  return (
    <View
      ref={wrapperRef}
      collapsable={false}
      style={[styles.row, { zIndex: isVisible ? 50 : 0 }, raisedStyle, style]}
    >
      {children}
      {isShown && usePopup && (
        <Alert visible cancelButtonConfig={{ showInHeader: true, onPress: handleClose }}>
          <Text>{indication}</Text>
        </Alert>
      )}
      {isShown && !usePopup && (
        <View
          pointerEvents="box-none"
          style={[
            styles.room,
            position === 'left'
              ? { right: distance, alignItems: 'flex-end' }
              : { left: distance, alignItems: 'flex-start' },
          ]}
        >
          <Card style={[styles.indication, textIndicationStyle]}>
            <Text>{indication}</Text>
          </Card>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The row may be as narrow as its icon: the text gets a width of its own to flow in.
  room: { position: 'absolute', alignSelf: 'center', width: 220, zIndex: 99 },
  indication: { paddingLeft: 10, paddingRight: 10 },
});
