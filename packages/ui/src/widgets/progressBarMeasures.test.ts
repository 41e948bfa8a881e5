import { lightTheme } from '../theme/themes';
import { getFillWidth, getPercent, getProgressColor } from './progressBarMeasures';

const { colors } = lightTheme;

test.each([
  ['nothing done keeps a stub', 0, 100, 14, 0],
  ['half', 50, 100, 100, 50],
  ['more than all fills the bar', 125, 100, 200, 125],
  ['no total', 5, 0, 0, 0],
])('%s', (_, value, total, width, percent) => {
  expect(getFillWidth(value, total, 200)).toBe(width);
  expect(getPercent(value, total, 200)).toBe(percent);
});

test('the colour is that of the highest threshold reached', () => {
  expect(getProgressColor(0, colors)).toBe(colors.errorColor);
  expect(getProgressColor(74.9, colors)).toBe(colors.progressColor);
  expect(getProgressColor(125, colors)).toBe(colors.successColor);
  expect(getProgressColor(-1, colors)).toBe(colors.cautionColor);
  expect(getProgressColor(80, colors, { 0: colors.red, 60: colors.blue })).toBe(colors.blue);
  expect(getProgressColor(80, colors, {})).toBe(colors.priorityColor);
});
