import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OutsideAlerterProvider } from '../config/OutsideAlerterProvider';
import { AutoCompleteSearch, type AutoCompleteSearchProps } from './AutoCompleteSearch';

type Product = { id: number; name: string };
type Props = Partial<AutoCompleteSearchProps<Product>>;

const productA: Product = { id: 1, name: 'Anvil' };
const productB: Product = { id: 2, name: 'Bolt' };
const getName = ({ name }: Product) => name;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function showField(firstProps: Props = {}) {
  const fetchData = jest.fn();
  const onChangeValue = jest.fn();
  let props: Props = { fetchData, onChangeValue, objectList: [], ...firstProps };
  const draw = () => <AutoCompleteSearch placeholder="Product" displayValue={getName} {...props} />;
  await render(draw());
  return {
    change: async (changes: Props) => {
      props = { ...props, ...changes };
      await screen.rerender(draw());
    },
    type: (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Product'), text),
    wait: (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds)),
    getShownText: () => screen.getByPlaceholderText('Product').props.value,
    takeSearches: () => {
      const searches = fetchData.mock.calls.map(([{ searchValue }]) => searchValue);
      fetchData.mockClear();
      return searches;
    },
    choices: () => onChangeValue.mock.calls.map(([record]) => record),
  };
}

describe('choosing the only record', () => {
  it('does not choose from the answer to the search before', async () => {
    const field = await showField({ objectList: [productA] });
    await field.type('Bolt');
    await field.change({ loadingList: true });
    expect(field.choices()).toEqual([]);

    await field.change({ loadingList: false, objectList: [productB] });
    expect(field.choices()).toEqual([productB]);
  });

  it('chooses from the answer to a scanned text, once', async () => {
    const field = await showField({ objectList: [productA] });
    await field.change({ value: 'Bolt' });
    expect(field.choices()).toEqual([]);
    await field.change({ objectList: [productB] });
    await field.wait(3000);
    await field.change({ objectList: [{ ...productB }] });
    expect(field.choices()).toEqual([productB]);
  });

  it('searches for a text scanned into a field that holds a record', async () => {
    const field = await showField({ objectList: [productA], value: productA });
    await field.change({ value: 'Bolt' });
    expect(field.takeSearches()).toEqual(['Bolt']);
    expect(field.choices()).toEqual([null]);
    await field.change({ objectList: [productB] });
    expect(field.choices()).toEqual([null, productB]);
  });

  it('searches again for a text that is scanned again', async () => {
    const field = await showField({ value: null });
    await field.change({ value: 'Bolt' });
    await field.wait(3000);
    field.takeSearches();
    await field.change({ value: null });
    await field.change({ value: 'Bolt' });
    expect(field.takeSearches()).toEqual(['Bolt']);
    await field.change({ objectList: [productB] });
    expect(field.choices()).toEqual([productB]);
  });

  it('leaves a record that arrives as the value alone', async () => {
    const field = await showField({ objectList: [productA] });
    await field.change({ value: productB });
    await field.change({ objectList: [{ ...productA }] });
    expect(field.getShownText()).toBe('Bolt');
    expect(field.choices()).toEqual([]);
  });

  it('chooses nothing from a list that shrinks after the text was answered', async () => {
    const field = await showField();
    await field.type('o');
    await field.wait(2000);
    await field.change({ objectList: [productA, productB] });
    await field.change({ objectList: [productB] });
    expect(field.choices()).toEqual([]);
  });

  it('chooses nothing when told so', async () => {
    const field = await showField({ selectLastItem: false });
    await field.type('Bolt');
    await field.change({ objectList: [productB] });
    expect(field.choices()).toEqual([]);
  });
});

describe('searching', () => {
  it('repeats the search after the first character and ends when the text has rested', async () => {
    const field = await showField();
    expect(field.takeSearches()).toEqual([null]);
    await field.type('b');
    await field.wait(1500);
    expect(field.takeSearches()).toEqual(['b', 'b']);
    await field.type('bo');
    await field.wait(1900);
    expect(field.takeSearches()).toEqual(['bo']);
    await field.wait(10_000);
    expect(field.takeSearches()).toEqual(['bo']);
  });

  it('does not take a search that has failed for one that finds nothing', async () => {
    const field = await showField({ hasFailed: true });
    await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
    expect(screen.getByText('This could not be loaded.')).toBeTruthy();
    await field.change({ hasFailed: false });
    expect(screen.getByText('No data available.')).toBeTruthy();
  });

  it('says that there is nothing once the text is answered, also while it is searched again', async () => {
    const field = await showField({ loadingList: true });
    await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
    const isSaid = () => screen.queryByText('No data available.') !== null;
    expect(isSaid()).toBe(false);
    await field.change({ loadingList: false });
    expect(isSaid()).toBe(true);
    await field.change({ loadingList: true });
    expect(isSaid()).toBe(true);
    await field.type('Bolt');
    expect(isSaid()).toBe(false);
  });

  it('searches again through a new fetch operation, but not while a record is chosen', async () => {
    const field = await showField();
    const fetchOthers = jest.fn();
    await field.change({ fetchData: fetchOthers });
    expect(fetchOthers).toHaveBeenCalledTimes(1);

    await field.change({ value: productA });
    const fetchMore = jest.fn();
    await field.change({ fetchData: fetchMore });
    expect(fetchMore).not.toHaveBeenCalled();
  });

  it('lets the user edit a scanned text', async () => {
    const field = await showField({ value: null });
    await field.change({ value: 'Bolt' });
    await field.type('Bol');
    expect(field.getShownText()).toBe('Bol');
  });

  it('empties itself and searches again when the chosen record is taken away', async () => {
    const field = await showField({ value: productA });
    expect(field.takeSearches()).toEqual([]);
    await field.change({ value: null });
    expect(field.getShownText()).toBe('');
    expect(field.choices()).toEqual([null]);
    expect(field.takeSearches()).toEqual([null]);
  });
});

it('opens for the keyboard after a touch elsewhere, not for a scan, and closes at a touch', async () => {
  const draw = (value?: string) => (
    <OutsideAlerterProvider>
      <AutoCompleteSearch
        placeholder="Product"
        displayValue={getName}
        objectList={[productA, productB]}
        value={value}
      />
      <Text>Elsewhere</Text>
    </OutsideAlerterProvider>
  );
  await render(draw());
  const touchElsewhere = () =>
    fireEvent(screen.getByText('Elsewhere'), 'touchStart', { target: {} });
  await touchElsewhere();
  await screen.rerender(draw('o'));
  expect(screen.queryByText('Anvil')).toBeNull();
  await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
  expect(screen.getByText('Anvil')).toBeTruthy();
  await touchElsewhere();
  expect(screen.queryByText('Anvil')).toBeNull();
});

it.each([
  ['keeps a touch that closes its list from what lies there', [productA, productB], true],
  ['lets a touch through where its list offers nothing', [], false],
])('%s', async (_name, objectList, isExpectedKept) => {
  await render(
    <OutsideAlerterProvider>
      <AutoCompleteSearch placeholder="Product" displayValue={getName} objectList={objectList} />
      <Text>Save</Text>
    </OutsideAlerterProvider>,
  );
  await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
  const touched = screen.getByText('Save');
  const isKept = await fireEvent(touched, 'startShouldSetResponderCapture', { target: {} });
  expect(isKept).toBe(isExpectedKept);
});

it('chooses a record from the dropdown', async () => {
  const field = await showField({ objectList: [productA, productB] });
  await fireEvent(screen.getByPlaceholderText('Product'), 'focus');
  await fireEvent.press(screen.getByText('Bolt'));
  expect(field.choices()[0]).toBe(productB);
  expect(screen.queryByText('Anvil')).toBeNull();
});

it.each([
  ['all records after a text that finds nothing', {}, ''],
  ['the text while it is searched', { loadingList: true }, 'Nut'],
  ['the text where it could not be searched', { hasFailed: true }, 'Nut'],
])('the search icon opens %s', async (_name, state, expected) => {
  const field = await showField({ showDetailsPopup: true, ...state });
  await field.type('Nut');
  await fireEvent.press(screen.getByLabelText('Search'));
  expect(screen.getAllByPlaceholderText('Product')[1].props.value).toBe(expected);
});

describe('a quick tap while the answer is under way', () => {
  async function showWaitingField() {
    let answer = () => {};
    const fetchData = () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      });
    const onChangeValue = jest.fn();
    const draw = (objectList: Product[]) => (
      <AutoCompleteSearch
        placeholder="Product"
        displayValue={getName}
        {...{ fetchData, onChangeValue, objectList }}
      />
    );
    await render(draw([productA, productB]));
    await act(async () => jest.advanceTimersByTime(100));
    await act(async () => answer());
    await fireEvent.changeText(screen.getByPlaceholderText('Product'), 'bó');
    return {
      onChangeValue,
      answerWith: async (found: Product[]) => {
        await screen.rerender(draw(found));
        await act(async () => answer());
        await act(async () => jest.advanceTimersByTime(100));
      },
    };
  }

  it('gets no record of the text before', async () => {
    const { onChangeValue, answerWith } = await showWaitingField();
    await fireEvent.press(screen.getByText('Anvil'));
    await answerWith([productB, { id: 3, name: 'Bow' }]);
    expect(onChangeValue).not.toHaveBeenCalled();
  });

  it('gets a record that the answer holds, too, by something that its text does not show', async () => {
    const { onChangeValue, answerWith } = await showWaitingField();
    await fireEvent.press(screen.getByText('Anvil'));
    expect(onChangeValue).not.toHaveBeenCalled();
    await answerWith([productA, productB]);
    expect(onChangeValue).toHaveBeenCalledWith(productA);
  });

  it('gets one that shows the text', async () => {
    const { onChangeValue } = await showWaitingField();
    await fireEvent.press(screen.getByText('Bolt'));
    expect(onChangeValue).toHaveBeenCalledWith(productB);
  });
});
