import { storage } from '../storage/storage';
import { readScannedSession } from './readScannedSession';
import { sessionStorage } from './sessionStorage';

const names = () => sessionStorage.getSessionList().map(({ name }) => name);

beforeEach(() => storage.clearAll());

test('there is one default session, and an update keeps what it does not name', () => {
  sessionStorage.registerSession({
    session: { id: 'a', name: 'Old', url: 'one', isDefault: true },
  });
  sessionStorage.registerSession({ session: { id: 'b', name: 'New', isDefault: true } });
  sessionStorage.registerSession({ session: { id: 'a', name: 'Renamed' } });
  expect(sessionStorage.getSessionList()).toEqual([
    { id: 'a', name: 'Renamed', url: 'one', isDefault: false },
    { id: 'b', name: 'New', isDefault: true },
  ]);
  expect(sessionStorage.getDefaultSession()?.id).toBe('b');
});

test('sessions of earlier versions are taken over', () => {
  storage.setItem('ConnectionSessions', [{ id: 'Shop', url: 'one', isActive: true }]);
  expect(sessionStorage.getDefaultSession()).toMatchObject({ name: 'Shop', url: 'one' });
  expect(storage.getItem('ConnectionSessions')).toMatchObject([{ name: 'Shop' }]);
});

test('a session of an earlier version without a name is taken over once', () => {
  storage.setItem('ConnectionSessions', [{ url: 'one' }, {}]);
  const sessions = sessionStorage.getSessionList();
  expect(sessions).toMatchObject([{ name: 'one' }, { name: '' }]);
  jest.spyOn(Date, 'now').mockReturnValueOnce(0);
  expect(sessionStorage.getSessionList()).toEqual(sessions);
});

test.each([['not a list'], [[null, 3]], [{}]])('a damaged store (%j) counts as empty', (stored) => {
  storage.setItem('ConnectionSessions', stored);
  expect(sessionStorage.getSessionList()).toEqual([]);
});

test('the demo session comes only to a phone that has stored none', () => {
  sessionStorage.init(true, { name: 'Demo' });
  sessionStorage.removeSession({ sessionId: sessionStorage.getSessionList()[0].id });
  sessionStorage.init(true, { name: 'Demo' });
  expect(names()).toEqual([]);
});

test.each([
  ['erp.example', { url: 'erp.example' }],
  ['{"url":"erp.example","username":"ann"}', { url: 'erp.example', username: 'ann' }],
  ['{"url":4,"username":"ann","password":"x"}', { username: 'ann' }],
  ['username=ann', {}],
])('the code %s is read as %j', (text, expected) => {
  expect(readScannedSession(text)).toEqual(expected);
});
