/*
 * Runs the signature field, the camera button and the file field against a real store, with the
 * document picker, the upload and the toast mocked. A test presses a field's camera icon and then
 * dispatches the photo itself, in place of a camera. The upload's answer is set beforehand, and
 * the cases that run with a failure repeat the upload afterwards to see that it is reported once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { configGlobalStore } from '../application/configGlobalStore';
import { showToastMessage } from '../device/showToastMessage';
import { pickDocument } from '../platform/pickDocument';
import { sendFile } from '../platform/sendFile';
import { type Photo, takePhoto } from '../scanning/cameraSlice';
import { httpApiProvider } from '../server/HttpApiProvider';
import { CameraButton } from './CameraButton';
import { parseSignature } from './parseSignature';
import { SignatureInput } from './SignatureInput';
import { UploadFileInput } from './UploadFileInput';

jest.mock('../platform/sendFile', () => ({ sendFile: jest.fn() }));
// Content and size belong together: four base64 characters without padding stand for three bytes.
jest.mock('../platform/readTemporaryFile', () => ({
  readTemporaryFile: async () => ({ base64: 'AAEC', size: 3 }),
}));
jest.mock('../platform/pickDocument', () => ({ pickDocument: jest.fn() }));
// There is no canvas to draw on, so the signature test brings its picture through the camera.
jest.mock('../platform/SignatureCanvas', () => ({ SignatureCanvas: () => null }));
/**
 * Jest hoists the mock factories above the imports and lets them refer to outer variables only if
 * their names begin with mock. The inner function reads the value at each call, so a test can
 * change it before rendering.
 */
let mockIsFocused = true;
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('../device/showToastMessage');

const photo: Photo = {
  name: 'camera.jpeg',
  pictureExtention: 'jpeg',
  dateTime: '2024-05-02T08:00:00.000Z',
  type: 'image/jpeg',
  size: 3,
  base64: 'AAEC',
  fullBase64: 'data:image/jpeg;base64,AAEC',
};

const NEW_FILE = { id: 9, fileName: 'new.jpeg' };
/**
 * Sets the answer to the uploads that follow. A failure is a reply with status 500 and the same
 * body, not a rejected promise, so the fields have to look at the status.
 */
const isUploadRight = (isRight: boolean) =>
  jest
    .mocked(sendFile)
    .mockResolvedValue({ status: isRight ? 200 : 500, body: JSON.stringify(NEW_FILE) });

/**
 * Each call has its own store, so no camera key or photo is carried over from another test.
 */
async function renderField(field: ReactNode) {
  const store = configGlobalStore();
  await render(
    <Provider store={store}>
      <ConfigProvider>{field}</ConfigProvider>
    </Provider>,
  );
  // The async act waits for the upload and the state changes that the photo sets off.
  return { capture: () => act(async () => void store.dispatch(takePhoto(photo))) };
}

/**
 * Replaces the method on the shared provider, so no deletion leaves the test and the requested URL
 * can be compared.
 */
const deleteFile = jest.spyOn(httpApiProvider, 'delete').mockResolvedValue({});

beforeEach(() => {
  mockIsFocused = true;
  // Forgets the recorded calls but keeps the implementations, so the deletion above still
  // resolves.
  jest.clearAllMocks();
  // Keeps logged errors out of the test output; no test here checks them.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

describe.each([true, false])('with an upload that succeeds: %s', (isRight) => {
  beforeEach(() => void isUploadRight(isRight));

  /** What didn't get through is still there; what did isn't offered any more. */
  async function sendAgain(isSent: boolean) {
    // From here on uploads succeed, so the retry gets through. When the first attempt did, there
    // is nothing to press and only the absence of the icon is checked.
    isUploadRight(true);
    if (!isSent) await fireEvent.press(screen.getByLabelText('Base_TryAgain'));
    expect(screen.queryByLabelText('Base_TryAgain')).toBeNull();
  }

  test('a new signature replaces the stored one only when it has arrived', async () => {
    const onChange = jest.fn();
    const { capture } = await renderField(
      <SignatureInput defaultValue={{ id: 4, fileName: 'old.png' }} onChange={onChange} />,
    );
    // The camera icon is part of the drawing area, so that has to be opened first.
    await fireEvent.press(screen.getByLabelText('Base_Sign'));
    await fireEvent.press(screen.getByLabelText('Base_OpenCamera'));
    await capture();

    // After a failure onChange must not be called at all, not even with null, or the form would
    // lose the old signature.
    expect(onChange.mock.calls).toEqual(isRight ? [[NEW_FILE]] : []);
    // The record refers to its old one for as long as the form isn't saved.
    expect(deleteFile).not.toHaveBeenCalled();
    expect(showToastMessage).toHaveBeenCalledTimes(isRight ? 0 : 1);
    await sendAgain(isRight);
    // Holds for both runs: the new record is reported exactly once, by the first attempt or by the
    // retry.
    expect(onChange.mock.calls).toEqual([[NEW_FILE]]);
  });

  test('the camera button that was pressed hands over the stored photo or nothing', async () => {
    const onUpload = jest.fn();
    const onOtherUpload = jest.fn();
    const { capture } = await renderField(
      <>
        <CameraButton cameraKey="one" onUpload={onUpload} getFileName={() => 'receipt.jpeg'} />
        <CameraButton cameraKey="two" onUpload={onOtherUpload} />
      </>,
    );
    // Both buttons watch the same store, but only the first has asked for a photo, under the key
    // 'one'.
    await fireEvent.press(screen.getAllByLabelText('Base_OpenCamera')[0]);
    await capture();

    expect(sendFile).toHaveBeenCalledTimes(1);
    // The name from getFileName goes before the photo's own, camera.jpeg.
    expect(jest.mocked(sendFile).mock.calls[0][0].headers['X-File-Name']).toBe('receipt.jpeg');
    expect(onUpload.mock.calls).toEqual(isRight ? [[NEW_FILE]] : []);
    expect(onOtherUpload).not.toHaveBeenCalled();
    expect(showToastMessage).toHaveBeenCalledTimes(isRight ? 0 : 1);
    await sendAgain(isRight);
    expect(onUpload.mock.calls).toEqual([[NEW_FILE]]);
  });
});

test('the same field on a screen in the background leaves the photo alone', async () => {
  isUploadRight(true);
  // Set before rendering, since the component reads the mock while it renders.
  mockIsFocused = false;
  const { capture } = await renderField(<CameraButton cameraKey="one" onUpload={jest.fn()} />);
  // The photo is asked for as usual, so only the missing focus can keep it from being uploaded.
  await fireEvent.press(screen.getByLabelText('Base_OpenCamera'));
  await capture();
  expect(sendFile).not.toHaveBeenCalled();
});

// The two sizes on either side of the default limit; the limit itself is already too much.
test.each([
  [4_999_999, true],
  [5_000_000, false],
])('a document of %i bytes is uploaded: %s', async (size, isUploaded) => {
  isUploadRight(true);
  const document = { uri: 'file:///a', name: 'a.txt', type: 'text/plain', size };
  jest.mocked(pickDocument).mockResolvedValue(document);
  const onUpload = jest.fn();
  // With null the field has to fall back to its default limit.
  await renderField(<UploadFileInput maxSize={null} onUpload={onUpload} />);
  await fireEvent.press(screen.getByLabelText('Base_ChooseFile'));

  expect(onUpload.mock.calls).toEqual(isUploaded ? [[NEW_FILE]] : []);
  expect(screen.queryByText('Base_FileSizeUploadError') != null).toBe(!isUploaded);
  // A refused document must not leave its name in the field.
  expect(screen.queryByText('a.txt') != null).toBe(isUploaded);
});

/**
 * Gives the reported text back as defaultValue, the way a form does. The text itself contains no
 * file name, so the field has to remember it.
 */
function TextForm() {
  const [value, setValue] = useState(null);
  return (
    <UploadFileInput defaultValue={value} onUpload={setValue} returnBase64String displayPreview />
  );
}

test('a file that is kept as a text bears its name when the form hands it back', async () => {
  const document = { uri: 'file:///a', name: 'plan.png', type: 'image/png', size: 3 };
  jest.mocked(pickDocument).mockResolvedValue(document);
  await renderField(<TextForm />);
  await fireEvent.press(screen.getByLabelText('Base_ChooseFile'));
  expect(screen.getByText('plan.png')).toBeTruthy();
  // The type comes from the picked document and the content from the mocked reading; the preview
  // brings the joined URL into the rendered tree.
  expect(JSON.stringify(screen.toJSON())).toContain('data:image/png;base64,AAEC');
});

test('only a file that the form has brought itself is deleted with its field', async () => {
  isUploadRight(true);
  const document = { uri: 'file:///a', name: 'new.txt', type: 'text/plain', size: 3 };
  jest.mocked(pickDocument).mockResolvedValue(document);
  await renderField(<UploadFileInput defaultValue={{ id: 4, fileName: 'receipt.png' }} />);
  // File 4 came in with defaultValue, so this empties the field without a request to the server.
  await fireEvent.press(screen.getByLabelText('Base_DeleteFile'));
  expect(deleteFile).not.toHaveBeenCalled();

  // The upload answers with id 9. That file was brought by the field itself, so the next deletion
  // does reach the server.
  await fireEvent.press(screen.getByLabelText('Base_ChooseFile'));
  await fireEvent.press(screen.getByLabelText('Base_DeleteFile'));
  expect(deleteFile.mock.calls).toEqual([[{ url: 'ws/rest/com.zolvec.meta.db.MetaFile/9' }]]);
});

// Four base64 characters hold three bytes, and each = at the end takes one away: AAE= has 3 - 1 =
// 2.
test.each([
  ['AAEC', 3],
  ['AAE=', 2],
  ['AA==', 1],
])('a signature of %s has %i bytes', (base64, size) => {
  expect(parseSignature(`data:image/png;base64,${base64}`)).toMatchObject({
    name: 'signature.png',
    type: 'image/png',
    base64,
    size,
  });
});
