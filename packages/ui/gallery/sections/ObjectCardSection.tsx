/*
 * Renders three object cards that go from a common layout to a full one and then to a bare one.
 * Texts and badges are plain data in `items` arrays, which the card lays out by the prop they are
 * given to. Colours come from the current theme, and no state is kept.
 */
import { InfoBubble, ObjectCard, useThemeColor } from '@yav/ui';
import { Example } from '../Example';

export function ObjectCardSection() {
  const colors = useThemeColor();
  // Shared by the first and the last card, so that the same title can be compared with and without
  // the rest around it.
  const title = { displayText: 'Customer delivery BL-00012', isTitle: true };

  // The second card fills nearly every slot at once: an `image` object that names no source, a
  // title long enough to wrap, and badges above and below. Its last badge item shows that
  // `customComponent` can take the place of `displayText` and `color`. The third card turns off
  // both touch and arrow, and so needs no `onPress`.
  return (
    <>
      <Example name="ObjectCard: texts, with a state at its side">
        <ObjectCard
          onPress={() => {}}
          upperTexts={{
            items: [
              title,
              { displayText: 'Smith & Sons' },
              { displayText: '03/05/2026', indicatorText: 'Date:', iconName: 'calendar-event' },
            ],
          }}
          sideBadges={{ items: [{ displayText: 'Planned', color: colors.plannedColor }] }}
        />
      </Example>
      <Example name="ObjectCard: picture, lower texts, rows of badges">
        <ObjectCard
          onPress={() => {}}
          image={{}}
          upperTexts={{
            items: [
              {
                displayText: 'A product with a name so long that it needs two lines',
                isTitle: true,
              },
              { displayText: 'PROD-0042' },
              { displayText: '12.50', indicatorText: 'Stock:' },
            ],
          }}
          lowerTexts={{
            items: [{ displayText: 'Warehouse / Stock / Shelf 12', iconName: 'geo-alt-fill' }],
          }}
          upperBadges={{
            fixedOnRightSide: true,
            items: [
              { displayText: 'Available', color: colors.successColor },
              { displayText: 'Late', color: colors.errorColor },
            ],
          }}
          lowerBadges={{
            items: [
              { displayText: 'Tracked', color: colors.infoColor },
              {
                customComponent: (
                  <InfoBubble
                    iconName="exclamation-lg"
                    badgeColor={colors.cautionColor}
                    indication="Below the minimum"
                  />
                ),
              },
            ],
          }}
        />
      </Example>
      <Example name="ObjectCard: without arrow">
        <ObjectCard touchable={false} showArrow={false} upperTexts={{ items: [title] }} />
      </Example>
    </>
  );
}
