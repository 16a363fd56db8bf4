import type { CommunityDetail, CommunityNo, ContributionRecord } from '@/api/record/community/communityDetail';
import type { ParamsOf } from '@/api/table/operations';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { readFirst } from '@/store/readFirst';
import type { CardSheet } from './FactsCard';

type SectionEdit =
  'editCommunityHeader' | 'editCommunityHouse' | 'editCommunityBuild' | 'editCommunityParking' | 'editCommunityFee';

interface SectionEditModalProps<Name extends SectionEdit, Values extends object> extends CardSheet, CommunityNo {
  fetchName: Name;
  formInfos: readonly FormFieldSchema<Values>[];
  detailInfo: CommunityDetail;
  /** Reads the form's values out of the community's record. */
  valuesOf(community: CommunityDetail): Values;
  /** Converts the form's values into parameters; without it they are sent as they are. */
  formatData?(values: Partial<Values>): Omit<ParamsOf<Name>, 'residentialQuarterNo'>;
  limitedData?: ContributionRecord;
}

/** Edits one group of a community's facts. All firms share these, so a save changes only what was edited here. */
export function SectionEditModal<Name extends SectionEdit, Values extends object>({
  residentialQuarterNo,
  fetchName,
  formInfos,
  detailInfo,
  valuesOf,
  formatData,
  ...sheet
}: SectionEditModalProps<Name, Values>) {
  return (
    <FormSheet<Values>
      {...sheet}
      about={residentialQuarterNo}
      forms={formInfos}
      opened={valuesOf(detailInfo)}
      save={(_, write, onto) =>
        write({
          fetchName,
          params: { residentialQuarterNo } as ParamsOf<Name>,
          readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) => {
            const edited = onto(valuesOf(now));
            return (formatData?.(edited) ?? edited) as Partial<ParamsOf<Name>>;
          }),
        })
      }
    />
  );
}
