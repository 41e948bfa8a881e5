import { perSession } from '../server/openSession';
import { SessionQueue } from '../server/SessionQueue';
import type { ServerRecord } from '../values/records';
import type { StoreAction } from './useDispatch';

type Turns = { queue: SessionQueue; written?: ServerRecord };

const getTurns = perSession(() => new Map<string, Turns>());

/**
 * Writes a record once the writes before it have been answered, and with the version that those have
 * left: the screen that was to hear of it may be gone. The actions complete with the record.
 */
export const writeInTurn =
  <T extends ServerRecord>(
    model: string,
    record: T,
    write: (newest: Pick<T, 'id' | 'version'>) => StoreAction,
  ): StoreAction =>
  (dispatch) => {
    const allTurns = getTurns();
    const key = `${model} ${record.id}`;
    const turns = allTurns.get(key) ?? { queue: new SessionQueue() };
    allTurns.set(key, turns);
    return turns.queue.add(async () => {
      const { written } = turns;
      const isNewer = written !== undefined && (written.version ?? 0) > (record.version ?? 0);
      const completed = await dispatch(write(isNewer ? written : record));
      const read = (completed as { payload?: ServerRecord } | undefined)?.payload;
      if (read?.id === record.id) turns.written = read;
      return completed;
    });
  };
