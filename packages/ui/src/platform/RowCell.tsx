import { View, type ViewProps } from 'react-native';

export type RowCellProps = ViewProps & { index: number };

/** The place of one row in a list. */
export const RowCell = ({ children, style, onLayout, onFocusCapture }: RowCellProps) => (
  <View style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
    {children}
  </View>
);
