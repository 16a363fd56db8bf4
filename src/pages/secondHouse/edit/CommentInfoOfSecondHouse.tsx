/*
 * Edits a title and a description that are stored together in `reviewJson`. Saving writes the
 * title twice, into that JSON and into `ownerTitle`, but it is read back from the JSON alone.
 */
import type { ListingReview } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import type { ScreenProps } from '@/components/ui/screen/route';
import { typedOf } from './fieldValues';
import { TextBox } from './TextBox';
import { useListingEditor } from './useListingEditor';

/** Edits what an agent says of a listing, and with it the listing's title; opened from its page. */
export function CommentInfoOfSecondHouse(props: ScreenProps<'CommentInfoOfSecondHouse'>) {
  const { page, values, change } = useListingEditor<Required<ListingReview>>(props, {
    columns: ['secondHouseNo', 'reviewJson'],
    read: ({ reviewJson }) => typedOf(readJson<ListingReview>(reviewJson), { title: 'text', desc: 'text' }),
    // Without the defaults an undefined value would drop its key from the JSON. The text is
    // rebuilt from these two keys, so a further one has to be added both to `read` and here.
    send: ({ title = '', desc = '' }) => ({ ownerTitle: title, reviewJson: JSON.stringify({ title, desc }) }),
  });
  return (
    <EditorPage {...page}>
      <TextBox
        placeholder="请输入标题"
        lines={3}
        maxLength={100}
        value={values?.title}
        onChange={(title) => change({ title })}
      />
      <TextBox placeholder="请输入内容" lines={10} value={values?.desc} onChange={(desc) => change({ desc })} />
    </EditorPage>
  );
}
