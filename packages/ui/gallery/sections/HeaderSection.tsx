/*
 * Renders the examples for header containers, dropdown cards and dropdown menu items from fixed
 * data. It holds no state of its own: the search bar and the chips are built as elements first and
 * then handed to the headers as props.
 */
import {
  ChipSelect,
  DropdownCardSwitch,
  DropdownMenuItem,
  HeaderContainer,
  SearchBar,
  Text,
  useThemeColor,
} from '@yav/ui';
import { Example } from '../Example';

export function HeaderSection() {
  const colors = useThemeColor();
  // A React element is only a description, so the three headers can share this one: each place
  // mounts its own `SearchBar` with its own state.
  const search = <SearchBar placeholder="Search" />;
  // Built inside the component because its colours come from a hook. Only the first header gets
  // it.
  const chips = (
    <ChipSelect
      mode="switch"
      selectionItems={[
        { key: 1, title: 'Planned', color: colors.plannedColor },
        { key: 2, title: 'Done', color: colors.successColor },
      ]}
    />
  );

  return (
    <>
      <Example name="HeaderContainer">
        <HeaderContainer fixedItems={search} chipComponent={chips}>
          <SearchBar placeholder="Product" />
        </HeaderContainer>
        <HeaderContainer fixedItems={search} forceHideByDefault />
        <HeaderContainer fixedItems={search} expandableFilter={false} />
      </Example>
      <Example name="DropdownCardSwitch">
        <DropdownCardSwitch
          dropdownItems={[
            {
              key: 1,
              title: 'Contact',
              iconName: 'person-fill',
              childrenComp: <Text>Jane Doe, +33 1 23 45 67 89</Text>,
              isDefaultVisible: true,
            },
            { key: 2, title: 'General information', childrenComp: <Text>Since 2019</Text> },
          ]}
        />
      </Example>
      <Example name="DropdownMenuItem">
        <DropdownMenuItem placeholder="Attached files" indicator={3} />
        <DropdownMenuItem placeholder="Messages" icon="envelope" indicator={12} />
        <DropdownMenuItem placeholder="Print" icon="printer-fill" disableIf />
      </Example>
    </>
  );
}
