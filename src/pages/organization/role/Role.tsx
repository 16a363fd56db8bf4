/*
 * Shows the roles in a list, from which a role's details, its rights page and the dialog for
 * adding or copying one are opened. The list loads its own rows; this screen reaches it only
 * through a ref, to reload it when the `role` refresh listener fires.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import type { RoleRecord } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { List, type ListHandle } from '@/components/list/List';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RoleCard, roleCardHeight } from './RoleCard';
import { RoleDialog } from './RoleDialog';
import { useRoleRight } from './useRoleRight';

/**
 * Kept outside the component so that each render hands the list the same object.
 */
const query = { roleUserFlag: true } as const;

/** The roles of the firm. */
export function Role({ navigation }: ScreenProps<'Role'>) {
  // This right covers both the add button and copying, since a copy is a new role too. The dialog
  // opens without a role for the first and with the copied one for the second.
  const mayAdd = useRoleRight('add');
  const seesDetail = useRoleRight('detail');
  const list = useRef<ListHandle<RoleRecord>>(null);
  const dialog = useSheet<RoleRecord>();
  useRefreshListener('role', () => list.current?.reload());

  const open = ({ roleId }: RoleRecord) => {
    // The card stays pressable without the right, and a toast then says why nothing opens.
    if (seesDetail) navigation.push('RoleDetail', { roleId });
    else Toast.show('无权限查看角色详情');
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="角色"
        goBack={navigation.goBack}
        right={mayAdd && <HeaderAction hiddenLabel icon={Plus} label="新增角色" onPress={() => dialog.open()} />}
      />
      <List
        ref={list}
        fetchName="roleList"
        idKey="roleId"
        params={query}
        rowHeight={roleCardHeight}
        renderItem={(role) => (
          <RoleCard
            role={role}
            open={() => open(role)}
            copy={mayAdd ? () => dialog.open(role) : undefined}
            openRights={() => navigation.push('Auth', { roleId: role.roleId })}
          />
        )}
      />
      <RoleDialog copied={dialog.about} {...dialog.state} />
    </Page>
  );
}
