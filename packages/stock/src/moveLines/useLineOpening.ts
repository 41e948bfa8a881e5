import { type ServerRecord, useNavigation, useSelector } from '@yav/core';
import { useMemo } from 'react';
import { type ShowLineOptions, showLine } from './showLine';

/** Where the lines of one kind of move or inventory open. */
export type LineRoutes = Pick<
  ShowLineOptions,
  | 'lineDetailsScreen'
  | 'selectTrackingScreen'
  | 'selectProductScreen'
  | 'detailStatus'
  | 'skipTrackingNumberVerification'
> & {
  itemName: string;
  lineName: string;
  /** The mobile setting that has users check what they hold before a line opens. */
  verificationSetting: string;
  /** Of the searches on the two check screens. */
  productScanKey: string;
  trackingNumberScanKey: string;
};

/** `routes` must keep its identity. */
export function useLineOpening(routes: LineRoutes, item: ServerRecord) {
  const navigation = useNavigation();
  const isVerified = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.[routes.verificationSetting] === true,
  );

  return useMemo(() => {
    const { itemName, lineName } = routes;
    const open = (line: ServerRecord | null, skipVerification: boolean) =>
      showLine({
        ...routes,
        item: { name: itemName, data: item },
        itemLine: { name: lineName, data: line },
        skipVerification,
        navigation,
      });
    return {
      openLine: (line: ServerRecord | null) => open(line, !isVerified),
      /** For a line that was scanned or searched: the user has told already what it is. */
      openFoundLine: (line: ServerRecord | null) => open(line, true),
    };
  }, [routes, item, isVerified, navigation]);
}
