/** Class names of a package's models by their short names, as in `modelNames('apps.crm', 'Lead')`. */
export const modelNames = <Name extends string>(
  packageName: string,
  ...names: Name[]
): Record<Name, string> =>
  Object.fromEntries(names.map((name) => [name, `com.zolvec.${packageName}.db.${name}`])) as Record<
    Name,
    string
  >;
