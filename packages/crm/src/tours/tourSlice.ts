/*
 * Holds the server actions and store slices for tours and their visits. Reads are built from the
 * search and fetch helpers, and writes wrap the requests of tourApi. Each write here ends in
 * readTour, which fetches the tour again; the fresh record then makes whatever depends on the tour
 * read its visits anew. So a new write on a visit needs the tourId in its arguments and the same
 * afterCall.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  createStandardSearch,
  type FollowUpContext,
  getEqualityCriteria,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TourLineRecord, TourRecord } from './TourRecord';
import * as tourApi from './tourApi';

type TourSearch = {
  userId?: number | null;
  /** Only those of the user. */
  isSalesperson?: boolean;
  /** A day, as the server writes it. */
  date?: string | null;
};

const tours = { model: MODEL.Tour, fieldKey: 'crm_tour' };

export const searchTour = createRecordSearch<TourRecord, TourSearch>('tour/searchTour', {
  ...tours,
  // The salesperson criterion gets the user's id only while isSalesperson is true, and null
  // otherwise, even though userId was passed.
  getCriteria: ({ userId, isSalesperson, date }) =>
    getEqualityCriteria({ 'salespersonUser.id': isSalesperson ? userId : null, date }),
  action: 'Crm_SliceAction_FetchTour',
});

export const fetchTourById = createRecordFetch<TourRecord, 'tourId'>('tour/fetchTourById', {
  ...tours,
  idName: 'tourId',
  action: 'Crm_SliceAction_FetchTourById',
});

export const searchTourApi = searchTour.request;
export const fetchTourByIdApi = fetchTourById.request;

type TourLineSearch = {
  tourId?: number;
  isValidated?: boolean;
  page?: number;
  pages?: number;
  /** Null for all. */
  numberElementsByPage?: number | null;
};

/**
 * Without a tour there is no request, as the criteria would have no tour to go by. What is left in
 * paging (page, pages, numberElementsByPage) is handed on untouched.
 */
export const searchTourLineApi = ({ tourId, isValidated, ...paging }: TourLineSearch) =>
  tourId == null
    ? nothingToAsk()
    : createStandardSearch<TourLineRecord>({
        model: MODEL.TourLine,
        fieldKey: 'crm_tourLine',
        sortKey: 'crm_tourLine',
        criteria: getEqualityCriteria({ 'tour.id': tourId, isValidated }),
        provider: 'model',
        ...paging,
      });

export const searchTourLine = createServerAction('tourLine/searchTourLine', {
  fetchFunction: searchTourLineApi,
  action: 'Crm_SliceAction_FetchTourLine',
  responseOptions: { isArrayResponse: true, resturnTotalWithData: true },
});

export const fetchTourLineById = createRecordFetch<TourLineRecord, 'tourLineId'>(
  'tourLine/fetchTourLineById',
  {
    model: MODEL.TourLine,
    fieldKey: 'crm_tourLine',
    idName: 'tourLineId',
    action: 'Crm_SliceAction_FetchTourLine',
  },
);

/** What shows a tour's visits reads them again with each newer state of the tour. */
const readTour = ({ tourId }: { tourId: number }, { dispatch }: FollowUpContext) =>
  dispatch(fetchTourById({ tourId }));

export const validateTour = createServerAction('tour/validateTour', {
  fetchFunction: tourApi.validateTour,
  action: 'Crm_SliceAction_ValidateTour',
  isWrite: true,
  afterCall: readTour,
});

/**
 * The request needs only tourLineId; tourId is in the arguments for readTour, which gets the same
 * ones after the call.
 */
export const validateTourLine = createServerAction('tourLine/validateTourLine', {
  fetchFunction: ({ tourLineId }: { tourLineId: number; tourId: number }) =>
    tourApi.validateTourLine({ tourLineId }),
  action: 'Crm_SliceAction_ValidateTourLine',
  isWrite: true,
  afterCall: readTour,
});

/**
 * Here too the tourId is not part of what is written: it comes with TourlineData and serves
 * readTour.
 */
export const updateTourLine = createServerAction('tourLine/updateTourLine', {
  fetchFunction: tourApi.updateTourLine,
  action: 'Crm_SliceAction_UpdateTourLine',
  isWrite: true,
  afterCall: readTour,
});

/**
 * Two of the three writes change a visit, yet they are listed under the tour, because it is the
 * tour that is read again after them.
 */
export const tourReducer = createServerSlice('tour', {
  lists: { tourList: { action: searchTour, loading: 'loadingTourList' } },
  records: {
    tour: {
      action: fetchTourById,
      loading: 'loadingTour',
      writes: [validateTour, validateTourLine, updateTourLine],
      shownIn: 'tourList',
      comesFirst: true,
    },
  },
});

/**
 * The visits belong to one tour, named by the tourId of the search.
 */
export const tourLineReducer = createServerSlice('tourLine', {
  lists: {
    tourLineList: {
      action: searchTourLine,
      loading: 'loadingTourLineList',
      total: 'totalTourLine',
      owner: 'tourId',
    },
  },
});
