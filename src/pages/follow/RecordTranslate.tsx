import { StyleSheet, View } from 'react-native';
import type { CallTranscript } from '@/api/record/follow/transcript';
import { SexMark } from '@/components/record/SexMark';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { TranscriptView } from './TranscriptView';

/** What was said in a recorded call. */
export function RecordTranslate({ route, navigation }: ScreenProps<'RecordTranslate'>) {
  const params = route.params?.params;
  const { data: transcript = {}, loading } = useRecord({
    fetchName: params && 'translateRecord',
    params,
    translateKeys: ['statusId', 'levelId', 'createId'],
  });
  return (
    <Page backgroundColor={colors.bg}>
      <Header titleComponent={<RecordTranslateTitle info={transcript} />} goBack={navigation.goBack} />
      <TranscriptView info={transcript} loading={loading} />
    </Page>
  );
}

const RecordTranslateTitle = ({ info: { name, sex, levelIdName } }: { info: CallTranscript }) => (
  <View style={styles.title}>
    <Txt size={16} numberOfLines={1} style={styles.name} accessibilityRole="header">
      {name || '客户姓名'}
    </Txt>
    <SexMark sex={sex} />
    {levelIdName && (
      <>
        <View style={styles.dot} />
        <Txt size={12} color="primary">
          {levelIdName}
        </Txt>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 16 },
  name: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.primary },
});
