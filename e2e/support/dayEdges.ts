const PHONES = [
  { place: 'at five past midnight east of Greenwich', zone: 'Asia/Tokyo', time: 'T15:05:00Z' },
  { place: 'at eleven in the evening west of it', zone: 'America/Phoenix', time: 'T06:00:00Z' },
];

/** Moments that are another day on the phone than in Greenwich; `today` is the phone's. */
export const DAY_EDGES = PHONES.map(({ place, zone, time }) => {
  const moment = new Date(new Date().toISOString().slice(0, 10) + time);
  const today = new Intl.DateTimeFormat('en-CA', { timeZone: zone }).format(moment);
  return { place, zone, moment, today };
});
