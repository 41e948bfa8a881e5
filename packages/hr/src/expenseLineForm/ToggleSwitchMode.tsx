import { useTranslator } from '@yav/core';
import { RadioSelect } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ExpenseLineMode, ExpenseLineType } from '../models/ExpenseLineType';

const { general, kilometric } = ExpenseLineType.modes;

type ToggleSwitchModeProps = {
  defaultValue?: ExpenseLineMode;
  onChange: (mode: ExpenseLineMode) => void;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ToggleSwitchMode({ defaultValue = general, ...choice }: ToggleSwitchModeProps) {
  const { t } = useTranslator();
  return (
    <RadioSelect<ExpenseLineMode>
      {...choice}
      defaultValue={defaultValue}
      items={[
        { id: general, title: t('Hr_General') },
        { id: kilometric, title: t('Hr_Kilometric') },
      ]}
    />
  );
}
