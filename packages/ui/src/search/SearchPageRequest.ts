/** What a search field asks its caller for. */
export type SearchPageRequest = {
  page: number;
  /** null: the field is empty. Left out when the list of all results asks for a page. */
  searchValue?: string | null;
};
