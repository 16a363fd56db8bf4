/*
 * Draws a single phone number with its place, entry day and action buttons. It holds no state: the
 * card decides what is allowed and passes the callbacks, while copying is done right here. Looking
 * up and verifying are disabled separately, the first by the card's verdict and the second by the
 * flag on the number.
 */
import type { LucideIcon } from 'lucide-react-native';
import Copy from 'lucide-react-native/icons/copy';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import FileText from 'lucide-react-native/icons/file-text';
import Phone from 'lucide-react-native/icons/phone';
import Search from 'lucide-react-native/icons/search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { copyText } from '@/platform/clipboard';
import type { ContactPhone } from './contactPhones';

/**
 * The callbacks take no arguments; the card has already bound those that need this row's number to
 * it.
 */
interface ContactPhoneRowProps {
  phone: ContactPhone;
  /** The unmasked number, once it was looked up. */
  full?: string;
  /**
   * Worked out by the card, which knows the user's rights and whether a request is running. The
   * row applies it without checking anything again.
   */
  canLookUp: boolean;
  handleLookup(): void;
  handleVerify(): void;
  /**
   * Concerns the whole contact, so every row of a card gets the same callback.
   */
  handleReport(): void;
  handleBlock(): void;
  handleCall(): void;
}

/** One number of a contact with all that can be done with it. */
export function ContactPhoneRow({ phone, full, canLookUp, ...actions }: ContactPhoneRowProps) {
  // Uses ?? because full is undefined both before a look-up and while one is running; the masked
  // number stays visible until the answer is there.
  const shown = full ?? phone.stored;
  // Copies what is on screen: the masked number at first, the complete one after a look-up.
  const copy = () => {
    copyText(shown);
    Toast.show('复制成功');
  };
  // The entry time is cut at its first space, which leaves the day. A value without a space is
  // shown whole, and a missing or empty one becomes a dash. The place falls back to "未知" in the
  // same way.
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Txt bold>{shown}</Txt>
        <Txt size={12} color="c9" numberOfLines={1} style={styles.place}>
          ({phone.location || '未知'})
        </Txt>
        <Touch onPress={copy} hitSlop={8} accessibilityLabel="复制号码">
          <Copy size={14} color={colors.primary} />
        </Touch>
      </View>
      <Txt size={12} color="c9">
        号码录入：{phone.entryTime?.split(' ')[0] || '—'}
      </Txt>
      <View style={styles.actions}>
        <Tooltip
          placement="bottom"
          backgroundColor={colors.cf}
          component={(close) => (
            <View style={styles.menu}>
              <Touch
                style={styles.entry}
                onPress={() => {
                  // The menu is closed first, so that it isn't still open when the card asks for
                  // confirmation.
                  close();
                  actions.handleBlock();
                }}
              >
                <Txt>拉黑</Txt>
              </Touch>
              <View style={styles.rule} />
              <Touch
                style={styles.entry}
                onPress={() => {
                  // Closed first here too, before the notice appears.
                  close();
                  notYet();
                }}
              >
                <Txt>短信</Txt>
              </Touch>
            </View>
          )}
        >
          <ActionLabel icon={Ellipsis} label="更多" />
        </Tooltip>
        <Touch disabled={!canLookUp} onPress={actions.handleLookup}>
          <ActionLabel icon={Search} label="查号" disabled={!canLookUp} />
        </Touch>
        <Touch disabled={!phone.isFlagged} onPress={actions.handleVerify}>
          <ActionLabel icon={ShieldCheck} label="验证" disabled={!phone.isFlagged} />
        </Touch>
        <Touch onPress={actions.handleReport}>
          <ActionLabel icon={FileText} label="报备" />
        </Touch>
        <View style={styles.calls}>
          <Touch style={styles.wecom} onPress={notYet}>
            <Txt size={12} color="primary">
              微企
            </Txt>
          </Touch>
          <Touch style={styles.dial} onPress={actions.handleCall}>
            <Phone size={12} color={colors.cf} />
            <Txt size={12} color="cf">
              拨号
            </Txt>
          </Touch>
        </View>
      </View>
    </View>
  );
}

/**
 * Only the looks of an action; the press belongs to the Touch or Tooltip around it. A disabled
 * action therefore needs the flag twice, on the Touch to stop presses and here to turn grey. The
 * icon is renamed with a capital so that JSX treats it as a component.
 */
const ActionLabel = ({ icon: Icon, label, disabled }: { icon: LucideIcon; label: string; disabled?: boolean }) => (
  <View style={styles.action}>
    <Icon size={18} color={disabled ? colors.cc : colors.primary} />
    <Txt size={12} color={disabled ? 'cc' : 'c6'}>
      {label}
    </Txt>
  </View>
);

/**
 * The two call buttons form one pill: each rounds only its outer corners, by 15, half of the
 * shared height of 30. The actions have a fixed width of 36, so their icons stay evenly spaced
 * whatever the label.
 */
const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: radii.card, backgroundColor: colors.cf9 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  place: { flexShrink: 1 },
  actions: { flexDirection: 'row', alignItems: 'center' },
  action: { width: 36, gap: 4, alignItems: 'center' },
  calls: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  wecom: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
    backgroundColor: colors.bg4,
  },
  dial: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderTopRightRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: colors.primary,
  },
  menu: { width: 120 },
  entry: { height: 40, alignItems: 'center', justifyContent: 'center' },
  rule: { height: 1, backgroundColor: colors.cf6 },
});
