import { Screen } from '@yav/ui';
import { useCallback } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import { WebView } from '../screens/WebView';
import type { ServerRecord } from '../values/records';
import { createWebViewActionID } from './createWebViewActionID';
import { fetchWebViewById } from './dashboardApi';
import { useLatestLoad } from './useLatestLoad';

/** A page of the server inside the app. */
export function WebViewScreen({ webViewId }: { webViewId: number }) {
  const fetch = useCallback(() => fetchWebViewById({ mobileWebViewId: webViewId }), [webViewId]);
  const { loaded, isLoading, load } = useLatestLoad<ServerRecord | undefined>(fetch, undefined);

  useRefreshAction(createWebViewActionID(webViewId), 'Base_WebView_RefreshConfig', load);

  if (isLoading) return <Screen loading />;

  const actionName = loaded?.metaAction?.name;
  return <WebView baseUrl={loaded?.url} path={actionName ? `#/ds/${actionName}` : ''} />;
}
