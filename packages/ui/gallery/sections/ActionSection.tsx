/*
 * Shows the components that offer actions: cards with actions beside them, small icon buttons and
 * the floating button with its menu. The samples draw on action lists and a card defined once, so
 * that differences on the screen come from the props and not from the content. Pressing an action
 * does nothing.
 */
import {
  ActionCard,
  DraggableWrapper,
  FloatingButton,
  InfoButton,
  ObjectCard,
  ToggleButton,
  useThemeColor,
} from '@yav/ui';
import { View } from 'react-native';
import { Example, Row } from '../Example';
import { translator } from '../translator';

/**
 * One shared handler that does nothing, for components that want an `onPress`.
 */
const nothing = () => {};
/**
 * The order matters to the samples that take the first one, two or three: the disabled action is
 * last and so appears where all three are given.
 */
const actions = [
  { iconName: 'geo-alt-fill', helper: 'Open the map', onPress: nothing },
  { iconName: 'telephone-fill', helper: 'Call', onPress: nothing },
  { iconName: 'trash3-fill', helper: 'Remove', onPress: nothing, disabled: true },
];

/**
 * One element is enough for every sample, since React elements are mere descriptions and can be
 * rendered in several places.
 */
const card = (
  <ObjectCard
    upperTexts={{
      items: [
        { displayText: 'Steel tube 40 x 40', isTitle: true },
        { displayText: 'Shelf 12', indicatorText: 'Location:' },
      ],
    }}
  />
);

export function ActionSection() {
  const colors = useThemeColor();
  // Between them the three entries show a plain action, one with an indicator and a disabled one.
  const floatingActions = [
    { key: 1, title: 'New delivery', iconName: 'truck', onPress: nothing },
    { key: 2, title: 'Scan', iconName: 'upc-scan', onPress: nothing, indicator: true },
    { key: 3, title: 'Not now', iconName: 'lock-fill', onPress: nothing, disabled: true },
  ];

  // `slice(0, count)` gives the first card the map, the second the map and the call, and the third
  // the disabled removal as well. The large sample copies the first action, so the shared list
  // stays unchanged. In the last example the wrapper holds the place in the corner, 10 from the
  // bottom and the right; the button is made `relative` with zero offsets so that it follows the
  // wrapper instead of placing itself.
  return (
    <>
      <Example name="ActionCard: one, two, three actions">
        {[1, 2, 3].map((count) => (
          <ActionCard key={count} actionList={actions.slice(0, count)} translator={translator}>
            {card}
          </ActionCard>
        ))}
      </Example>
      <Example name="ActionCard, always unfolded; horizontal; one large">
        <ActionCard actionList={actions} forceActionsDisplay>
          {card}
        </ActionCard>
        <ActionCard actionList={actions} forceActionsDisplay horizontal>
          {card}
        </ActionCard>
        <ActionCard actionList={[{ ...actions[0], large: true }]}>{card}</ActionCard>
      </Example>
      <Example name="InfoButton, ToggleButton">
        <Row>
          <View style={{ width: 48, height: 48 }}>
            <InfoButton
              iconName="filter"
              indication="Filter"
              iconColor={colors.primaryColor.background}
            />
          </View>
          <ToggleButton isActive buttonConfig={{ iconName: 'person-fill', width: 60 }} />
          <ToggleButton buttonConfig={{ iconName: 'person-fill', width: 60 }} />
        </Row>
      </Example>
      <Example name="FloatingButton" height={240}>
        <FloatingButton actions={floatingActions} translator={translator} defaultOpenValue />
      </Example>
      <Example name="FloatingButton, round, in a DraggableWrapper" height={300}>
        <DraggableWrapper style={{ position: 'absolute', bottom: 10, right: 10 }}>
          <FloatingButton
            actions={floatingActions}
            translator={translator}
            useCircleStyle
            defaultOpenValue
            style={{ position: 'relative', bottom: 0, right: 0 }}
          />
        </DraggableWrapper>
      </Example>
    </>
  );
}
