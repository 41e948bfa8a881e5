import type { ReactNode } from 'react';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import { getActiveUserInfo } from '../session/getActiveUserInfo';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorScreen } from './ErrorScreen';

const fetchUserId = async () => (await getActiveUserInfo()).userId;

const putReport = ({ additionalURL, data }: { additionalURL: string; data: unknown }) =>
  httpApiProvider.put({ url: additionalURL, data: { data } });

// Asked anew for each report: before the login no server could be asked which path it knows.
const findTracePath = async () => (await RouterProvider.get('TraceBack')) ?? '';

/** What fails to draw in here gives way to the error screen, alone, and the server is told. */
export const ReportedErrors = ({ children }: { children?: ReactNode }) => (
  <ErrorBoundary
    errorScreen={ErrorScreen}
    userIdfetcher={fetchUserId}
    putMethod={putReport}
    additionalURL={findTracePath}
  >
    {children}
  </ErrorBoundary>
);
