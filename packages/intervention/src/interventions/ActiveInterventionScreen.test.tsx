/*
 * Checks how the screen of the active intervention behaves when its search fails, when it finds
 * nothing and when the store already holds a record. Each test renders the screen with the real
 * module and replaces only the server's answers, so the criteria built by the slice are tested
 * along with it.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { InterventionModule } from '../interventionModule';
import { ActiveInterventionScreen } from './ActiveInterventionScreen';

test('only the server can say that nothing is under way', async () => {
  // Taken in order, one for each search: the first fails and the retry finds no record. A third
  // search would find the array empty and throw.
  const answers = [() => Promise.reject(new Error('No network')), () => found()];
  const { requests } = await renderInApp(<ActiveInterventionScreen />, {
    modules: [InterventionModule],
    server: { 'POST Intervention/search': () => answers.shift()!() },
  });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('No active intervention')).toBeNull();
  await userEvent.press(retry);
  await screen.findByText('No active intervention');

  // The search asks for one record, the latest updated, since only one intervention can be shown
  // as active.
  expect(requests[0].body).toMatchObject({ sortBy: ['-updatedOn'], limit: 1 });
  const [{ criteria }] = requests[0].body.data.criteria;
  expect(criteria).toContainEqual({
    fieldName: 'assignedTo.employee.user.id',
    operator: '=',
    value: 1,
  });
  // The statuses sit in a nested group while the user's criterion has none, hence the empty
  // default. 30 is Started and 40 is Suspended.
  expect(criteria.flatMap(({ criteria: group = [] }) => group)).toEqual(
    [30, 40].map((value) => ({ fieldName: 'statusSelect', operator: '=', value })),
  );
});

test('what is under way stays in sight when it cannot be looked for', async () => {
  const active = { id: 7, sequence: 'INT7', statusSelect: 30 };
  await renderInApp(<ActiveInterventionScreen />, {
    modules: [InterventionModule],
    // The last one looked at is another.
    state: {
      intervention_intervention: { activeIntervention: active, intervention: { id: 9 } },
    },
    server: {
      'POST Intervention/search': () => Promise.reject(new Error('No network')),
      'POST Intervention/7/fetch': () => found(active),
    },
  });
  expect(await screen.findByText('INT7')).toBeTruthy();
});
