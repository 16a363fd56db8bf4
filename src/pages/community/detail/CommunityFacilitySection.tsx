/*
 * Shows the facilities of a community and lets them be edited in a sheet. The facilities are one
 * text of joined keys; the choice works on a list, so the text is split for it and joined again on
 * each change. A save reads the community once more, hands the facilities found there to `onto`,
 * and only then writes.
 */
import { useState } from 'react';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { FacilityChoice } from '@/components/record/house/detail/FacilityChoice';
import { facilityKeys, facilitys } from '@/components/record/house/detail/facilitys';
import { HouseFacilities } from '@/components/record/house/detail/HouseFacilities';
import { EditLink } from '@/components/ui/button/EditLink';
import { readFirst } from '@/store/readFirst';

interface CommunityFacilitySectionProps {
  /**
   * Tells the sheet what is being edited, and is used both for reading before a save and for
   * writing.
   */
  residentialQuarterNo: string;
  /** Keys joined by "|". */
  facilities?: string;
}

/** What the community has for those who live there. */
export function CommunityFacilitySection({ residentialQuarterNo, facilities = '' }: CommunityFacilitySectionProps) {
  // The sheet gets the setter itself as `onClose`, so whatever value it passes becomes the new
  // state.
  const [editing, setEditing] = useState(false);
  return (
    <DetailCard
      title="小区设施"
      beside={<SectionGuide type="facilityInfo" />}
      right={<EditLink onPress={() => setEditing(true)} />}
    >
      <HouseFacilities facilities={facilities} />
      <EditorSheet<{ facilities?: string }>
        visible={editing}
        title="小区设置"
        about={residentialQuarterNo}
        opened={{ facilities }}
        onClose={setEditing}
        save={({ facilities: chosen = '' }, write, onto) =>
          write({
            fetchName: 'editCommunityFacilities',
            params: { residentialQuarterNo, facilities: chosen },
            // All firms edit the same list: what others have changed meanwhile stays.
            readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) =>
              onto({ facilities: now.facilities ?? '' }, { facilities: true }),
            ),
          })
        }
      >
        {(values, change) => (
          <FacilityChoice
            facilities={facilitys}
            chosen={facilityKeys(values.facilities)}
            setChosen={(keys) => change({ facilities: keys.join('|') })}
          />
        )}
      </EditorSheet>
    </DetailCard>
  );
}
