import {
  createServerAction,
  createServerSlice,
  getActionApi,
  nothingToAsk,
  type ServerFailure,
} from '@yav/core';

type Way = { fromCity?: string | null; toCity?: string | null };

/** In kilometres; `error` where the server doesn't know one of the cities. */
export type Distance = { distance?: number | null; error?: boolean; message?: string };

const CITY_NOT_FOUND = 500;

export async function getDistanceApi({ fromCity, toCity }: Way) {
  if (!fromCity || !toCity) return nothingToAsk();
  try {
    return await getActionApi().send<Distance>({
      url: 'ws/yav/kilometric/distance',
      method: 'post',
      body: { fromCity, toCity },
      description: 'get distance',
    });
  } catch (failure) {
    const { codeStatus, messageStatus } = (failure as ServerFailure).response?.data ?? {};
    if (codeStatus !== CITY_NOT_FOUND) throw failure;
    return { data: { object: { error: true, message: messageStatus } } };
  }
}

type Answer = Distance | null | undefined;

export const getDistance = createServerAction<Way, Answer>('distance/getDistance', {
  fetchFunction: getDistanceApi,
  action: 'Hr_SliceAction_GetDistance',
  responseOptions: { isArrayResponse: false },
  errorOptions: { errorTracing: false },
});

const UNKNOWN = { distance: null, showCityError: false };

export const distanceReducer = createServerSlice('distance', {
  records: {
    distance: {
      action: getDistance,
      loading: 'loadingDistance',
      parse: (answer: Answer, held: number | null): number | null =>
        answer?.error ? held : (answer?.distance ?? null),
    },
    /** The server doesn't know one of the cities. */
    showCityError: {
      action: getDistance,
      empty: false,
      parse: (answer: Answer): boolean => answer?.error === true,
    },
  },
  values: {
    /** Of the line in the form. */
    fromCity: null as string | null,
    toCity: null as string | null,
    /** A city has changed, and the line still has the distance of before. */
    needUpdateDistance: false as boolean,
  },
  actions: {
    // What was asked for another way is no answer to this one.
    updateFromCity: (_, fromCity: string | null) => ({ fromCity, ...UNKNOWN }),
    updateToCity: (_, toCity: string | null) => ({ toCity, ...UNKNOWN }),
    needUpdateDistance: (_, needUpdateDistance: boolean) => ({ needUpdateDistance }),
    resetDistance: () => ({ ...UNKNOWN, needUpdateDistance: false }),
  },
});

export const { needUpdateDistance, resetDistance, updateFromCity, updateToCity } =
  distanceReducer.actions;
