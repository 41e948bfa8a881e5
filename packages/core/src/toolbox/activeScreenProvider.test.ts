import type { ModuleTool } from '../modules/Module';
import { getModelId } from '../screens/getModelId';
import { isModel } from '../screens/isModel';
import { type ActiveScreenReport, activeScreenProvider } from './activeScreenProvider';

const PRODUCT = 'com.zolvec.apps.base.db.Product';
const product = { models: [{ model: PRODUCT, id: 5 }] };

let report: ActiveScreenReport;
const follow = (latest: ActiveScreenReport) => {
  report = latest;
};
beforeEach(() => activeScreenProvider.registerCallback(follow));
afterEach(() => activeScreenProvider.unregisterCallback(follow));

test('a stack report drops the context of a screen that let go, and keeps that of the one in front', () => {
  const release = activeScreenProvider.holdScreenContext(product);
  activeScreenProvider.registerActiveScreen({ routes: [{ name: 'List' }, { name: 'Product' }] });
  expect(report).toMatchObject({ screenName: 'Product', screenContext: product });

  release();
  activeScreenProvider.registerActiveScreen({ routes: [{ name: 'List' }] });
  expect(report).toMatchObject({ screenName: 'List', screenContext: undefined });
});

test('later modules change tools of the same key and put their new ones in front', () => {
  const tool = (key: string, title?: string) => ({ key, ...(title && { title }) }) as ModuleTool;
  activeScreenProvider.registerScreenTools([
    { name: 'a', globalTools: [tool('T1', 'one'), tool('T2', 'two')] },
    { name: 'b', globalTools: [tool('T3', 'three'), tool('T2', 'changed')] },
  ]);
  expect(report.registeredTools.map(({ key, title, order }) => [key, title, order])).toEqual([
    ['T3', 'three', 0],
    ['T1', 'one', 10],
    ['T2', 'changed', 20],
  ]);
});

test('the context tells models and ids', () => {
  expect(isModel(product, PRODUCT)).toBe(true);
  expect(isModel(product, PRODUCT, 'main')).toBe(false);
  expect(isModel(undefined, PRODUCT)).toBe(false);
  expect(getModelId(product, PRODUCT)).toBe(5);
  expect(getModelId(product, 'other')).toBeUndefined();
  expect(getModelId({ models: [{ model: PRODUCT, id: 5, ids: [3, 4] }] }, PRODUCT)).toEqual([3, 4]);
  expect(getModelId({ models: [{ model: PRODUCT, id: 5, ids: [] }] }, PRODUCT)).toBe(5);
});
