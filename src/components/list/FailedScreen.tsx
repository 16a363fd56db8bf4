import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { NetError } from './NetError';

interface FailedScreenProps {
  title: string;
  goBack(): void;
  retry(): void;
}

/** In place of a screen that can't be loaded or drawn. */
export const FailedScreen = ({ title, goBack, retry }: FailedScreenProps) => (
  <Page>
    <Header title={title} goBack={goBack} />
    <NetError message="页面加载失败，请检查网络后重试" refresh={retry} />
  </Page>
);
