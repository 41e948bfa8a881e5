/*
 * Opens and closes branches by pressing their texts, then checks which records are on the screen.
 * The children come from a small table through an async function, so they appear some time after a
 * press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import { TreeView } from './TreeView';

type Place = { id: string; parent?: { id: string } };

/**
 * Covers the replies in turn: A1x has an empty list, A2 answers without a list, and B1 has no key
 * here, so its load fails.
 */
const children: Record<string, Place[] | undefined> = {
  A: [{ id: 'A1' }, { id: 'A2' }],
  A1: [{ id: 'A1x' }],
  A1x: [],
  A2: undefined,
  B: [{ id: 'B1' }],
};
const fetchChildren = async (id: string) => {
  // Tests for the key and not the value, or A2 would fail like B1.
  if (!(id in children)) {
    throw new Error('No answer');
  }
  return { data: { data: children[id] } };
};
const renderPlace = ({ item }: { item: Place }) => <Text>{item.id}</Text>;

// The matches of a text search come from every level, each with a parent of its own.
const places: Place[] = [
  { id: 'A', parent: { id: 'north' } },
  { id: 'B', parent: { id: 'south' } },
];

const showTree = () =>
  render(
    <TreeView
      data={places}
      branchCondition={() => true}
      renderBranch={renderPlace}
      renderLeaf={renderPlace}
      fetchBranchData={fetchChildren}
      isListEnd
    />,
  );

/**
 * The order counts: a child can be found only after its parent's load ends, which findByText waits
 * for. The press on the text goes up to the card around it.
 */
async function press(...ids: string[]) {
  for (const id of ids) {
    await fireEvent.press(await screen.findByText(id));
  }
}

// Each row gives the presses, then the ids shown and hidden. For 'A', 'A1', 'A2' the path goes
// from ['A'] to ['A', 'A1'] to ['A', 'A2'], so A1x goes and A1 stays.
it.each([
  ['another branch closes the open one, whatever their parents', ['A', 'B'], ['B1'], ['A1']],
  ['a branch opens inside a branch', ['A', 'A1'], ['A2', 'A1x'], []],
  ['a branch closes with everything under it', ['A', 'A1', 'A'], ['B'], ['A1', 'A1x']],
  ['an inner branch closes alone', ['A', 'A1', 'A1'], ['A1', 'A2'], ['A1x']],
  ['an inner branch closes its sibling', ['A', 'A1', 'A2'], ['A1'], ['A1x']],
])('%s', async (_, presses, shown, hidden) => {
  await showTree();
  await press(...presses);
  for (const id of shown) {
    expect(await screen.findByText(id)).toBeTruthy();
  }
  // Checked last, once the awaited texts are there; queryByText gives null where findByText would
  // throw.
  for (const id of hidden) {
    expect(screen.queryByText(id)).toBeNull();
  }
});

it.each([
  ['is empty', ['A', 'A1', 'A1x'], 'No data.'],
  ['has no list', ['A', 'A2'], 'No data.'],
  ['could not be loaded', ['B', 'B1'], 'This could not be loaded.'],
])('tells why a branch shows nothing when it %s', async (_, presses, reason) => {
  await showTree();
  await press(...presses);
  expect(await screen.findByText(reason)).toBeTruthy();
});
