import { useTranslator } from '@yav/core';
import { Button, Icon, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

type NavigationButtonProps = {
  position: 'left' | 'right';
  /** What the step leads to. */
  icon?: string;
  disabled?: boolean;
  onPress: () => void;
};

/** A step back or forth: its icon tells whether within a group or to the next one. */
export function NavigationButton({ position, icon, disabled, onPress }: NavigationButtonProps) {
  const { t } = useTranslator();
  const { priorityColor, secondaryColor } = useThemeColor();
  return (
    <View style={styles.block}>
      <Button
        iconName={icon}
        accessibilityLabel={t(position === 'left' ? 'Base_Previous' : 'Base_Next')}
        color={priorityColor}
        disabled={disabled}
        width="100%"
        onPress={onPress}
      />
      <View style={[styles.chevron, { [position]: '15%' }]}>
        <Icon
          name={`chevron-${position}`}
          color={(disabled ? secondaryColor : priorityColor).foreground}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '45%', justifyContent: 'center' },
  chevron: { position: 'absolute', pointerEvents: 'none' },
});
