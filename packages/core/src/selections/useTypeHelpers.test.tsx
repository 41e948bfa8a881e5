/*
 * Runs the helpers inside a theme provider and compares their colours with those of the purple
 * theme. The first test covers lookups by value and by place, the second the wrap-around of the
 * colours.
 */
import { renderHook } from '@testing-library/react-native';
import { purpleTheme, ThemeProvider } from '@yav/ui';
import { uncheckedText } from '../translations/TextTable';
import { getRandomColor } from './getRandomColor';
import { useTypeHelpers } from './useTypeHelpers';

const { colors } = purpleTheme;
/**
 * The colour name is in capitals to show that case doesn't matter. Value 2 names no colour and
 * value 3 has no title, which reach the fallbacks.
 */
const selection = {
  list: [
    { value: 1, title: uncheckedText('Draft'), color: 'SUCCESSCOLOR' },
    { value: 2, title: uncheckedText('Planned') },
    { value: 3, title: null },
  ],
};

test('values become titles, colours and chips', async () => {
  const { result } = await renderHook(useTypeHelpers, { wrapper: ThemeProvider as any });
  const helpers = result.current;

  expect(helpers.getItemColor(selection, 1)).toEqual(colors.successColor);
  // Value 2 stands at index 1, so it gets the theme's second colour.
  expect(helpers.getItemColor(selection, 2)).toEqual(colors.secondaryColor);
  expect(helpers.getItemColor(selection, 9)).toBeNull();
  expect([1, 3, 9].map((value) => helpers.getItemTitle(selection, value))).toEqual([
    'Draft',
    null,
    null,
  ]);
  expect(helpers.getItemTitle(undefined, 1)).toBeNull();
  expect(
    helpers.getSelectionItems(selection, [{ key: 2 }]).map(({ isActive }) => isActive),
  ).toEqual([false, true, false]);

  const records = [
    { id: 5, name: 'A' },
    { id: 6, name: 'B' },
  ];
  // Id 6 is at index 1 both ways, so a single record and its chip share a colour.
  expect(helpers.getItemColorFromIndex(records, { id: 6 })).toEqual(
    helpers.getCustomSelectionItems(records, 'name')[1].color,
  );
  expect(helpers.getItemColorFromIndex(records, { id: 7 })).toBeNull();
});

test('colours start again after the last one', () => {
  // Index 0 gives the first colour, and index 34 gives it too as long as the number of theme
  // colours divides 34.
  expect(getRandomColor(colors, 34)).toEqual(getRandomColor(colors, 0));
});
