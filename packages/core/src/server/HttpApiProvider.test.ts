/*
 * Checks which bodies of a reply with status 200 are accepted. An empty one will do for a write
 * but not for a search, and a page of HTML is refused.
 */
import { httpApiProvider } from './HttpApiProvider';
import { type HttpReply, httpClient } from './httpClient';

test.each([
  ['a write', false, '', true],
  ['a search', true, '', false],
  ['a search', true, '{}', true],
  ['a write', false, '<html>', false],
])('%s (%s) answered with "%s"', async (_, isRead, text, isReply) => {
  // The row '{}' means a parsed object; the other bodies reach the provider as text.
  const data = text === '{}' ? {} : text;
  jest.spyOn(httpClient, 'post').mockResolvedValueOnce({ status: 200, data } as HttpReply);
  const answer = httpApiProvider.post({ url: 'ws/rest/things', isRead });
  if (isReply) await expect(answer).resolves.toMatchObject({ data });
  else await expect(answer).rejects.toThrow();
});
