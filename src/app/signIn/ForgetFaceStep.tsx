/*
 * Lays out the face check as one scrolling column: heading, instructions, a round frame with a
 * face icon, three hints and the start button. It keeps no state of its own. The start button
 * hands its press to notYet, and the one way on is the link at the bottom, which tells the parent
 * to show the phone step instead.
 */
import Glasses from 'lucide-react-native/icons/glasses';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sun from 'lucide-react-native/icons/sun';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { OtherWay } from './OtherWay';

/**
 * Each text doubles as the React key of its hint, so no two entries may share one.
 */
const hints = [
  { text: '正对手机', Icon: Smartphone },
  { text: '光线充足', Icon: Sun },
  { text: '正对脸无遮挡手机', Icon: Glasses },
];

/** Laid out only: the backend has no operation yet that checks a face. */
export function ForgetFaceStep({ changeType }: { changeType(step: 'phone'): void }) {
  // A divider stands before each hint but the first, so three hints get two dividers. The keyed
  // Fragment holds divider and hint together without a wrapping view, which leaves them direct
  // children of the row that spaces them out.
  return (
    <ScrollView contentContainerStyle={styles.step}>
      <Txt size={24} bold accessibilityRole="header">
        人脸识别验证
      </Txt>
      <View style={styles.intro}>
        <Txt size={16}>确认是本人进行操作</Txt>
        <Txt size={12} color="c9" style={styles.hold}>
          请保持正脸在取景框中根据屏幕指示完成识别
        </Txt>
      </View>
      <View style={styles.free}>
        <View style={styles.frame}>
          <ScanFace size={120} color={colors.cd9} strokeWidth={1} />
        </View>
      </View>
      <View style={styles.hints}>
        {hints.map(({ text, Icon }, i) => (
          <Fragment key={text}>
            {i > 0 && <View style={styles.rule} />}
            <View style={styles.hint}>
              <Icon size={20} color={colors.c9} />
              <Txt size={12} color="c9">
                {text}
              </Txt>
            </View>
          </Fragment>
        ))}
      </View>
      <Button label="开始人脸识别" size="large" square onPress={notYet} />
      <OtherWay label="手机号验证" onPress={() => changeType('phone')} />
    </ScrollView>
  );
}

/**
 * With flexGrow on the content and flex on free, the frame's area takes the spare height and
 * pushes hints and button to the bottom; on a short screen the column scrolls. A radius of 150,
 * half of 300, makes the frame a circle.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, paddingHorizontal: 32, paddingTop: 24 },
  intro: { alignItems: 'center', gap: 8, marginTop: 28 },
  hold: { textAlign: 'center' },
  free: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  frame: {
    width: 300,
    height: 300,
    borderRadius: 150,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.cf6,
  },
  hints: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', marginBottom: 28 },
  rule: { width: 1, height: 20, backgroundColor: colors.cd9 },
  hint: { alignItems: 'center', gap: 6 },
});
