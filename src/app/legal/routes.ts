/*
 * Registers the two legal screens with their titles, loads each by a dynamic import, and types
 * them as routes without params.
 */
import { type RouteEntry, screen } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Privacy: undefined;
      ServiceAgreement: undefined;
    }
  }
}

/** For everybody, signed in or not. */
export const legalRoutes: RouteEntry[] = [
  screen('Privacy', '隐私政策', () => import('./Privacy')),
  screen('ServiceAgreement', '平台服务协议', () => import('./ServiceAgreement')),
];
