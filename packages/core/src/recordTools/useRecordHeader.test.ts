import { renderHook } from '@testing-library/react-native';
import { headerActionsProvider } from '../header/HeaderActionsProvider';
import { useRecordHeader } from './useRecordHeader';

jest.mock('../store/useSelector', () => ({ useSelector: () => true }));

test('a record without a title for its files is not given that of the record before', async () => {
  const options = () => headerActionsProvider.getHeaderOptions('line_details');
  headerActionsProvider.registerModel('line_details', { headerTitle: 'Lines' });
  const { rerender } = await renderHook(
    ({ title }: { title?: string }) =>
      useRecordHeader('line_details', {
        model: 'Line',
        modelId: 1,
        attachedFileScreenTitle: title,
      }),
    { initialProps: { title: 'Wheel' as string | undefined } },
  );
  expect(options()).toMatchObject({ attachedFileScreenTitle: 'Wheel', headerTitle: 'Lines' });
  await rerender({ title: undefined });
  expect(options()).toMatchObject({ attachedFileScreenTitle: undefined, headerTitle: 'Lines' });
});
