import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SoloColumn, SoloOther, SoloPriceChange, SoloPriceRule } from '@/api/record/resource/soloPrices';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { changesIn, readFirst } from '@/store/readFirst';
import { AmountRow } from '../AmountRow';
import { DiscountTag } from '../package/DiscountTag';
import { otherFields, priceKinds, ruleFields, soloDiscount, wrongAmounts } from './soloPrices';

/** Edits what one kind of leads costs single agents in a city, or what else they pay there. */
export function EditSoloResourcePriceConfig(props: ScreenProps<'EditSoloResourcePriceConfig'>) {
  const { params } = props.route;
  return 'isOther' in params ? (
    <OtherEditor {...props} init={params.init} />
  ) : (
    <RuleEditor {...props} init={params.init} jsonKey={params.jsonKey} heading={params.title} />
  );
}

type Screen = ScreenProps<'EditSoloResourcePriceConfig'>;

/** What is entered, and how it is sent once nothing is wrong with it. */
function useAmounts<Values extends object>({ route, navigation }: Screen, init: Values) {
  const { params } = route;
  const editor = useSave<Values>({ name: route.name, params });
  const [values, setValues] = useState(editor.unsaved ?? init);
  return {
    values,
    saving: editor.saving,
    change(changed: Partial<Values>) {
      const next = { ...values, ...changed };
      setValues(next);
      editor.keep(next);
    },
    save(errors: string[], change: Omit<SoloPriceChange, 'cityCode'>, column?: SoloColumn) {
      if (errors.length) return Toast.show(errors.join('、'));
      const { cityCode } = params;
      editor.save(values, {
        fetchName: 'setResourceConfig',
        params: { cityCode, ...change },
        // The column is kept in one piece, which others may have changed since; a new one has nothing to lose.
        ...(column &&
          Object.keys(init).length > 0 && {
            readFirst: readFirst('getResourceConfig', { cityCode }, (record) => ({
              [column]: { ...readJson<SoloPriceRule>(record?.[column]), ...changesIn(values, init) },
            })),
          }),
        success() {
          Toast.show('操作成功');
          editor.leave(navigation.goBack);
        },
      });
    },
  };
}

function RuleEditor({
  init,
  jsonKey,
  heading,
  ...screen
}: Screen & { init: SoloPriceRule; jsonKey: SoloColumn; heading: string }) {
  const { values, saving, change, save } = useAmounts(screen, init);
  const rowOf = (key: keyof SoloPriceRule, label: string) => (
    <AmountRow required label={label} value={values[key]} onChange={(typed) => change({ [key]: typed })} />
  );
  return (
    <EditorPage
      title={`${screen.route.params.cityName}收费设置`}
      goBack={screen.navigation.goBack}
      saving={saving}
      save={() => save(wrongAmounts(ruleFields, values), { [jsonKey]: values }, jsonKey)}
    >
      <Card apart style={styles.card}>
        <Txt size={16} bold>
          {heading}
        </Txt>
        {priceKinds.map((kind) => (
          <View key={kind.name} style={styles.box}>
            {rowOf(kind.now, `${kind.name}现价`)}
            {rowOf(kind.before, `${kind.name}原价`)}
            <DiscountTag discount={soloDiscount(values, kind) ?? '—'} style={styles.discount} />
          </View>
        ))}
        <View style={styles.box}>
          {rowOf('transferCustomerNumber', '转客户次数(次)')}
          {rowOf('delayTime', '下发资源延迟时间(min)')}
        </View>
      </Card>
    </EditorPage>
  );
}

function OtherEditor({ init, ...screen }: Screen & { init: SoloOther }) {
  const { values, saving, change, save } = useAmounts(screen, init);
  const { proportional, searchConditions } = values;
  const send = () => {
    // Each is kept by itself: what wasn't changed here may have been by somebody else.
    const { proportional: share, ...changes } = changesIn(values, init);
    save(wrongAmounts(otherFields, values), {
      ...changes,
      // In ten-thousandths, as the cards show it.
      ...(share !== undefined && { proportional: Math.round(Number(share) * 100) / 10_000 }),
    });
  };
  return (
    <EditorPage
      title={`${screen.route.params.cityName}其他设置`}
      goBack={screen.navigation.goBack}
      saving={saving}
      save={send}
    >
      <Card apart style={styles.card}>
        <Txt size={16} bold>
          其他
        </Txt>
        <View style={styles.box}>
          <AmountRow
            required
            label="抽成比例(%)"
            value={proportional}
            onChange={(typed) => change({ proportional: typed })}
          />
          <AmountRow
            required
            label="不满足条件查号金额(币/条)"
            value={searchConditions}
            onChange={(typed) => change({ searchConditions: typed })}
          />
        </View>
      </Card>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  box: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card, overflow: 'hidden' },
  discount: { margin: 12 },
});
