import { checkNullString } from '../values/texts';
import { getCompanyCriteria, getCompanyDomain } from './companyFilters';
import { httpApiProvider } from './HttpApiProvider';
import { REQUEST_LIMIT, type SearchQuery } from './ModelApi';
import { getModelApi } from './modelApiProvider';
import { getObjectFields, getSortFields } from './ObjectFieldsProvider';
import type { ServerReply } from './RestResponse';
import { readInTime } from './readInTime';
import type { Criteria } from './SearchCriterion';

type Channel = 'model' | 'http';

export type StandardSearchOptions = {
  /** Class name of the server's model. */
  model: string;
  criteria?: Criteria;
  domain?: string;
  domainContext?: Record<string, unknown>;
  fieldKey: string;
  sortKey?: string;
  page?: number;
  /** Page size; null asks for all records. */
  numberElementsByPage?: number | null;
  /** Pages that are read at once, from `page` on. */
  pages?: number;
  provider?: Channel;
  companyId?: number | null;
  isCompanyM2M?: boolean;
  companyFieldName?: string;
  companySetFieldName?: string;
};

export type StandardFetchOptions = {
  model: string;
  fieldKey: string;
  id: number | string;
  relatedFields?: Record<string, string[]>;
  provider?: Channel;
};

type Domain = { domain?: string; domainContext?: Record<string, unknown> };

function joinDomains(company: Domain | null, own: Domain) {
  if (checkNullString(own.domain)) {
    return company ? { _domain: company.domain, _domainContext: company.domainContext } : {};
  }
  if (!company) return { _domain: own.domain, _domainContext: own.domainContext ?? {} };
  return {
    _domain: `(${company.domain}) AND (${own.domain})`,
    _domainContext: { ...company.domainContext, ...own.domainContext },
  };
}

export class RequestBuilder {
  private requestLimit = REQUEST_LIMIT;

  init(limit: number) {
    this.requestLimit = limit;
  }

  getRequestLimit() {
    return this.requestLimit;
  }

  createStandardSearch(options: StandardSearchOptions): Promise<ServerReply> | null {
    const { model, fieldKey, provider } = options;
    if (!model || !fieldKey) return null;

    const query = this.buildSearch(options);
    if (provider === 'model') return getModelApi().search({ modelName: model, query });
    return httpApiProvider.post({
      url: `/ws/rest/${model}/search`,
      data: { ...query, translate: true },
      isRead: true,
    });
  }

  createStandardFetch(options: StandardFetchOptions): Promise<ServerReply> | null {
    const { model, fieldKey, id, relatedFields = {}, provider } = options;
    if (!model || !fieldKey) return null;

    const query = { fields: getObjectFields(fieldKey), related: relatedFields };
    return readInTime(() =>
      provider === 'model'
        ? getModelApi().fetch({ modelName: model, id, query })
        : httpApiProvider.post({
            url: `/ws/rest/${model}/${id}/fetch`,
            data: { ...query, translate: true },
            isRead: true,
          }),
    );
  }

  private buildSearch({
    criteria = [],
    domain,
    domainContext,
    fieldKey,
    sortKey,
    page,
    numberElementsByPage,
    pages = 1,
    companyId,
    isCompanyM2M = false,
    companyFieldName,
    companySetFieldName,
  }: StandardSearchOptions): SearchQuery {
    const limit = numberElementsByPage === undefined ? this.requestLimit : numberElementsByPage;
    const conditions =
      companyId && !isCompanyM2M
        ? [...criteria, getCompanyCriteria(companyId, companyFieldName)]
        : criteria;
    const companyDomain =
      companyId && isCompanyM2M ? getCompanyDomain(companyId, companySetFieldName) : null;

    return {
      data: {
        criteria: [{ operator: 'and', criteria: conditions }],
        ...joinDomains(companyDomain, { domain, domainContext }),
      },
      fields: getObjectFields(fieldKey),
      sortBy: sortKey ? getSortFields(sortKey) : ['id'],
      limit: limit === null ? null : limit * pages,
      offset: limit === null ? 0 : limit * (page ?? 0),
    };
  }
}

export const requestBuilder = new RequestBuilder();

/** `Row` tells the compiler what the records are. */
export const createStandardSearch = <Row = any>(
  options: StandardSearchOptions,
): Promise<ServerReply<Row>> | null => requestBuilder.createStandardSearch({ ...options });

export const createStandardFetch = <Row = any>(
  options: StandardFetchOptions,
): Promise<ServerReply<Row>> | null => requestBuilder.createStandardFetch({ ...options });
