import { Screen } from '@yav/ui';
import { useCallback } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import { useRetryOnReturn } from '../screens/useRetryOnReturn';
import { WebView } from '../screens/WebView';
import { useAnswer } from '../server/useAnswer';
import { createWebViewActionID } from './createWebViewActionID';
import { fetchWebViewById } from './dashboardApi';

/** A page of the server inside the app. */
export function WebViewScreen({ webViewId }: { webViewId: number }) {
  const fetch = useCallback(() => fetchWebViewById({ mobileWebViewId: webViewId }), [webViewId]);
  const { answer, isAsking, hasFailed, askAgain } = useAnswer(fetch);
  useRetryOnReturn(hasFailed, askAgain);

  useRefreshAction(createWebViewActionID(webViewId), 'Base_WebView_RefreshConfig', askAgain);

  if (isAsking) return <Screen loading />;

  const page = hasFailed ? undefined : answer;
  const actionName = page?.metaAction?.name;
  return <WebView baseUrl={page?.url} path={actionName ? `#/ds/${actionName}` : ''} />;
}
