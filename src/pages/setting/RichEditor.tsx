import Save from 'lucide-react-native/icons/save';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { RichTextEditor } from '@/components/media/richText/RichTextEditor';
import { useRecord } from '@/components/record/useRecord';
import { existing, WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';

/** Writes a rich text: for the screen that opened it, or a page of a company or of its site. */
export function RichEditor({ navigation, route: { name, params } }: ScreenProps<'RichEditor'>) {
  const page = params.normal ? undefined : params;
  const { fetchName = 'applicationDetail', editFetchName = 'applicationUpdate' } = page ?? {};
  const record = existing(useRecord({ fetchName: page && fetchName, params: page?.params }));
  const stored = params.normal ? params.initValue : record.data?.[params.field];
  const { unsaved, keep, save, saving, leave } = useSave<string>({ name, params });
  const [written, setWritten] = useState(unsaved);
  const html = written ?? stored ?? '';

  const finish = () => {
    if (!html) return Toast.show('请输入内容');
    if (page)
      return save(html, {
        fetchName: editFetchName,
        params: { ...page.params, [page.field]: html },
        success() {
          Toast.show('操作成功');
          leave(navigation.goBack);
        },
      });
    emitRefresh('about', html);
    navigation.goBack();
  };

  return (
    <Page>
      <Header
        title="编辑"
        goBack={navigation.goBack}
        right={<HeaderAction icon={Save} label="保存" busy={saving} disabled={page && !record.data} onPress={finish} />}
      />
      <WhenLoaded record={page && record}>
        <View style={styles.editor} pointerEvents={saving ? 'none' : 'auto'}>
          <RichTextEditor
            initValue={unsaved ?? stored}
            placeholder={params.placeholder}
            changeValue={(changed) => {
              setWritten(changed);
              keep(changed);
            }}
          />
        </View>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({ editor: { flex: 1 } });
