import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { HrModule } from '@yav/hr';
import { ProjectModule } from '../projectModule';
import { ActivityListView } from './ActivityListView';

const ago = (days: number) => new Date(Date.now() - days * 86_400_000);
const inMonth = (days: object) => ({ status: 0, data: [{ values: { $activityList: [days] } }] });
const change = { user: 'Alice', time: ago(70).toISOString(), title: 'Station' };

const open = (createdOn: Date, answers: object[]) =>
  renderInApp(<ActivityListView project={{ id: 1, createdOn: createdOn.toISOString() }} />, {
    modules: [HrModule, ProjectModule],
    server: { 'POST ws/action/': () => answers.shift() ?? inMonth({}) },
  });

test('goes back to the last month in which something happened', async () => {
  const { requests } = await open(ago(80), [
    inMonth({}),
    inMonth({}),
    // Members with points in their names arrive nested.
    inMonth({ '01/15/2026': [{ 'com.zolvec.Task:1': [change] }, { plain: [change] }] }),
  ]);
  expect(await screen.findAllByText('Station')).toHaveLength(2);
  expect(screen.getByText(/15 Jan 2026/)).toBeTruthy();
  const starts = requests.map(({ body }) => body.data.context.startDate);
  expect(new Set(starts).size).toBe(starts.length);
});

test('says that nothing happened only after the month of the creation', async () => {
  const { requests } = await open(ago(40), []);
  expect(await screen.findByText('No activity')).toBeTruthy();
  await act(async () => {});
  expect(requests).toHaveLength(3);
});

test('tells that the history could not be read', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await open(ago(40), [{ status: -1 }]);
  expect(await screen.findByText('Try again')).toBeTruthy();
});
