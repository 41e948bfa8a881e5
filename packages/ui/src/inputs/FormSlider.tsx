import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Slider } from '../elements/Slider';
import { FieldFrame } from './FieldFrame';

type FormSliderProps = Omit<ComponentProps<typeof Slider>, 'disabled' | 'style'> & {
  title?: string;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const FormSlider = ({ title = '', readonly, style, ...sliderProps }: FormSliderProps) => (
  <FieldFrame title={title} style={style} boxStyle={styles.box}>
    <Slider {...sliderProps} disabled={readonly} />
  </FieldFrame>
);

const styles = StyleSheet.create({
  box: {
    height: 40,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
