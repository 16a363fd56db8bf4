/*
 * Shows the aliases of the chosen community and edits them in a sheet. They are stored as one text
 * joined by "|". Saving first reads the community's current names, applies the user's edit to them
 * and restores the stored order. Only after success does the parent hear of the new names, along
 * with the number of the community they belong to.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { emptied } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { MultipleText } from '@/components/form/text/MultipleText';
import { useContributions } from '@/components/record/community/useContributions';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';

interface CommunityAliasEditorProps {
  community?: CommunityRecord;
  /** Called once the names are saved: they belong to the community, and not to the new listing. */
  onChange(residentialQuarterNo: string, alias: string): void;
}

/** Shows and edits the other names of a community. */
export function CommunityAliasEditor({ community, onChange }: CommunityAliasEditorProps) {
  const [editing, setEditing] = useState(false);
  const { residentialQuarterNo = '', alias } = community ?? {};
  // The names serve as keys below, so duplicates are dropped: 'A|B|A' shows two names. An empty
  // alias must not be split, since that would give one empty name and a count of 1.
  const names = [...new Set(alias ? alias.split('|') : [])];
  return (
    <FieldFrame
      label={`小区别名(${names.length})`}
      right={<FieldAction icon={SquarePen} label="编辑" disabled={!community} onPress={() => setEditing(true)} />}
    >
      {names.length > 0 && (
        <View style={styles.names}>
          {names.map((name) => (
            <Txt key={name} size={12} color="c6" style={styles.name}>
              {name}
            </Txt>
          ))}
        </View>
      )}
      <EditorSheet<{ alias?: string }>
        visible={editing}
        title="修改小区别名"
        about={residentialQuarterNo}
        opened={{ alias }}
        onClose={setEditing}
        save={(_, write, onto) => {
          // Filled while the newest names are read and used again on success, so that the parent
          // gets the very names that were sent.
          let saved = '';
          write({
            fetchName: 'editCommunityHeader',
            params: { type: 3, residentialQuarterNo },
            // All firms edit the same names.
            readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) => {
              // The edit is put onto the names just read, not onto those the sheet opened with;
              // otherwise names added by others meanwhile could be lost. If none are left, emptied
              // is sent, but the parent still gets ''.
              saved = inOrderOf(now.alias, onto({ alias: now.alias }, { alias: true }).alias);
              return { alias: saved || emptied };
            }),
            success() {
              Toast.show('操作成功');
              // The community may have changed during the request, so its number goes along for
              // the parent to compare.
              onChange(residentialQuarterNo, saved);
            },
          });
        }}
      >
        {(entered, change) => (
          <View style={styles.sheet}>
            <AliasField
              residentialQuarterNo={residentialQuarterNo}
              stored={alias}
              value={entered.alias}
              onChange={(changed) => change({ alias: changed })}
            />
          </View>
        )}
      </EditorSheet>
    </FieldFrame>
  );
}

/** The sheet shows first what the user can't change. It is stored where it was, and what is new behind it. */
function inOrderOf(stored = '', edited = '') {
  const before = stored.split('|');
  // New names all get the place behind the last stored one. As sorting is stable, they keep their
  // own order: with 'A|B' stored, the edit 'D|C|B|A' has the places 2, 2, 1, 0 and becomes
  // 'A|B|D|C'.
  const placeOf = (name: string) => (before.includes(name) ? before.indexOf(name) : before.length);
  return edited
    .split('|')
    .sort((a, b) => placeOf(a) - placeOf(b))
    .join('|');
}

interface AliasFieldProps {
  residentialQuarterNo: string;
  stored?: string;
  value?: string;
  onChange(alias: string): void;
}

/** A component of its own, so that each opening asks anew what the user's company may change. */
function AliasField({ residentialQuarterNo, stored, value, onChange }: AliasFieldProps) {
  // Without limitedData the field gets no list at all, which differs from the empty list it gets
  // when there is data but no alias in it.
  const { limitedData } = useContributions({ residentialQuarterNo });
  return (
    <MultipleText
      label="小区别名"
      value={value}
      initData={stored}
      limitedInfo={limitedData && (limitedData.alias ?? [])}
      changeValue={onChange}
    />
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  name: {
    lineHeight: 18,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 4,
  },
  sheet: { minHeight: 200, paddingTop: 10, backgroundColor: colors.bg },
});
