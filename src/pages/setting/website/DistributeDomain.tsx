/*
 * Lends search engine accounts on the platform's domains to another company, with one plan limit
 * for all that are chosen. The platform's sites are loaded first and the form opens once they are
 * there. Accounts picked in the chooser join the draft, which is shown grouped by domain, and
 * saving turns the draft into one batch. The chooser is offered what the draft doesn't hold yet,
 * so removing an account makes it available again.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { useRecord } from '@/components/record/useRecord';
import { Grid } from '@/components/ui/Grid';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import {
  type AccountCandidate,
  byDomain,
  candidatesIn,
  isLimit,
  isSameAccount,
  lentDomains,
} from './accountCandidates';
import { DomainAccountChooser } from './DomainAccountChooser';
import { EngineBadge } from './EngineBadge';

interface Draft {
  chosen: AccountCandidate[];
  /**
   * The text as typed; it becomes a number on saving.
   */
  limit: string;
}

/**
 * Serves both as the opened draft and as a substitute while there are no values yet, so the page
 * can render during loading. It is shared, so changes must build new arrays rather than alter this
 * one.
 */
const nothing: Draft = { chosen: [], limit: '' };

/** Lets a company advertise on domains of the platform. */
export function DistributeDomain({ route, navigation, title }: ScreenProps<'DistributeDomain'>) {
  const { companyId } = route.params;
  // Asks for up to 99 of the platform's websites in one go; the chooser searches within these and
  // loads no more.
  const offered = useRecord({
    fetchName: 'applicationList',
    params: {
      application: 'pc',
      companyId: platformCompanyId,
      isDomainExists: true,
      excludeCompanyId: companyId,
      size: 99,
    },
  });
  const { page, values, change } = useFormEditor<Draft>({
    route,
    navigation,
    about: companyId,
    record: offered,
    opened: offered.data && nothing,
    save({ chosen, limit }, write) {
      // The field accepts an empty text, which becomes 0 here and is reported as missing below;
      // "+3" becomes 3.
      const plans = Number(limit);
      // Collects both problems so that one toast names them together; nothing is written while
      // there is one.
      const problems = [...(chosen.length ? [] : ['域名账号不得为空']), ...(plans ? [] : ['最大计划数量不得为空'])];
      if (problems.length) return Toast.show(problems.join('、'));
      // `lentDomains` makes one entry per domain, with the accounts listed by engine and the limit
      // repeated on each account.
      write({
        fetchName: 'distributeDomain',
        params: { batchList: lentDomains(chosen, plans, companyId) },
        success: () => Toast.show('分配成功'),
      });
    },
  });
  const [choosing, setChoosing] = useState(false);
  const { chosen, limit } = values ?? nothing;
  // Worked out anew on each render, so accounts are compared with `isSameAccount` and not by
  // object identity.
  const candidates = candidatesIn(offered.data?.records ?? []);

  return (
    <EditorPage title={title} {...page}>
      <FieldFrame
        required
        label="域名账号"
        right={<FieldAction icon={Plus} label="添加" onPress={() => setChoosing(true)} />}
      >
        {byDomain(chosen).map(([domain, accounts]) => (
          <View key={domain} style={styles.group}>
            <Removable name={domain} remove={() => change({ chosen: chosen.filter((one) => one.domain !== domain) })} />
            <Grid
              columns={2}
              marginT={10}
              marginB={0}
              items={accounts.map((account) => (
                <Removable
                  key={`${account.type}|${account.account}`}
                  name={account.account}
                  account={account}
                  remove={() => change({ chosen: chosen.filter((one) => !isSameAccount(one, account)) })}
                />
              ))}
            />
          </View>
        ))}
      </FieldFrame>
      <CardTextInput
        required
        label="最大计划数量"
        keyboardType="number-pad"
        value={limit}
        changeValue={(typed) => isLimit(typed) && change({ limit: typed })}
      />
      <DomainAccountChooser
        visible={choosing}
        about={companyId}
        candidates={candidates.filter((candidate) => !chosen.some((one) => isSameAccount(one, candidate)))}
        choose={(more) => {
          // Appending needs no check for duplicates, since the candidates passed in leave out what
          // is already chosen. The choice is merely kept in the draft, so nothing is sent and the
          // sheet has to be closed here.
          change({ chosen: [...chosen, ...more] });
          setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
    </EditorPage>
  );
}

interface RemovableProps {
  name: string;
  /** The account on this row; missing on the row of a domain. */
  account?: AccountCandidate;
  remove(): void;
}

/**
 * One row for both levels: with an account it gets a badge, smaller text and a background, without
 * one it is the heading of a domain. What `remove` takes away is up to the caller: a single
 * account, or all those of the domain.
 */
const Removable = ({ name, account, remove }: RemovableProps) => (
  <View style={[styles.line, account && styles.account]}>
    {account && <EngineBadge engine={account.type} />}
    <Txt size={account ? 12 : 14} style={styles.name}>
      {name}
    </Txt>
    <Touch hitSlop={10} accessibilityLabel={`删除${name}`} onPress={remove}>
      <X size={14} color={colors.c9} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  group: {
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  account: { minHeight: 32, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 6, backgroundColor: colors.cf6 },
  name: { flex: 1 },
});
