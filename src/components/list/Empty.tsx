/*
 * Stacks a picture, a line of text and, if asked for, a button, all centred. The texts have
 * defaults, so it can be used without props.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';

interface EmptyProps {
  tips?: string;
  /** Side of the picture. */
  size?: number;
  /**
   * Without it `onRefresh` is never called, as the button is the only thing that can be pressed.
   */
  showBtn?: boolean;
  btnText?: string;
  onRefresh?(): void;
}

/** A list or a section that has nothing to show. */
export function Empty({ tips = '暂无信息~', size = 100, showBtn, btnText = '刷新', onRefresh }: EmptyProps) {
  return (
    <View style={styles.view}>
      <Image source={require('@/asset/img/state/empty.svg')} style={{ width: size, height: size }} />
      <Txt size={12} color="c9">
        {tips}
      </Txt>
      {showBtn && <Button label={btnText} kind="light" size="small" onPress={onRefresh} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 10, paddingVertical: 24 },
  button: { marginTop: 10 },
});
