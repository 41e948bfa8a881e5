import { Alert, Icon, ScrollView, Text, useThemeColor } from '@yav/ui';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastHost } from '../platform/ToastHost';
import { useTranslator } from '../translations/useTranslator';
import { toastProvider } from './toastProvider';

/** Shows the app's toasts; a tap on one opens its whole text, which a toast may cut. */
export function Toast({ isInPopup = false }: { isInPopup?: boolean }) {
  const colors = useThemeColor();
  const { t } = useTranslator();
  const [isOpen, setIsOpen] = useState(false);
  const open = useCallback(() => setIsOpen(true), []);
  const close = useCallback(() => setIsOpen(false), []);

  const { title, message, type } = toastProvider.getData();
  const isError = type === 'error';
  const accentColor = (isError ? colors.errorColor : colors.successColor).background;
  const getLook = (borderColor: string) => ({
    borderColor,
    backgroundColor: colors.backgroundColor,
    textColor: colors.text,
  });

  return (
    <>
      <ToastHost
        isInPopup={isInPopup}
        onPress={open}
        looks={{
          success: getLook(colors.successColor.background),
          error: getLook(colors.errorColor.background),
          neutral: getLook(colors.secondaryColor.background),
        }}
      />
      <Alert
        visible={isOpen}
        title={title}
        titleStyle={{ color: accentColor }}
        translator={t}
        cancelButtonConfig={{ showInHeader: true, onPress: close }}
      >
        <View style={[styles.circle, { borderColor: accentColor }]}>
          <Icon name={isError ? 'x-lg' : 'check-lg'} size={25} color={accentColor} />
        </View>
        <ScrollView>
          <Text>{message}</Text>
        </ScrollView>
      </Alert>
    </>
  );
}

const CIRCLE_SIZE = 50;

const styles = StyleSheet.create({
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 8,
  },
});
