import { followFoot } from '@yav/ui';
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import ToastMessage, { BaseToast, ErrorToast, type ToastConfig } from 'react-native-toast-message';
import {
  addPopupHost,
  keepFootFree,
  moveToastToNextHost,
  type ToastRequest,
  toastPlace,
} from './toast';

type ToastLook = { borderColor: string; backgroundColor: string; textColor: string };

type ToastHostProps = {
  isInPopup: boolean;
  looks: Record<ToastRequest['type'], ToastLook>;
  onPress: () => void;
};

/** Where the app's toasts appear. */
export function ToastHost({ isInPopup, looks, onPress }: ToastHostProps) {
  useEffect(() => {
    const removeHost = isInPopup ? addPopupHost() : undefined;
    return () => {
      removeHost?.();
      moveToastToNextHost();
    };
  }, [isInPopup]);

  const { rise, isTouchable } = useSyncExternalStore(toastPlace.watch, toastPlace.get);
  useEffect(() => followFoot(keepFootFree), []);

  const draw =
    (type: ToastRequest['type']): ToastConfig[string] =>
    ({ text1, text2, onPress: onRequestPress }) => {
      const Toast = type === 'error' ? ErrorToast : BaseToast;
      const { borderColor, backgroundColor, textColor } = looks[type];
      return (
        <Toast
          text1={text1}
          text2={text2}
          text1Style={{ fontSize: 18, color: textColor }}
          text2Style={{ fontSize: 16, color: textColor }}
          text2NumberOfLines={3}
          touchableContainerProps={{ accessibilityRole: 'alert' }}
          style={{
            width: '90%',
            height: 'auto',
            minHeight: 90,
            paddingVertical: 8,
            borderLeftColor: borderColor,
            backgroundColor,
            pointerEvents: isTouchable ? 'auto' : 'none',
          }}
          onPress={() => {
            onRequestPress();
            onPress();
          }}
        />
      );
    };

  return (
    <View style={[styles.area, { bottom: rise }]}>
      <ToastMessage
        config={{ success: draw('success'), error: draw('error'), neutral: draw('neutral') }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
