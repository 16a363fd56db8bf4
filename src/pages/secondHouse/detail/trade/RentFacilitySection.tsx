/*
 * Shows the facilities on offer as a grid with those of the home marked, and lets the user change
 * them in a sheet. The sheet opens with the stored services, and each choice replaces the whole
 * list through `change`. On saving, `keysFirst` names a fresh read of `rentJson`, and `onto` is
 * given the services found there instead of those the sheet was opened with.
 */
import { useState } from 'react';
import type { RentFacility, RentTerms } from '@/api/record/secondHouse/listingParts';
import { readJson, readList } from '@/api/value/readJson';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FacilityChoice } from '@/components/record/house/detail/FacilityChoice';
import { FacilityMark } from '@/components/record/house/detail/HouseFacilities';
import { Grid } from '@/components/ui/Grid';
import { keysFirst } from '@/store/readFirst';
import type { ToldListing } from '../toldListing';
import { rentFacilityItems } from './rentFacilityItems';
import { TradeSection } from './TradeSection';

/**
 * Serves both the listing's own text and the one read again on saving, so the two are understood
 * alike. The terms are partial because a home may have no services stored.
 */
const servicesOf = ({ services }: Partial<RentTerms>) => readList<RentFacility>(services);

/** The facilities that come with a rented home: furniture, appliances, broadband. */
export function RentFacilitySection({ listing: { secondHouseNo, rentJson } }: { listing: ToldListing }) {
  const [editing, setEditing] = useState(false);
  // The grid marks what the listing holds, not what is being picked in the sheet, so the marks
  // change only when a new `rentJson` arrives.
  const stored = servicesOf(readJson<RentTerms>(rentJson));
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
        about={secondHouseNo}
        opened={{ services: stored }}
        onClose={setEditing}
        save={(_, write, onto) =>
          write({
            fetchName: 'updateSecondHouse',
            params: { secondHouseNo },
            // The terms of the rent stand in the same text, and colleagues may have changed both.
            readFirst: keysFirst(
              'secondHouseDetail',
              { shNo: secondHouseNo, selectColumns: 'second_house_no|rent_json' },
              'rentJson',
              (now: Partial<RentTerms>) => onto({ services: servicesOf(now) }),
            ),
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
