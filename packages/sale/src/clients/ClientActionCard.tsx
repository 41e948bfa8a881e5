import { ReachCard } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { ClientCard } from './ClientCard';

type ClientActionCardProps = {
  client: CustomerRecord;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ClientActionCard({ client, onPress, style }: ClientActionCardProps) {
  const address = client.mainAddress?.fullName;
  const phone = client.mobilePhone || client.fixedPhone;
  return (
    <ReachCard
      address={address}
      phone={phone}
      mapText="Sale_OpenMap"
      callText="Sale_Call"
      style={style}
    >
      <ClientCard {...client} address={address} phone={phone} onPress={onPress} />
    </ReachCard>
  );
}
