import { useState } from 'react';
import { useArrivalTime } from '../dates/useArrivalTime';
import { isToday } from '../values/calendar';

/** The day in front. Whoever has left the agenda on today finds the new day when he comes back. */
export function useSelectedDay() {
  const { time: today, renewTime } = useArrivalTime();
  const [otherDay, setOtherDay] = useState<Date | null>(null);
  const selectDay = (day: Date) => {
    renewTime();
    setOtherDay(isToday(day) ? null : day);
  };
  return { selectedDay: otherDay ?? today, selectDay };
}
