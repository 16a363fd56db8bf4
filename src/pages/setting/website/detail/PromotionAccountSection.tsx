/*
 * Lists a site's promotion accounts at one engine and lets the platform's staff add, edit and
 * remove them. The engine decides which keys an account has, and that one list of keys drives the
 * rows, the form and the stored entry. The accounts are a JSON list in the site's field for the
 * engine, so every change is a function from the current list to a new one. Adding and editing
 * share a sheet; whether it was opened with an account tells them apart.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { ApplicationRecord, Engine, PromotionAccount } from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { Tried } from '@/components/form/editor/useSave';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FormFieldSchema } from '@/components/form/schema';
import { Empty } from '@/components/list/Empty';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { colors, radii } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { changedItem, siteAccountsChange } from '../siteChange';

interface AccountKey {
  /**
   * The name and the main account flag are left out because each engine has them and they get rows
   * and form fields of their own.
   */
  key: Exclude<keyof PromotionAccount, 'account' | 'isMainAccount'>;
  label: string;
  hiddenText?: boolean;
}

/**
 * The order here is the order of the rows and of the form's fields.
 */
const baiduKeys: AccountKey[] = [
  { key: 'miniId', label: '小程序ID' },
  { key: 'userId', label: '授权账号ID' },
  { key: 'appId', label: '授权的应用ID' },
  { key: 'secretKey', label: '应用持有的secretKey', hiddenText: true },
  { key: 'accessToken', label: '授权令牌', hiddenText: true },
  { key: 'refreshToken', label: '刷新令牌', hiddenText: true },
];
const otherKeys: AccountKey[] = [
  { key: 'password', label: '密码', hiddenText: true },
  { key: 'token', label: 'TOKEN', hiddenText: true },
];

interface PromotionAccountSectionProps {
  engine: { key: Engine; label: string };
  site: ApplicationRecord;
}

/** The accounts by which a site is promoted at a search engine; only the platform's staff change them. */
export function PromotionAccountSection({ engine, site }: PromotionAccountSectionProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // Each engine except Baidu shares the same two keys, so a new engine falls under `otherKeys`
  // unless it is given a case here.
  const keys = engine.key === 'baiduAccount' ? baiduKeys : otherKeys;
  const accounts = readList<PromotionAccount>(site[engine.key]);
  const editor = useSheet<PromotionAccount>();
  // Undefined while adding. It sets the title and the opening values, and tells `save` whether
  // there is an entry to replace.
  const edited = editor.about;
  const { write } = useWrite();

  const save = (
    { account = '', isMainAccount, ...values }: Partial<PromotionAccount>,
    send: EditorWrite,
    tried: Tried,
  ) => {
    // Built from this engine's keys alone: a missing value becomes an empty text, and a field
    // outside the list isn't carried over. For an engine with `otherKeys` the entry has exactly
    // `account`, `isMainAccount`, `password` and `token`.
    const entry: PromotionAccount = {
      account,
      isMainAccount: Boolean(isMainAccount),
      ...Object.fromEntries(keys.map(({ key }) => [key, values[key] ?? ''])),
    };
    send({
      isOnce: !edited,
      ...siteAccountsChange<PromotionAccount>(site.id, engine.key, (now) => {
        // An entry that `tried` finds in the current list goes before the one the sheet was opened
        // with. This matters when adding, where `edited` is undefined and only `tried` can point
        // to an entry to replace.
        const stored = tried(now) ?? edited;
        // With a stored entry the new one takes its place; with none it goes to the end of the
        // list, after the accounts already there.
        return stored ? changedItem(stored, entry)(now) : [...now, entry];
      }),
    });
  };
  // `changedItem` without a replacement takes the entry out. It gets the whole account and not
  // just the name, because two accounts may have the same name.
  const remove = (account: PromotionAccount) =>
    write({
      ask: { title: '删除', message: '确认删除该账号？' },
      ...siteAccountsChange(site.id, engine.key, changedItem(account)),
    });

  return (
    <FieldFrame
      label={engine.label}
      right={
        isPlatform && (
          <FieldAction
            icon={Plus}
            label="新增"
            accessibilityLabel={`新增${engine.label}账号`}
            onPress={() => editor.open()}
          />
        )
      }
    >
      {accounts.map((account, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may come twice
        <View key={i} style={styles.account}>
          <InfoList
            infos={[
              half('账号', account.account, { numberOfLines: 3 }),
              half('是否为主账号', account.isMainAccount ? '是' : '否'),
              ...keys.map(({ key, label, hiddenText }) => {
                // The password is short enough for half a row; tokens and ids get a whole one.
                const fact = key === 'password' ? half : whole;
                return fact(label, account[key], { masked: hiddenText, numberOfLines: 3 });
              }),
            ]}
          />
          {isPlatform && (
            <CardActions>
              <CardAction label="编辑" onPress={() => editor.open(account)} />
              <CardAction label="删除" onPress={() => remove(account)} />
            </CardActions>
          )}
        </View>
      ))}
      {!accounts.length && <Empty size={60} tips="暂无推广账号~" />}
      <FormSheet<PromotionAccount>
        {...editor.state}
        title={edited ? '编辑账号信息' : '新增账号信息'}
        about={[site.id, engine.key, edited?.account]}
        opened={edited}
        forms={formOf(keys)}
        save={(account, write, _, tried) => save(account, write, tried)}
      />
    </FieldFrame>
  );
}

/**
 * Each text field is required, so an account can't be completed with a key left blank; the switch
 * may stay off. `row` is spread last and brings the key, the label and `hiddenText`. Being a
 * `const` below the component, this works because it is called only on rendering, after the module
 * has loaded.
 */
const formOf = (keys: readonly AccountKey[]): FormFieldSchema<PromotionAccount>[] => [
  { type: 'cardTextInput', key: 'account', label: '账号', required: true },
  { type: 'cardSwitch', key: 'isMainAccount', label: '是否为主账号' },
  ...keys.map((row) => ({ type: 'cardTextInput', required: true, ...row }) as const),
];

const styles = StyleSheet.create({
  account: {
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
});
