import { useEffect } from 'react';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { AdditionInfoForm } from './AdditionInfoForm';

/** What a new personal account still lacks; the user is signed in once it is there. */
export function AdditionInfo({ route, navigation, title }: ScreenProps<'AdditionInfo'>) {
  // The registration holds a token: it goes with the screen that completes it.
  useEffect(() => () => void store.dispatch(updateInfo({ registerInfo: undefined })), []);

  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <AdditionInfoForm token={route.params.token} />
    </Page>
  );
}
