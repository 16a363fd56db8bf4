import { type AxiosRequestConfig, isAxiosError } from 'axios';
import { Platform } from 'react-native';
import { client } from './client';

/**
 * Sends a request. On phones, what only reads is sent once more when the connection has failed: one that was kept dies
 * unnoticed while the app is away, and phones don't send a POST again by themselves. Where the phone has halted the app
 * before the answer was there, the failure comes on return, however late that is, and the second try has all its time.
 */
export async function ask(config: AxiosRequestConfig, isRead: boolean) {
  const sent = Date.now();
  try {
    return await client.request<unknown>(config);
  } catch (error) {
    const isLost = isAxiosError(error) && ['ERR_NETWORK', 'ECONNABORTED'].includes(error.code ?? '');
    if (!isRead || !isLost || Platform.OS === 'web') throw error;
    const { timeout = 0 } = client.defaults;
    const passed = Date.now() - sent;
    const wasHalted = passed > timeout + 1000;
    const left = wasHalted ? timeout : timeout - passed;
    if (left < 1000) throw error;
    return client.request<unknown>({ ...config, timeout: left });
  }
}
