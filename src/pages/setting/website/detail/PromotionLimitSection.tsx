/*
 * Lists the accounts that a company may use at one engine with the highest number of plans for
 * each, and lets the platform's staff change that number or remove the account. Both actions go
 * through `change`, which finds the account by its name in the current list. The sheet holds the
 * number as text and turns it into a number on saving.
 */
import { StyleSheet, View } from 'react-native';
import type { AccountLimit, ApplicationRecord, Engine } from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { InfoList } from '@/components/list/InfoList';
import { half } from '@/components/list/infoRows';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { colors, radii } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { isLimit } from '../accountCandidates';
import { siteAccountsChange } from '../siteChange';

interface PromotionLimitSectionProps {
  engine: { key: Engine; label: string };
  site: ApplicationRecord;
}

/** The accounts that a company may use at an engine, and how many plans may run by each. */
export function PromotionLimitSection({ engine, site }: PromotionLimitSectionProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // The entry being edited gives both the opening text and, on saving, the name of the account to
  // change.
  const editor = useSheet<AccountLimit>();
  const { write } = useWrite();

  // Without `changed` the account is removed, as `flatMap` flattens the empty array to nothing.
  // From a with 1 and b with 2, setting a to 5 gives a with 5 and b with 2, and removing a leaves
  // b with 2. If the account is no longer in the list the result is undefined, not a list, so a
  // late edit can't bring a removed account back.
  const change = (account: string, changed?: AccountLimit) =>
    siteAccountsChange<AccountLimit>(site.id, engine.key, (limits) =>
      limits.some((one) => one.account === account)
        ? limits.flatMap((one) => (one.account === account ? (changed ?? []) : one))
        : undefined,
    );
  // Only the name is used, so a limit that has changed since the list was drawn doesn't keep the
  // account from being found.
  const remove = ({ account }: AccountLimit) =>
    write({
      ask: { title: '移除账号', message: '确认移除当前账号？', okText: '移除', danger: true },
      ...change(account),
    });

  return (
    <FieldFrame label={engine.label}>
      {readList<AccountLimit>(site[engine.key]).map((entry) => (
        <View key={entry.account} style={styles.entry}>
          <InfoList infos={[half('账号', entry.account, { numberOfLines: 3 }), half('限制计划最大数', entry.limit)]} />
          {isPlatform && (
            <CardActions>
              <CardAction label="移除" onPress={() => remove(entry)} />
              <CardAction label="设置最大数" color="primary" onPress={() => editor.open(entry)} />
            </CardActions>
          )}
        </View>
      ))}
      <EditorSheet<{ limit: string }>
        {...editor.state}
        title="限制计划最大数"
        about={[site.id, engine.key, editor.about?.account]}
        opened={{ limit: String(editor.about?.limit ?? '') }}
        isComplete={({ limit }) => Boolean(limit)}
        save={({ limit }, send) => {
          const { account = '' } = editor.about ?? {};
          // `Number('')` would be 0, but `isComplete` asks for a text. `isLimit` lets only an
          // empty text or a whole number from 1 on into the field, so typing '0' or '1.5' leaves
          // the value as it was, and '12' is stored as 12.
          send(change(account, { account, limit: Number(limit) }));
        }}
      >
        {({ limit }, edit) => (
          <CardTextInput
            required
            label="限制计划最大数"
            keyboardType="number-pad"
            value={limit}
            changeValue={(typed) => isLimit(typed) && edit({ limit: typed })}
          />
        )}
      </EditorSheet>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  entry: {
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
});
