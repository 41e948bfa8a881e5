import { type ReactNode, useEffect, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import { Card } from '../elements/Card';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/checkNullString';
import { Alert } from './Alert';

export type CardIndicatorProps = {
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

/** Shows an indication beside its children until the user touches elsewhere. */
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
  const closeRef = useRef(handleClose);
  useEffect(() => {
    closeRef.current = handleClose;
  });

  useEffect(() => {
    // A pop-up has its own way out, and a browser draws it outside the row.
    if (isVisible && !usePopup && touchPlace === OUTSIDE_INDICATOR) {
      closeRef.current?.();
    }
  }, [isVisible, touchPlace, usePopup]);

  const distance = space ?? window.width * 0.08;
  const isShown = isVisible && !checkNullString(indication);
  return (
    <View ref={wrapperRef} style={[styles.row, { zIndex: isVisible ? 50 : 0 }, style]}>
      {children}
      {isShown && usePopup && (
        <Alert visible cancelButtonConfig={{ showInHeader: true, onPress: handleClose }}>
          <Text>{indication}</Text>
        </Alert>
      )}
      {isShown && !usePopup && (
        <Card
          style={[
            styles.indication,
            position === 'left' ? { right: distance } : { left: distance },
            textIndicationStyle,
          ]}
        >
          <Text>{indication}</Text>
        </Card>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  indication: { position: 'absolute', zIndex: 99, paddingLeft: 10, paddingRight: 10 },
});
