import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { scopeTypes } from '@/api/record/resource/packages';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { FormScroll } from '@/components/ui/screen/FormScroll';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { PackageTierRows } from './PackageTierRows';
import { type PackageRow, packageChanges, scopesOf } from './packageChanges';
import { ScopeTargetPicker, type Targets } from './ScopeTargetPicker';

interface Draft extends Targets {
  rows: PackageRow[];
}

/** Edits the offers of one scope, or gives several scopes the same new ones. */
export function SetResourcePriceSuit({ route, navigation }: ScreenProps<'SetResourcePriceSuit'>) {
  const { params } = route;
  const edited = params.type === 'edit' ? params : undefined;
  const editor = useSave<Draft>({ name: route.name, params });
  const [draft, setDraft] = useState(
    editor.unsaved ?? { rows: edited?.childs ?? [{ tempId: 1 }], cities: [], companies: [] },
  );
  const change = (changed: Partial<Draft>) => {
    const next = { ...draft, ...changed };
    setDraft(next);
    editor.keep(next);
  };

  const save = () => {
    const scopes = edited
      ? [{ type: edited.editType, typeId: edited.editId }]
      : scopesOf(draft.cities, draft.companies);
    const { errors, changes } = packageChanges(draft.rows, scopes, edited?.childs);
    if (errors.length) return Toast.show(errors.join('、'));
    Keyboard.dismiss();
    if (!changes.length) return editor.leave(navigation.goBack);
    editor.save(draft, {
      fetchName: 'resourceConfigSet',
      params: { resourcePackageConfigBeanList: changes },
      success() {
        Toast.show('操作成功');
        editor.leave(navigation.goBack);
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={edited?.name || '新增资源包配置'} goBack={navigation.goBack} />
      <FormScroll style={styles.page} contentContainerStyle={styles.content}>
        <View pointerEvents={editor.saving ? 'none' : 'auto'}>
          {!edited && <ScopeTargetPicker targets={draft} onChange={change} />}
          <PackageTierRows
            rows={draft.rows}
            needsFirst={!edited || edited.editType === scopeTypes.standard}
            onChange={(rows) => change({ rows })}
          />
        </View>
      </FormScroll>
      <BottomActions hiddenLeftText rightText="保存" busy={editor.saving} onRight={save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 10 },
});
