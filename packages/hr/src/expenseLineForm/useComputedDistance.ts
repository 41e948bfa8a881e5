import { useDispatch, useEffectInFront, useSelector } from '@yav/core';
import { useStableCallback } from '@yav/ui';
import { type InForm, useFormLimit } from '../imputation/useFormLimit';
import { getDistance, needUpdateDistance, updateFromCity, updateToCity } from './distanceSlice';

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
