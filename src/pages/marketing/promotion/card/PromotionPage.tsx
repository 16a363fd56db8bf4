import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useBarRoom } from '@/components/record/house/detail/HouseActionBar';
import { type RecordState, WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';

interface PromotionPageProps {
  title: string;
  goBack(): void;
  right?: ReactNode;
  record: RecordState;
  /** Buttons that float over the foot of the page. */
  bar?: ReactNode;
  /** Cards; one that can't be drawn leaves out only itself. */
  children: ReactNode;
}

/** The page of one plan, unit, keyword or creative, which is shown once its record has loaded. */
export function PromotionPage({ title, goBack, right, record, bar, children }: PromotionPageProps) {
  const barRoom = useBarRoom();
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={goBack} right={right} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bar ? barRoom : spacings.page }]}>
          <Sections>{children}</Sections>
        </ScrollView>
        {bar}
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: spacings.card } });
