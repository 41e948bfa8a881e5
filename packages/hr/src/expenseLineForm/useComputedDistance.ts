import {
  type InForm,
  useDispatch,
  useEffectInFront,
  useFieldWork,
  useNavigation,
  useSelector,
} from '@yav/core';
import { useStableCallback } from '@yav/ui';
import { useRef } from 'react';
import { useFormLimit } from '../imputation/useFormLimit';
import {
  type Distance,
  getDistance,
  needUpdateDistance,
  updateFromCity,
  updateToCity,
} from './distanceSlice';

const TYPING_PAUSE_MS = 1000;

/**
 * Hands over the distance between the form's cities, once for each time that one of them changes. Gives
 * the function that hands over one that the user has typed.
 */
export function useComputedDistance(form: InForm, onDistance: (distance: number) => void) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const typed = useRef<number>(undefined);
  const handOver = useStableCallback((distance: number) => {
    dispatch(needUpdateDistance(false));
    onDistance(distance);
  });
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
        const seen = form.objectState?.distance;
        const answer = (await dispatch(getDistance(way))).payload as Distance | null | undefined;
        if (isStillDue()) {
          if (answer?.distance == null) {
            return { message: 'Hr_DistanceUnknown', values: way, canBePassed: true };
          }
          handOver(answer.distance);
        }
        const isReplaced = seen === typed.current && seen !== answer?.distance;
        // Whoever has left the form would only lose the line.
        if (isReplaced && navigation.isFocused()) {
          return { message: 'Hr_DistanceReplaced', values: way };
        }
      }),
  );

  useEffectInFront(() => {
    if (!isDue || distance == null) return;
    dispatch((_, getState) => {
      // A form that has just opened draws once with what the one before has left.
      if (getState().distance.distance !== distance) return;
      handOver(distance);
    });
  }, [dispatch, isDue, distance, handOver]);

  return (distance: number) => {
    // An emptied field leaves the distance to the cities.
    typed.current = distance || undefined;
    handOver(distance);
  };
}
