/*
 * Shows a warning, and buttons if there are any, on a card above a screen that blocks the app.
 * Everything it shows comes from the shared config, so whoever sets that config opens and closes
 * it; nothing here closes it by itself.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../buttons/Button';
import { useConfig } from '../config/useConfig';
import { BlockInteractionScreen } from '../elements/BlockInteractionScreen';
import { Card } from '../elements/Card';
import { WarningCard } from './WarningCard';

/** Covers the whole app with a message, and the actions that lead out of it. */
export function BlockInteractionMessage() {
  const { blockInteractionConfig } = useConfig();
  const { width, height } = useWindowDimensions();
  // A missing config counts as not visible.
  if (!blockInteractionConfig?.visible) {
    return null;
  }
  const { message, actionItems, style } = blockInteractionConfig;
  // Narrower than the card, which takes 0.8 of the width: in a window 400 wide, items of 300 stand
  // centred in a card of 320 that starts at 40.
  const itemStyle = { width: width * 0.75 };
  return (
    <BlockInteractionScreen hideHeader>
      <Card
        style={[styles.card, { top: height * 0.35, left: width * 0.1, width: width * 0.8 }, style]}
      >
        <WarningCard errorMessage={message} style={[itemStyle, styles.message]} />
        {Array.isArray(actionItems) && actionItems.length > 0 && (
          <View>
            {actionItems.map(({ iconName, title, color, onPress }, index) => (
              <Button
                key={index}
                iconName={iconName}
                title={title}
                color={color}
                onPress={onPress}
                width={itemStyle.width}
              />
            ))}
          </View>
        )}
      </Card>
    </BlockInteractionScreen>
  );
}

/**
 * Without side padding the card's full width is left for its items, whose width is worked out from
 * the window.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 0,
    paddingRight: 0,
  },
  message: { marginHorizontal: 0 },
});
