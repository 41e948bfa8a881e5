export { EditButton } from '@yav/core';
export { ClientBottom } from './clients/ClientBottom';
export { ClientDropdownCards } from './clients/ClientDropdownCards';
export { ClientHeader } from './clients/ClientHeader';
export {
  fetchClients,
  getClient,
  getClientbyId,
  searchClient,
  updateClient,
  updateClientApi,
} from './clients/clientSlice';
export { ContactBottom } from './contacts/ContactBottom';
export { ContactDropdownCards } from './contacts/ContactDropdownCards';
export { ContactHeader } from './contacts/ContactHeader';
export { ContactPartnerCard } from './contacts/ContactPartnerCard';
export { ContactSearchBar } from './contacts/ContactSearchBar';
export {
  fetchContact,
  getContact,
  getContactApi,
  searchContact,
  searchContactById,
  searchContactWithIds,
  updateContact,
  updateContactApi,
} from './contacts/contactSlice';
export { CrmModule } from './crmModule';
export {
  ClientDetailsScreen,
  ClientFormScreen,
  ClientsListScreen,
  ContactDetailsScreen,
  ContactFormScreen,
  ContactListScreen,
  ProspectDetailsScreen,
  ProspectFormScreen,
  ProspectsListScreen,
} from './PartnerScreens';
export { CivilityPicker } from './partners/CivilityPicker';
export { ClientProspectSearchBar } from './partners/ClientProspectSearchBar';
export { ContactInfoCard } from './partners/ContactInfoCard';
export { fetchCompanyById, getCompany } from './partners/companySlice';
export { DropdownContactPartnerView } from './partners/DropdownContactPartnerView';
export { DropdownContactView } from './partners/DropdownContactView';
export { DropdownEmployeeView } from './partners/DropdownEmployeeView';
export { DropdownGeneralView } from './partners/DropdownGeneralView';
export { LiteContactCard } from './partners/LiteContactCard';
export { PartnerCard } from './partners/PartnerCard';
export { PartnerInfoCard } from './partners/PartnerInfoCard';
export type { PartnerRecord } from './partners/PartnerRecord';
export { PartnerSearchBar } from './partners/PartnerSearchBar';
export {
  fetchClientAndProspect,
  fetchPartner,
  getPartner,
  searchClientAndProspect,
  searchLinkedPartnersOfContact,
  searchLinkedPartnersOfContactApi,
  searchPartner,
  searchPartnerApi,
  updatePartner,
} from './partners/partnerSlice';
export { SocialNetworksInfoCard } from './partners/SocialNetworksInfoCard';
export { ProspectBottom } from './prospects/ProspectBottom';
export { ProspectDropdownCards } from './prospects/ProspectDropdownCards';
export { ProspectHeader } from './prospects/ProspectHeader';
export {
  fetchProspectById,
  fetchProspectStatus,
  fetchProspects,
  getProspect,
  getProspectStatus,
  searchProspect,
  updateProspect,
  updateProspectApi,
  updateProspectScore,
  updateProspectScoring,
} from './prospects/prospectSlice';
