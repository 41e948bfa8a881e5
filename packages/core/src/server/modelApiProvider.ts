import { useState } from 'react';
import type { ModelApi } from './ModelApi';
import { QenModelApi } from './QenModelApi';

class Provider {
  private modelApi: ModelApi = new QenModelApi();

  setModelApi(api: ModelApi) {
    this.modelApi = api;
  }

  getModelApi() {
    return this.modelApi;
  }
}

export const provider = new Provider();

export const getModelApi = () => provider.getModelApi();

export const registerModelApi = (api: ModelApi) => provider.setModelApi(api);

export function useModelApi() {
  const [modelApi] = useState(getModelApi);
  return modelApi;
}
