export { EditButton } from '@yav/core';
export {
  CatalogFormScreen,
  CatalogListScreen,
  EventDetailsScreen,
  EventFormScreen,
  EventPlanningScreen,
  LeadDetailsScreen,
  LeadFormScreen,
  LeadListScreen,
  OpportunityDetailsScreen,
  OpportunityFormScreen,
  OpportunityListScreen,
} from './ActivityScreens';
export { CatalogCard } from './catalogs/CatalogCard';
export { CatalogTypePicker } from './catalogs/CatalogTypePicker';
export { createCatalog as createCatalogApi } from './catalogs/catalogApi';
export {
  createCatalog,
  fetchCatalog,
  fetchCatalogType,
  getCatalogType,
  searchCatalog,
} from './catalogs/catalogSlice';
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
export { DropdownEventView } from './events/DropdownEventView';
export { EventBottom } from './events/EventBottom';
export { EventCard } from './events/EventCard';
export { EventContactCard } from './events/EventContactCard';
export { EventDatesCard } from './events/EventDatesCard';
export { EventHeader } from './events/EventHeader';
export { EventLabelsCard } from './events/EventLabelsCard';
export { EventLeadCard } from './events/EventLeadCard';
export { EventPartnerCard } from './events/EventPartnerCard';
export { EventPartnerPicker } from './events/EventPartnerPicker';
export { EventSearchBar } from './events/EventSearchBar';
export { EventStatusPicker } from './events/EventStatusPicker';
export { EventTypePicker } from './events/EventTypePicker';
export { createEvent as createEventApi, updateEvent as updateEventApi } from './events/eventApi';
export {
  contactEventById,
  createEvent,
  fetchContactEventById,
  fetchEventById,
  fetchPartnerEventById,
  fetchPlannedEvent,
  getEvent,
  getPlannedEvent,
  partnerEventById,
  searchEventById,
  searchEventsByIds,
  updateEvent,
} from './events/eventSlice';
export { PlanningEventCard } from './events/PlanningEventCard';
export { FunctionSearchBar } from './leads/FunctionSearchBar';
export { fetchFunction, getFunction } from './leads/functionSlice';
export { LeadBottom } from './leads/LeadBottom';
export { LeadDropdownCards } from './leads/LeadDropdownCards';
export { LeadHeader } from './leads/LeadHeader';
export { LeadSearchBar } from './leads/LeadSearchBar';
export { LeadsCard } from './leads/LeadsCard';
export {
  createLead as createLeadApi,
  updateLead as updateLeadApi,
  updateLeadScoring,
} from './leads/leadApi';
export {
  createLead,
  fetchLeadById,
  fetchLeadStatus,
  fetchLeads,
  getLead,
  getLeadStatus,
  searchLeads,
  updateLead,
  updateLeadScore,
} from './leads/leadSlice';
export { DropdownOpportunityView } from './opportunities/DropdownOpportunityView';
export { OpportunityBottom } from './opportunities/OpportunityBottom';
export { OpportunityCard } from './opportunities/OpportunityCard';
export { OpportunityDropdownInfo } from './opportunities/OpportunityDropdownInfo';
export { OpportunityHeader } from './opportunities/OpportunityHeader';
export { OpportunityPartnerCard } from './opportunities/OpportunityPartnerCard';
export { OpportunityStatusPicker } from './opportunities/OpportunityStatusPicker';
export { OpportunityUpdateStatusPicker } from './opportunities/OpportunityUpdateStatusPicker';
export {
  createOpportunity as createOpportunityApi,
  updateOpportunity as updateOpportunityApi,
  updateOpportunityScoring,
  updateOpportunityStatus as updateOpportunityStatusApi,
} from './opportunities/opportunityApi';
export {
  createOpportunity,
  fetchOpportunities,
  fetchOpportunityStatus,
  getOpportunity,
  getOpportunityApi,
  getOpportunityStatus,
  getPartnerOpportunities,
  getPartnerOpportunitiesApi,
  searchOpportunities,
  updateOpportunity,
  updateOpportunityScore,
  updateOpportunityStatus,
} from './opportunities/opportunitySlice';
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
export { TourCard } from './tours/TourCard';
export { TourDetailsHeader } from './tours/TourDetailsHeader';
export { TourItineraryButton } from './tours/TourItineraryButton';
export { TourLineActionCard } from './tours/TourLineActionCard';
export { TourLineCard } from './tours/TourLineCard';
export { TourLineEventPopup } from './tours/TourLineEventPopup';
export { TourLineType as TourLine } from './tours/TourLineType';
export { TourValidateButton } from './tours/TourValidateButton';
export {
  updateTourLine as updateTourLineApi,
  validateTour as validateTourApi,
  validateTourLine as validateTourLineApi,
} from './tours/tourApi';
export {
  fetchTourById,
  fetchTourByIdApi,
  searchTour,
  searchTourApi,
  searchTourLine,
  searchTourLineApi,
  updateTourLine,
  validateTour,
  validateTourLine,
} from './tours/tourSlice';
