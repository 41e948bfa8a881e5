import { useTranslator } from '@yav/core';
import { ClientHeader as CrmClientHeader, type PartnerRecord } from '@yav/crm';
import { Badge, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';

type ClientHeaderProps = {
  /** The partner as the CRM knows him. */
  client: PartnerRecord;
  customer: CustomerRecord;
  style?: StyleProp<ViewStyle>;
};

/** The CRM's header, with what a seller has to know at once. */
export function ClientHeader({ client, customer, style }: ClientHeaderProps) {
  const { t } = useTranslator();
  const { progressColor } = useThemeColor();
  const { factorizedCustomer, hasBlockedAccount } = customer;
  return (
    <View style={[styles.row, style]}>
      <CrmClientHeader client={client} style={styles.client} />
      {(factorizedCustomer || hasBlockedAccount) && (
        <View style={styles.badges}>
          {factorizedCustomer && <Badge title={t('Sale_Factorized')} color={progressColor} />}
          {hasBlockedAccount && <Badge title={t('Sale_AccountBlocked')} color={progressColor} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  client: { flex: 1 },
  badges: { gap: 4, marginRight: 12 },
});
