/*
 * Keeps the list of processes and the unread count in memory, writes both through to the storage
 * and tells subscribers of each save. The getters serve as snapshots for useSyncExternalStore, so
 * they must return the same value until something is saved. Each save therefore sets the memory
 * first and calls updateState last.
 */
import { storage } from '../storage/storage';
import { Subscribers } from '../values/Subscribers';
import type { ProcessItem } from './ProcessItem';
import { deserialize, serialize } from './serialize';

const PROCESS_LIST_KEY = 'PROCESS_LIST_KEY';
const NUMBER_UNREAD_PROCESS_KEY = 'NUMBER_UNREAD_PROCESS_KEY';

type ProcessState = { processList: ProcessItem[]; numberUnreadProcess: number };
type ProcessStateCallback = (state: ProcessState) => void;

class ProcessStorage {
  private processList: ProcessItem[] = [];
  private numberUnreadProcess = 0;
  private readonly subscribers = new Subscribers<ProcessState>();

  register = (callback: ProcessStateCallback): (() => void) => {
    const unregister = this.subscribers.add(callback);
    // Notifies all subscribers, the new one included, with the present state.
    this.updateState();
    return unregister;
  };

  unregister(callback: ProcessStateCallback): void {
    this.subscribers.remove(callback);
  }

  updateState(): void {
    this.subscribers.notify({
      processList: this.getProcessList(),
      numberUnreadProcess: this.getNumberUnreadProcess(),
    });
  }

  getNumberUnreadProcess = (): number => {
    // 0 stands for not read yet as well as for none, so the storage is asked again in both cases.
    if (this.numberUnreadProcess <= 0) {
      this.numberUnreadProcess = Number(storage.getItem(NUMBER_UNREAD_PROCESS_KEY)) || 0;
    }
    return this.numberUnreadProcess;
  };

  saveNumberUnreadProcess(count?: number | null): void {
    if (count == null) return;
    this.numberUnreadProcess = count;
    storage.setItem(NUMBER_UNREAD_PROCESS_KEY, String(count));
    this.updateState();
  }

  getProcessList = (): ProcessItem[] => {
    if (this.processList.length === 0) {
      const stored = deserialize(storage.getItem(PROCESS_LIST_KEY));
      // Without stored records the same empty array is kept; a new one on each call would look
      // like a change to React at every render.
      if (stored.length > 0) this.processList = stored;
    }
    return this.processList;
  };

  saveProcess(record?: ProcessItem | null): void {
    if (!record?.key) return;
    const list = this.getProcessList();
    const isKnown = list.some(({ key }) => key === record.key);
    // New fields are laid over a known record, which keeps its place; an unknown one goes to the
    // end.
    this.saveProcessList(
      isKnown
        ? list.map((item) => (item.key === record.key ? { ...item, ...record } : item))
        : [...list, record],
    );
  }

  saveProcessList(list?: ProcessItem[] | null): void {
    if (!Array.isArray(list)) return;
    this.processList = list;
    storage.setItem(PROCESS_LIST_KEY, serialize(list));
    this.updateState();
  }
}

export const processStorage = new ProcessStorage();
