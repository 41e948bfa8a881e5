import { checkNullString, useSelector } from '@yav/core';

type Names = { companyName?: string | null; tradingName?: string | null };

/** For whom an order is sold: told where the user works for several, and where names are managed. */
export function useOrderCompany({ companyName, tradingName }: Names): string {
  const isCompanyShown = useSelector(
    ({ appConfig, company }) =>
      appConfig.base?.enableMultiCompany === true && company.companyList.length > 1,
  );
  const isTradingNameShown = useSelector(
    ({ appConfig }) => appConfig.base?.enableTradingNamesManagement === true,
  );
  return [isCompanyShown && companyName, isTradingNameShown && tradingName]
    .filter((name) => name && !checkNullString(name))
    .join(' - ');
}
