import { useState } from 'react';
import { useAppReturn } from '../dates/useAppReturn';
import { useReturnEffect } from '../screens/useReturnEffect';
import { isToday } from '../values/calendar';

/** The day in front. Whoever has left the agenda on today finds the new day when he comes back. */
export function useSelectedDay() {
  const [{ selectedDay, followsToday }, setSelection] = useState(() => ({
    selectedDay: new Date(),
    followsToday: true,
  }));
  const selectDay = (day: Date) => setSelection({ selectedDay: day, followsToday: isToday(day) });
  const followToday = () => {
    if (followsToday) selectDay(new Date());
  };
  useReturnEffect(followToday);
  useAppReturn(followToday);
  return { selectedDay, selectDay };
}
