/** A body that says what is empty: a service may take what is absent for what stays as it is. */
export const withNulls = <Body extends object>(body: Body): Body =>
  Object.fromEntries(Object.entries(body).map(([name, value]) => [name, value ?? null])) as Body;
