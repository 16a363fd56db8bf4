import Save from 'lucide-react-native/icons/save';
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { RichTextEditor } from '@/components/media/richText/RichTextEditor';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';

/** Writes a rich text for the screen that opened it. */
export function RichEditor({ navigation, route: { name, params } }: ScreenProps<'RichEditor'>) {
  const { initValue = '', placeholder } = params;
  const { unsaved = initValue, keep } = useSave<string>({ name, params });
  const [html, setHtml] = useState(unsaved);

  const save = () => {
    if (!html) return Toast.show('请输入内容');
    emitRefresh('about', html);
    navigation.goBack();
  };

  return (
    <Page>
      <Header
        title="编辑"
        goBack={navigation.goBack}
        right={<HeaderAction icon={Save} label="保存" onPress={save} />}
      />
      <RichTextEditor
        initValue={unsaved}
        placeholder={placeholder}
        changeValue={(changed) => {
          setHtml(changed);
          keep(changed);
        }}
      />
    </Page>
  );
}
