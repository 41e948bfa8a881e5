import { getEqualityCriteria } from '../server/getEqualityCriteria';
import { nothingToAsk } from '../server/nothingToAsk';
import { getSearchCriterias } from '../server/ObjectFieldsProvider';
import { createStandardSearch, type StandardSearchOptions } from '../server/RequestBuilder';
import type { ServerReply } from '../server/RestResponse';
import type { Criteria } from '../server/SearchCriterion';
import type { TextKey } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createServerAction, type FollowUpContext, type ServerAction } from './createServerAction';

type Paging = {
  searchValue?: string | null;
  page?: number;
  /** How many pages to read at once, from the first one: a list that is read again keeps its length. */
  pages?: number;
};

type SearchRow<Search> = Omit<
  StandardSearchOptions,
  'criteria' | 'page' | 'domain' | 'domainContext'
> & {
  /** Names the operation in the toast of a failure. */
  action: TextKey;
  /**
   * What limits the search beside the typed text, which counts in the fields of `fieldKey`. Null
   * where nothing can match, or nobody may be asked for: the search is then an empty success.
   */
  getCriteria?: (search: Search) => Criteria | null;
  /**
   * For what belongs to a record: the argument with its id, and the field that holds it, as in
   * `{ orderId: 'saleOrder.id' }`. Without an id the search is an empty success.
   */
  owner?: { [Name in keyof Search]?: string };
  getDomain?: (search: Search) => Pick<StandardSearchOptions, 'domain' | 'domainContext'>;
  /** All records in one answer, by id and without a typed text: statuses, types, categories. */
  isWhole?: boolean;
  /** The result tells the number of all rows beside them: for a slice's `total`. */
  hasTotal?: boolean;
  /** The result is the first row alone: where there is one at most, or only the first counts. */
  isFirstOnly?: boolean;
  /**
   * For what belongs to another module: where the server lacks it, or the user may not read it, there
   * is nothing to tell.
   */
  isOptional?: boolean;
  /** Runs whatever became of the search: what else its screen has to read again. */
  afterCall?: (search: Search & Paging, context: FollowUpContext) => unknown;
};

type SearchAction<Row, Search, Result> = ServerAction<Search & Paging, Result> & {
  request: (search: Search & Paging) => Promise<ServerReply<Row>> | null;
  ownerName: string | undefined;
};

const WHOLE = { sortKey: undefined, numberElementsByPage: null };

/**
 * The store action that searches a paged list, as a row. `request` is the search itself, for those
 * who want the reply only.
 */
export function createRecordSearch<Row = ServerRecord, Search extends object = object>(
  type: string,
  row: SearchRow<Search> & { hasTotal: true },
): SearchAction<Row, Search, { total: number; data: Row[] }>;
export function createRecordSearch<Row = ServerRecord, Search extends object = object>(
  type: string,
  row: SearchRow<Search> & { isFirstOnly: true },
): SearchAction<Row, Search, Row>;
export function createRecordSearch<Row = ServerRecord, Search extends object = object>(
  type: string,
  row: SearchRow<Search> & { hasTotal?: false; isFirstOnly?: false },
): SearchAction<Row, Search, Row[]>;
export function createRecordSearch<Row, Search extends object>(
  type: string,
  {
    action,
    getCriteria,
    getDomain,
    isWhole,
    hasTotal,
    isFirstOnly = false,
    isOptional = false,
    owner,
    afterCall,
    ...row
  }: SearchRow<Search>,
) {
  const [ownerName, ownerField = ''] = Object.entries<string | undefined>(owner ?? {})[0] ?? [];
  const request = (search: Search & Paging): Promise<ServerReply<Row>> | null => {
    const ownerId = ownerName && search[ownerName as keyof Search];
    const criteria = getCriteria ? getCriteria(search) : [];
    if (criteria === null || (ownerName && ownerId == null)) return nothingToAsk();
    return createStandardSearch<Row>({
      sortKey: row.fieldKey,
      provider: 'model',
      ...(isWhole && WHOLE),
      ...(isFirstOnly && { numberElementsByPage: 1 }),
      ...row,
      ...getDomain?.(search),
      criteria: [
        ...getEqualityCriteria({ [ownerField]: ownerId }),
        ...criteria,
        ...(isWhole ? [] : [getSearchCriterias(row.fieldKey, search.searchValue)]),
      ],
      page: search.page ?? 0,
      pages: search.pages,
    });
  };
  const run = createServerAction<Search & Paging>(type, {
    fetchFunction: request,
    action,
    afterCall,
    errorOptions: { showErrorToast: !isOptional, errorTracing: !isOptional },
    responseOptions: { isArrayResponse: !isFirstOnly, resturnTotalWithData: hasTotal },
  });
  return Object.assign(run, { request, ownerName });
}
