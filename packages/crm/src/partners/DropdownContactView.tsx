import { checkNullString, linkingProvider, type TextKey, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { ContactInfoCard } from './ContactInfoCard';
import { hasNetworkData, type NetworkData, SocialNetworksInfoCard } from './SocialNetworksInfoCard';

type Contact = {
  address?: string | null;
  fixedPhone?: string | null;
  mobilePhone?: string | null;
  emailAddress?: string | null;
  webSite?: string | null;
};

type Row = [
  field: keyof Contact,
  title: TextKey,
  icon: string,
  rightIcon: string,
  open: (value: string) => void,
];

const ROWS: Row[] = [
  [
    'address',
    'Crm_Address',
    'geo-alt-fill',
    'pin-map-fill',
    (address) => linkingProvider.openMapApp(address),
  ],
  [
    'fixedPhone',
    'Crm_Phone',
    'telephone-fill',
    'telephone-fill',
    (number) => linkingProvider.openCallApp(number),
  ],
  [
    'mobilePhone',
    'Crm_MobilePhone',
    'phone-fill',
    'telephone-fill',
    (number) => linkingProvider.openCallApp(number),
  ],
  [
    'emailAddress',
    'Crm_Email',
    'envelope-fill',
    'send-fill',
    (address) => linkingProvider.openMailApp(address),
  ],
  [
    'webSite',
    'Crm_WebSite',
    'link-45deg',
    'box-arrow-up-right',
    (address) =>
      linkingProvider.openBrowser(address.includes('://') ? address : `https://${address}`),
  ],
];

/** All ways to reach a partner or a lead. */
export function DropdownContactView({
  networkData,
  ...contact
}: Contact & { networkData?: NetworkData }) {
  const { t } = useTranslator();
  const hasNetworks = hasNetworkData(networkData);
  const rows = ROWS.filter(([field]) => !checkNullString(contact[field]));
  if (rows.length === 0 && !hasNetworks) return <Text>{t('Crm_NoContactInformation')}</Text>;

  return (
    <>
      {rows.map(([field, title, icon, rightIcon, open], index) => (
        <ContactInfoCard
          key={field}
          headerIconName={icon}
          title={t(title)}
          data={contact[field]}
          rightIconName={rightIcon}
          rightIconAction={() => open(contact[field]!)}
          border={hasNetworks || index < rows.length - 1}
        />
      ))}
      <SocialNetworksInfoCard {...networkData} />
    </>
  );
}
