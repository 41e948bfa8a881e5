import { act, fireEvent, screen } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { updateLeadScore } from '../leads/leadSlice';
import { MODEL } from '../models/MODEL';
import { EditableScore } from './EditableScore';

test('a star pressed while the one before is being refused is written after it', async () => {
  let refuse = (_: object) => {};
  const firstAnswer = new Promise((resolve) => {
    refuse = resolve;
  });
  const answers: unknown[] = [firstAnswer, found({ id: 3 })];
  const { requests } = await renderInApp(
    <EditableScore
      model={MODEL.Lead}
      score={4}
      write={(newScore) => updateLeadScore({ leadId: 3, newScore })}
    />,
    { modules: [CrmModule], server: { 'POST db.Lead': () => answers.shift() } },
  );
  await fireEvent.press(screen.getByLabelText('2'));
  await fireEvent.press(screen.getByLabelText('5'));
  await act(async () => refuse({ status: -1, data: { message: 'Locked' } }));

  const writes = requests.filter(({ url }) => url.endsWith('db.Lead'));
  expect(writes.map(({ body }) => body.data.leadScoringSelect)).toEqual([2, 5]);
});
