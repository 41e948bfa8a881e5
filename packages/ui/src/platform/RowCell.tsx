import { View, type ViewProps } from 'react-native';

/** The place of one row in a list. */
export const RowCell = ({ children, style, onLayout, onFocusCapture }: ViewProps) => (
  <View style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
    {children}
  </View>
);
