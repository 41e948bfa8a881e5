import { sendInTurn } from './sendInTurn';

const saved = { data: { data: [{ id: 7 }] } };

test('the second write builds on the first', async () => {
  const second = jest.fn(async () => ({ data: { status: 0 } }));
  expect(await sendInTurn(async () => saved, second)).toEqual({ data: { status: 0 } });
  expect(second).toHaveBeenCalledWith(saved);
});

const refusal = { data: { status: -1, data: { title: 'Stop', message: 'Locked' } } };

test.each([
  ['refuses in its reply', async () => refusal],
  ['refuses by its status', () => Promise.reject({ response: { status: 500 } })],
  ['is hidden by a page', async () => ({ data: '<html>' }) as any],
  ['was asked nothing', async () => null],
])('there is no second write when the server %s', async (_, first) => {
  const second = jest.fn();
  await sendInTurn(first, second).catch(() => {});
  expect(second).not.toHaveBeenCalled();
});
