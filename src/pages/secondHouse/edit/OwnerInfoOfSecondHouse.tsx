/*
 * Edits the single text `info` inside the JSON column `ownerRecommendJson`. `read` unpacks it, the
 * box changes it, and `send` packs it again unless it is blank.
 */
import type { OwnerRecommendation } from '@/api/record/secondHouse/listingParts';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import type { ScreenProps } from '@/components/ui/screen/route';
import { typedOf } from './fieldValues';
import { TextBox } from './TextBox';
import { useListingEditor } from './useListingEditor';

/** Edits what the owner says of the home; opened from the page of a listing. */
export function OwnerInfoOfSecondHouse(props: ScreenProps<'OwnerInfoOfSecondHouse'>) {
  const { page, values, change } = useListingEditor<Required<OwnerRecommendation>>(props, {
    columns: ['secondHouseNo', 'ownerRecommendJson'],
    read: ({ ownerRecommendJson }) => typedOf(readJson<OwnerRecommendation>(ownerRecommendJson), { info: 'text' }),
    send({ info }) {
      // Trimming serves the check alone: a text of mere spaces leads to the toast and nothing is
      // returned, while ' ok ' is sent with its spaces.
      if (info?.trim()) return { ownerRecommendJson: JSON.stringify({ info }) };
      Toast.show('请填写自荐信息');
    },
  });
  return (
    <EditorPage {...page}>
      <TextBox placeholder="请输入内容" lines={30} value={values?.info} onChange={(info) => change({ info })} />
    </EditorPage>
  );
}
