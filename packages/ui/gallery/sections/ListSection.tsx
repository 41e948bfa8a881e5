/*
 * Renders the gallery examples for scrolling, selectable, grouped, tree and grid lists, along with
 * two empty ones. The records and the callbacks that pick, group or draw them live outside the
 * component, so they are built once and keep their identity across renders. The only state is the
 * set of lines that `ViewAllEditList` edits.
 */
import {
  CheckboxScrollList,
  GridView,
  GroupByScrollList,
  ObjectCard,
  ScrollList,
  SingleSelectScrollList,
  Text,
  TreeView,
  ViewAllEditList,
} from '@yav/ui';
import { useState } from 'react';
import { Example } from '../Example';
import { translator } from '../translator';
import { createRecords, type GalleryRecord } from './records';

const few = createRecords(8);
/**
 * Large enough to show how the list copes with many rows; built once when the module loads, not on
 * each render.
 */
const many = createRecords(5000);
const actions = [{ iconName: 'plus-lg', title: 'New record', onPress: () => {} }];
const nothing = () => {};
/**
 * Compares neighbours only, so records of one state have to follow each other. Among the eight in
 * `few` it is true between ids 3 and 4 and between ids 6 and 7.
 */
const isNewGroup = (previous: GalleryRecord, record: GalleryRecord) =>
  previous.state !== record.state;
const getGroup = ({ state }: GalleryRecord) => ({ title: state, numberItems: 3 });
/**
 * `isBranch` is optional: comparing with `true` turns a missing value into false.
 */
const isBranch = (record: GalleryRecord) => record.isBranch === true;
/**
 * The id decides the number of children: 1 and 5 give one, 3 and 7 give three, and a multiple of 4
 * gives an empty list. The records sit two levels deep, under `data.data`.
 */
const fetchChildren = async (id: number) => ({ data: { data: createRecords(id % 4) } });

const renderCard = ({ item }: { item: GalleryRecord }) => (
  <ObjectCard upperTexts={{ items: [{ displayText: item.name, isTitle: true }] }} />
);
const renderText = ({ item }: { item: GalleryRecord }) => <Text>{item.name}</Text>;

export function ListSection() {
  const [lines, setLines] = useState(
    few.map(({ id, name }) => ({ id, name, qty: id, unitName: 'pcs' })),
  );

  return (
    <>
      <Example name="ScrollList (5,000 rows)" height={320}>
        <ScrollList data={many} renderItem={renderCard} actionList={actions} isListEnd />
      </Example>
      <Example name="ScrollList, empty" height={120}>
        <ScrollList data={[]} renderItem={renderCard} translator={translator} isListEnd />
      </Example>
      <Example name="CheckboxScrollList" height={280}>
        <CheckboxScrollList data={few} renderItem={renderText} onCheckedChange={nothing} />
      </Example>
      <Example name="SingleSelectScrollList" height={240}>
        <SingleSelectScrollList
          data={few}
          renderItem={renderText}
          defaultSelected={few[1]}
          onChange={nothing}
        />
      </Example>
      <Example name="GroupByScrollList" height={360}>
        <GroupByScrollList
          data={few}
          renderItem={renderCard}
          separatorCondition={isNewGroup}
          fetchTopIndicator={getGroup}
          isListEnd
        />
      </Example>
      <Example name="TreeView" height={360}>
        <TreeView
          data={few}
          branchCondition={isBranch}
          renderBranch={renderText}
          renderLeaf={renderCard}
          fetchBranchData={fetchChildren}
          onBranchFilterPress={nothing}
          isListEnd
        />
      </Example>
      <Example name="GridView">
        <GridView
          title="Records"
          columns={[
            { key: 'name', title: 'Name' },
            { key: 'state', title: 'State' },
          ]}
          data={few.slice(0, 3)}
        />
        <GridView columns={[{ key: 'name', title: 'Name' }]} data={[]} translator={translator} />
      </Example>
      <Example name="ViewAllEditList">
        <ViewAllEditList
          title="Lines"
          lines={lines}
          currentLineId={2}
          setLines={(remaining) => setLines(remaining as typeof lines)}
          handleEditLine={nothing}
          translator={translator}
        />
      </Example>
    </>
  );
}
