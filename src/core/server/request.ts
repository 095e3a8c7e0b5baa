import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';

/** A default import is loaded together with its file. In a file of its own, axios is only loaded at the first call. */
export function request(config: AxiosRequestConfig): Promise<AxiosResponse<unknown>> {
  return axios.request(config);
}
