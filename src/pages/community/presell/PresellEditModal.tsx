import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import type { OptionItem } from '@/api/record/option';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { useToday } from '@/components/ui/time/useToday';
import { freeBuildings } from './freeBuildings';

interface PresellValues extends Omit<PresaleCertificate, 'img'> {
  photo?: { photo?: string };
}

interface PresellEditModalProps {
  visible: boolean;
  onClose(visible: false): void;
  /** An empty one is new. */
  defaultValue: PresaleCertificate;
  residentialQuarterNo: string;
  /** The community's buildings. */
  options: readonly OptionItem[];
  /** The names of all buildings that have a certificate. */
  selectedNums: readonly string[];
}

/** Adds a presale certificate, or changes one. */
export function PresellEditModal({
  visible,
  onClose,
  defaultValue,
  residentialQuarterNo,
  ...props
}: PresellEditModalProps) {
  const { img, date, ...certificate } = defaultValue;
  const { advanceSaleNo, bind } = certificate;
  const today = useToday();
  return (
    <FormSheet<PresellValues>
      visible={visible}
      title={advanceSaleNo ? '编辑预售证号' : '新增预售证号'}
      initValue={{ ...certificate, ...(date && { date }), ...(img && { photo: { photo: img } }) }}
      forms={presellForms(freeBuildings(props.options, props.selectedNums, bind), today)}
      onClose={onClose}
      save={(values, write) => {
        const changed = {
          num: values.num,
          bind: values.bind ?? '',
          date: values.date ?? '',
          img: values.photo?.photo ?? '',
        };
        write({
          fetchName: 'communityPersale',
          params: {
            residentialQuarterNo,
            type: advanceSaleNo ? 2 : 1,
            advanceSaleNumDTOList: [advanceSaleNo ? { advanceSaleNo, ...changed } : changed],
          },
          success: () => Toast.show('操作成功'),
        });
      }}
    />
  );
}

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
