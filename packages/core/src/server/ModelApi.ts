/*
 * Sets out what a channel for reading records must offer, and the shape of the queries that it
 * receives.
 */
import type { ServerReply } from './RestResponse';
import type { CriteriaGroup } from './SearchCriterion';

/** Records of a page, unless the configuration says otherwise. */
export const REQUEST_LIMIT = 10;

export type SearchQuery = {
  data: {
    criteria: CriteriaGroup[];
    _domain?: string;
    _domainContext?: Record<string, unknown>;
  };
  fields: string[];
  sortBy: string[];
  /**
   * Null asks for all records, and 0 for the total without any records.
   */
  limit: number | null;
  /**
   * Counts records, not pages: page 2 with 20 records each starts at 40.
   */
  offset: number;
  translate?: boolean;
};

export type FetchQuery = {
  fields: string[];
  /**
   * Field names by the relation they are read through, as in `{ line: ['a'] }`.
   */
  related: Record<string, string[]>;
  translate?: boolean;
};

type OfModel<More = unknown> = { modelName: string } & More;
type RecordId = { id: number | string };

/** A channel through which records are read. */
export interface ModelApi {
  init(): unknown;
  reset(): unknown;
  insert(options: OfModel<RecordId & { data: unknown }>): Promise<unknown>;
  isAvailable(): Promise<boolean>;
  /**
   * Pages count from 0, as `QenModelApi` multiplies the number straight into an offset.
   */
  getAll(options: OfModel<{ page: number }>): Promise<ServerReply>;
  get(options: OfModel<RecordId>): Promise<ServerReply>;
  fetch(options: OfModel<RecordId & { query: FetchQuery }>): Promise<ServerReply>;
  search(options: OfModel<{ query: SearchQuery }>): Promise<ServerReply>;
}
