import { useSelector } from '@yav/core';

/** The company of a project tells something only to those who work for several. */
export const useShowsCompany = () =>
  useSelector(
    ({ appConfig, user }) =>
      appConfig.base?.enableMultiCompany === true && user.user.companySet?.length > 1,
  );
