/*
 * Registers the app with WeChat, using two values from the settings.
 */
import { setting } from '@/platform/settings';
import { wechat } from '@/platform/wechat';

export const registerWechat = () => wechat.register(setting('WECHAT_APP_ID'), setting('WECHAT_UNIVERSAL_LINK'));
