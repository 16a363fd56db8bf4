/*
 * Shows a frame for each search engine with the accounts that the form holds for it, and a single
 * sheet, shared by all engines, to add more. Opening the sheet records the engine it is about, and
 * the accounts chosen there are added to that engine's list. The lists live in the form under the
 * engine's key; adding and removing both replace the whole list through handleUpdate.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { type PromoEngine, promoEngines } from '@/api/record/marketing/campaign';
import type { PageOf } from '@/api/record/page';
import type { ApplicationRecord } from '@/api/record/setting/application';
import { Toast } from '@/api/toast';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { LoadedRecord } from '@/components/record/useRecord';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Grid } from '@/components/ui/Grid';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';
import { engineNames, type PromoAccount, type StepProps } from '../marketingForm';
import { accountOptions } from './accountOptions';
import { DomainAccountSheet } from './DomainAccountSheet';

interface DomainAccountStepProps extends StepProps {
  /** The firm's websites with their accounts. */
  sites: LoadedRecord<PageOf<ApplicationRecord>>;
}

/** Step 1: the accounts at search engines in which the campaign runs. */
export function DomainAccountStep({ form, handleUpdate, sites }: DomainAccountStepProps) {
  // Holds whether the sheet is open and for which engine.
  const picker = useSheet<PromoEngine>();
  // The sheet is rendered even before it was first opened and needs some engine; the fallback only
  // fills that gap.
  const engine = picker.about ?? 'baiduPromo';

  // Opens the sheet for one engine, unless it is already certain that there is nothing to choose.
  const open = (asked: PromoEngine) => {
    // Only loaded sites can prove that an engine has no accounts. Without data the sheet opens
    // anyway and shows the state of the loading.
    if (sites.data && !accountOptions(sites.data.records, asked).length) return Toast.show('无可选域名');
    // With no data and no request under way, for example after a failed one, tapping the button
    // asks for the sites again.
    if (!sites.data && !sites.loading) sites.refresh();
    picker.open(asked);
  };
  // Relies on engine still being the one the sheet was opened for.
  const add = (chosen: PromoAccount[]) => {
    const held = form[engine] ?? [];
    // An account may be picked again although the form already holds it. With a held and a, b
    // chosen, only b passes, so the result is a, b, and the held entry keeps its place. Account
    // names must stay unique within an engine, as they serve as keys and for removal.
    const isNew = ({ account }: PromoAccount) => held.every((one) => one.account !== account);
    handleUpdate(engine, [...held, ...chosen.filter(isNew)]);
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {promoEngines.map((key) => {
        // An engine without accounts may have no list in the form yet; its frame then shows just
        // the button.
        const held = form[key] ?? [];
        return (
          <FieldFrame
            key={key}
            label={engineNames[key]}
            right={
              <FieldAction
                icon={Plus}
                label="选择"
                accessibilityLabel={`选择${engineNames[key]}账户`}
                onPress={() => open(key)}
              />
            }
          >
            {held.length > 0 && (
              <View style={styles.accounts}>
                <Grid
                  columns={2}
                  items={held.map((one) => (
                    <Account
                      key={one.account}
                      info={one}
                      remove={() =>
                        handleUpdate(
                          key,
                          held.filter(({ account }) => account !== one.account),
                        )
                      }
                    />
                  ))}
                />
              </View>
            )}
          </FieldFrame>
        );
      })}
      <DomainAccountSheet {...picker.state} sites={sites} engine={engine} onChange={add} />
    </ScrollView>
  );
}

/**
 * One held account; the sharing tag appears only if the account carries a shareDomain.
 */
const Account = ({ info, remove }: { info: PromoAccount; remove(): void }) => (
  <View style={styles.account}>
    <View style={styles.texts}>
      <Txt size={12}>账户：{info.account}</Txt>
      <Txt size={12} color="c9" numberOfLines={1} ellipsizeMode="middle">
        {info.domain}
      </Txt>
      {info.shareDomain && (
        <View style={styles.share}>
          <TagChip size={10} bgColor={colors.warningBg} color={colors.warning}>
            共享
          </TagChip>
        </View>
      )}
    </View>
    <Touch accessibilityLabel={`移除${info.account}`} hitSlop={12} onPress={remove}>
      <X size={14} color={colors.c9} />
    </Touch>
  </View>
);

/**
 * The row direction of the share style keeps the tag as narrow as its text; in a column it would
 * stretch to the full width.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: spacings.card },
  accounts: { paddingHorizontal: 12, paddingBottom: 2 },
  account: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 4,
    flexGrow: 1,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.bg3,
  },
  texts: { flex: 1, gap: 4 },
  share: { flexDirection: 'row' },
});
