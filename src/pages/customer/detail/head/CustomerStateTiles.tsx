/*
 * Shows three tiles for intention, status and private or public, each with its last change, and
 * lets an editor alter them. The first two open a `KvFieldPicker` through a ref, handing it the
 * present value, and the picker is told which field it serves. The third has just two values, so
 * it asks for confirmation and saves the opposite one directly. The authors and times of the
 * changes are looked up by field name in a table built from the customer's records.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Activity from 'lucide-react-native/icons/activity';
import Heart from 'lucide-react-native/icons/heart';
import UserLock from 'lucide-react-native/icons/user-lock';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { customerAttributes } from '@/api/record/customer/customer';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { NameRecord, Names } from '@/api/record/names';
import { dictionary } from '@/components/record/dictionary';
import { colors, spacings } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { useHeadEdit } from '../useHeadEdit';
import { KvFieldPicker, type KvFieldPickerHandle } from './KvFieldPicker';
import { StateTile, type TileLook } from './StateTile';

/**
 * `satisfies` checks each look against `TileLook` but keeps the exact keys, so a misspelt
 * `looks.x` fails to compile.
 */
const looks = {
  intention: { icon: Heart, color: '#C775CE', backgroundColor: '#F5E8FF', gradient: ['#F017FF', '#FFB4FF'] },
  status: { icon: Activity, color: '#09A723', backgroundColor: '#DEFFE4', gradient: ['#00D523', '#4BFF69'] },
  attribute: { icon: UserLock, color: '#F88325', backgroundColor: '#FFEFE6', gradient: ['#FFAA65', '#FFBB98'] },
} satisfies Record<string, TileLook>;

interface CustomerStateTilesProps {
  customer: CustomerDetail;
  /**
   * Finds an employee by the id in a change record; an id that isn't in it leaves the tile without
   * a name.
   */
  names: Names;
  editable: boolean;
}

/** What the customer wants, how things stand, and whether colleagues may look after them too. */
export function CustomerStateTiles({ customer, names, editable }: CustomerStateTilesProps) {
  const { myCustomerNo, attributeId, intentionKv, statusId } = customer;
  const intention = useRef<KvFieldPickerHandle>(null);
  const status = useRef<KvFieldPickerHandle>(null);
  const confirm = useConfirm();
  const { edit } = useHeadEdit(myCustomerNo);
  // Keyed by the names of the customer's fields, such as `statusId`, so a tile finds its change
  // only under exactly that name. If a field has several records, the last in the list wins.
  const changes = lastChanges(customer, names);
  // The id is converted first because the comparison is strict. A missing id becomes NaN and
  // counts as not private, which is why the tile checks `attributeId` before it shows a value.
  const isPrivate = Number(attributeId) === customerAttributes.private;
  // The present value comes first and the one a tap would set second: a private customer gives 私客
  // and 公客.
  const [attribute, other] = isPrivate ? ['私客', '公客'] : ['公客', '私客'];

  // The texts are built from `other`: for a private customer the title reads 设为公客 and the button,
  // with just the first character, 设公.
  const changeAttribute = async () => {
    const message = `是否确认把该客源设置为【${other}】?`;
    if (await confirm({ title: `设为${other}`, message, okText: `设${other.charAt(0)}` }))
      edit({ attributeId: isPrivate ? customerAttributes.public : customerAttributes.private }, { after: 1000 });
  };

  return (
    <View>
      <View style={styles.arch}>
        <View style={styles.bow} />
      </View>
      <LinearGradient colors={[colors.cf, colors.bg]} style={styles.tiles}>
        <StateTile
          look={looks.intention}
          value={customer.intentionKvName}
          change={changes.intentionKv}
          disabled={!editable}
          onPress={() => intention.current?.edit(intentionKv)}
        />
        <StateTile
          look={looks.status}
          value={customer.statusIdName}
          change={changes.statusId}
          disabled={!editable}
          onPress={() => status.current?.edit(statusId)}
        />
        <StateTile
          look={looks.attribute}
          value={attributeId ? attribute : undefined}
          change={changes.attributeId}
          label={`设为${other}`}
          disabled={!editable}
          onPress={changeAttribute}
        />
      </LinearGradient>
      <KvFieldPicker
        ref={intention}
        title="客户意向"
        myCustomerNo={myCustomerNo}
        field="intentionKv"
        kvKey={dictionary.intention}
      />
      <KvFieldPicker
        ref={status}
        title="客户状态"
        myCustomerNo={myCustomerNo}
        field="statusId"
        kvKey={dictionary.customerStatus}
      />
    </View>
  );
}

/**
 * Both parts are optional, since the time may be missing from a record and the employee from
 * `names`.
 */
interface LastChange {
  time?: string;
  employee?: NameRecord;
}

/** For each field in the head of the page: who changed it last, and when. */
const lastChanges = ({ mcRecords }: Pick<CustomerDetail, 'mcRecords'>, names: Names) =>
  Object.fromEntries(
    (mcRecords ?? []).map(({ fieldName, createId, createTime }): [string, LastChange] => [
      fieldName,
      { time: createTime, employee: names[createId] },
    ]),
  ) as Record<string, LastChange | undefined>;

/**
 * The arch shows only the top 10 of an ellipse 60 high. It reaches 10% past either side, so the
 * curve stays shallow and its ends are cut off.
 */
const styles = StyleSheet.create({
  arch: { height: 10, overflow: 'hidden' },
  bow: {
    position: 'absolute',
    top: 0,
    left: '-10%',
    right: '-10%',
    height: 60,
    borderRadius: '50%',
    backgroundColor: colors.cf,
  },
  tiles: { flexDirection: 'row', gap: 10, paddingHorizontal: spacings.page, paddingTop: 8 },
});
