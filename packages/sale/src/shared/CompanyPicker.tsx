import { type ServerRecord, useSelector, useTranslator } from '@yav/core';
import { Picker } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';

type CompanyPickerProps = {
  company?: ServerRecord | null;
  /** Gets the whole record, or null for the empty choice. */
  setCompany: (company: ServerRecord | null) => void;
  emptyValue?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Offers the companies that the user works for. */
export function CompanyPicker({
  company,
  setCompany,
  emptyValue = true,
  style,
}: CompanyPickerProps) {
  const { t } = useTranslator();
  const companies = useSelector(({ user }) => user.user.companySet);
  if (!companies?.length) return null;
  return (
    <Picker<ServerRecord, ServerRecord | null>
      listItems={companies}
      labelField="name"
      valueField="id"
      isValueItem
      defaultValue={company}
      onValueChange={setCompany}
      emptyValue={emptyValue}
      placeholder={t('User_Company')}
      accessibilityLabel={t('User_Company')}
      isScrollViewContainer
      translator={t}
      style={style}
    />
  );
}
