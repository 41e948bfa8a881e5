/*
 * Shows the buttons, chips and the toggle switch in their variants: plain, colored, neutral,
 * disabled and selected. Colors that a sample sets come from the current theme, so they change
 * with the theme chosen for the gallery. Most samples have an empty handler or none; the first
 * chip is the one that changes this section's state.
 */
import {
  Button,
  ButtonRow,
  CardIconButton,
  Chip,
  CircleButton,
  Icon,
  RightIconButton,
  ToggleSwitch,
  useThemeColor,
} from '@yav/ui';
import { useState } from 'react';
import { Example, Row } from '../Example';

export function ButtonSection() {
  // A hook, so this component has to be rendered below the `ThemeProvider` that the gallery sets
  // up.
  const colors = useThemeColor();
  // Belongs to the first chip alone: it starts selected, a press sets false and the next press
  // sets true again. The other two chips have fixed props.
  const [isSelected, setIsSelected] = useState(true);

  // The two buttons in the `ButtonRow` take 45% each, which leaves 10% of the width for the space
  // around them. `CardIconButton` is given a size of 60 by 60 in both samples, so the enabled and
  // the disabled one can be compared. The last chip has a title of 34 characters, well past the 23
  // that it speaks of, to show what becomes of a long one.
  return (
    <>
      <Example name="Button">
        <Button title="Validate" iconName="check-lg" onPress={() => {}} />
        <Button title="Remove" color={colors.errorColor} onPress={() => {}} />
        <Button title="Neutral" isNeutralBackground onPress={() => {}} />
        <Button title="Disabled" iconName="check-lg" disabled onPress={() => {}} />
      </Example>
      <Example name="ButtonRow">
        <ButtonRow>
          <Button title="Cancel" color={colors.errorColor} width="45%" onPress={() => {}} />
          <Button title="Validate" width="45%" onPress={() => {}} />
        </ButtonRow>
      </Example>
      <Example name="CircleButton">
        <Row>
          <CircleButton iconName="plus-lg" onPress={() => {}} />
          <CircleButton iconName="plus-lg" square={false} onPress={() => {}} />
          <CircleButton iconName="plus-lg" isNeutralBackground onPress={() => {}} />
          <CircleButton iconName="plus-lg" disabled onPress={() => {}} />
        </Row>
      </Example>
      <Example name="CardIconButton, RightIconButton">
        <Row>
          <CardIconButton
            iconName="pencil-fill"
            iconColor={colors.primaryColor.background}
            style={{ width: 60, height: 60 }}
          />
          <CardIconButton iconName="pencil-fill" disabled style={{ width: 60, height: 60 }} />
          <RightIconButton title="Choose a site" icon={<Icon name="chevron-right" />} />
        </Row>
      </Example>
      <Example name="Chip">
        <Row>
          <Chip
            title="Mine"
            selected={isSelected}
            marginHorizontal={0}
            onPress={() => setIsSelected(!isSelected)}
          />
          <Chip title="Validated" marginHorizontal={0} selectedColor={colors.successColor} />
          <Chip title="A title of more than 23 characters" marginHorizontal={0} selected />
        </Row>
      </Example>
      <Example name="ToggleSwitch">
        <ToggleSwitch leftTitle="Ongoing" rightTitle="All" />
      </Example>
    </>
  );
}
