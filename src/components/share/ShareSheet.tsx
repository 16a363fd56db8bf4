/*
 * Offers a bottom sheet of share channels that callers open through its ref. `share` either takes
 * a ready payload or starts loading one for a house number, and `handleAction` then sends that
 * payload to the chosen channel. In `custom` mode nothing is shared here: the chosen key goes to
 * `callback` and the sheet closes. The payload is dropped on closing, while the last house number
 * is kept for the poster and for retries.
 */
import { useNavigation } from '@react-navigation/native';
import X from 'lucide-react-native/icons/x';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Popup } from '@/components/ui/dialog/Popup';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { useAppInfo } from '@/store/useAppInfo';
import { ShareChannelGrid } from './ShareChannelGrid';
import type { SharePayload } from './SharePayload';
import type { ShareChannelKey } from './shareChannels';
import { miniPathOf, withEid } from './shareLink';
import { shareToWechat, shootForDouyin } from './shareTo';
import { useSharePayload } from './useSharePayload';

export interface ShareSheetHandle {
  /** A new house or a community by its number, or anything else by what is to be shared of it. */
  share(houseNo?: string, info?: SharePayload): void;
}

interface ShareSheetProps {
  ref: Ref<ShareSheetHandle>;
  limits?: ShareChannelKey[];
  /** Only tells which channel was chosen; the caller shares. */
  custom?: boolean;
  /**
   * Called in `custom` mode alone; otherwise the sheet handles the channel itself.
   */
  callback?(key: ShareChannelKey): void;
}

export function ShareSheet({ ref, limits, custom, callback }: ShareSheetProps) {
  const navigation = useNavigation<Navigation>();
  const employeeId = useAppInfo(({ eId }) => eId);
  const { payload, set, load } = useSharePayload();
  const [visible, setVisible] = useState(false);
  /** Outlives the closing: the poster shows the house last asked for. */
  const [lastHouse, setLastHouse] = useState('');

  // Clearing the payload keeps the next opening from sharing what was shown before.
  const close = () => {
    set(null);
    setVisible(false);
  };

  // Without a dependency list the handle is renewed after each render, so `share` sees the current
  // `custom` and `load`.
  useImperativeHandle(ref, () => ({
    share(houseNo, info) {
      // A `custom` sheet may open with neither argument, since its caller does the sharing.
      if (!houseNo && !info && !custom) return Toast.show('请传入房源编号');
      // Comes before `load`, so that the previous payload is gone while the new one is on its way.
      set(info ?? null);
      setVisible(true);
      // Given both arguments, `info` wins: nothing is loaded and `lastHouse` stays as it was.
      if (info || !houseNo) return;
      setLastHouse(houseNo);
      // A falsy result means that this kind of number can't be shared. The sheet is already open
      // by then, so it is closed again after 200 ms.
      if (load(houseNo)) return;
      Toast.show('暂不支持该类房源的分享');
      setTimeout(close, 200);
    },
  }));

  const handleAction = (key: ShareChannelKey) => {
    if (custom) {
      callback?.(key);
      return close();
    }
    // The load may still be running or may have failed. Pressing a channel then asks again for the
    // last house, and the user has to press once more when the payload is there.
    if (!payload) {
      Toast.show('未获取到分享信息，请重试');
      if (lastHouse) load(lastHouse);
      return;
    }
    // The first four channels leave the sheet open, so another one can follow. The two that push a
    // screen close it.
    switch (key) {
      case 'wechat':
      case 'friends':
        void shareToWechat(key, payload, employeeId);
        break;
      case 'link':
        copyText(withEid(payload.url ?? '', employeeId));
        Toast.show('复制成功');
        break;
      case 'recordDouyin':
        shootForDouyin(payload, employeeId);
        break;
      case 'publishDouyin':
        navigation.push('PickMedia', { ...payload });
        close();
        break;
      case 'poster':
        // `secondHouseNo` is used when no house has been asked for by number since the sheet was
        // mounted.
        navigation.push('HousePoster', {
          houseNo: lastHouse || payload.secondHouseNo,
          miniPath: miniPathOf(payload, employeeId),
          desc: payload.description || payload.title,
        });
        close();
        break;
      default:
        Toast.show('暂不支持该类型的分享');
    }
  };

  return (
    <Popup visible={visible} hiddenTitle backToClose onClose={close}>
      <ShareSheetHeader onClose={close} />
      <ShareChannelGrid limits={limits} handleAction={handleAction} />
    </Popup>
  );
}

/**
 * Draws two decorative circles and the close button. The circles lie partly outside the header,
 * whose hidden overflow cuts them off.
 */
function ShareSheetHeader({ onClose }: { onClose(): void }) {
  return (
    <View style={styles.header}>
      <View style={[styles.circle, styles.large]} />
      <View style={[styles.circle, styles.small]} />
      <Touch onPress={onClose} style={styles.close} accessibilityLabel="关闭">
        <X size={18} color={colors.c9} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 50, alignItems: 'flex-end', overflow: 'hidden' },
  circle: { position: 'absolute', borderRadius: 50 },
  large: { width: 80, height: 80, left: -24, top: -44, backgroundColor: colors.bg4 },
  small: { width: 32, height: 32, left: 44, top: -12, backgroundColor: colors.bg3 },
  close: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
