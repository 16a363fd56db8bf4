/*
 * Edits what a role may do inside one menu entry. The loaded paths are reduced to a list of
 * distinct actions and their rules, the rules are flattened into settings for the form editor, and
 * they are turned back into rules for drawing and saving. Saving reads the paths again first and
 * applies the edits to that newer state, so that settings changed elsewhere in the meantime are
 * not overwritten by old ones.
 */
import Save from 'lucide-react-native/icons/save';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Empty } from '@/components/list/Empty';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { tellLock, useLockOf } from '../useRoleLock';
import { PermissionPoint } from './PermissionPoint';
import { actionsOf, lacksDepartments, type PathSettings, rulesOf, savedRules, settingsOf } from './pathRules';

/** What a role may do within one menu entry. */
export function AuthDetail({ route, navigation }: ScreenProps<'AuthDetail'>) {
  const { roleId, menuId, name = '' } = route.params;
  const paths = useRecord({ fetchName: 'getRoleAuth', params: { roleId, menuId } });
  const { lock, role } = useLockOf(roleId);
  const { actions, rules: loaded } = actionsOf(paths.data ?? []);
  // Both the paths and the role must be there before saving is enabled; where the lock comes
  // without a role record, the paths suffice.
  const ready = Boolean(paths.data) && (!role || Boolean(role.data));
  const { page, values, change } = useFormEditor<PathSettings>({
    route,
    navigation,
    about: [roleId, menuId],
    opened: paths.data && settingsOf(loaded),
    // The lock is told first, since choosing departments would not help then. In the merge, the
    // order matters: the newly read settings lie over the editor's, and onto comes last. If a
    // colleague has closed view meanwhile, the new reading may hold view: true but no view/1, so
    // the editor's view/1 stays available should the action be open again.
    save(settings, write, onto) {
      if (lock) return tellLock(lock);
      if (lacksDepartments(rulesOf(settings))) return Toast.show('请选择跨部信息');
      write({
        fetchName: 'saveRoleAuth',
        // The rules of all actions are sent.
        readFirst: readFirst('getRoleAuth', { roleId, menuId }, (now) => ({
          roleId,
          menuId,
          list: savedRules(now, rulesOf(onto({ ...settings, ...settingsOf(actionsOf(now).rules) }))),
        })),
      });
    },
  });
  // Derived anew on each render; before anything is loaded there are no rules.
  const rules = rulesOf(values ?? {});

  // The save button only looks disabled for a locked role: it can still be pressed, which leads to
  // the explanation. Touches on the actions are switched off while saving. A change flattens the
  // rule of one action, so settings of other actions are not touched.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={`${name}权限`}
        goBack={page.goBack}
        right={
          <View style={styles.actions}>
            <LearnGuideButton type="authDetai" text="教程" textSize={12} />
            <HeaderAction
              icon={Save}
              label="保存"
              color={lock ? 'cc' : 'primary'}
              disabled={!ready || !actions.length}
              busy={page.saving}
              onPress={page.save}
            />
          </View>
        }
      />
      <WhenLoaded record={paths} skeleton={<ListSkeleton />}>
        <WhenLoaded record={role} skeleton={<ListSkeleton />}>
          <ScrollView contentContainerStyle={styles.content}>
            {actions.length === 0 && <Empty tips="当前入口无可配权限" />}
            <View pointerEvents={page.saving ? 'none' : 'auto'}>
              <Sections>
                {actions.map((action) => (
                  <PermissionPoint
                    key={action.key}
                    action={action}
                    rule={rules[action.key]}
                    change={(rule) => change(settingsOf({ [action.key]: rule }))}
                  />
                ))}
              </Sections>
            </View>
          </ScrollView>
        </WhenLoaded>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center' },
  content: { paddingTop: spacings.card, paddingBottom: 40 },
});
