import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configGlobalStore } from '../application/configGlobalStore';
import type { HardwareScan } from '../platform/HardwareScan.types';
import { enableCameraScanner, scanBarcode } from './cameraScannerSlice';
import { InputBarCodeCard } from './InputBarCodeCard';
import { Scanner } from './Scanner';

let mockDeliver: ((scan: HardwareScan) => void) | null = null;
let mockIsFocused = true;

jest.mock('../platform/hardwareScanner', () => ({
  registerHardwareScanner: jest.fn(),
  listenToHardwareScans: (onScan: typeof mockDeliver) => {
    mockDeliver = onScan;
    return () => {
      mockDeliver = null;
    };
  },
}));
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));

const EAN13 = { text: '4006381333931', labelType: 'LABEL-TYPE-EAN13' };

async function renderFields(keys: (string | undefined)[]) {
  const changes: [string | undefined, unknown][] = [];
  const store = configGlobalStore();
  const drawFields = () => (
    <Provider store={store}>
      <Scanner />
      {keys.map((key, index) => (
        <InputBarCodeCard
          key={index}
          scanKeySearch={key}
          placeholder={`field ${index}`}
          onChange={(text) => changes.push([key, text])}
        />
      ))}
    </Provider>
  );
  const { rerender } = await render(drawFields());
  const redraw = () => rerender(drawFields());
  const focus = (index: number) =>
    fireEvent(screen.getByPlaceholderText(`field ${index}`), 'focus');
  const scan = (hardwareScan: HardwareScan) => act(async () => mockDeliver?.(hardwareScan));
  return { changes, focus, scan, redraw, store };
}

beforeEach(() => {
  mockIsFocused = true;
});

test('a scan goes to the field armed last, without the check digit of an EAN-13', async () => {
  const { changes, focus, scan } = await renderFields(['first', 'second']);
  await focus(0);
  await focus(1);
  await scan(EAN13);
  await scan({ text: '96385074', labelType: 'LABEL-TYPE-EAN8' });
  await scan({});
  expect(changes).toEqual([
    ['second', '400638133393'],
    ['second', '96385074'],
  ]);
});

test('the same code scanned again replaces what was typed over it', async () => {
  const { changes, focus, scan } = await renderFields(['key']);
  await focus(0);
  await scan(EAN13);
  await fireEvent.changeText(screen.getByPlaceholderText('field 0'), 'typed');
  await scan(EAN13);
  expect(changes.at(-1)).toEqual(['key', '400638133393']);
  expect(screen.getByDisplayValue('400638133393')).toBeTruthy();
});

test('fields without a key share no scan', async () => {
  const { changes, focus, scan } = await renderFields([undefined, undefined]);
  await focus(0);
  await scan(EAN13);
  expect(changes).toEqual([]);
});

test('a scan that nobody in front takes is dropped', async () => {
  mockIsFocused = false;
  const { changes, focus, scan, redraw, store } = await renderFields(['key']);
  await focus(0);
  await scan(EAN13);
  await act(async () => {
    store.dispatch(enableCameraScanner('key'));
    store.dispatch(scanBarcode({ type: 'qr', value: 'from the camera' }));
  });

  mockIsFocused = true;
  await redraw();
  expect(changes).toEqual([]);

  await scan({ text: 'later' });
  expect(changes).toEqual([['key', 'later']]);
});
