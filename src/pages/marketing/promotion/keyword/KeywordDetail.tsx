/*
 * Shows one keyword, loaded by the id in the route params, and lets the user switch it on or off,
 * change its match mode or delete it. Each change is sent with `write` for a list holding just
 * this id, through the same endpoints that the keyword list uses for many. The switch and the mode
 * are drawn from the loaded record and not from local state, so they show a new value only once
 * the record has been loaded again.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MatchMode } from '@/api/record/marketing/campaign';
import { keywordStates, type MarketingKeyword } from '@/api/record/marketing/keyword';
import { Toast } from '@/api/toast';
import { measured } from '@/api/value/knownAmount';
import { RateStars } from '@/components/form/choice/RateStars';
import { Toggle } from '@/components/form/choice/Toggle';
import { InfoList } from '@/components/list/InfoList';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { PromotionPage } from '../card/PromotionPage';
import { SettingRow } from '../card/SettingRow';
import { UnitHouseCard, unitKeys } from '../card/UnitHouseCard';
import { canDelete, engineStateText, isRunning, matchModeNames, matchModeOf, switching } from '../states';
import { TrendChartCard } from '../TrendChartCard';
import { matchModeOptions } from './MatchModeSheet';

/** One keyword of a unit. */
export function KeywordDetail({ route, navigation, title }: ScreenProps<'KeywordDetail'>) {
  const { id } = route.params;
  const record = useRecord({ fetchName: 'keywordDetail', params: { id }, translateKeys: unitKeys });
  // Keywords listen under the 'idea' key too, as do the keyword lists, so the detail and the lists
  // belong to one refresh group.
  useRefreshListener('idea', record.refresh);
  // Until the data arrives the keyword has an id and nothing else, which is why the header checks
  // `record.data` as well before it offers deletion.
  const keyword: MarketingKeyword = record.data ?? { id };
  // May be missing, in which case the setting row stays blank and the picker has no option chosen.
  const mode = matchModeOf(keyword);

  const { deleted } = useDeleted(navigation.goBack, record);
  const { write } = useWrite();
  const [picking, setPicking] = useState(false);
  const toggleRunning = () => {
    // `switching` yields both the verb for the question and the status to send, so the wording
    // can't disagree with what is saved.
    const { action, validStatus } = switching(keyword);
    write({
      ask: { title: `${action}该关键词`, message: `确认${action}该关键词？`, okText: action },
      fetchName: 'editKeyword',
      params: { ids: [id], validStatus },
    });
  };
  // Called by the picker with an option id. Those ids are object keys and therefore strings, while
  // the endpoint takes a number: '2' is sent as 2.
  const setMode = (chosen?: string) => {
    // Closes the picker before the request starts, so it doesn't stay open if the write fails.
    setPicking(false);
    // Passes no `ask`, unlike the switch and the deletion: the choice in the picker is sent
    // without a further question.
    write({ fetchName: 'editKeyword', params: { ids: [id], keywordMode: Number(chosen) as MatchMode } });
  };
  const remove = () =>
    write({
      ask: { message: '确认删除该关键词？', okText: '删除' },
      fetchName: 'deleteKeyword',
      params: { ids: [id] },
      // Leaving the page waits for success; after a failure the keyword stays on screen.
      success() {
        Toast.show('操作成功');
        deleted();
      },
    });

  // The picker compares string ids, hence `String(mode)`, and the `mode &&` guard keeps a missing
  // mode from turning into the text 'undefined'.
  return (
    <PromotionPage
      title={title}
      goBack={navigation.goBack}
      record={record}
      right={
        record.data && canDelete(keyword) && <HeaderAction hiddenLabel icon={Trash2} label="删除" onPress={remove} />
      }
    >
      <KeywordStatusCard keyword={keyword} toggleRunning={toggleRunning} />
      <UnitHouseCard unit={keyword.adgroup} />
      <Card apart>
        <SettingRow label="匹配模式" value={mode ? matchModeNames[mode] : ''} onPress={() => setPicking(true)} />
        <View style={styles.quality}>
          <Txt>质量度</Txt>
          <RateStars size={18} value={Number(keyword.quality || 0) / 2} />
        </View>
      </Card>
      <TrendChartCard />
      <OptionPicker
        required
        visible={picking}
        title="匹配模式"
        options={matchModeOptions}
        value={mode && String(mode)}
        onChange={setMode}
        onClose={() => setPicking(false)}
      />
    </PromotionPage>
  );
}

/**
 * The upper card: the keyword beside its switch, then the facts. It holds no state, so
 * `toggleRunning` only raises the question, and the switch follows `isRunning` of the record
 * passed in.
 */
const KeywordStatusCard = ({ keyword, toggleRunning }: { keyword: MarketingKeyword; toggleRunning(): void }) => (
  <Card apart>
    <View style={styles.head}>
      <Txt size={16} bold style={styles.name}>
        {keyword.keyword || '—'}
      </Txt>
      <Toggle label="推广该关键词" value={isRunning(keyword)} onChange={toggleRunning} />
    </View>
    <InfoList
      paddingH={0}
      infos={[
        { key: 'state', label: '当前状态', value: engineStateText(keyword, keywordStates), numberOfLines: 2 },
        { key: 'bid', label: '关键词出价', value: measured(keyword.price, '元') },
        { key: 'domain', label: '域名', value: keyword.domain },
        { key: 'account', label: '账号', value: keyword.account },
        { key: 'plan', label: '所属计划', value: keyword.campaignName },
      ]}
    />
  </Card>
);

/**
 * `name` fills the head row and so keeps the switch at the right edge however short the keyword
 * is.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  quality: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
});
