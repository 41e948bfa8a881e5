import { act, renderHook } from '@testing-library/react-native';
import { useAnswer } from './useAnswer';

type Reply = { resolve: (answer: string) => void; reject: (cause: Error) => void };
const replies: Record<string, Reply[]> = {};
const questions = ['first', 'second'].map((name) => {
  replies[name] = [];
  return () =>
    new Promise<string>((resolve, reject) => {
      replies[name].push({ resolve, reject });
    });
});
const [first, second] = questions;
type Question = { ask: typeof first | null };

beforeEach(() => {
  for (const list of Object.values(replies)) list.length = 0;
});

const answer = (name: string, index: number, text: string) =>
  act(async () => replies[name][index].resolve(text));
const fail = (name: string, index: number) =>
  act(async () => replies[name][index].reject(new Error('offline')));

test('the newest question counts, whichever answer comes last', async () => {
  const { result, rerender } = await renderHook(({ ask }: Question) => useAnswer(ask), {
    initialProps: { ask: first } as Question,
  });
  expect(result.current).toMatchObject({ answer: undefined, isAsking: true });
  await rerender({ ask: second });
  await answer('second', 0, 'new');
  await answer('first', 0, 'old');
  expect(result.current).toMatchObject({ answer: 'new', isAsking: false, hasFailed: false });

  await rerender({ ask: null });
  expect(result.current).toMatchObject({ answer: undefined, isAsking: false });
});

test('asking again keeps what is known, and a quiet question also hides its failure', async () => {
  const { result } = await renderHook(() => useAnswer(first));
  await answer('first', 0, 'known');

  await act(async () => void result.current.askQuietly());
  expect(result.current.isAsking).toBe(false);
  await fail('first', 1);
  expect(result.current).toMatchObject({ answer: 'known', hasFailed: false });

  await act(async () => void result.current.askAgain());
  expect(result.current).toMatchObject({ answer: 'known', isAsking: true });
  // Takes the place of the other one, which somebody waits for.
  await act(async () => void result.current.askQuietly());
  await fail('first', 3);
  expect(result.current).toMatchObject({ answer: 'known', isAsking: false, hasFailed: true });
});

test('the answer to an earlier question is shown only where that is wanted', async () => {
  for (const keepsEarlier of [true, false]) {
    const { result, rerender } = await renderHook(
      ({ ask }: Question) => useAnswer(ask, { keepsEarlier }),
      {
        initialProps: { ask: first } as Question,
      },
    );
    await answer('first', replies.first.length - 1, 'earlier');
    await rerender({ ask: second });
    expect(result.current.answer).toBe(keepsEarlier ? 'earlier' : undefined);
  }
});
