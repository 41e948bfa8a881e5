/*
 * Renders the gallery examples for searching and choosing: autocomplete, search bar, pickers and
 * chips. Thirty sample records serve as the data source, and `search` filters them locally where
 * an app would ask a server. The chosen record, the search text and the picked id are each held in
 * state and passed back to the example that shows them.
 */
import {
  AutoCompleteSearch,
  Card,
  ChipSelect,
  FieldRow,
  MultiValuePicker,
  Picker,
  SearchBar,
  Text,
  useThemeColor,
} from '@yav/ui';
import { useCallback, useState } from 'react';
import { Example } from '../Example';
import { translator } from '../translator';
import { createRecords, type GalleryRecord } from './records';

/**
 * Kept outside the component so that `search` can rely on it without naming it as a dependency,
 * and so that `records[0]` is the same object on each render.
 */
const records = createRecords(30);
const getName = ({ name }: GalleryRecord) => name;

export function SelectSection() {
  const colors = useThemeColor();
  // Starts with the full set and is then replaced by each search. The first two autocomplete
  // fields both list it, so a search in the first also narrows the second.
  const [found, setFound] = useState(records);
  const [record, setRecord] = useState<GalleryRecord | null>(null);
  const [text, setText] = useState<string | null>(null);
  // Starts at 2, which `valueField="id"` matches to "Record number 2". All the `Picker` examples
  // write to it, but only the first reads it back.
  const [id, setId] = useState<number | null>(2);
  // Built on each render because the colours follow the theme. The examples that use `slice(0, 2)`
  // leave out "Done", the only option with `isActive`.
  const options = [
    { key: 1, title: 'Draft', color: colors.defaultColor },
    { key: 2, title: 'Planned', color: colors.plannedColor },
    { key: 3, title: 'Done', color: colors.successColor, isActive: true },
  ];

  // Filters the full `records`, not `found`, so shortening the search text brings records back.
  // The match is case-sensitive and looks anywhere in the name: "3" finds the records 3, 13, 23
  // and 30. A null or undefined value is replaced first, since `includes` would turn it into the
  // word "null" or "undefined". The empty dependency list is enough, because only a module
  // constant and a state setter are used.
  const search = useCallback(
    ({ searchValue }: { searchValue?: string | null }) =>
      setFound(records.filter(({ name }) => name.includes(searchValue ?? ''))),
    [],
  );

  return (
    <>
      <Example name="AutoCompleteSearch">
        <AutoCompleteSearch
          title="Record"
          placeholder="Search a record"
          objectList={found}
          value={record}
          onChangeValue={setRecord}
          fetchData={search}
          displayValue={getName}
          scanIconColor={colors.secondaryColor_dark.background}
          translator={translator}
        />
        <AutoCompleteSearch
          title="Chosen"
          value={records[0]}
          objectList={found}
          displayValue={getName}
        />
        <AutoCompleteSearch title="Read-only" readonly value={records[0]} displayValue={getName} />
      </Example>
      <Example name="SearchBar">
        <SearchBar valueTxt={text} onChangeTxt={setText} placeholder="Search" />
        <SearchBar valueTxt="" required placeholder="Required" />
      </Example>
      <Example name="Picker">
        <Picker
          title="Choice"
          listItems={records.slice(0, 7)}
          labelField="name"
          valueField="id"
          defaultValue={id}
          onValueChange={setId}
        />
        <Picker title="Required" required placeholder="Choose" onValueChange={setId} />
        <Picker
          title="Read-only"
          readonly
          listItems={records}
          labelField="name"
          valueField="id"
          defaultValue={1}
          onValueChange={setId}
        />
      </Example>
      <Example name="Picker, in a card above another">
        <Card>
          <Picker
            listItems={records.slice(0, 3)}
            labelField="name"
            valueField="id"
            placeholder="Open over the next card"
            onValueChange={setId}
          />
        </Card>
        <Card>
          <Text>The next card</Text>
        </Card>
      </Example>
      <Example name="FieldRow">
        <FieldRow>
          {['Status', 'Priority'].map((name) => (
            <MultiValuePicker
              key={name}
              placeholder={name}
              listItems={options}
              onValueChange={() => {}}
              style={{ flex: 1, alignSelf: 'auto' }}
            />
          ))}
        </FieldRow>
      </Example>
      <Example name="MultiValuePicker">
        <MultiValuePicker
          title="States"
          placeholder="Choose states"
          listItems={options}
          defaultItems={options.slice(0, 2)}
          onValueChange={() => {}}
        />
      </Example>
      <Example name="ChipSelect">
        <ChipSelect mode="switch" selectionItems={options} />
        <ChipSelect mode="multi" selectionItems={options.slice(0, 2)} />
      </Example>
    </>
  );
}
