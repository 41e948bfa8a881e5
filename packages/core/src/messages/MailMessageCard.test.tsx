import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '../testing';
import { MailMessageCard } from './MailMessageCard';

const show = (body: string, type = 'notification') =>
  renderInApp(<MailMessageCard type={type} body={body} relatedModel="Move" relatedId={1} />);

test.each([
  ['Tom &amp; Jerry: 3 &gt; 2&nbsp;', 'Tom & Jerry: 3 > 2'],
  ['Research & more', 'Research & more'],
])('a comment without tags reads as it was typed: %s', async (body, text) => {
  await show(body, 'comment');
  expect(screen.getByText(text)).toBeTruthy();
});

test('a notification shows its tag and, on demand, all of its changes', async () => {
  const tracks = Array.from({ length: 6 }, (_, index) => ({ title: `Field ${index}`, value: 'x' }));
  await show(JSON.stringify({ tracks, tags: [{ title: 'New', style: 'success' }] }));
  expect(screen.getByText('New')).toBeTruthy();
  expect(screen.getAllByText(/Field/)).toHaveLength(5);

  await fireEvent.press(screen.getByLabelText('chevron down'));
  expect(screen.getAllByText(/Field/)).toHaveLength(6);
});

test.each(['no JSON', '[1]', '{"tags":[],"tracks":null}'])(
  'a notification that says %s shows nothing more',
  async (body) => {
    await show(body);
    expect(screen.queryByLabelText('chevron down')).toBeNull();
    expect(screen.queryByText('•', { exact: false })).toBeNull();
  },
);
