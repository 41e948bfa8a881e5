import { probeAddress } from '../platform/probeAddress';
import { fetchInTime } from './fetchInTime';

const OK = 200;

/** Tells whether the phone reaches the world. Never rejects. */
export async function getNetInfo(): Promise<{ isConnected: boolean }> {
  try {
    const reply = await fetchInTime(probeAddress, { credentials: 'omit', cache: 'no-store' });
    return { isConnected: reply.status === OK };
  } catch {
    return { isConnected: false };
  }
}
