import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getOwnedList, useDispatch } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from 'react-native';
import { getEquipmentById } from '../equipment/equipmentSlice';
import { InterventionModule } from '../interventionModule';
import { searchEquipmentPicture } from './equipmentPictureSlice';
import { usePictureSending } from './usePictureSending';

const mockUpload = jest.fn();
jest.mock('../../../core/src/platform/sendFile', () => ({ sendFile: () => mockUpload() }));

const picture = { name: 'a.png', type: 'image/png', size: 3, base64: 'AAEC' };

/** Two pictures of the first equipment; before the second is there the user has opened another one. */
function Pictures() {
  const dispatch = useDispatch();
  const { sendFile } = usePictureSending({ id: 1, version: 3 });
  const send = () => {
    mockUpload.mockResolvedValueOnce({ status: 200, body: '{"id":8}' });
    mockUpload.mockImplementationOnce(async () => {
      await dispatch(getEquipmentById({ equipmentId: 2 }));
      await dispatch(searchEquipmentPicture({ equipmentId: 2 }));
      return { status: 200, body: '{"id":9}' };
    });
    sendFile({ ...picture });
    sendFile({ ...picture });
  };
  return <Text onPress={send}>Send</Text>;
}

test('pictures follow their own equipment, and leave those of the next one on its screen', async () => {
  let version = 3;
  const { requests, store } = await renderInApp(<Pictures />, {
    modules: [InterventionModule],
    server: {
      'PUT add-picture/1': () => {
        version += 1;
        return {};
      },
      'POST Equipment/1/fetch': () => found({ id: 1, version }),
      'POST Equipment/2/fetch': () => found({ id: 2, version: 0 }),
      'POST Picture/search': () => found({ id: 20 }),
    },
  });
  await fireEvent.press(screen.getByText('Send'));
  const getAdded = () => requests.filter(({ url }) => url.includes('add-picture'));
  await waitFor(() => expect(getAdded()).toHaveLength(2));
  expect(getAdded().map(({ body }) => body)).toEqual([
    { pictureId: 8, version: 3 },
    { pictureId: 9, version: 4 },
  ]);
  const { intervention_equipmentPicture } = store.getState();
  expect(getOwnedList(intervention_equipmentPicture, 'equipmentPictureList', 2)).toHaveLength(1);
});
