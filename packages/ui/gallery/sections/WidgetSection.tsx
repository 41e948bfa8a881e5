/*
 * Renders the gallery examples for bars, durations, bubbles, quantity cards and tags. Most of them
 * are fixed samples chosen to show an edge, such as an empty slot, a missing tag list or a value
 * above 100. The duration and the quantity are held in state, so that an edit in one example
 * reaches the others that read the same value.
 */
import {
  DistributionBar,
  DurationInput,
  ImageBubble,
  InfoBubble,
  ProgressBar,
  QuantityCard,
  TagList,
  Text,
  useThemeColor,
} from '@yav/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { Example, Row } from '../Example';
import { translator } from '../translator';

export function WidgetSection() {
  const colors = useThemeColor();
  // Each of the three duration inputs reports to `setDuration`, but only the first reads the
  // state. The read-only one has its own fixed 5400 and so does not follow the first.
  const [duration, setDuration] = useState(5400);
  // Given to both quantity cards as `defaultValue`; only the second is editable and writes it
  // back.
  const [quantity, setQuantity] = useState(12.5);
  // One element, placed three times in the `ImageBubble` list at positions 1, 3 and 6. The nulls
  // between them hold the other positions, so removing one would shift the bubbles behind it.
  const bubble = <InfoBubble iconName="star-fill" badgeColor={colors.infoColor} indication="VIP" />;

  // The parts of the distribution add up to 80, not 100. The progress values run from 0 to 125 and
  // are also the React keys, so a value may appear only once in that array; the bar after them
  // counts 3 out of a `total` of 10. The second `TagList` gets no tags at all and sets
  // `hideIfNull` to false, so it is the example for an empty list.
  return (
    <>
      <Example name="DistributionBar">
        <View style={{ paddingHorizontal: 12 }}>
          <DistributionBar
            distribution={[
              { value: 50, color: colors.successColor },
              { value: 20, color: colors.progressColor },
              { value: 10, color: colors.errorColor },
            ]}
          />
        </View>
      </Example>
      <Example name="DurationInput">
        <DurationInput title="Duration" defaultValue={duration} onChange={setDuration} />
        <DurationInput title="Required" required onChange={setDuration} />
        <DurationInput title="Read-only" readonly defaultValue={5400} onChange={setDuration} />
      </Example>
      <Example name="ImageBubble">
        <ImageBubble listComponent={[bubble, null, bubble, null, null, bubble]} imageSize={100} />
      </Example>
      <Example name="InfoBubble">
        <Row>
          <InfoBubble
            iconName="exclamation-lg"
            badgeColor={colors.errorColor}
            indication="The quantity is missing"
          />
        </Row>
        <Row>
          <InfoBubble
            iconName="info-circle"
            badgeColor={colors.infoColor}
            indication="Told in a pop-up"
            coloredBubble={false}
            usePopup
          />
        </Row>
      </Example>
      <Example name="ProgressBar">
        <View style={{ paddingHorizontal: 12, gap: 8 }}>
          {[0, 30, 60, 80, 125].map((value) => (
            <ProgressBar key={value} value={value} />
          ))}
          <ProgressBar value={3} total={10} showPercent={false} centeredPercent height={20} />
        </View>
      </Example>
      <Example name="QuantityCard">
        <QuantityCard labelQty="Real quantity" defaultValue={quantity} />
        <QuantityCard
          labelQty="Real quantity"
          defaultValue={quantity}
          editable
          onValueChange={setQuantity}
          translator={translator}
          actionQty
        >
          <Text writingType="title">Steel tube 40 x 40</Text>
          <Text>Expected: 15.00 pcs</Text>
        </QuantityCard>
      </Example>
      <Example name="TagList">
        <View style={{ paddingHorizontal: 12, gap: 8 }}>
          <TagList
            title="Tags"
            tags={[
              { title: 'Urgent', color: colors.errorColor },
              { title: 'Needs two people and a long ladder' },
              { title: 'Outside' },
            ]}
          />
          <TagList title="Tags" hideIfNull={false} translator={translator} />
        </View>
      </Example>
    </>
  );
}
