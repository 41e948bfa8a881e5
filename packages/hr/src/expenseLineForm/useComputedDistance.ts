import { type InForm, useDispatch, useEffectInFront, useFieldWork, useSelector } from '@yav/core';
import { useStableCallback } from '@yav/ui';
import { useFormLimit } from '../imputation/useFormLimit';
import {
  type Distance,
  getDistance,
  needUpdateDistance,
  updateFromCity,
  updateToCity,
} from './distanceSlice';

const TYPING_PAUSE_MS = 1000;

/** Hands over the distance between the form's cities, once for each time that one of them changes. */
export function useComputedDistance(form: InForm, onDistance: (distance: number) => void) {
  const dispatch = useDispatch();
  useFormLimit(form, 'fromCity', updateFromCity);
  useFormLimit(form, 'toCity', updateToCity);
  const isComputed = useSelector(
    ({ appConfig }) => appConfig.expense?.computeDistanceWithWebService === true,
  );
  const {
    fromCity,
    toCity,
    distance,
    needUpdateDistance: isDue,
  } = useSelector((state) => state.distance);

  useEffectInFront(() => {
    if (!isComputed || !isDue) return;
    const timer = setTimeout(() => dispatch(getDistance({ fromCity, toCity })), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isComputed, isDue, fromCity, toCity]);

  // Who saves right after typing a city must not be paid for the way of before.
  const way = { fromCity: form.objectState?.fromCity, toCity: form.objectState?.toCity };
  useFieldWork(
    isComputed &&
      isDue &&
      (async () => {
        const isStillDue = () => dispatch((_, getState) => getState().distance.needUpdateDistance);
        // A missing city is told by its own field, and a typed distance needs no other.
        if (!way.fromCity || !way.toCity || !isStillDue()) return;
        const answer = (await dispatch(getDistance(way))).payload as Distance | null | undefined;
        if (!isStillDue()) return;
        if (answer?.distance == null) {
          return { message: 'Hr_DistanceUnknown', values: way, canBePassed: true };
        }
        dispatch(needUpdateDistance(false));
        onDistance(answer.distance);
      }),
  );

  const handOver = useStableCallback(onDistance);
  useEffectInFront(() => {
    if (!isDue || distance == null) return;
    dispatch((_, getState) => {
      // A form that has just opened draws once with what the one before has left.
      if (getState().distance.distance !== distance) return;
      dispatch(needUpdateDistance(false));
      handOver(distance);
    });
  }, [dispatch, isDue, distance, handOver]);
}
