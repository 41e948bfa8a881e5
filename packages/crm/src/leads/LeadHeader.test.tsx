import { act, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { LeadDetailsScreen } from './LeadDetailsScreen';

test('a score that is corrected while it is written is the one that the server gets last', async () => {
  const answers: Array<() => void> = [];
  let lead = { id: 4, version: 0, simpleFullName: 'Zeller', leadScoringSelect: 0 };
  const { requests } = await renderInApp(<LeadDetailsScreen route={{ params: { idLead: 4 } }} />, {
    modules: [CrmModule],
    server: {
      'POST Lead/4/fetch': () => found(lead),
      'POST LeadStatus': () => found(),
      'POST db.Lead': () =>
        new Promise((resolve) => {
          answers.push(() => {
            const { data } = getWrites().at(-1);
            lead = { ...lead, ...data, version: data.version + 1 };
            resolve(found(lead));
          });
        }),
    },
  });
  const getWrites = () =>
    requests.filter(({ url }) => /db\.Lead$/.test(url)).map(({ body }) => body);

  await userEvent.press(await screen.findByLabelText('2'));
  await userEvent.press(screen.getByLabelText('5'));
  for (const count of [1, 2]) {
    expect(getWrites()).toHaveLength(count);
    await act(async () => answers[count - 1]());
  }
  expect(getWrites().map(({ data }) => [data.version, data.leadScoringSelect])).toEqual([
    [0, 2],
    [1, 5],
  ]);
});
