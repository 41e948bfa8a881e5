/*
 * Shows the cards and containers, mostly in pairs that differ in one respect, such as with and
 * without a date, clearable or not, closed or open. The contents are fixed texts written here, and
 * the components that need translated labels are given the gallery's `translator`. The switch card
 * is the one sample tied to state; the other handlers do nothing.
 */
import {
  AttachmentCard,
  ClearableCard,
  DropdownCard,
  DropdownMenu,
  DropdownMenuItem,
  FromTo,
  HalfLabelCard,
  Icon,
  MovementIndicationCard,
  NotesCard,
  PanelTabs,
  SwitchCard,
  Text,
  ViewAllContainer,
} from '@yav/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { Example, Row } from '../Example';
import { translator } from '../translator';

/**
 * HTML with seven paragraphs, one and then six times the same, to give the notes card a text of
 * some length. The first holds a bold word, which shows whether markup is rendered.
 */
const NOTES = `<p>Call <b>before</b> coming.</p>${'<p>The gate closes at five.</p>'.repeat(6)}`;

export function CardSection() {
  // Read and written by the `SwitchCard` alone, so toggling it changes no other sample.
  const [isOn, setIsOn] = useState(true);

  // The menu is pushed to the right end of its row by the automatic left margin. The tabs are
  // built from their titles, which also serve as keys and so must differ: 'One' has index 0 and is
  // active, 'Two' is neither active nor disabled, and 'Three' has index 2 and is disabled.
  // `PanelTabs` stands in a box of fixed height, 160, unlike the other samples here. The
  // `ViewAllContainer` gets three items, and the item's text is its key.
  return (
    <>
      <Example name="AttachmentCard">
        <AttachmentCard fileName="drawing.pdf" creationDate="2026-03-05" translator={translator} />
        <AttachmentCard fileName="photo.png" translator={translator} />
      </Example>
      <Example name="ClearableCard, SwitchCard">
        <ClearableCard valueTxt="Steel tube 40 x 40" onClearPress={() => {}} />
        <ClearableCard valueTxt="Read-only value" clearable={false} />
        <SwitchCard title="Show the filters" defaultValue={isOn} onToggle={setIsOn} />
      </Example>
      <Example name="DropdownCard">
        <DropdownCard title="Closed" iconName="person-fill">
          <Text>Content</Text>
        </DropdownCard>
        <DropdownCard title="Open" dropdownIsOpen>
          <Text>The content stands under its title.</Text>
        </DropdownCard>
      </Example>
      <Example name="DropdownMenu">
        <Row>
          <Text>Press the dots</Text>
          <View style={{ marginLeft: 'auto' }}>
            <DropdownMenu>
              <DropdownMenuItem placeholder="Attached files" indicator={3} />
            </DropdownMenu>
          </View>
        </Row>
      </Example>
      <Example name="FromTo, MovementIndicationCard">
        <FromTo fromComponent={<Text>Stock</Text>} toComponent={<Text>Customer</Text>} />
        <MovementIndicationCard
          titleTop="Warehouse / Stock"
          titleDown="Customers"
          iconTop={<Icon name="house" />}
          iconDown={<Icon name="geo-alt-fill" />}
        />
      </Example>
      <Example name="HalfLabelCard">
        <Row>
          <HalfLabelCard iconName="list" title="Lines" onPress={() => {}} />
          <HalfLabelCard iconName="truck" title="Customer deliveries" onPress={() => {}} />
        </Row>
      </Example>
      <Example name="NotesCard">
        <NotesCard title="Notes" data={NOTES} />
      </Example>
      <Example name="PanelTabs" height={160}>
        <PanelTabs
          tabs={['One', 'Two', 'Three'].map((title, index) => ({
            key: title,
            title,
            translator,
            isActive: index === 0,
            disabled: index === 2,
            component: <Text>{`Panel ${title}`}</Text>,
          }))}
        />
      </Example>
      <Example name="ViewAllContainer">
        <ViewAllContainer
          title="Lines"
          isHeaderExist
          data={['Steel tube', 'Screws', 'Plates']}
          renderFirstTwoItems={(item) => <Text key={item}>{item}</Text>}
          onViewPress={() => {}}
          translator={translator}
        />
      </Example>
    </>
  );
}
