/*
 * Compares the running version with the `miniVersion` of the backend and downloads new code if the
 * running one is older. With `isApproval` it switches to the package at once; otherwise a dialog
 * lets the user switch now or at the next start, and picks the next start if no answer comes.
 * `packageId` drives the dialog: while it is empty, nothing shows and no time runs.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval, versionName } from '@/api/appConfig';
import { type CancelFlag, request } from '@/api/request';
import { updateAppKeys } from '@/api/updateAppKeys';
import { isNewerVersion } from '@/api/value/isNewerVersion';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { updates } from '@/platform/updates';

const secondsToAnswer = 5;

/** The newest package of the app's own code, if there is one to switch to. */
async function download(): Promise<string | undefined> {
  // No package is a normal result: `undefined` comes back and `offer` ignores it.
  const { expired, upToDate, update } = await updates.check(updateAppKeys[device.system].appKey);
  return expired || upToDate ? undefined : updates.download(update);
}

/** Offers new code once the backend no longer serves the running version. */
export function VersionUpdatePrompt() {
  const [packageId, setPackageId] = useState('');
  const [countdown, setCountdown] = useState(secondsToAnswer);

  useEffect(() => {
    const cancelFlag: CancelFlag = {};
    // The cancel flag reaches only the version request. A download under way goes on after the
    // unmount, and `left` makes sure that its result is dropped.
    let left = false;
    const offer = (id?: string) => {
      if (!id || left) return;
      if (isApproval) updates.switchNow(id);
      else setPackageId(id);
    };
    request({
      fetchName: 'checkVersion',
      params: isApproval ? { osType: device.system } : {},
      cancelFlag,
      success({ miniVersion }) {
        // A failed download is only logged, and the user goes on with the running version.
        if (miniVersion && isNewerVersion(miniVersion, versionName))
          download().then(offer, (error) => console.log('update', error));
      },
    });
    return () => {
      left = true;
      cancelFlag.cancel?.();
    };
  }, []);

  // Emptying `packageId`, here and in `updateLater`, closes the dialog and also stops the
  // countdown.
  const updateNow = () => {
    updates.switchNow(packageId);
    setPackageId('');
  };
  const updateLater = () => {
    updates.switchAtNextStart(packageId);
    setPackageId('');
  };

  // Each change of `countdown` sets a new timer of one second. From 5 it takes five ticks to show
  // 0, and a sixth one chooses the next start, so the user has about six seconds.
  useEffect(() => {
    if (!packageId) return;
    const timer = setTimeout(() => {
      if (countdown) return setCountdown(countdown - 1);
      updates.switchAtNextStart(packageId);
      setPackageId('');
    }, 1000);
    // Without this, a timer still pending after a press could override the user's choice with the
    // next start.
    return () => clearTimeout(timer);
  }, [packageId, countdown]);

  return (
    <Overlay visible={Boolean(packageId)} modal>
      <View style={styles.card}>
        <Image source={require('@/asset/img/overlay/update.svg')} style={StyleSheet.absoluteFill} />
        <Txt color="c6" style={styles.text}>
          当前版本过低，为了您有更好的用户体验，请及时更新版本
        </Txt>
        <Button label="立即更新" onPress={updateNow} style={styles.now} />
        <Button
          label={`下次启动更新(${countdown}s)`}
          kind="link"
          size="small"
          color={colors.primary}
          onPress={updateLater}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, height: 305, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 8 },
  text: { paddingHorizontal: 24, lineHeight: 20, textAlign: 'center' },
  now: { width: 200, marginVertical: 8, backgroundColor: colors.primary },
});
