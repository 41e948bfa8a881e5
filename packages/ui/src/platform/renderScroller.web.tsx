import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * The web tells a list late that a scroll has ended, and reads the place only then. A screen that was
 * left meanwhile has none: its list would believe that it stands at its first row.
 */
export const renderScroller = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView
    {...props}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
