/*
 * Shows the tick for the terms with links to both documents. The tick lives in the store rather
 * than in the component, so the first screen and the phone form show the same answer, and code
 * outside the components can read it. Ticking it also mounts the collector that stores the
 * device's details.
 */
import { useNavigation } from '@react-navigation/native';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { DeviceInfoCollector } from './DeviceInfoCollector';

/** The user's consent to the terms, without which nobody signs in. */
export function AgreementCheck() {
  const navigation = useNavigation<Navigation>();
  // Boolean turns a value that was never set into false, which the checkbox state and the toggle
  // then share.
  const isAgree = useAppInfo((info) => Boolean(info.isAgree));

  // The whole row toggles the tick, with the links nested inside it. The collector is rendered
  // only while the tick is set, so the device is not described through it before consent.
  // Unticking unmounts it; ticking again runs its effect once more, which stops early if an
  // address is already stored.
  return (
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isAgree }}
      pressedOpacity={1}
      style={styles.row}
      onPress={() => store.dispatch(updateInfo({ isAgree: !isAgree }))}
    >
      <View style={[styles.box, isAgree && styles.ticked]}>
        {isAgree && <Check size={10} color={colors.cf} strokeWidth={4} />}
      </View>
      <Txt size={12} color="c9">
        我已阅读并同意
      </Txt>
      <Touch accessibilityRole="link" style={styles.link} onPress={() => navigation.push('ServiceAgreement')}>
        <Txt size={12} color="primary">
          Tesmora《服务协议》
        </Txt>
      </Touch>
      <Txt size={12} color="c9">
        、
      </Txt>
      <Touch accessibilityRole="link" style={styles.link} onPress={() => navigation.push('Privacy')}>
        <Txt size={12} color="primary">
          《隐私政策》
        </Txt>
      </Touch>
      {isAgree && <DeviceInfoCollector />}
    </Touch>
  );
}

/**
 * Wrapping lets the links move to a second line when large texts or a narrow screen leave too
 * little room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
  },
  box: {
    width: 14,
    height: 14,
    marginRight: 6,
    borderWidth: 1,
    borderColor: colors.cc,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A finger that misses the words should not change the tick.
  link: { paddingVertical: 8 },
  ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
});
