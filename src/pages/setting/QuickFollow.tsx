/*
 * Shows the user's saved phrases and lets them add one. The plus in the header opens a dialog, the
 * dialog hands its text and a write function to add, and add either refuses the text or sends it
 * as addQuickFollow. The list is loaded again when a quickFollow refresh is announced.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { oneLine } from '@/api/value/format';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { TextEntryDialog } from '@/components/form/text/TextEntryDialog';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The phrases that the user keeps for follow-ups. */
export function QuickFollow({ navigation, title }: ScreenProps<'QuickFollow'>) {
  const record = useRecord({ fetchName: 'getQuickFollow' });
  // The page doesn't put a new phrase into record.data itself, so it relies on this refresh to
  // show it.
  useRefreshListener('quickFollow', record.refresh);
  const [adding, setAdding] = useState(false);

  const add = (text: string, write: EditorWrite) => {
    // The check comes after oneLine, so it judges the same text that would be sent. Empty content
    // ends in a toast, and write isn't called.
    const content = oneLine(text);
    if (!content) return Toast.show('请输入跟进内容');
    write({ fetchName: 'addQuickFollow', params: { content } });
  };

  // The empty notice needs a loaded list of length 0; while data is undefined, neither phrases nor
  // notice are drawn.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={<HeaderAction hiddenLabel icon={Plus} label="新增快捷跟进" onPress={() => setAdding(true)} />}
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.list}>
          {record.data?.map(({ id, content }) => (
            <Card key={id} apart>
              <Txt style={styles.phrase}>{content}</Txt>
            </Card>
          ))}
          {record.data?.length === 0 && <Empty tips="暂无快捷跟进~" />}
        </ScrollView>
      </WhenLoaded>
      <TextEntryDialog
        multiline
        visible={adding}
        title="新增快捷跟进"
        about=""
        placeholder="请输入快捷跟进内容"
        onOk={add}
        onClose={() => setAdding(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: spacings.card },
  phrase: { lineHeight: 20 },
});
