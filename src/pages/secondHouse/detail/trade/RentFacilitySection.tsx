import { useState } from 'react';
import type { RentFacility, RentTerms } from '@/api/record/secondHouse/listingParts';
import { Toast } from '@/api/toast';
import { readJson, readList } from '@/api/value/readJson';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FacilityChoice } from '@/components/record/house/detail/FacilityChoice';
import { FacilityMark } from '@/components/record/house/detail/HouseFacilities';
import { Grid } from '@/components/ui/Grid';
import { changedRentTerms } from '../../changedRentTerms';
import type { ToldListing } from '../toldListing';
import { rentFacilityItems } from './rentFacilityItems';
import { TradeSection } from './TradeSection';

/** What the home is let with. */
export function RentFacilitySection({ listing: { secondHouseNo, rentJson } }: { listing: ToldListing }) {
  const [editing, setEditing] = useState(false);
  const stored = readList<RentFacility>(readJson<RentTerms>(rentJson).services);
  return (
    <TradeSection title="配套服务" edit={() => setEditing(true)}>
      <Grid
        columns={4}
        items={rentFacilityItems.map((facility) => (
          <FacilityMark key={facility.key} facility={facility} active={stored.includes(facility.key)} />
        ))}
      />
      <EditorSheet<{ services: RentFacility[] }>
        visible={editing}
        title="配套服务"
        initValue={{ services: stored }}
        onClose={setEditing}
        save={({ services = [] }, write) =>
          write({
            fetchName: 'updateSecondHouse',
            params: { secondHouseNo },
            readFirst: changedRentTerms(secondHouseNo, { services }),
            success: () => Toast.show('操作成功'),
          })
        }
      >
        {({ services = [] }, change) => (
          <FacilityChoice
            facilities={rentFacilityItems}
            chosen={services}
            setChosen={(keys) => change({ services: keys })}
          />
        )}
      </EditorSheet>
    </TradeSection>
  );
}
