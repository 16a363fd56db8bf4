/*
 * Holds a draft of package rows and their targets in `useFormEditor`, checks it with `wrongRows`
 * and sends what `packageChanges` makes of it. The route decides the mode. When editing, the scope
 * is fixed by the params and a save first reads the stored offers again. When adding, the user
 * picks the scopes and the same rows are written for each of them.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { scopeTypes } from '@/api/record/resource/packages';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { PackageTierRows } from './PackageTierRows';
import { newRow, type PackageRow, packageChanges, rowsOf, scopesOf, wrongRows } from './packageChanges';
import { ScopeTargetPicker, type Targets } from './ScopeTargetPicker';

/**
 * When editing, `cities` and `companies` stay empty, since the picker isn't shown and the scope
 * comes from the route.
 */
interface Draft extends Targets {
  rows: PackageRow[];
}

/** Edits the offers of one scope, or gives several scopes the same new ones. */
export function SetResourcePriceSuit({ route, navigation }: ScreenProps<'SetResourcePriceSuit'>) {
  const { params } = route;
  const edited = params.type === 'edit' ? params : undefined;
  // This is rebuilt on every render, so the blank row gets the fixed id '1'; a random one would
  // differ each time.
  const opened: Draft = { rows: edited ? rowsOf(edited.childs) : [newRow('1')], cities: [], companies: [] };
  // Editing always yields exactly one scope, so the check for a missing scope can fail only when
  // adding. Two cities and one company yield three scopes.
  const scopesFor = ({ cities, companies }: Targets) =>
    edited ? [{ type: edited.editType, typeId: edited.editId }] : scopesOf(cities, companies);
  const {
    page,
    values = opened,
    change,
  } = useFormEditor<Draft>({
    route,
    navigation,
    about: edited?.editId,
    opened,
    check: ({ rows, ...targets }) => wrongRows(rows, scopesFor(targets)),
    save({ rows, ...targets }, write, onto) {
      const scopes = scopesFor(targets);
      Keyboard.dismiss();
      // No stored rows are passed here, so rows that aren't flagged as deleted go out as new,
      // without their local ids.
      if (!edited)
        return write({
          fetchName: 'resourceConfigSet',
          params: { resourcePackageConfigBeanList: packageChanges(rows, scopes) },
        });
      const { editType: type, editId } = edited;
      write({
        fetchName: 'resourceConfigSet',
        readFirst: readFirst('resourceConfig', { type, current: 1, size: 999 }, ({ records = [] }) => {
          // The answer holds offers of the whole type, so those of other cities or companies must
          // be dropped. Otherwise `packageChanges` would take them for stored rows that the editor
          // has removed, and delete them.
          const now = rowsOf(records.filter(({ typeId }) => typeId === editId));
          const merged = onto({ rows: now }, { rows: { backendId: 'id' } }).rows;
          // `now` decides what becomes of a row: an id found in it is written again, an unknown
          // one is created, and a stored one that is absent from `merged` is deleted.
          return { resourcePackageConfigBeanList: packageChanges(merged, scopes, now) };
        }),
      });
    },
  });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={edited?.name || '新增资源包配置'} goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View pointerEvents={page.saving ? 'none' : 'auto'}>
          {!edited && <ScopeTargetPicker targets={values} onChange={change} />}
          <PackageTierRows
            rows={values.rows}
            stored={edited?.childs}
            needsFirst={!edited || edited.editType === scopeTypes.standard}
            onChange={(rows) => change({ rows })}
          />
        </View>
      </ScrollView>
      <BottomActions hiddenLeftText rightText="保存" busy={page.saving} onRight={page.save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 10 },
});
