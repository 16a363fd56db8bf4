/*
 * Lists the menu entries a role can have, grouped into sections, each with a switch and a way to
 * its detailed permissions. The server says which entries exist and whether they are open; the
 * local tree supplies names, icons and grouping. The two are joined by menuId, and an entry
 * appears only if both sides know it. A switch asks for confirmation and then writes one entry,
 * unless the role is locked.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/choice/Toggle';
import { Empty } from '@/components/list/Empty';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Card } from '@/components/ui/Card';
import { Grid } from '@/components/ui/Grid';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { tellLock, useLockOf } from '../useRoleLock';
import { type RoleEntry, roleEntryTree } from './roleEntryTree';

/** Which menu entries a role opens. */
export function Auth({ route, navigation }: ScreenProps<'Auth'>) {
  const { roleId } = route.params;
  // The screen has no paging, so one large page is requested; entries beyond the first 999 would
  // not be shown.
  const menus = useRecord({ fetchName: 'getRoleMenus', params: { roleId, current: 1, size: 999 } });
  useRefreshListener('role', menus.refresh);
  const { lock, role } = useLockOf(roleId);
  const { write, writing } = useWrite();

  // Serves two purposes: its keys decide which entries of the tree are shown, its values whether
  // they are open.
  const offered = new Map((menus.data?.records ?? []).map(({ menuId, validStatus }) => [menuId, validStatus]));
  // Sections left without an entry are dropped, so no empty card is drawn. If none remain, the
  // screen shows the empty notice in place of the whole list, the common settings included.
  const sections = roleEntryTree
    .map((section) => ({ ...section, entries: section.entries.filter(({ menuId }) => offered.has(menuId)) }))
    .filter(({ entries }) => entries.length > 0);

  // Here isOpen is the state before the tap, and the write asks for the opposite. A validStatus of
  // 0 means open and 1 closed: tapping an open entry offers 关闭 and sends 1, tapping a closed one
  // offers 打开 and sends 0. A locked role gets an explanation and no write.
  const toggle = ({ name, menuId }: RoleEntry, isOpen: boolean) => {
    if (lock) return tellLock(lock);
    const okText = isOpen ? '关闭' : '打开';
    const message = `确认将该角色的【${name}】入口${okText}吗？`;
    write({
      ask: { title: '打开/关闭入口', message, okText },
      fetchName: 'toggleRoleMenus',
      params: { roleId, validStatus: isOpen ? 1 : 0, menuIdList: [menuId] },
    });
  };

  // The content waits for the menus and for the role's record, which comes with the lock. A status
  // that is absent counts as 1, hence closed, and Number lets '0' and 0 both mean open. While a
  // write runs, the switches of all entries are disabled, not just the one tapped.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="权限设置"
        goBack={navigation.goBack}
        right={<LearnGuideButton type="authConfig" text="教程" textSize={12} paddingR={0} />}
      />
      <WhenLoaded record={menus} skeleton={<ListSkeleton />}>
        <WhenLoaded record={role} skeleton={<ListSkeleton />}>
          {sections.length === 0 && <Empty tips="当前角色无任何入口" />}
          {sections.length > 0 && (
            <ScrollView contentContainerStyle={styles.content}>
              <DetailCard
                title="通用设置"
                right={<ChevronRight size={16} color={colors.c9} />}
                onPress={() => navigation.push('CommonAuthConfig', { id: roleId })}
              >
                <Txt size={12} color="c9" numberOfLines={1}>
                  转客户次数/通知/APP使用权限等设置
                </Txt>
              </DetailCard>
              {sections.map(({ name, icon: Icon, color, bgColor, entries }) => (
                <Card key={name} style={styles.section}>
                  <View style={styles.head}>
                    <View style={[styles.icon, { backgroundColor: bgColor }]}>
                      <Icon size={16} color={color} />
                    </View>
                    <Txt size={16} bold accessibilityRole="header">
                      {name}
                    </Txt>
                  </View>
                  <Grid
                    columns={2}
                    items={entries.map((entry) => (
                      <Entry
                        key={entry.menuId}
                        name={entry.name}
                        isOpen={Number(offered.get(entry.menuId) ?? 1) === 0}
                        disabled={writing}
                        toggle={(isOpen) => toggle(entry, isOpen)}
                        open={() => navigation.push('AuthDetail', { roleId, menuId: entry.menuId, name: entry.name })}
                      />
                    ))}
                  />
                </Card>
              ))}
            </ScrollView>
          )}
        </WhenLoaded>
      </WhenLoaded>
    </Page>
  );
}

interface EntryProps {
  name: string;
  isOpen: boolean;
  disabled: boolean;
  /**
   * Takes the current state, not the wanted one.
   */
  toggle(isOpen: boolean): void;
  open(): void;
}

/**
 * The new value that the toggle reports is ignored on purpose: the handler works out the target
 * from the current state, and passing the new value would turn its request around. The name stays
 * tappable while the switch is disabled, so the details can be opened for a closed entry too.
 */
const Entry = ({ name, isOpen, disabled, toggle, open }: EntryProps) => (
  <View style={styles.entry}>
    <Touch style={styles.name} onPress={open}>
      <Txt>{name}</Txt>
    </Touch>
    <Toggle label={`${name}入口`} value={isOpen} disabled={disabled} onChange={() => toggle(isOpen)} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  section: { marginHorizontal: spacings.page, marginTop: spacings.card, paddingBottom: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10 },
  icon: { width: 26, height: 26, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderRadius: radii.card,
    backgroundColor: colors.bg,
  },
  name: { flex: 1, minHeight: 50, justifyContent: 'center', paddingHorizontal: 10 },
});
