import type { ReactNode } from 'react';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { clearFoot, FootContext } from '@/components/ui/screen/useFoot';
import { FailedScreen } from './FailedScreen';
import { ListSkeleton } from './skeleton/ListSkeleton';

export interface TabFrameProps {
  route: { name: string };
  options: { title?: string };
  navigation: { goBack(): void };
  children: ReactNode;
}

/** Around tabs above a bar, with headers of their own: one that can't be drawn still leaves the way back. */
export const TabFrame = ({ route, options, navigation, children }: TabFrameProps) => (
  <LoadBoundary
    name={route.name}
    loading={<ListSkeleton />}
    failed={(retry) => <FailedScreen title={options.title ?? ''} goBack={navigation.goBack} retry={retry} />}
  >
    <FootContext value={clearFoot}>{children}</FootContext>
  </LoadBoundary>
);
