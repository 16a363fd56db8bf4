/*
 * Loads the plans of one account, lets the user tick some and returns their names on confirmation.
 * Ticks are kept as plan ids and become names only at the end, when the sheet also asks to be
 * closed. Closing it otherwise reports nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { SelectFooter } from '@/components/list/SelectFooter';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';

interface ExistingPlanSheetProps {
  visible: boolean;
  account: string;
  /**
   * Called on confirmation only, right after `onClose`.
   */
  domain: string;
  /** The names of the chosen plans, in the order of their list. */
  onChange(names: string[]): void;
  onClose(): void;
}

/** Chooses among the plans that an account has. */
export const ExistingPlanSheet = ({ visible, onClose, ...props }: ExistingPlanSheetProps) => (
  <Popup visible={visible} title="选择计划" onClose={onClose}>
    <Plans {...props} onClose={onClose} />
  </Popup>
);

/**
 * `visible` concerns the popup alone, so it isn't passed on to the content.
 */
function Plans({ account, domain, onChange, onClose }: Omit<ExistingPlanSheetProps, 'visible'>) {
  // The query asks for one page of 99 plans, and both the list and the select-all work on just
  // that page.
  const record = useRecord({ fetchName: 'planList', params: { current: 1, size: 99, account, domain } });
  // Plans without a name are left out, as the name is all that the caller receives. Until the data
  // is there the list is empty.
  const plans = (record.data?.records ?? []).filter(({ campaignName }) => campaignName);
  const [chosen, setChosen] = useKeptState<string[]>('chosen', []);

  // Ids are added in the order of the taps, which has no effect on the result.
  const toggle = (planId: string) =>
    setChosen(chosen.includes(planId) ? chosen.filter((one) => one !== planId) : [...chosen, planId]);
  const confirm = () => {
    onClose();
    // Walking through `plans` instead of `chosen` gives the order of the list: ticking C and then
    // A returns A, C. The fallback to an empty list is there for the type, since the filter above
    // doesn't narrow the optional name.
    onChange(plans.flatMap(({ planId, campaignName }) => (chosen.includes(planId) ? (campaignName ?? []) : [])));
  };

  // The footer stands outside `WhenLoaded`, so it shows during loading too, with a total of 0; it
  // is disabled while nothing is ticked. Its toggle selects all listed plans for "all" and clears
  // the selection for any other kind.
  return (
    <>
      <View style={styles.body}>
        <WhenLoaded record={record}>
          <FlatList
            data={plans}
            keyExtractor={({ planId }) => planId}
            ListEmptyComponent={<Empty tips="无可选计划" />}
            renderItem={({ item: { planId, campaignName } }) => (
              <Touch
                accessibilityRole="checkbox"
                accessibilityState={{ checked: chosen.includes(planId) }}
                style={styles.row}
                onPress={() => toggle(planId)}
              >
                <Txt style={styles.name}>{campaignName}</Txt>
                <SelectMark isActive={chosen.includes(planId)} />
              </Touch>
            )}
          />
        </WhenLoaded>
      </View>
      <SelectFooter
        total={plans.length}
        selected={chosen.length}
        disabled={!chosen.length}
        toggleData={(kind) => setChosen(kind === 'all' ? plans.map(({ planId }) => planId) : [])}
        onClose={onClose}
        onConfirm={confirm}
      />
    </>
  );
}

/**
 * The body has a fixed height, so the sheet keeps its size when the list replaces the loading
 * state, but it may shrink where space is short.
 */
const styles = StyleSheet.create({
  body: { height: 360, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  name: { flex: 1 },
});
