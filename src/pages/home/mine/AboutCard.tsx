/*
 * Lists the app's version, its hotline and two legal documents as rows of one card. The version
 * row is left out when pushToAndroid is set, and the hotline row when its setting is empty. The
 * version row runs useVersionCheck and the hotline row opens a tel: link, while the document rows
 * hand a navigation step to the parent's gotoPage.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { pushToAndroid, versionName } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { openLink } from '@/platform/links';
import { setting } from '@/platform/settings';
import type { GotoPage } from './entry';
import { useVersionCheck } from './useVersionCheck';

interface RowProps {
  label: string;
  value?: string;
  busy?: boolean;
  /**
   * The last row draws no line below it.
   */
  last?: boolean;
  onPress(): void;
}

export function AboutCard({ gotoPage }: { gotoPage: GotoPage }) {
  const { check, checking } = useVersionCheck();
  const hotline = setting('HOTLINE');
  const callHotline = async () => {
    // HOTLINE_NUMBER is what gets dialled, while HOTLINE is the text of the row. If openLink
    // yields a falsy result, the toast shows that text for dialling by hand.
    if (!(await openLink(`tel:${setting('HOTLINE_NUMBER')}`))) Toast.show(`请手动拨打 ${hotline}`);
  };
  return (
    <Card style={styles.card}>
      {!pushToAndroid && <Row label="检查版本" value={versionName} busy={checking} onPress={check} />}
      {hotline !== '' && <Row label="联系我们" value={hotline} onPress={callHotline} />}
      <Row label="用户隐私条款" onPress={() => gotoPage(({ push }) => push('Privacy'))} />
      <Row label="平台服务使用协议" last onPress={() => gotoPage(({ push }) => push('ServiceAgreement'))} />
    </Card>
  );
}

/**
 * A busy row shows a spinner and takes no taps, so a second check can't start while one runs.
 */
const Row = ({ label, value, busy, last, onPress }: RowProps) => (
  <Touch disabled={busy} style={[styles.row, !last && styles.apart]} onPress={onPress}>
    <Txt>{label}</Txt>
    <View style={styles.end}>
      {busy && <ActivityIndicator size={14} color={colors.c9} />}
      <Txt size={12} color="c9">
        {value}
      </Txt>
      <ChevronRight size={16} color={colors.caf} />
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 0, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48 },
  apart: { borderBottomWidth: 1, borderColor: colors.cf6 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
