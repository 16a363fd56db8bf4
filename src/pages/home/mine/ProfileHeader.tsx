/*
 * Draws the top of the account tab: a gradient, the settings button, the user's picture, name and
 * workplace, and the number for calls. Personal details come from the app store, while the call
 * number and the referral code come from the info record, which may be undefined. The image
 * preview and the number dialog are mounted at the end and opened through refs. Page changes go
 * through gotoPage.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Medal from 'lucide-react-native/icons/medal';
import Phone from 'lucide-react-native/icons/phone';
import Settings from 'lucide-react-native/icons/settings';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval, pushToAndroid } from '@/api/appConfig';
import type { MyInfo } from '@/api/record/home/myInfo';
import { toUri } from '@/api/value/toUri';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { SexMark } from '@/components/record/SexMark';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CallPhoneSwitchDialog, type CallPhoneSwitchHandle } from './CallPhoneSwitchDialog';
import type { GotoPage } from './entry';
import { ProfileFigures } from './ProfileFigures';

/** Who the user is, and the number that their calls go out from. */
export function ProfileHeader({ info, gotoPage }: { info?: MyInfo; gotoPage: GotoPage }) {
  // Solo users get no medal, and their number is neither underlined nor tappable.
  const isSolo = useAppInfo((info) => info.isSolo);
  const userInfo = useAppInfo((info) => info.userInfo);
  // Used as top padding to push the content down. The backdrop is positioned absolutely from the
  // top edge, so it still fills that space.
  const barHeight = useAppInfo((info) => info.barHeight);
  const preview = useRef<ImagePreviewHandle>(null);
  const phoneSwitch = useRef<CallPhoneSwitchHandle>(null);
  // avatar and photo have separate uses: photo is drawn in the small picture, while avatar is what
  // the preview opens and what enables the tap.
  const { name, gender, avatar, photo, companyAlias, departmentName } = userInfo;
  // Without info callPhone is undefined: the row shows a dash, and the dialog opens with no number
  // chosen.
  const { callPhone } = info ?? {};
  // A solo user gets '个人'. For others each missing part has its own fallback: an alias 'A' without
  // a department gives 'A | 未知部门'.
  const workplace = isSolo ? '个人' : `${companyAlias || '未知公司'} | ${departmentName || '未知部门'}`;
  // Shared by the name and the '个人中心' link, so both open the same page with the same params.
  const openSelf = () => gotoPage(({ push }) => push('EmployeeDetail', { self: true }));
  return (
    <View style={{ paddingTop: barHeight }}>
      <LinearGradient colors={['#BFE0FF', '#DDEFFF', colors.bg]} style={styles.backdrop} />
      <View style={styles.top}>
        {!pushToAndroid && (
          <Touch
            style={styles.settings}
            accessibilityLabel="设置"
            onPress={() => gotoPage(({ push }) => push('SystemSetting'))}
          >
            <Settings size={20} color={colors.c3} />
          </Touch>
        )}
      </View>
      <View style={styles.person}>
        <Touch
          disabled={!avatar}
          accessibilityLabel="头像"
          onPress={() => preview.current?.show([toUri(avatar, 'common').uri])}
        >
          <Avatar size={50} photo={photo} sex={gender} />
        </Touch>
        <View style={styles.texts}>
          <Touch hitSlop={6} style={styles.line} onPress={openSelf}>
            <Txt size={18} bold numberOfLines={1} style={styles.name}>
              {name || '—'}
            </Txt>
            <SexMark sex={gender} />
            {!isSolo && <Medal size={16} color={colors.warning} />}
          </Touch>
          <View style={styles.line}>
            <Txt size={12} color="c6" numberOfLines={3} style={styles.workplace}>
              {workplace}
            </Txt>
            <Touch style={styles.link} hitSlop={12} onPress={openSelf}>
              <Txt size={12} color="c6">
                个人中心
              </Txt>
              <ChevronRight size={14} color={colors.c9} />
            </Touch>
          </View>
          <Touch
            disabled={isSolo}
            hitSlop={6}
            style={styles.phone}
            accessibilityLabel="拨出号码"
            onPress={() => phoneSwitch.current?.show(callPhone)}
          >
            <Phone size={12} color={colors.c6} />
            <Txt size={12} color="c6" style={!isSolo && styles.underlined}>
              {callPhone || '—'}
            </Txt>
          </Touch>
        </View>
      </View>
      {isApproval ? <View style={styles.strip} /> : <ProfileFigures referralCode={info?.referralCode} />}
      <ImagePreviewModal ref={preview} />
      <CallPhoneSwitchDialog ref={phoneSwitch} />
    </View>
  );
}

/**
 * backdrop is absolute and comes first in the tree, so the later views are painted over it. top
 * keeps its height of 44 without the settings button, so the person row doesn't move up.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 220 },
  top: { height: 44, alignItems: 'flex-end' },
  settings: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: spacings.page },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  workplace: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  phone: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  underlined: { textDecorationLine: 'underline' },
  strip: { height: 16 },
});
