import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { bindToSession } from '../store/bindToSession';

/** The store for what is drawn in a session: whatever its screens still wait for ends with it. */
export function SessionStore({ children }: { children: ReactNode }) {
  const store = useStore();
  const [sessionStore] = useState(() => ({ ...store, dispatch: bindToSession(store.dispatch) }));

  return (
    <Provider store={sessionStore} stabilityCheck="never" identityFunctionCheck="never">
      {children}
    </Provider>
  );
}
