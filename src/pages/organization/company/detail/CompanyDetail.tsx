import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { CompanyDetailView } from './CompanyDetailView';

/** A company on the platform, as the platform's staff and its own see it. */
export const CompanyDetail = ({ route, navigation, title }: ScreenProps<'CompanyDetail'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title={title} goBack={navigation.goBack} />
    <CompanyDetailView id={route.params.id} />
  </Page>
);
