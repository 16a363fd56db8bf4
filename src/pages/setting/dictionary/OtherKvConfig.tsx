import { useState } from 'react';
import { kvTypes } from '@/api/record/setting/kvDict';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors } from '@/components/ui/theme';
import { CategoryTree } from './CategoryTree';

const tabs = [
  { key: 'article', label: '百科资讯' },
  { key: 'recruitment', label: '招聘' },
] as const;

/** The categories of articles and of vacancies. */
export function OtherKvConfig({ navigation }: ScreenProps<'OtherKvConfig'>) {
  const [kind, setKind] = useState<(typeof tabs)[number]['key']>('article');
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={<HeaderTabs tabs={tabs} activeKey={kind} onChange={setKind} />}
      />
      <CategoryTree key={kind} kvType={kvTypes[kind]} />
    </Page>
  );
}
