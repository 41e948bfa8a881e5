/*
 * Registers the header tools of the activity screens, each under the action id of its screen. The
 * detail hooks take the open record from the store, so their tools follow whatever record was
 * loaded last. Until one is there, the model id is undefined.
 */
import {
  useCreationHeader,
  useDispatch,
  useRecordHeader,
  useRefreshAction,
  useSelector,
} from '@yav/core';
import { useCallback } from 'react';
import { useLeadHeaders } from './leads/useLeadHeaders';
import { MODEL } from './models/MODEL';
import { fetchTourById } from './tours/tourSlice';

/**
 * Kept outside the hook, so that each render passes the same object.
 */
const REFRESH_TOUR = { key: 'refreshTour', showInHeader: true };

/**
 * The creation tool shows only when the configuration says exactly true; a missing crm section
 * hides it as well.
 */
function useCatalogListActions() {
  useCreationHeader('crm_catalog_list', {
    key: 'newCatalog',
    title: 'Crm_NewCatalog',
    model: MODEL.Catalog,
    screen: 'CatalogFormScreen',
    isHidden: useSelector(({ appConfig }) => appConfig.crm?.isManageCatalogs !== true),
  });
}

function useEventDetailsActions() {
  const modelId = useSelector((state) => state.event.event?.id);
  useRecordHeader('crm_event_details', { model: MODEL.Event, modelId });
}

function useOpportunityActions() {
  const opportunity = useSelector((state) => state.opportunity.opportunity);
  useCreationHeader('crm_opportunity_list', {
    key: 'newOpportunity',
    title: 'Crm_NewOpportunity',
    model: MODEL.Opportunity,
    screen: 'OpportunityFormScreen',
  });
  useRecordHeader('crm_opportunity_details', {
    model: MODEL.Opportunity,
    modelId: opportunity?.id,
    attachedFileScreenTitle: opportunity?.name ?? undefined,
  });
}

/**
 * Besides the record tools, this screen gets a refresh action. It depends on the id alone, so
 * reading the same tour again does not produce a new load function.
 */
function useTourDetailsActions() {
  const dispatch = useDispatch();
  const tour = useSelector((state) => state.tour.tour);
  const tourId = tour?.id;
  useRecordHeader('crm_tour_details', {
    model: MODEL.Tour,
    modelId: tourId,
    attachedFileScreenTitle: tour?.name ?? undefined,
  });
  const load = useCallback(() => dispatch(fetchTourById({ tourId })), [dispatch, tourId]);
  useRefreshAction('crm_tour_details', 'Crm_RefreshTour', load, REFRESH_TOUR);
}

/** The header tools of leads, opportunities, catalogs, tours and events. */
export function useActivityHeaders() {
  // These are hooks: they must all run on each render, in the same order, never behind a
  // condition.
  useCatalogListActions();
  useEventDetailsActions();
  useLeadHeaders();
  useOpportunityActions();
  useTourDetailsActions();
}
