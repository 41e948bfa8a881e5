/*
 * Checks how names and companies are written into the search and network links. Only the query and
 * the end of the path are compared, so the base addresses may change.
 */
import { getNetworkUrl, getSearchUrl } from './socialLinks';

test.each([
  [{ name: 'Anna', lastName: 'Berg' }, 'q=Anna+Berg&', 'pub/dir/Anna/Berg'],
  [{ fullName: 'Anna Berg', company: 'A&B' }, 'q=Anna+Berg+A%26B+&', 'pub/dir/Anna/Berg'],
  [{ fullName: 'Anna Maria Berg' }, 'q=Anna%20Maria%20Berg+&', 'pub/dir/Anna%20Maria%20Berg/'],
  [{ company: 'Acme' }, 'q=+Acme+&', 'company/Acme'],
])('%j is looked up by name and company', (data, query, path) => {
  expect(getSearchUrl(data)).toContain(query);
  expect(getNetworkUrl(data).endsWith(path)).toBe(true);
});
