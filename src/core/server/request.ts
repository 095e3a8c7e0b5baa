import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';

/** A default import is evaluated with its file. This one waits for the first call, so the start doesn't pay for axios. */
export function request(config: AxiosRequestConfig): Promise<AxiosResponse<unknown>> {
  return axios.request(config);
}
