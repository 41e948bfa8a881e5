/*
 * Renders the gallery examples for checkboxes, form fields, number inputs, ratings and small value
 * displays. Most inputs get a fixed default value and a callback that does nothing, so what is
 * typed there is not kept by this section. Two values are held in state, the score and the
 * quantity, and flow back into the components that change them.
 */
import {
  Checkbox,
  EditableInput,
  FormHtmlInput,
  FormIncrementInput,
  FormInput,
  FormSlider,
  Icon,
  IconInput,
  Increment,
  MessageBox,
  NumberBubble,
  NumberChevronInput,
  RadioSelect,
  StarScore,
  Text,
  TextUnit,
  TitledValue,
  UnorderedList,
  useThemeColor,
} from '@yav/ui';
import { useState } from 'react';
import { Example, Row } from '../Example';

/**
 * Fills the callback props whose result is of no interest here. Being defined once outside the
 * component, it keeps the same identity across renders.
 */
const nothing = () => {};
/**
 * Two line breaks make three lines of text. Both multiline inputs get the same text, so that the
 * effect of `adjustHeightWithLines` is the only difference between them.
 */
const LINES = 'Call the customer\nbefore the delivery,\nthen ring twice';

export function InputSection() {
  const colors = useThemeColor();
  // Belongs to the first `StarScore`, which is in edit mode and writes the pressed score back
  // through `setScore`. The second one is fixed at 2.5, since a half star needs a fraction to
  // show.
  const [score, setScore] = useState(3);
  // Shared by the form input and both `Increment` examples: a change in one of the three sets this
  // state and renders all of them again. The form input takes it as `defaultValue`, the other two
  // as `value`. The start value 1234.5 has both a thousands digit and a decimal, so that the
  // formatting of either can be seen.
  const [quantity, setQuantity] = useState(1234.5);

  return (
    <>
      <Example name="Checkbox">
        <Row>
          <Checkbox title="Checked" isDefaultChecked onChange={nothing} />
          <Checkbox title="Partly" isDefaultPartialChecked onChange={nothing} />
          <Checkbox title="Empty" onChange={nothing} />
          <Checkbox title="Disabled" disabled onChange={nothing} />
        </Row>
      </Example>
      <Example name="FormInput">
        <FormInput title="Name" defaultValue="Steel tube" />
        <FormInput title="Required" required />
        <FormInput title="Read-only" readOnly defaultValue="Can't be changed" />
        <FormInput title="Several lines" multiline defaultValue={LINES} />
        <FormInput
          title="As high as its lines"
          multiline
          adjustHeightWithLines
          defaultValue={LINES}
        />
      </Example>
      <Example name="FormIncrementInput, Increment">
        <FormIncrementInput title="Quantity" defaultValue={quantity} onChange={setQuantity} />
        <Increment value={quantity} onValueChange={setQuantity} />
        <Increment value={quantity} onValueChange={setQuantity} isBigButton />
      </Example>
      <Example name="FormSlider">
        <FormSlider title="Progress" defaultValue={30} onChange={nothing} />
      </Example>
      <Example name="FormHtmlInput">
        <FormHtmlInput title="Description" defaultValue="<p>Some <i>text</i></p>" />
      </Example>
      <Example name="EditableInput, IconInput">
        <EditableInput placeholder="Reference" defaultValue="REF-12" onValidate={nothing} />
        <IconInput
          value="Text"
          onChange={nothing}
          leftIconsList={[<Icon key="person" name="person-fill" />]}
          rightIconsList={[<Icon key="x" name="x-lg" />]}
        />
      </Example>
      <Example name="MessageBox">
        <MessageBox placeholder="Write a message" />
      </Example>
      <Example name="NumberChevronInput">
        <Row>
          <NumberChevronInput defaultValue={4} />
          <NumberChevronInput defaultValue={0} required />
          <NumberChevronInput defaultValue={2} readonly />
        </Row>
      </Example>
      <Example name="RadioSelect">
        <RadioSelect
          question="How did it go?"
          defaultValue={1}
          onChange={nothing}
          items={[
            { id: 1, title: 'Well' },
            { id: 2, title: 'Badly' },
          ]}
        />
      </Example>
      <Example name="StarScore">
        <Row>
          <StarScore score={score} showMissingStar editMode onPress={setScore} />
          <StarScore score={2.5} showHalfStar showMissingStar />
        </Row>
      </Example>
      <Example name="NumberBubble, TextUnit, TitledValue">
        <Row>
          <NumberBubble number={7} color={colors.primaryColor} />
          <NumberBubble number={12} color={colors.errorColor} isNeutralBackground={false} />
          <TextUnit title="Stock" value="12.50" unit="kg" />
          <TitledValue title="Price" value="1,250.00" />
        </Row>
      </Example>
      <Example name="UnorderedList">
        <UnorderedList
          data={['First', 'Second', 'Third']}
          renderItem={({ item }) => <Text>{item}</Text>}
        />
      </Example>
    </>
  );
}
