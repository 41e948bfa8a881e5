import { type FinishText, OpenNumberContext } from '@yav/ui';
import { createContext, type ReactNode, useState } from 'react';
import { FieldWork } from './FieldWork';

export const ScreenWorkContext = createContext<FieldWork | null>(null);

function createScreenWork() {
  const fieldWork = new FieldWork();
  const ends = new Map<string, () => void>();
  const takeOpenNumber = (name: string, finishText: FinishText | null) => {
    ends.get(name)?.();
    ends.delete(name);
    if (!finishText) return;
    const finish = async () =>
      (await finishText()) ? undefined : ({ message: 'Base_FormValidation_Number' } as const);
    ends.set(name, fieldWork.add(name, finish));
  };
  return { fieldWork, takeOpenNumber };
}

/** Lets the buttons that save a screen without a form wait for its fields, as those of a form do. */
export function SavedFields({ children }: { children: ReactNode }) {
  const [{ fieldWork, takeOpenNumber }] = useState(createScreenWork);
  return (
    <ScreenWorkContext value={fieldWork}>
      <OpenNumberContext value={takeOpenNumber}>{children}</OpenNumberContext>
    </ScreenWorkContext>
  );
}
