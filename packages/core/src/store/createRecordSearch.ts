import { getSearchCriterias } from '../server/ObjectFieldsProvider';
import { createStandardSearch, type StandardSearchOptions } from '../server/RequestBuilder';
import type { ServerReply } from '../server/RestResponse';
import type { Criteria } from '../server/SearchCriterion';
import type { TextKey } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createServerAction, type ServerAction } from './createServerAction';

type Paging = { searchValue?: string | null; page?: number };

type SearchRow<Search> = Omit<
  StandardSearchOptions,
  'criteria' | 'page' | 'domain' | 'domainContext'
> & {
  /** Names the operation in the toast of a failure. */
  action: TextKey;
  /** What limits the search beside the typed text, which counts in the fields of `fieldKey`. */
  getCriteria?: (search: Search) => Criteria;
  getDomain?: (search: Search) => Pick<StandardSearchOptions, 'domain' | 'domainContext'>;
};

/**
 * The store action that searches a paged list, as a row. `request` is the search itself, for those
 * who want the reply only.
 */
export function createRecordSearch<Row = ServerRecord, Search extends object = object>(
  type: string,
  { action, getCriteria, getDomain, ...row }: SearchRow<Search>,
) {
  const request = (search: Search & Paging): Promise<ServerReply<Row>> | null =>
    createStandardSearch<Row>({
      sortKey: row.fieldKey,
      provider: 'model',
      ...row,
      ...getDomain?.(search),
      criteria: [
        ...(getCriteria?.(search) ?? []),
        getSearchCriterias(row.fieldKey, search.searchValue),
      ],
      page: search.page ?? 0,
    });
  const run: ServerAction<Search & Paging, Row[]> = createServerAction<Search & Paging, Row[]>(
    type,
    { fetchFunction: request, action, responseOptions: { isArrayResponse: true } },
  );
  return Object.assign(run, { request });
}
