/*
 * Shows a single row of shortcuts and, for a solo user with a referrer, a line above it that names
 * them. The bill shortcut joins the row only when usePermission grants menuConfig.bill. Taps go to
 * gotoPage, and entries without open pass undefined, which Mine answers with notYet().
 */
import BookUp from 'lucide-react-native/icons/book-up';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Share from 'lucide-react-native/icons/share-2';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { EntryGrid } from './EntryGrid';
import type { GotoPage, MineEntry } from './entry';

const entries: MineEntry[] = [
  { label: '我的动态', icon: Sparkles },
  { label: '我的分享', icon: Share },
  { label: '关注/收藏', icon: Star },
  { label: '上传课程', icon: BookUp },
];

/**
 * Kept apart from the fixed entries because it depends on a right. It is also the only one here
 * that opens a page.
 */
const bill: MineEntry = { label: '消费记录', icon: ReceiptText, open: ({ push }) => push('Bill') };

/** Buttons for the user's own activity and spending; single agents also see who referred them. */
export function MineActivityBar({ gotoPage }: { gotoPage: GotoPage }) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const userInfo = useAppInfo((info) => info.userInfo);
  const seesBill = usePermission(menuConfig.bill);
  // As many columns as entries keep them in one row: four at 25% each, or five at 20% with the
  // bill.
  const shown = seesBill ? [...entries, bill] : entries;
  return (
    <View style={styles.bar}>
      {isSolo && userInfo.referralEmployeeId && (
        <View style={styles.referrer}>
          <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
            推荐人：{userInfo.recommendName || '未知'}
          </Txt>
          <Touch hitSlop={10} onPress={() => gotoPage(undefined)}>
            <Txt size={12} color="primary">
              推荐规则
            </Txt>
          </Touch>
        </View>
      )}
      <EntryGrid entries={shown} columns={shown.length} gotoPage={gotoPage} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginBottom: 10 },
  referrer: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingBottom: 6 },
  name: { flexShrink: 1 },
});
