/*
 * Edits the price settings of one city in one of two forms, chosen by the route's parameters. Each
 * form starts from the values that the opening screen passes as `init`, keeps the input in
 * `useFormEditor` and checks it with `wrongAmounts`. Saving reads the city's stored settings first
 * and puts the user's changes on top, so that what others saved in the meantime isn't overwritten.
 * Both forms write through `setResourceConfig`, but one sends a JSON text and the other plain
 * fields.
 */
import { StyleSheet, View } from 'react-native';
import type { SoloColumn, SoloOther, SoloPriceRule } from '@/api/record/resource/soloPrices';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { AmountRow } from '../AmountRow';
import { DiscountTag } from '../package/DiscountTag';
import { otherFields, priceKinds, ruleFields, soloDiscount, toShare, wrongAmounts } from './soloPrices';

type Screen = ScreenProps<'EditSoloResourcePriceConfig'>;

/** Edits what one kind of leads costs single agents in a city, or what else they pay there. */
export function EditSoloResourcePriceConfig(props: Screen) {
  // The presence of the key `isOther` decides, not its value. `init` is passed on separately
  // because the narrowed type of `params` doesn't carry over to `props`.
  const { params } = props.route;
  return 'isOther' in params ? (
    <OtherEditor {...props} init={params.init} />
  ) : (
    <RuleEditor {...props} init={params.init} jsonKey={params.jsonKey} heading={params.title} />
  );
}

interface RuleEditorProps extends Screen {
  init: SoloPriceRule;
  jsonKey: SoloColumn;
  heading: string;
}

function RuleEditor({ route, navigation, init, jsonKey, heading }: RuleEditorProps) {
  const { cityCode, cityName } = route.params;
  // `init` fills the form as long as the editor has no values of its own. `about` needs the column
  // beside the city, since one city has a rule for each column.
  const {
    page,
    values = init,
    change,
  } = useFormEditor<SoloPriceRule>({
    route,
    navigation,
    about: [cityCode, jsonKey],
    opened: init,
    check: (rule) => wrongAmounts(ruleFields, rule),
    // `onto` gets the rule as stored now, not `init`. If the user changed just `delayTime` while a
    // colleague changed a price, both changes end up in the text sent for `jsonKey`.
    save: (_, write, onto) =>
      write({
        fetchName: 'setResourceConfig',
        params: { cityCode },
        readFirst: {
          // The prices are stored as one JSON text, and a colleague may have changed others in it.
          ...readFirst('getResourceConfig', { cityCode }, (now) => ({
            [jsonKey]: onto(readJson<SoloPriceRule>(now?.[jsonKey])),
          })),
          add: 'setResourceConfig',
        },
      }),
  });
  // Amounts are kept as the typed text, and `wrongAmounts` judges them later.
  const rowOf = (key: keyof SoloPriceRule, label: string) => (
    <AmountRow required label={label} value={values[key]} onChange={(text) => change({ [key]: text })} />
  );
  // The discount is worked out from the values being typed, so the tag follows the input; a dash
  // stands in while there is none.
  return (
    <EditorPage title={`${cityName}收费设置`} {...page}>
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

/**
 * Expects `init.proportional` as a percentage, as `SoloOtherCard` passes it, not in the stored
 * form.
 */
function OtherEditor({ route, navigation, init }: Screen & { init: SoloOther }) {
  const { cityCode, cityName } = route.params;
  const {
    page,
    values = init,
    change,
  } = useFormEditor<SoloOther>({
    route,
    navigation,
    about: cityCode,
    opened: init,
    check: (settings) => wrongAmounts(otherFields, settings),
    save(_, write, onto) {
      // Called without a stored record, `onto` gives the changes alone. The share is taken out
      // because it needs converting before it is sent.
      const { proportional, ...changes } = onto();
      // False when the share wasn't edited, and spreading false adds nothing. The stored
      // `proportional`, which is already in the right form, then goes out untouched; an edited one
      // wins because it is spread last.
      const share = proportional !== undefined && { proportional: toShare(proportional) };
      write({
        fetchName: 'setResourceConfig',
        params: { cityCode },
        readFirst: {
          // Both are sent, and a colleague may have changed the other one.
          ...readFirst('getResourceConfig', { cityCode }, (now) => ({
            proportional: now?.proportional,
            searchConditions: now?.searchConditions,
            ...changes,
            ...share,
          })),
          add: 'setResourceConfig',
        },
      });
    },
  });
  return (
    <EditorPage title={`${cityName}其他设置`} {...page}>
      <Card apart style={styles.card}>
        <Txt size={16} bold>
          其他
        </Txt>
        <View style={styles.box}>
          <AmountRow
            required
            label="抽成比例(%)"
            value={values.proportional}
            onChange={(proportional) => change({ proportional })}
          />
          <AmountRow
            required
            label="不满足条件查号金额(币/条)"
            value={values.searchConditions}
            onChange={(searchConditions) => change({ searchConditions })}
          />
        </View>
      </Card>
    </EditorPage>
  );
}

/**
 * `overflow: 'hidden'` clips the rows to the rounded corners of the box.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  box: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card, overflow: 'hidden' },
  discount: { margin: 12 },
});
