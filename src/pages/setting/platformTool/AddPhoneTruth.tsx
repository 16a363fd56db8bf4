import { Keyboard, StyleSheet, View } from 'react-native';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { FieldInput } from '@/components/form/FieldInput';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { phonesIn } from './phoneCounts';

/** Has many numbers checked at once. */
export function AddPhoneTruth({ navigation, route }: ScreenProps<'AddPhoneTruth'>) {
  const { page, values, change } = useFormEditor({
    route,
    navigation,
    opened: { text: '' },
    save: ({ text }, write) => write({ fetchName: 'addPhoneTruth', params: { phoneNoList: phonesIn(text) } }),
  });
  const { text = '' } = values ?? {};
  const start = () => {
    Keyboard.dismiss();
    page.save();
  };

  return (
    <Page>
      <Header title="新增任务" goBack={page.goBack} />
      <View style={styles.content}>
        <Txt size={20} bold>
          新增手机号
        </Txt>
        <Txt size={12} color="c9">
          号码与号码之间，请用空格/换行隔开
        </Txt>
        <FieldInput
          multiline
          scrollEnabled
          value={text}
          disabled={page.saving}
          placeholder="请输入手机号"
          // Numeric keyboards of phones have neither blanks nor line breaks.
          keyboardType="numbers-and-punctuation"
          onChangeText={(typed) => change({ text: typed })}
          style={styles.phones}
        />
      </View>
      <BottomActions
        hiddenLeftText
        rightText="创建并运行"
        disabled={!phonesIn(text).length}
        busy={page.saving}
        onRight={start}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: 8, padding: spacings.page },
  phones: { flex: 1, marginTop: 8, fontSize: 16, lineHeight: 24, textAlignVertical: 'top' },
});
