import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { closeKeyboard } from '../config/closeKeyboard';
import type { EditorCommand, EditorEvent } from '../platform/editorPage';
import type { TrackSliderProps } from '../platform/TrackSlider';
import { HtmlInput } from './HtmlInput';
import { Input } from './Input';
import { Slider } from './Slider';

/**
 * The factories of jest.mock are hoisted above the imports, and may refer to outer variables only
 * if their names begin with mock.
 */
const mockTrack: { props?: TrackSliderProps } = {};
jest.mock('../platform/TrackSlider', () => ({
  TrackSlider: (props: TrackSliderProps) => {
    mockTrack.props = props;
    return null;
  },
}));

const mockEditor: { sent: EditorCommand[]; onEvent: (event: EditorEvent) => void } = {
  sent: [],
  onEvent: () => {},
};
// Fills the ref while rendering, so commands can be sent at once. Each send looks up the list
// anew, which lets a test put an empty one in its place.
jest.mock('../platform/HtmlEditor', () => ({
  HtmlEditor: ({ ref, onEvent }: any) => {
    mockEditor.onEvent = onEvent;
    ref.current = { send: (command: EditorCommand) => mockEditor.sent.push(command) };
    return null;
  },
}));

// Blanks within a text stay: 'ab ' arrives untrimmed, while a text of nothing but blanks becomes
// null.
it('reports blanks as null', async () => {
  const onChange = jest.fn();
  await render(<Input value="a" onChange={onChange} placeholder="Name" />);
  for (const text of ['ab ', '  ', '']) {
    await fireEvent.changeText(screen.getByPlaceholderText('Name'), text);
  }
  expect(onChange.mock.calls).toEqual([['ab '], [null], [null]]);
});

describe('Slider', () => {
  it('reports the value rounded to the quantity decimals, and follows its default', async () => {
    const onChange = jest.fn();
    const { rerender } = await render(<Slider defaultValue={10} onChange={onChange} />);
    await act(() => mockTrack.props?.onRelease(33.3333));
    expect(onChange).toHaveBeenCalledWith(33.33);
    await rerender(<Slider defaultValue={50} onChange={onChange} />);
    expect(mockTrack.props?.value).toBe(50);
  });

  // A span of 100 has 11 values in tens, both ends counted, but 21 in fives. When they don't fit,
  // none is written, rather than a part of them.
  it.each([
    [10, 11],
    [5, 0],
  ])('writes the values of step %p under the track while they fit', async (step, count) => {
    await render(<Slider step={step} displayStepNumber displaySliderValue={false} />);
    expect(screen.queryAllByText(/^\d+$/)).toHaveLength(count);
  });
});

describe('HtmlInput', () => {
  // Empties the list as it reads, so each call tells what was sent since the last one. Commands of
  // other types are dropped with it.
  const takeContents = () =>
    mockEditor.sent
      .splice(0)
      .flatMap((command) => (command.type === 'content' ? [command.html] : []));
  const report = (event: EditorEvent) => act(() => mockEditor.onEvent(event));

  // A text waits for the editor to be ready, and one that comes during the focus waits for the
  // blur. An empty text is the exception, and goes through at once.
  it('shows cleaned texts from outside, but not while the user writes', async () => {
    const { rerender } = await render(<HtmlInput defaultInput="<b onclick='x()'>one</b>" />);
    expect(takeContents()).toEqual([]);
    await report({ type: 'ready' });
    expect(takeContents()).toEqual(['<b>one</b>']);

    await report({ type: 'focus' });
    await rerender(<HtmlInput defaultInput="two" />);
    expect(takeContents()).toEqual([]);
    await report({ type: 'blur' });
    expect(takeContents()).toEqual(['two']);

    await report({ type: 'focus' });
    await rerender(<HtmlInput defaultInput="" />);
    expect(takeContents()).toEqual(['']);
  });

  it('empties itself after a comment was sent, also while it keeps the focus', async () => {
    const { rerender } = await render(<HtmlInput defaultInput="" />);
    await report({ type: 'ready' });
    await report({ type: 'focus' });
    await report({ type: 'change', html: 'sent' });
    await rerender(<HtmlInput defaultInput="sent" />);
    // Throws away whatever was sent so far, so that the check below sees the emptying alone.
    takeContents();
    await rerender(<HtmlInput defaultInput="" />);
    expect(takeContents()).toEqual(['']);
  });

  it('lets others close its keyboard', async () => {
    await render(<HtmlInput />);
    await report({ type: 'ready' });
    await report({ type: 'focus' });
    mockEditor.sent = [];
    closeKeyboard();
    await report({ type: 'blur' });
    closeKeyboard();
    // One command for two calls: after the blur the input no longer answers closeKeyboard.
    expect(mockEditor.sent).toEqual([{ type: 'blur' }]);
  });

  // In both cases the blur must send nothing: neither the text coming back nor an unchanged old
  // value counts as a new text from outside.
  it.each([
    ['hands the text back', true],
    ['keeps its own', false],
  ])('never overwrites what was typed when the caller %s', async (_, isHandedBack) => {
    const { rerender } = await render(<HtmlInput defaultInput="old" />);
    await report({ type: 'ready' });
    takeContents();
    await report({ type: 'focus' });
    await report({ type: 'change', html: 'typed' });
    await rerender(<HtmlInput defaultInput={isHandedBack ? 'typed' : 'old'} />);
    await report({ type: 'blur' });
    expect(takeContents()).toEqual([]);
  });
});
