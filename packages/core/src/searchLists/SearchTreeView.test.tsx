import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { renderInApp } from '../testing';
import { SearchTreeView } from './SearchTreeView';

type Place = { id: number; name: string };

const PLACES: Place[] = [{ id: 7, name: 'Workshop' }];
const displayName = ({ name }: Place) => name;
const renderPlace = ({ item }: { item: Place }) => <Text>{item.name}</Text>;

test('asks for the top level, for matches of every level, and for the content of a place', async () => {
  const sent: object[] = [];
  const search = (data: object) => {
    sent.push(data);
    return { type: 'search', meta: { outcome: 'done' } };
  };
  await renderInApp(
    <SearchTreeView<Place>
      list={PLACES}
      isListEnd
      sliceFunction={search}
      sliceFunctionDataParentIdName="parentId"
      sliceFunctionDataNoParentName="noParent"
      sliceParentFunction={() => ({ type: 'searchParent' })}
      displayParentSearchValue={displayName}
      searchPlaceholder="Equipment"
      searchParentPlaceholder="Base_User"
      branchCondition={() => true}
      renderBranch={renderPlace}
      renderLeaf={renderPlace}
      fetchBranchData={async () => ({ data: { data: [] } })}
    />,
  );
  expect(sent).toEqual([{ parentId: undefined, noParent: true, searchValue: null, page: 0 }]);

  await fireEvent.changeText(screen.getByPlaceholderText('Equipment'), 'AB');
  expect(sent.at(-1)).toMatchObject({ parentId: undefined, noParent: false, searchValue: 'AB' });

  await fireEvent.press(screen.getByLabelText('Filter'));
  expect(sent.at(-1)).toMatchObject({ parentId: 7, noParent: false, page: 0 });
  expect(screen.getByPlaceholderText('User').props.value).toBe('Workshop');
});
