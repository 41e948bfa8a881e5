import { useState } from 'react';
import type { ActionApi } from './ActionApi';
import { YavActionApi } from './YavActionApi';

class ActionProvider {
  private actionApi: ActionApi = new YavActionApi();

  setActionApi(api: ActionApi) {
    this.actionApi = api;
  }

  getActionApi() {
    return this.actionApi;
  }
}

export const actionProvider = new ActionProvider();

export const getActionApi = () => actionProvider.getActionApi();

export const registerActionApi = (api: ActionApi) => actionProvider.setActionApi(api);

export function useActionApi() {
  const [actionApi] = useState(getActionApi);
  return actionApi;
}
