type SearchOperator = '=' | '!=' | 'like' | 'in' | '>' | '>=' | '<=' | 'isNull' | 'notNull';

/** One condition of a search; the field may be a dotted path through related records. */
export type SearchCriterion = { fieldName: string; operator: SearchOperator; value?: unknown };

export type CriteriaGroup = {
  operator: 'and' | 'or' | 'OR' | 'not';
  criteria: (SearchCriterion | CriteriaGroup)[];
};

export type Criteria = CriteriaGroup['criteria'];
