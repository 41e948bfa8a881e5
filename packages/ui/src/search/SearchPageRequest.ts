/** What a search field asks its caller for. */
export type SearchPageRequest = {
  page: number;
  /** null: the field is empty. */
  searchValue?: string | null;
};
