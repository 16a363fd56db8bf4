import type { CommunityNo, ContributionRecord } from '@/api/record/community/communityDetail';
import type { ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import type { CardSheet } from './FactsCard';

type SectionEdit =
  'editCommunityHeader' | 'editCommunityHouse' | 'editCommunityBuild' | 'editCommunityParking' | 'editCommunityFee';

interface SectionEditModalProps<Name extends SectionEdit, Values extends object> extends CardSheet, CommunityNo {
  fetchName: Name;
  formInfos: readonly FormFieldSchema<Values>[];
  defaultValue: Values;
  /** Turns what was entered into what is sent; without it that is the same. */
  formatData?(values: Partial<Values>): Omit<ParamsOf<Name>, 'residentialQuarterNo'>;
  limitedData?: ContributionRecord;
}

/** Edits one group of a community's facts. */
export function SectionEditModal<Name extends SectionEdit, Values extends object>({
  residentialQuarterNo,
  fetchName,
  formInfos,
  defaultValue,
  formatData,
  ...sheet
}: SectionEditModalProps<Name, Values>) {
  return (
    <FormSheet<Values>
      {...sheet}
      forms={formInfos}
      initValue={defaultValue}
      save={(values, write) =>
        write({
          fetchName,
          params: { ...(formatData?.(values) ?? values), residentialQuarterNo } as ParamsOf<Name>,
          success: () => Toast.show('操作成功'),
        })
      }
    />
  );
}
