/*
 * Gives a chart its outer box, on a card or on a plain view, with sizes derived from the graph and
 * the window.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Card } from '../elements/Card';
import { getContainerMinWidth, getContainerWidth, MARGIN } from './chartSizes';

type ChartContainerProps = {
  widthGraph: number;
  hideCardBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function ChartContainer({
  widthGraph,
  hideCardBackground = false,
  style,
  children,
}: ChartContainerProps) {
  // The width follows the graph, but the minimum follows the window and wins when the graph is
  // narrower. The caller's style is merged last and can override both.
  const window = useWindowDimensions();
  const Container = hideCardBackground ? View : Card;

  return (
    <Container
      style={[
        styles.container,
        {
          width: getContainerWidth(widthGraph),
          minWidth: getContainerMinWidth(window.width),
        },
        style,
      ]}
    >
      {children}
    </Container>
  );
}

const styles = StyleSheet.create({
  container: {
    margin: MARGIN,
    paddingLeft: 5,
    paddingRight: 5,
    paddingTop: 10,
    paddingBottom: 10,
    justifyContent: 'center',
  },
});
