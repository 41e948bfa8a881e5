/*
 * Presses two stars in quick succession on a rendered score field and checks which writes reach
 * the fake server. The first goes out at once with version 1. The second waits for the first to be
 * answered, then carries version 2, whether that first answer is a refusal or arrives after the
 * field is unmounted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { updateLeadScore } from '../leads/leadSlice';
import { MODEL } from '../models/MODEL';
import { EditableScore } from './EditableScore';

const refusal = { status: -1, data: { message: 'Locked' } };

test.each([
  [3, 'is being refused', refusal, false],
  [4, 'is on its way from a screen that is left', found({ id: 4, version: 2 }), true],
])(
  '%i: a star pressed while the one before %s is written after it',
  async (id, _, answer, isLeft) => {
    let answerFirst = (_: object) => {};
    const firstAnswer = new Promise((resolve) => {
      answerFirst = resolve;
    });
    // Taken in order: the first write gets the promise that the test holds open, the second an
    // immediate answer.
    const answers: unknown[] = [firstAnswer, found({ id })];
    const { requests } = await renderInApp(
      <EditableScore
        model={MODEL.Lead}
        record={{ id, version: 1 }}
        score={4}
        write={(newScore, leadVersion) => updateLeadScore({ leadId: id, leadVersion, newScore })}
      />,
      {
        modules: [CrmModule],
        server: {
          [`POST db.Lead/${id}/fetch`]: () => found({ id, version: 2 }),
          'POST db.Lead': () => answers.shift(),
        },
      },
    );
    // Leaves out the fetch, whose address ends differently, and reduces each write to its version
    // and score.
    const getWrites = () =>
      requests
        .filter(({ url }) => url.endsWith('db.Lead'))
        .map(({ body: { data } }) => [data.version, data.leadScoringSelect]);

    await fireEvent.press(screen.getByLabelText('2'));
    await fireEvent.press(screen.getByLabelText('5'));
    if (isLeft) await screen.unmount();
    expect(getWrites()).toEqual([[1, 2]]);
    await act(async () => answerFirst(answer));
    await waitFor(() =>
      expect(getWrites()).toEqual([
        [1, 2],
        [2, 5],
      ]),
    );
  },
);
