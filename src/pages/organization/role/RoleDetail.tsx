/*
 * Loads one role together with its employees and shows them between a card for the name and cards
 * for the remark and the rights. Name and remark share a single text sheet: the edit link opens it
 * with the key of a field, and that key then picks the title, the starting text, the check and the
 * parameter that is saved. The record's refresh is registered under 'role'. Deleting goes through
 * a confirmation and then leaves the screen.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import type { BoundEmployee, RoleRecord } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { EditLink } from '@/components/ui/button/EditLink';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { BoundEmployees } from './BoundEmployees';
import { TextSheet } from './TextSheet';
import { useRoleLock } from './useRoleLock';

/**
 * The keys are fields of the role and at the same time parameter names of editRole, so they must
 * match both; the values are the labels shown.
 */
const texts = { roleName: '角色名称', roleExplain: '备注' } as const;

/** Who is bound to a role, and what it is called. */
export function RoleDetail({ route, navigation }: ScreenProps<'RoleDetail'>) {
  const { roleId } = route.params;
  const record = useRecord({ fetchName: 'roleDetail', params: { roleId, roleUserFlag: true } });
  useRefreshListener('role', record.refresh);
  // Before the data arrives, a record with nothing but the id is used, so the hooks and lookups
  // below can run on each render.
  const { data: role = { roleId } as RoleRecord, names } = record;
  // What names holds for an employee is laid over the entry from the role and wins where both have
  // a field. Without such an entry the employee stays as the role lists it.
  const bound = (role.userBeanList ?? []).map((one) => ({
    ...one,
    ...(names[one.employeeId] as Partial<BoundEmployee>),
  }));
  const lock = useRoleLock(role);
  const editor = useSheet<keyof typeof texts>();
  // The sheet is rendered even before a field has been picked, so it needs one to read its texts
  // from.
  const { about: field = 'roleName' } = editor;
  const { write, writing } = useWrite();
  const { deleted, leaving } = useDeleted(navigation.goBack, record);

  // Offered only while nobody is bound and the type is 0 or absent: Number turns a type sent as
  // text into a number, so '0' counts as 0 and '1' does not.
  const remove = () =>
    write({
      ask: { title: '删除角色', message: '确认删除该角色（该操作无法恢复）？', okText: '删除' },
      fetchName: 'deleteRole',
      params: { roleId },
      success() {
        Toast.show('删除成功');
        deleted();
      },
    });

  // With a lock the cards get no edit link at all, so the sheet cannot be opened from them.
  const edit = (key: keyof typeof texts) =>
    lock ? undefined : <EditLink label="编辑" onPress={() => editor.open(key)} />;

  // A name needs at least one character that is not a space, while a remark may be emptied. Just
  // the edited field is sent beside the id, so saving a remark does not carry the name along.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="角色详情" goBack={navigation.goBack} />
      <WhenLoaded record={record} skeleton={<CardSkeleton />}>
        <BoundEmployees
          roleId={roleId}
          employees={bound}
          above={
            <Sections>
              <DetailCard title={texts.roleName} right={edit('roleName')}>
                <Txt style={styles.text}>{role.roleName || '未知'}</Txt>
              </DetailCard>
            </Sections>
          }
          below={
            <Sections>
              <DetailCard title={texts.roleExplain} right={edit('roleExplain')}>
                <Txt color={role.roleExplain ? 'c3' : 'c9'} style={styles.text}>
                  {role.roleExplain || '暂无备注'}
                </Txt>
              </DetailCard>
              <DetailCard
                title="权限管理"
                right={<ChevronRight size={16} color={colors.c9} />}
                onPress={() => navigation.push('Auth', { roleId })}
              />
              {!Number(role.roleType) && !bound.length && (
                <Button square label="删除" busy={writing || leaving} style={styles.remove} onPress={remove} />
              )}
            </Sections>
          }
        />
      </WhenLoaded>
      <TextSheet
        {...editor.state}
        title={`编辑${texts[field]}`}
        about={roleId}
        label={texts[field]}
        isComplete={(text) => field !== 'roleName' || Boolean(text.trim())}
        opened={role[field]}
        save={(text, write) =>
          write({
            fetchName: 'editRole',
            params: { roleId, [field]: text },
          })
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  remove: { margin: spacings.page, backgroundColor: colors.red },
});
