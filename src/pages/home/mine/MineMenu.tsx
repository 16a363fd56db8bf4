/*
 * Draws the menu as one card per section, each with a grid of entries. It gathers the user's
 * roles, the build flags and the rights check into a viewer, from which menuSections makes the
 * sections and their entries. Section titles serve as keys, so they must differ.
 */
import { StyleSheet, View } from 'react-native';
import { isApproval, pushToAndroid } from '@/api/appConfig';
import { SectionCard } from '@/components/ui/SectionCard';
import { useMenuRights } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { EntryGrid } from './EntryGrid';
import type { GotoPage } from './entry';
import { menuSections } from './menuSections';
import { useResourceUpload } from './useResourceUpload';

/** The menu of what the user may manage, with a card for each subject. */
export function MineMenu({ gotoPage }: { gotoPage: GotoPage }) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const cId = useAppInfo((info) => info.cId);
  // Comes from a hook, so that a change of rights in the store draws the mounted menu again.
  const isAllowed = useMenuRights();
  const upload = useResourceUpload();
  const viewer = { isSolo, isAdmin, isPlatform, companyId: cId, isApproval, pushToAndroid, isAllowed };
  return menuSections(viewer, upload).map(({ title, entries }) => (
    <View key={title} style={styles.section}>
      <SectionCard title={title} hiddenLine>
        <EntryGrid entries={entries} gotoPage={gotoPage} />
      </SectionCard>
    </View>
  ));
}

const styles = StyleSheet.create({ section: { marginBottom: 10 } });
