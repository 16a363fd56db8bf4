/*
 * A sheet in which accounts are ticked from a searchable list. The sheet's editor holds the ticked
 * accounts as its draft, and `Candidates` shows them and reports each change as a whole new list.
 * On saving, `choose` gets the list together with `write`, so the same sheet serves callers that
 * send at once and callers that just collect.
 */
import { StyleSheet, View } from 'react-native';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { EditorSheet, type EditorWrite } from '@/components/form/editor/EditorSheet';
import { Empty } from '@/components/list/Empty';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';
import { type AccountCandidate, isSameAccount } from './accountCandidates';
import { EngineBadge } from './EngineBadge';

interface DomainAccountChooserProps {
  visible: boolean;
  /** Id of the company or the site that gets the accounts. */
  about: string;
  /**
   * The caller leaves out accounts that aren't to be offered; this sheet filters by the search
   * text alone.
   */
  candidates: readonly AccountCandidate[];
  /** Either sends the chosen accounts with `write`, or keeps them and closes the sheet. */
  choose(chosen: AccountCandidate[], write: EditorWrite): void;
  onClose(): void;
}

/** Chooses among the platform's accounts at search engines. */
export const DomainAccountChooser = ({ candidates, choose, ...sheet }: DomainAccountChooserProps) => (
  <EditorSheet<{ chosen: AccountCandidate[] }>
    {...sheet}
    title="选择域名账号"
    isComplete={({ chosen }) => Boolean(chosen?.length)}
    save={({ chosen = [] }, write) => choose(chosen, write)}
  >
    {({ chosen = [] }, change) => (
      <Candidates candidates={candidates} chosen={chosen} onChange={(next) => change({ chosen: next })} />
    )}
  </EditorSheet>
);

interface CandidatesProps {
  candidates: readonly AccountCandidate[];
  chosen: readonly AccountCandidate[];
  onChange(chosen: AccountCandidate[]): void;
}

/**
 * Ticks live in the draft of the sheet and come in as `chosen`; the search text is the one thing
 * kept here.
 */
function Candidates({ candidates, chosen, onChange }: CandidatesProps) {
  const [text, setText] = useKeptState('search', '');
  // Matches a part of the domain or of the account name, with case mattering. An empty text
  // matches everything.
  const found = candidates.filter(({ domain, account }) => domain.includes(text) || account.includes(text));
  // Compares by content, as the caller may build the candidate objects anew between renders.
  const isChosen = (candidate: AccountCandidate) => chosen.some((one) => isSameAccount(one, candidate));
  // Works on `chosen` and not on `found`, so accounts that were ticked before a search stay ticked
  // while the search hides them.
  const toggle = (candidate: AccountCandidate) =>
    onChange(isChosen(candidate) ? chosen.filter((one) => !isSameAccount(one, candidate)) : [...chosen, candidate]);
  return (
    <View style={styles.content}>
      <FilterSearchInput delay={500} initValue={text} handleChange={setText} />
      {found.map((candidate) => {
        // An account name can occur on several domains and engines, so the row's key joins all
        // three.
        const { domain, type, account, alias1 } = candidate;
        const active = isChosen(candidate);
        return (
          <Touch
            key={`${domain}|${type}|${account}`}
            accessibilityRole="checkbox"
            aria-checked={active}
            style={styles.row}
            onPress={() => toggle(candidate)}
          >
            <SelectMark isActive={active} />
            <View style={styles.texts}>
              <View style={styles.name}>
                <EngineBadge engine={type} />
                <Txt style={styles.account}>{account}</Txt>
                {Boolean(alias1) && (
                  <TagChip bgColor={colors.bg3} color={colors.primary}>
                    {String(alias1)}
                  </TagChip>
                )}
              </View>
              <Txt size={12} color="c9">
                {domain}
              </Txt>
            </View>
          </Touch>
        );
      })}
      {!found.length && <Empty tips="暂无可选账号~" />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps its height while a search shortens the list.
  content: { minHeight: 360, paddingHorizontal: spacings.page },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  texts: { flex: 1, gap: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  account: { flexShrink: 1 },
});
