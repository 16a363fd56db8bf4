import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { mergedKeys } from '@/api/value/mergedKeys';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import type { ScreenProps } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { FeaturePicker } from './FeaturePicker';

/** The platform's staff choose what a company may use. */
export function Feature({ route, navigation }: ScreenProps<'Feature'>) {
  const { id, companyId, groupTypes } = route.params;
  const { unsaved, keep, save, saving, leave } = useSave<string[]>(route);
  const [chosen, setChosen] = useState(unsaved ?? groupTypes?.split('|').filter(Boolean) ?? []);

  const choose = (groups: string[]) => {
    setChosen(groups);
    keep(groups);
  };
  const change = () =>
    save(chosen, {
      fetchName: 'companyUpdate',
      params: { id, companyId },
      readFirst: readFirst('companyDetail', { companyId }, (now) => ({
        groupTypes: mergedKeys(now.groupTypes, groupTypes, chosen.join('|')),
      })),
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });

  return (
    <EditorPage title="功能配置" goBack={navigation.goBack} save={change} saving={saving}>
      <View style={styles.groups}>
        <FeaturePicker chosen={chosen} onChange={choose} />
      </View>
    </EditorPage>
  );
}

const styles = StyleSheet.create({ groups: { paddingHorizontal: spacings.page } });
