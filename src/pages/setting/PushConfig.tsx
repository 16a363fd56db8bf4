/*
 * Shows a fixed list of push kinds, each as a row with a switch that is on and can't be moved.
 * Nothing is loaded or stored: the value is constant, the switch is disabled and its onChange does
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/choice/Toggle';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';

/**
 * The rows appear in this order. Each key only identifies its row to React, so it must stay
 * unique, and it is sent nowhere from here.
 */
const pushKinds = [
  { key: 1, label: '来电推送' },
  { key: 2, label: '预约用户' },
  { key: 3, label: '网站用户' },
  { key: 4, label: '小号到期提醒' },
  { key: 5, label: '坐席到期提醒' },
  { key: 6, label: '公司到期提醒' },
  { key: 7, label: '来短信' },
  { key: 8, label: '审批' },
  { key: 9, label: '余额不足' },
  { key: 10, label: '通用预警信息' },
  { key: 11, label: '消费预警' },
];

/** The kinds of push messages; none can be switched off. */
export const PushConfig = ({ navigation }: ScreenProps<'PushConfig'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title="推送设置" goBack={navigation.goBack} />
    <ScrollView contentContainerStyle={styles.content}>
      {pushKinds.map(({ key, label }) => (
        <FieldFrame
          key={key}
          label={label}
          right={
            <View style={styles.switch}>
              <Toggle value disabled label={label} onChange={() => {}} />
            </View>
          }
        />
      ))}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { paddingVertical: spacings.card }, switch: { marginLeft: 'auto' } });
