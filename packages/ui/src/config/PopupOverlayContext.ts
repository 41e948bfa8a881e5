import { createContext, type ReactNode } from 'react';

/** Drawn above each pop-up: an open one covers the app's own layers, as its toasts. */
export const PopupOverlayContext = createContext<ReactNode>(null);
