/*
 * Loads the scores of one new house, by the `newHouseNo` of the route, and shows them as a list
 * under filter tabs. The tabs set `filter`, which the list receives as `status`; the filtering
 * happens there on the loaded record, so a change of tab alters nothing in the request. The header
 * leads to the calculator screen and opens a modal with the rules, which come from the same table
 * as the rows of the list.
 */
import Calculator from 'lucide-react-native/icons/calculator';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ScoreFilter, ScoreFilterTabs } from '@/components/record/house/score/ScoreFilterTabs';
import { ScoreRulesModal } from '@/components/record/house/score/ScoreRulesModal';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { NewHouseScoreList } from './NewHouseScoreList';
import { newHouseScoreRules } from './newHouseScoreRules';

/** How fresh the record of a project is kept, and by whom. */
export function NewHouseCompletePoint({ route, navigation }: ScreenProps<'NewHouseCompletePoint'>) {
  const { newHouseNo } = route.params;
  const record = useRecord({ fetchName: 'newHouseScore', params: { newHouseNo } });
  const [filter, setFilter] = useState<ScoreFilter>('all');
  // `setRules` itself is the modal's `onClose`, so the argument of that call becomes the new
  // visibility.
  const [rules, setRules] = useState(false);
  // The formula given to the modal is plain text that repeats the weights 0.6 and 0.4 of
  // `compositeScores`. Nothing ties the two together, so a change to one has to be made in the
  // other.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="分值计算项"
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <HeaderAction icon={Calculator} label="计算" onPress={() => navigation.push('CalcScore')} />
            <HeaderAction icon={ScrollText} label="规则" onPress={() => setRules(true)} />
          </View>
        }
      />
      <ScoreFilterTabs activeKey={filter} changeActive={setFilter} />
      <WhenLoaded record={record}>
        {record.data && <NewHouseScoreList newHouseNo={newHouseNo} status={filter} scoreInfo={record.data} />}
      </WhenLoaded>
      <ScoreRulesModal
        visible={rules}
        onClose={setRules}
        formulas={['新房分值=小区分值*60%+新房分值*40%']}
        owners="新房/公司"
        rules={newHouseScoreRules}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row', gap: 16 } });
