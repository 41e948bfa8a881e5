import {
  headerActionsProvider,
  useCreationHeader,
  useDispatch,
  useRecordHeader,
  useSelector,
  useTranslator,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { useLeadHeaders } from './leads/useLeadHeaders';
import { MODEL } from './models/MODEL';
import { fetchTourById } from './tours/tourSlice';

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

function useTourDetailsActions() {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const iconColor = useThemeColor().primaryColor.background;
  const tour = useSelector((state) => state.tour.tour);
  const tourId = tour?.id;
  useRecordHeader('crm_tour_details', {
    model: MODEL.Tour,
    modelId: tourId,
    attachedFileScreenTitle: tour?.name ?? undefined,
  });

  useEffect(() => {
    headerActionsProvider.registerModel('crm_tour_details', {
      actions: [
        {
          key: 'refreshTour',
          order: 10,
          iconName: 'arrow-repeat',
          iconColor,
          title: t('Crm_RefreshTour'),
          showInHeader: true,
          onPress: () => dispatch(fetchTourById({ tourId })),
        },
      ],
    });
  }, [t, dispatch, iconColor, tourId]);
}

/** The header tools of leads, opportunities, catalogs, tours and events. */
export function useActivityHeaders() {
  useCatalogListActions();
  useEventDetailsActions();
  useLeadHeaders();
  useOpportunityActions();
  useTourDetailsActions();
}
