import type { StyleProp, ViewStyle } from 'react-native';
import { WebPage } from '../platform/WebPage';
import { useSelector } from '../store/useSelector';
import { checkNullString } from '../values/texts';

type WebViewProps = {
  /** The session's server when missing. */
  baseUrl?: string | null;
  path?: string;
  /** Put into the address as they are. */
  queryParams?: Record<string, string | number | null | undefined>;
  style?: StyleProp<ViewStyle>;
};

function createQuery(queryParams: WebViewProps['queryParams'] = {}) {
  const parts = Object.entries(queryParams)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${name}=${value}`);
  return parts.length > 0 ? `?${parts.join('&')}` : '';
}

export function WebView({ baseUrl, path = '', queryParams, style }: WebViewProps) {
  const serverUrl = useSelector<string | null>((state) => state.auth.baseUrl);
  const address = checkNullString(baseUrl) ? serverUrl : baseUrl;

  return <WebPage uri={`${address ?? ''}${path}${createQuery(queryParams)}`} style={style} />;
}
