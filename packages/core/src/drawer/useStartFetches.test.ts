import { renderHook } from '@testing-library/react-native';
import type { Module } from '../modules/Module';
import { useStartFetches } from './useStartFetches';

const mockRead = jest.fn();
jest.mock('../store/useDispatch', () => {
  const dispatch = async () => {};
  return { useDispatch: () => dispatch };
});
jest.mock('../store/appConfigSlice', () => ({
  fetchRequiredConfig: (names: string[]) => mockRead(names),
}));
jest.mock('../permissions/usePermissionsFetcher', () => {
  const fetchPermissions = () => () => {};
  return { usePermissionsFetcher: () => fetchPermissions };
});
jest.mock('../selections/selectionProvider', () => ({ registerTypes: () => {} }));
jest.mock('./useRenewedTexts', () => ({ useRenewedTexts: () => {} }));

test('the configurations of modules that come after a quick login are read, each list once', async () => {
  const core: Module = { name: 'Auth', requiredConfig: ['AppBase'] };
  const stock: Module = { name: 'app-stock', requiredConfig: ['AppStock', 'AppBase'] };
  const { rerender } = await renderHook(useStartFetches, { initialProps: [core] });
  await rerender([core, stock]);
  await rerender([core, stock, { name: 'app-dashboard' }]);
  expect(mockRead.mock.calls).toEqual([[['AppBase']], [['AppBase', 'AppStock']]]);
});
