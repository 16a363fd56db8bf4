/*
 * Shows the number, dates, status and trade type of a viewing, and lets the date and trade type of
 * an editable one be changed in a sheet. The sheet opens with values from the viewing on screen.
 * On saving, the user's input is put onto the viewing that `viewingEdit` passes in, and the result
 * is what gets written.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { dayOf } from '@/api/value/format';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { InfoList } from '@/components/list/InfoList';
import { half } from '@/components/list/infoRows';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { trades } from '@/components/record/viewing/ViewingTags';
import { useToday } from '@/components/ui/time/useToday';
import { tradeOptions } from '../../tradeOptions';
import { viewingEdit } from '../../viewingWrite';

interface TakeLookInfoCardProps {
  viewing: TakeLookDetail;
  editable: boolean;
}

interface LookInfo {
  lookDate?: string;
  tradeType: number;
}

/**
 * Serves twice, for the opening values and for the state at saving, so both have the same shape
 * and date format.
 */
const lookInfoOf = ({ lookDate, tradeType }: TakeLookDetail): LookInfo => ({
  lookDate: dayOf(lookDate),
  tradeType: Number(tradeType),
});

/** When a viewing was, and what the customer wants. */
export function TakeLookInfoCard({ viewing, editable }: TakeLookInfoCardProps) {
  const { lookId, lookDate, updateTime, createTime } = viewing;
  // `trades` is looked up by number, so the value is converted first, as in `lookInfoOf`.
  const tradeType = Number(viewing.tradeType);
  const [editing, setEditing] = useState(false);
  const today = useToday();
  // Rebuilt in each render, so the latest day that can be picked follows `today`.
  const forms: FormFieldSchema<LookInfo>[] = [
    { type: 'cardSingleDate', key: 'lookDate', label: '时间', required: true, maxDate: today },
    { type: 'cardRadio', key: 'tradeType', label: '交易类型', required: true, options: tradeOptions },
  ];

  return (
    <DetailCard
      title="带看信息"
      beside={editable && <CardButton icon={SquarePen} label="编辑带看信息" onPress={() => setEditing(true)} />}
    >
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'lookId', label: '带看编号', value: lookId, showCopy: true },
          half('带看日期', dayOf(lookDate)),
          half('更新时间', dayOf(updateTime)),
          half('带看状态', viewing.lookStatusName),
          half('交易类型', trades[tradeType]),
          half('创建时间', dayOf(createTime)),
          half('创建人', viewing.createIdInfo?.name),
        ]}
      />
      <FormSheet<LookInfo>
        visible={editing}
        title="带看信息"
        about={lookId}
        forms={forms}
        opened={lookInfoOf(viewing)}
        onClose={setEditing}
        save={(_, write, onto) =>
          write(
            viewingEdit(lookId, (now) => {
              // Starts from `now` and not from the `viewing` of the last render, which may be
              // older by the time the user saves.
              const edited = onto(lookInfoOf(now));
              // The form holds a day only, so midnight is added: 2024-05-01 is written as
              // "2024-05-01 00:00:00".
              return { ...edited, lookDate: `${dayOf(edited.lookDate)} 00:00:00` };
            }),
          )
        }
      />
    </DetailCard>
  );
}
