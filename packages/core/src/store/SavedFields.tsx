import { createContext, type ReactNode, useState } from 'react';
import { FieldWork } from './FieldWork';

export const ScreenWorkContext = createContext<FieldWork | null>(null);

/** Lets the buttons that save a screen without a form wait for its fields, as those of a form do. */
export function SavedFields({ children }: { children: ReactNode }) {
  const [fieldWork] = useState(() => new FieldWork());
  return <ScreenWorkContext value={fieldWork}>{children}</ScreenWorkContext>;
}
