/*
 * Floats a panel of matching communities over the page, each row with name, area and number of
 * listings. It keeps no state: rows, loading flag and the handling of a choice come from the
 * parent.
 */
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { keepsFocus } from './keepsFocus';

interface CommunitySuggestionsProps {
  /**
   * Area and business district are joined only where known: 朝阳 and 望京 give 朝阳-望京, while one alone
   * stands without a dash. A missing `saleNum` is shown as 0.
   */
  communities: readonly CommunityRecord[];
  /**
   * Lays a spinner over the rows instead of replacing them, so earlier results stay in view.
   */
  loading: boolean;
  choose(community: CommunityRecord): void;
}

/** Under the search header while a keyword is typed. */
export const CommunitySuggestions = ({ communities, loading, choose }: CommunitySuggestionsProps) => (
  <View {...keepsFocus} style={styles.panel}>
    <ScrollView>
      {communities.map((community) => (
        <Touch
          key={community.id}
          style={styles.row}
          onPress={() => {
            // Both calls belong to the same press, so the choice is still made if the loss of
            // focus takes this panel away.
            Keyboard.dismiss();
            choose(community);
          }}
        >
          <Txt size={10} color="c9" style={styles.tag}>
            小区
          </Txt>
          <Txt numberOfLines={2} style={styles.name}>
            <Txt bold>{community.residentialQuartersName}</Txt>
            {'\u00A0\u00A0'}
            <Txt size={12} color="c9">
              {[community.areaCodeName, community.businessCodeName].filter(Boolean).join('-')}
            </Txt>
          </Txt>
          <Txt size={12} color="c6">
            {community.saleNum ?? 0}套
          </Txt>
        </Touch>
      ))}
    </ScrollView>
    {loading && (
      <View style={styles.cover}>
        <ActivityIndicator color={colors.primary} />
      </View>
    )}
  </View>
);

/**
 * The panel is positioned absolutely, so it covers what lies beneath instead of pushing it down;
 * its offsets are fixed and have to fit the header above. It grows with its rows up to 300 and
 * scrolls beyond that. `pointerEvents: 'none'` on the cover lets presses through to the rows
 * during loading.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 98,
    left: 26,
    right: 26,
    maxHeight: 300,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.15)',
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12, paddingVertical: 4 },
  tag: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.cf6 },
  name: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
