import { httpClient } from '../server/httpClient';

export async function getActiveUserInfo(): Promise<{
  userId?: number;
  applicationMode?: string;
}> {
  const { data } = await httpClient.get('/ws/public/app/info');
  return { userId: data.user?.id, applicationMode: data.application?.mode };
}
