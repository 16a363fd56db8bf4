/*
 * Builds the form sheet in which a presale certificate is added or changed. A stored certificate
 * passes through `valuesOf` into the form, and the form's values pass through `sentOf` into what
 * `communityPersale` takes. A change reads the record again before it is written, so that what is
 * sent builds on the certificate as it is then and not as it was when the sheet opened.
 */
import type { PresaleCertificate, PresaleChange } from '@/api/record/community/presaleCertificate';
import type { OptionItem } from '@/api/record/option';
import { readList } from '@/api/value/readJson';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { Onto } from '@/components/form/editor/useSave';
import type { FormFieldSchema } from '@/components/form/schema';
import { useToday } from '@/components/ui/time/useToday';
import { readFirst } from '@/store/readFirst';
import { freeBuildings } from './freeBuildings';

/**
 * A certificate as the form holds it: the upload field keeps its image under an item's key within
 * its own key, hence `photo.photo` in place of `img`.
 */
interface PresellValues extends Omit<PresaleCertificate, 'img'> {
  photo?: { photo?: string };
}

interface PresellEditModalProps {
  visible: boolean;
  onClose(visible: false): void;
  /** An empty record for a new certificate. */
  defaultValue: PresaleCertificate;
  residentialQuarterNo: string;
  /** The community's buildings. */
  options: readonly OptionItem[];
  /** The names of all buildings that have a certificate. */
  selectedNums: readonly string[];
}

/** Adds a presale certificate, or changes one. */
export function PresellEditModal({ defaultValue, residentialQuarterNo, ...props }: PresellEditModalProps) {
  // A certificate with an `advanceSaleNo` exists already: it gets the editing title, type 2 and a
  // read before the write. Without one the type is 1 and nothing is read first.
  const { advanceSaleNo, bind } = defaultValue;
  const today = useToday();
  return (
    <FormSheet<PresellValues>
      visible={props.visible}
      title={advanceSaleNo ? '编辑预售证号' : '新增预售证号'}
      about={[residentialQuarterNo, advanceSaleNo]}
      opened={valuesOf(defaultValue)}
      forms={presellForms(freeBuildings(props.options, props.selectedNums, bind), today)}
      onClose={props.onClose}
      save={(values, write, onto) =>
        write({
          fetchName: 'communityPersale',
          params: { residentialQuarterNo, type: advanceSaleNo ? 2 : 1, advanceSaleNumDTOList: [sentOf(values)] },
          readFirst: advanceSaleNo ? certificateFirst(residentialQuarterNo, defaultValue, onto) : undefined,
        })
      }
    />
  );
}

/** Saving overwrites the whole certificate; if it was deleted meanwhile, the backend refuses. */
const certificateFirst = (
  residentialQuarterNo: string,
  opened: PresaleCertificate,
  onto: Onto<Partial<PresellValues>>,
) =>
  readFirst(
    'communityDetail',
    { residentialQuarterNo, selectColumns: 'advance_sale_num_info' },
    ({ advanceSaleNumInfo }): Pick<PresaleChange, 'advanceSaleNumDTOList'> => {
      const certificates = readList<PresaleCertificate>(advanceSaleNumInfo);
      // When the certificate is no longer in the list, the opened copy takes its place, so there
      // is still something to send.
      const now = certificates.find(({ advanceSaleNo }) => advanceSaleNo === opened.advanceSaleNo) ?? opened;
      // `onto` works on form values, so the certificate is turned into them and back.
      return { advanceSaleNumDTOList: [sentOf(onto(valuesOf(now)))] };
    },
  );

const valuesOf = ({ img, ...facts }: PresaleCertificate): PresellValues => ({
  ...facts,
  photo: img ? { photo: img } : undefined,
});

/**
 * Reverses `valuesOf`. The empty texts stand before the spread so that the form's values replace
 * them: a form with only num '12' gives bind '', date '', num '12' and img ''. A removed photo is
 * thus sent as an empty text rather than left out.
 */
const sentOf = ({ photo, ...facts }: PresellValues): PresaleCertificate => ({
  bind: '',
  date: '',
  ...facts,
  img: photo?.photo ?? '',
});

/**
 * Each `key` ties a field to `PresellValues`. Only the number is required, and the date can't be
 * later than `today`.
 */
const presellForms = (buildings: readonly OptionItem[], today: string): FormFieldSchema<PresellValues>[] => [
  { type: 'cardTextInput', key: 'num', label: '预售证号', required: true },
  { type: 'cardSelect', key: 'bind', label: '绑定楼栋', multiple: true, options: buildings },
  { type: 'cardSingleDate', key: 'date', label: '发证时间', maxDate: today },
  {
    type: 'cardUpLoad',
    key: 'photo',
    label: '预售证号图片',
    hiddenHeader: true,
    items: [{ key: 'photo', tips: '请上传预售证号图片' }],
  },
];
