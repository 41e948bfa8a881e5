import { act, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { coreScreens } from '../recordTools/coreScreens';
import { found, renderInApp } from '../testing';

test('a second press on "Mark all as read" waits for the first', async () => {
  let answer = () => {};
  const { navigation, requests } = await renderInApp(<View />, {
    modules: [{ name: 'core', title: 'Base_MailMessages', screens: coreScreens } as any],
    hasHeaders: true,
    server: {
      'POST MailMessage/search': () => found({ id: 1 }),
      'POST MailFlags/search': () => found({ id: 5, version: 0, isRead: false }),
      'POST MailFlags': () =>
        new Promise((resolve) => {
          answer = () => resolve(found());
        }),
    },
  });
  await act(async () => navigation.navigate('MailMessageScreen', { model: 'db.Move', modelId: 1 }));
  const markAll = await screen.findByRole('button', { name: 'Mark all as read' });
  await userEvent.press(markAll);
  await userEvent.press(markAll);
  await act(async () => answer());
  expect(requests.filter(({ url }) => /MailFlags\/?$/.test(url))).toHaveLength(1);
});
