import type { Bench, Row } from './Bench.ts';
import { logIn } from './journeys.ts';

const TIMES = 5;

async function timeLogin({ browser, appUrl, control }: Bench, delay: number) {
  await control.clearFaults();
  await control.addFault({ delay, times: null });
  const slowPage = await browser.openSlowPage(appUrl);
  const time = await logIn(slowPage, appUrl);
  await slowPage.close();
  await control.clearFaults();
  return time;
}

/**
 * Each reply that the profile has to wait for, one after the other, adds its delay to the time:
 * what a longer delay adds tells how many there are. The shortest times are those that no other
 * work of the machine has stretched.
 */
export async function measureLogin(bench: Bench): Promise<Row[]> {
  const [delay, longDelay] = [50, 450];
  const times: number[] = [];
  const longTimes: number[] = [];
  for (let turn = 0; turn < TIMES; turn++) {
    times.push(await timeLogin(bench, delay));
    longTimes.push(await timeLogin(bench, longDelay));
  }
  const replies = (Math.min(...longTimes) - Math.min(...times)) / (longDelay - delay);
  return [
    {
      measure: 'login to first screen',
      app: Math.round(replies),
      unit: 'replies in a row',
      goal: { figure: 4 },
      note: `${Math.round(Math.min(...times))} ms with ${delay} ms for each reply`,
    },
  ];
}
