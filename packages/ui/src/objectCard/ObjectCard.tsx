/*
 * Lays out a record as a card of stacked parts: upper badges, a row with the main content, and
 * lower badges. `MainTexts` arranges the image and the texts within that row, while `ObjectCard`
 * places the side badges and the arrow next to them. The text scale decides whether the side
 * badges stay in the row or move below it. Through `RaiseContext` the card hands `raise` to what
 * it holds, and the style from the same hook is applied to the card itself.
 */
import {
  type GestureResponderEvent,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { RaiseContext, useRaisable } from '../config/RaiseContext';
import { BootstrapIcon } from '../elements/BootstrapIcon';
import { getCardStyles } from '../elements/Card';
import { Image } from '../feedback/Image';
import { useThemeColor } from '../theme/useThemeColor';
import { getTextScale } from '../utils/textScale';
import { ObjectCardBadges } from './ObjectCardBadges';
import { ObjectCardTexts } from './ObjectCardTexts';
import type { ObjectCardBadgeGroup, ObjectCardTextGroup } from './objectCardEntries';

export type ObjectCardImage = {
  source?: ImageSourcePropType | null;
  imageSize?: StyleProp<ImageStyle>;
  generalStyle?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  defaultIconSize?: number;
};

export type ObjectCardLayout = {
  upperTexts?: ObjectCardTextGroup;
  lowerTexts?: ObjectCardTextGroup;
  upperBadges?: ObjectCardBadgeGroup;
  /**
   * Drawn in a column beside the texts, or in a wrapping line below them when the text scale is
   * large.
   */
  sideBadges?: ObjectCardBadgeGroup;
  lowerBadges?: ObjectCardBadgeGroup;
  image?: ObjectCardImage;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * False disables the press and also takes away the link role. A card without `onPress` has no
   * such role either.
   */
  touchable?: boolean;
  showArrow?: boolean;
  iconLeftMargin?: number;
  /**
   * Share of the texts in the row, counted against one share for the side badges. The default of 3
   * gives the badges a minimum width of 100 / (3 + 1) = 25 percent; a value of 1 gives 50, which
   * is also their maximum.
   */
  leftContainerFlex?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The limit itself still counts as normal: at a scale of 1.15 the side badges stay beside the
 * texts, at 1.3 they move below.
 */
const LARGE_TEXTS = 1.15;

/**
 * The caller's `style` comes last, so it wins over the alignment that `fixedOnRightSide` sets.
 */
function BadgeRow({ items, style, fixedOnRightSide = false }: ObjectCardBadgeGroup) {
  return (
    <ObjectCardBadges
      items={items}
      style={[styles.badgeRow, fixedOnRightSide && styles.rightSide, style]}
    />
  );
}

type MainTextsProps = Pick<ObjectCardLayout, 'upperTexts' | 'lowerTexts' | 'image'> & {
  flex: number;
};

function MainTexts({ upperTexts, lowerTexts, image, flex }: MainTextsProps) {
  // With nothing but upper texts, the texts take the `flex` share themselves, which saves two
  // views around them. The caller's style follows it and can override that share.
  if (image == null && lowerTexts == null) {
    return <ObjectCardTexts {...upperTexts} style={[{ flex }, upperTexts?.style]} />;
  }
  // The sizes and styles given for the image come after the defaults, so a caller can change one
  // property, such as the width of 60, and keep the others.
  return (
    <View style={{ flex }}>
      <View style={styles.upperRow}>
        {image != null && (
          <Image
            source={image.source}
            resizeMode={image.resizeMode ?? 'contain'}
            imageSize={[styles.image, image.imageSize]}
            generalStyle={[styles.imageBox, image.generalStyle]}
            defaultIconSize={image.defaultIconSize ?? 50}
          />
        )}
        {upperTexts != null && <ObjectCardTexts {...upperTexts} />}
      </View>
      {lowerTexts != null && (
        <ObjectCardTexts {...lowerTexts} style={[styles.lowerTexts, lowerTexts.style]} />
      )}
    </View>
  );
}

/** A record in a list. Lists draw it by the thousand, so it has no element more than it shows. */
export function ObjectCard({
  upperTexts,
  lowerTexts,
  upperBadges,
  sideBadges,
  lowerBadges,
  image,
  onPress,
  touchable = true,
  showArrow = true,
  iconLeftMargin = 20,
  leftContainerFlex = 3,
  style,
}: ObjectCardLayout) {
  const colors = useThemeColor();
  // `raisedStyle` is the last entry in the style of the card, so it overrides the caller's `style`
  // where both set the same property.
  const { raise, style: raisedStyle } = useRaisable();
  // Beside badges, large words would not fit in what is left of the line.
  const hasLargeTexts = getTextScale() > LARGE_TEXTS;

  // The two places for side badges have opposite conditions, so they are drawn once at most.
  // `sideBadges.style` applies only to the column beside the texts; the line below uses
  // `fromSide`, which aligns it to the right.
  return (
    <RaiseContext.Provider value={raise}>
      <TouchableOpacity
        // Not a button: cards hold pressable things of their own, and buttons can't be nested.
        accessibilityRole={touchable && onPress != null ? 'link' : undefined}
        activeOpacity={0.9}
        disabled={!touchable}
        onPress={onPress}
        style={[getCardStyles(colors).container, styles.card, style, raisedStyle]}
      >
        {upperBadges != null && <BadgeRow {...upperBadges} />}
        <View style={styles.contentRow}>
          <MainTexts
            upperTexts={upperTexts}
            lowerTexts={lowerTexts}
            image={image}
            flex={leftContainerFlex}
          />
          {sideBadges != null && !hasLargeTexts && (
            <ObjectCardBadges
              items={sideBadges.items}
              style={[
                styles.sideBadges,
                { minWidth: `${100 / (leftContainerFlex + 1)}%` },
                sideBadges.style,
              ]}
            />
          )}
          {showArrow && (
            <BootstrapIcon
              name="chevron-right"
              size={20}
              color={colors.secondaryColor.background_light}
              style={{ marginLeft: iconLeftMargin }}
            />
          )}
        </View>
        {sideBadges != null && hasLargeTexts && (
          <ObjectCardBadges items={sideBadges.items} style={[styles.badgeRow, styles.fromSide]} />
        )}
        {lowerBadges != null && <BadgeRow {...lowerBadges} />}
      </TouchableOpacity>
    </RaiseContext.Provider>
  );
}

/**
 * In `lowerTexts` the undefined `flex` has an effect: when styles are merged, it still replaces a
 * `flex` that was set earlier in the array. `imageBox` takes the space that the upper texts leave
 * in their row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 4,
    marginHorizontal: 12,
    marginVertical: 4,
    paddingLeft: 15,
    paddingRight: 15,
    paddingTop: 10,
    paddingBottom: 10,
  },
  badgeRow: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-start',
  },
  rightSide: { justifyContent: 'flex-end' },
  fromSide: { justifyContent: 'flex-end', columnGap: 8 },
  contentRow: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  upperRow: { flexDirection: 'row', alignItems: 'center' },
  image: { width: 60, height: 60 },
  imageBox: { flex: 1, marginRight: 10 },
  lowerTexts: { flex: undefined, width: '100%', marginTop: 4 },
  // Its share of the row, or more where a badge needs it: texts can wrap, badges can't.
  sideBadges: {
    maxWidth: '50%',
    // A height in percent would, on a phone, be one of the list instead of the row.
    alignSelf: 'stretch',
    marginLeft: 5,
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
