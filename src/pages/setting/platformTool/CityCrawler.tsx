import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { crawling, doneBefore, gatheredCities, importing } from '@/api/cityServices';
import { Toast } from '@/api/toast';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { CityJobCard } from './CityJobCard';
import { type CityJobState, useCityJob } from './useCityJob';

interface SectionProps {
  state: CityJobState;
  cities: readonly string[];
}

/** Gathers the houses of a city from other sites, and takes over what was gathered. */
export function CityCrawler({ navigation, title }: ScreenProps<'CityCrawler'>) {
  const [cities, setCities] = useState<string[]>([]);
  const crawl = useCityJob(crawling, (reason) => Toast.show(`查询失败：${reason || '未知原因'}`));
  const takeover = useCityJob(importing);
  useEffect(() => void gatheredCities().then(setCities), []);

  const refresh = () => {
    crawl.read();
    takeover.read();
  };
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <ScrollView
        contentContainerStyle={styles.sections}
        // No spinner here, since each section shows by itself that it is loading.
        refreshControl={<PullRefresh refreshing={false} onRefresh={refresh} />}
      >
        <CrawlSection state={crawl} cities={cities} />
        <ImportSection state={takeover} cities={cities} />
      </ScrollView>
    </Page>
  );
}

function CrawlSection({ state, cities }: SectionProps) {
  const question = useSheet<string>();
  const start = (again: boolean) => {
    question.state.onClose();
    if (question.about) state.start(question.about, again);
  };
  return (
    <CityJobCard
      work="爬取"
      cities={cities}
      state={state}
      error={state.refusal === '' ? '报错了，未知原因' : state.refusal}
      idle
      start={question.open}
    >
      {/* Both buttons start the work; only the cross cancels. */}
      <ConfirmDialog
        {...question.state}
        title="执行任务"
        message="是否强制重爬？"
        cancelText="不重爬"
        okText="重爬"
        onCancel={() => start(false)}
        onConfirm={() => start(true)}
      />
    </CityJobCard>
  );
}

function ImportSection({ state, cities }: SectionProps) {
  const confirm = useConfirm();
  const isDone = (city: string) => (reason: string) => {
    if (!reason.includes(doneBefore)) return false;
    void repeat(city);
    return true;
  };
  const start = async (city: string) => {
    if (await confirm({ title: '执行任务', message: '确认开始执行任务？' })) state.start(city, false, isDone(city));
  };
  const repeat = async (city: string) => {
    const question = { title: '强制重跑', message: '该城市已经跑完了！是否要强制重跑？', okText: '重跑' };
    if (await confirm(question)) state.start(city, true);
  };
  const { refusal } = state;
  return (
    <CityJobCard
      work="导入"
      cities={cities}
      state={state}
      error={refusal === undefined ? undefined : `查询失败：${refusal || '未知原因'}`}
      idle={refusal === undefined}
      start={start}
    />
  );
}

const styles = StyleSheet.create({ sections: { paddingTop: spacings.card } });
