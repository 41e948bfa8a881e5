import { LabelledValues } from '@yav/core';

type Text = string | null;

type DropdownGeneralViewProps = {
  assignedUser?: Text;
  language?: Text;
  category?: Text;
  industrySector?: Text;
  priceList?: Text;
};

export const DropdownGeneralView = (names: DropdownGeneralViewProps) => (
  <LabelledValues
    empty="Crm_NoGeneralInformation"
    rows={[
      ['Crm_AssignedTo', names.assignedUser, 'person-fill'],
      ['Crm_Language', names.language],
      ['Crm_Category', names.category],
      ['Crm_Sector', names.industrySector],
      ['Crm_PriceList', names.priceList],
    ]}
  />
);
