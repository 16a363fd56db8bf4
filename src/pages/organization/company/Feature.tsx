/*
 * Edits which feature groups a company may use. The page opens with the groups from the route and
 * keeps the edits in the form editor until they are saved. Saving reads the company again before
 * it writes.
 */
import { StyleSheet, View } from 'react-native';
import { partsOf } from '@/api/value/partsOf';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import type { ScreenProps } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { FeaturePicker } from './FeaturePicker';

/** The platform's staff choose what a company may use. */
export function Feature({ route, navigation }: ScreenProps<'Feature'>) {
  const { id, companyId, groupTypes } = route.params;
  const { page, values, change } = useFormEditor({
    route,
    navigation,
    about: companyId,
    opened: { groups: partsOf(groupTypes) },
    // `onto` gets the groups stored at the moment of saving, not those from the route, which may
    // be out of date by then. The result is sent as one text, `['a', 'b']` as `a|b`.
    save: (_, write, onto) =>
      write({
        fetchName: 'companyUpdate',
        params: { id, companyId },
        readFirst: readFirst('companyDetail', { companyId }, (now) => ({
          groupTypes: onto({ groups: partsOf(now.groupTypes) }).groups.join('|'),
        })),
      }),
  });

  return (
    <EditorPage title="功能配置" {...page}>
      <View style={styles.groups}>
        <FeaturePicker chosen={values?.groups ?? []} onChange={(groups) => change({ groups })} />
      </View>
    </EditorPage>
  );
}

const styles = StyleSheet.create({ groups: { paddingHorizontal: spacings.page } });
