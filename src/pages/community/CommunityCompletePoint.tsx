/*
 * Loads the score of one community and shows its items, narrowed by the tab that is active. The
 * tabs set a filter that is handed to ScoreItemList and isn't part of the request, so switching
 * them asks for nothing new here. The rules open from the header, outside WhenLoaded, and so don't
 * depend on the score.
 */
import ScrollText from 'lucide-react-native/icons/scroll-text';
import { useState } from 'react';
import { ScoreExchangeBanner } from '@/components/record/house/score/ScoreExchangeBanner';
import { type ScoreFilter, ScoreFilterTabs } from '@/components/record/house/score/ScoreFilterTabs';
import { ScoreRulesModal } from '@/components/record/house/score/ScoreRulesModal';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { communityScoreRules } from './communityScoreRules';
import { ScoreItemList } from './ScoreItemList';

/** How complete a community's record is, and who has completed it. */
export function CommunityCompletePoint({ route, navigation }: ScreenProps<'CommunityCompletePoint'>) {
  const { residentialQuarterNo } = route.params;
  const record = useRecord({ fetchName: 'communityScore', params: { residentialQuarterNo } });
  // Starts with all items; ScoreItemList receives it as status.
  const [filter, setFilter] = useState<ScoreFilter>('all');
  // Whether the rules are shown. The modal gets setRules itself as onClose, so the value it passes
  // there becomes the new visibility. The rules are grouped in communityScoreRules, and flatMap
  // joins the children of the groups into one flat list in the same order.
  const [rules, setRules] = useState(false);
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="分值计算项"
        goBack={navigation.goBack}
        right={<HeaderAction icon={ScrollText} label="规则" onPress={() => setRules(true)} />}
      />
      <ScoreFilterTabs activeKey={filter} changeActive={setFilter} />
      <ScoreExchangeBanner />
      <WhenLoaded record={record}>
        {record.data && (
          <ScoreItemList residentialQuarterNo={residentialQuarterNo} status={filter} scoreInfo={record.data} />
        )}
      </WhenLoaded>
      <ScoreRulesModal
        visible={rules}
        onClose={setRules}
        formulas={['小区分值=小区字段完善程度', '公司贡献分=本公司人员完善对应的字段']}
        owners="小区/公司"
        rules={communityScoreRules.flatMap(({ children }) => children)}
      />
    </Page>
  );
}
