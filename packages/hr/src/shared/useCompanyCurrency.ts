import { useOwnUser } from './ownUser';

/** What stands behind the amounts of the user's company. */
export function useCompanyCurrency(): string {
  const { symbol, code, name } = useOwnUser().activeCompany?.currency ?? {};
  return symbol ?? code ?? name ?? '';
}
