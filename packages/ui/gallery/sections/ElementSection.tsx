/*
 * Shows the basic elements: texts, icons, rules, inputs, radio buttons, sliders and switches. The
 * text fields share one piece of state and two of the switches another, so using one sample can
 * change its neighbour. The remaining samples have fixed props and empty handlers, and stand for
 * states such as disabled or read-only.
 */
import {
  Card,
  DottedLine,
  FittedText,
  HorizontalRule,
  HtmlInput,
  Icon,
  Input,
  RadioButton,
  Slider,
  Switch,
  Text,
  useThemeColor,
} from '@yav/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { Example, Row } from '../Example';

/**
 * The last name belongs to no icon, to show what `Icon` does with a name that it doesn't know. The
 * names are also React keys, so none may appear twice.
 */
const icons = [
  'x-lg',
  'camera-fill',
  'truck',
  'user-tag',
  'dolly',
  'truck-loading',
  'no-such-icon',
];

export function ElementSection() {
  const colors = useThemeColor();
  // May become null, which the first `Input` turns into an empty string before it is shown.
  const [text, setText] = useState<string | null>('Typed text');
  // Drives two switches in opposite positions: while it is true the first is on and the second
  // off, and toggling either one moves both.
  const [isOn, setIsOn] = useState(true);

  // The `FittedText` sits in a card 160 wide with a `maxSize` of 90, so that the text has to be
  // fitted to a narrow place. The second `Input` is given an empty value to keep its placeholder
  // in view; what is typed there goes into the shared text and so appears in the first. Among the
  // sliders, the second counts in steps of 1 up to 5 and starts at 2, while the other two start at
  // 40 and set no range of their own.
  return (
    <>
      <Example name="Text">
        <Card style={{ margin: 12 }}>
          <Text writingType="title">Title: customer delivery BL-00012</Text>
          <Text writingType="subtitle">Subtitle: two lines to prepare</Text>
          <Text writingType="important">Important: late since yesterday</Text>
          <Text writingType="details">Details: created by the workshop</Text>
          <Text>Plain text in the default size</Text>
          <Text numberOfLines={1}>
            One line only, cut at its end when the text is far longer than the room that it has here
          </Text>
        </Card>
      </Example>
      <Example name="FittedText">
        <Card style={{ width: 160, margin: 12 }}>
          <FittedText maxSize={90} text="01:30:00" />
        </Card>
      </Example>
      <Example name="Icon">
        <Row>
          {icons.map((name) => (
            <Icon key={name} name={name} size={28} color={colors.primaryColor.background} />
          ))}
        </Row>
      </Example>
      <Example name="HorizontalRule, DottedLine">
        <HorizontalRule />
        <Row>
          <DottedLine />
        </Row>
      </Example>
      <Example name="Input">
        <Row>
          <Input value={text ?? ''} onChange={setText} placeholder="Placeholder" />
        </Row>
        <Row>
          <Input value="" onChange={setText} placeholder="Placeholder" />
        </Row>
      </Example>
      <Example name="HtmlInput">
        <View style={{ paddingHorizontal: 12 }}>
          <HtmlInput
            title="Notes"
            defaultInput="<p>Some <b>bold</b> words</p><ul><li>One</li></ul>"
          />
        </View>
      </Example>
      <Example name="RadioButton">
        <Row>
          <RadioButton title="Chosen" selected onPress={() => {}} />
          <RadioButton title="Not chosen" selected={false} onPress={() => {}} />
          <RadioButton title="Read-only" selected={false} readonly onPress={() => {}} />
        </Row>
      </Example>
      <Example name="Slider">
        <View style={{ paddingHorizontal: 12 }}>
          <Slider defaultValue={40} onChange={() => {}} />
          <Slider defaultValue={2} maxValue={5} step={1} displayStepNumber onChange={() => {}} />
          <Slider defaultValue={40} disabled onChange={() => {}} />
        </View>
      </Example>
      <Example name="Switch">
        <Row>
          <Switch isEnabled={isOn} handleToggle={setIsOn} />
          <Switch isEnabled={!isOn} handleToggle={() => setIsOn(!isOn)} />
          <Switch isEnabled readonly handleToggle={() => {}} />
        </Row>
      </Example>
    </>
  );
}
