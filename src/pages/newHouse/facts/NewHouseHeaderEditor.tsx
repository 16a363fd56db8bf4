/*
 * Edits the prices, tags, status and delivery time of a project in a sheet. While the user types,
 * `followedPrices` gets the change, the current values and the smallest area, to keep the two
 * prices in step. Saving doesn't send the opened values as they were: it reads the project again,
 * passes its fresh values through `onto`, sets the lock and lets `sentHead` shape the result.
 */
import dayjs from 'dayjs';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { type EditedHead, editedHeadOf, followedPrices, sentHead } from './newHouseHead';

/**
 * The area given here serves while typing. On saving, the area of the freshly read project is used
 * instead, as it may have changed since the sheet was opened.
 */
interface NewHouseHeaderEditorProps {
  newHouseNo: string;
  /** Area of the smallest home, by which one price is worked out from the other. */
  houseAreaMin?: Amount;
  /**
   * The promotion status is one text joined by `|`, so "1|2" is split into "1" and "2" for the
   * limits. It must be a string, since `split` is called on it without a check.
   */
  opened: EditedHead;
  visible: boolean;
  /**
   * Accepts just `false`: the sheet can ask to be closed, but opening it is up to its owner.
   */
  onClose(visible: false): void;
}

/** Edits what a project costs and how far its sale is. */
export const NewHouseHeaderEditor = ({ newHouseNo, houseAreaMin, opened, ...sheet }: NewHouseHeaderEditorProps) => (
  <FormSheet<EditedHead>
    {...sheet}
    title="基础信息"
    about={newHouseNo}
    forms={headForms}
    opened={opened}
    note="typedPrice"
    // Tags that the project has stay; everything else can be taken back.
    limitedData={{ sellStatus: [opened.sellStatus], promotionStatus: opened.promotionStatus.split('|') }}
    follow={(changed, head) => followedPrices(changed, head, houseAreaMin)}
    save={({ lock = false }, write, onto) =>
      write({
        fetchName: 'editNewHouseHeader',
        params: { newHouseNo },
        readFirst: readFirst('newHouseDetail', { newHouseNo }, (now) =>
          sentHead({ ...onto(editedHeadOf(now)), lock }, now.houseAreaMin),
        ),
      })
    }
  />
);

/**
 * Explains the lock of the price group above it: while locked, entering one price has the other
 * worked out.
 */
const LockNote = () => (
  <View style={styles.note}>
    <Info size={12} color={colors.c9} />
    <Txt size={12} color="c9" style={styles.text}>
      锁定状态下，填入其中一个数据，另一个系统将自动计算。
    </Txt>
  </View>
);

/**
 * What both price fields share; key and label are added where it is spread. `as const` keeps the
 * literal types that the schema asks for.
 */
const price = { type: 'cardTextInput', keyboardType: 'numeric', isDouble: true } as const;

/**
 * Built once when the module loads, so the last year offered is fixed then: loaded in 2030, it is
 * 2040.
 */
const headForms: FormFieldSchema<EditedHead>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    lock: true,
    unLimited: true,
    items: [
      { ...price, key: 'averagePrice', label: '参考均价(元/㎡)' },
      { ...price, key: 'referencePrice', label: '参考售价(万/套起)' },
    ],
  },
  { type: 'custome', key: 'note', custome: <LockNote /> },
  {
    type: 'cardGroup',
    key: 'b',
    items: [
      { type: 'cardSelect', key: 'customerTag', label: '标签', multiple: true, kvKey: dictionary.houseTag },
      { type: 'cardSelect', key: 'sellStatus', label: '状态', kvKey: dictionary.sellStatus },
      {
        type: 'cardSingleDate',
        key: 'deliveryTime',
        label: '交房时间',
        required: true,
        maxYear: dayjs().year() + 10,
      },
      {
        type: 'cardSelect',
        key: 'promotionStatus',
        label: '促销状态',
        multiple: true,
        required: true,
        kvKey: dictionary.promotionStatus,
      },
    ],
  },
];

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 6, marginHorizontal: spacings.page, marginBottom: spacings.card },
  text: { flex: 1, lineHeight: 16 },
});
