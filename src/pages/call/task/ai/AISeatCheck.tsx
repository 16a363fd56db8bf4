import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CancelFlag, request } from '@/api/request';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { keepAiSeat } from './keepAiSeat';
import type { AiTasks } from './useAiTasks';

interface AISeatCheckProps {
  /** Opens the notice also when one of these tasks couldn't start for lack of a seat. */
  tasks?: Pick<AiTasks, 'seatless' | 'closeNotice'>;
  /** Called when the notice closes; the screen can then show what works without a seat. */
  onClose(): void;
}

/** Loads the user's seat for robot calls, and shows a notice if there is none. */
export function AISeatCheck({ tasks, onClose }: AISeatCheckProps) {
  const hasSeat = useAppInfo(({ AISeatInfo }) => Boolean(AISeatInfo));
  const [missing, setMissing] = useState(false);

  useEffect(() => {
    if (hasSeat) return setMissing(false);
    const cancelFlag: CancelFlag = {};
    request({ fetchName: 'getAISeatInfo', cancelFlag, success: (answer) => setMissing(!keepAiSeat(answer)) });
    return () => cancelFlag.cancel?.();
  }, [hasSeat]);

  const close = () => {
    setMissing(false);
    tasks?.closeNotice();
    onClose();
  };
  return (
    <Overlay modal visible={!hasSeat && (missing || Boolean(tasks?.seatless))} onClose={close}>
      <View style={styles.card}>
        <Txt size={16} bold>
          无AI信息
        </Txt>
        <Txt size={12} color="c6" style={styles.message}>
          检测到您的账号暂无AI信息，无法操作该功能。请联系管理员给您的账号进行AI信息配置。
        </Txt>
        <Button square size="small" label="知道了" style={styles.button} onPress={close} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 250,
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  message: { textAlign: 'center', lineHeight: 20 },
  button: { alignSelf: 'stretch' },
});
