import { ScrollView, type ScrollViewProps } from 'react-native';
import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

const FRAME_MS = 16;

// The web's list draws its further rows when the browser is idle, which it isn't while a wheel or a
// finger scrolls: the list would stay as short as it was first drawn. With a deadline, only the pause
// between two goes counts, as on a phone. Said here, as this is loaded before any list: one that had
// begun to wait would wait on, at its first five rows.
InteractionManager.setDeadline(FRAME_MS);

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
