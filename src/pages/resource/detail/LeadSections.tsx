/*
 * Puts together the body of a lead's page by choosing sections for its kind. Some depend on the
 * kind, some on the data, and the house and related customer sections are there for each lead. The
 * order of the lines is the order on the screen, so a section for a new kind has to be inserted
 * where it should appear.
 */
import { Card } from '@/components/ui/Card';
import { Sections } from '@/components/ui/screen/Sections';
import { Txt } from '@/components/ui/Txt';
import type { LeadInfo } from './leadInfo';
import { ResourceLeadHeader } from './ResourceLeadHeader';
import { AppointmentInfoSection } from './section/AppointmentInfoSection';
import { AppointmentRecordsSection } from './section/AppointmentRecordsSection';
import { CallEmployeeSection, CallInfoSection, EntryChannelSection, NumberInfoSection } from './section/CallSections';
import { DeviceSection, IdInfoSection, LocationSection } from './section/DeviceSections';
import { HouseInfoSection } from './section/HouseInfoSection';
import { JoinApplicantSection, JoinInfoSection } from './section/JoinSections';
import { RecentViewsSection } from './section/RecentViewsSection';
import { RelatedCustomerSection } from './section/RelatedCustomerSection';
import { EstimateSection, RequestInfoSection } from './section/RequestSections';
import { SuspectCustomerSection } from './section/SuspectCustomerSection';
import { UserInfoSection } from './section/UserInfoSection';
import { WebsiteUserSection } from './section/WebsiteUserSection';

export interface LeadSectionsProps {
  /** Kind of the lead. */
  type: string;
  /**
   * Handed whole to most sections, so each picks its own fields. The lead has to be loaded before
   * this is rendered.
   */
  lead: LeadInfo;
  /** Shows the customers who may be the visitor, found by what was looked at (1) or by the address (2). */
  openSuspects(search: 1 | 2): void;
}

/** All that is known of a lead; what there is to tell depends on its kind. */
export function LeadSections({ type, lead, openSuspects }: LeadSectionsProps) {
  // Divides the kinds in two: a 'resource' lead gets its own header and user section, and goes
  // without the location, device and id sections that the others have.
  const isResource = type === 'resource';
  // Both kinds of call share the employee, call and number sections; only 'called' adds the entry
  // channel. Calls are also left without the id section.
  const isCall = type === 'call' || type === 'called';
  // The pool bean may be missing, and without a keyword the whole card is dropped.
  const keyword = lead.resourcePoolBean?.searchKeyword;
  // Traced for 'join': applicant, house, join details, location, recent views, related customers,
  // device and id. A kind that no line names still gets house, location, related customers, device
  // and id, so an unknown one doesn't leave the page empty.
  return (
    <Sections>
      {isResource && <ResourceLeadHeader lead={lead} openSuspects={openSuspects} />}
      {isCall && <CallEmployeeSection lead={lead} />}
      {type === 'website' && <WebsiteUserSection lead={lead} />}
      {type === 'join' && <JoinApplicantSection lead={lead} />}
      <HouseInfoSection type={type} lead={lead} />
      {keyword && (
        <Card>
          <Txt color="c9">疑似搜索词：{keyword}</Txt>
        </Card>
      )}
      {isResource && <UserInfoSection lead={lead} />}
      {type === 'subscribe' && <AppointmentInfoSection lead={lead} />}
      {['rent', 'sale', 'buy', 'toRent'].includes(type) && <RequestInfoSection type={type} lead={lead} />}
      {type === 'estimate' && <EstimateSection lead={lead} />}
      {isCall && <CallInfoSection lead={lead} />}
      {isCall && <NumberInfoSection type={type} lead={lead} />}
      {type === 'called' && <EntryChannelSection lead={lead} />}
      {type === 'join' && <JoinInfoSection lead={lead} />}
      {!isResource && <LocationSection lead={lead} />}
      {type === 'website' && <AppointmentRecordsSection customerNo={lead.customerNo} />}
      {(type === 'website' || type === 'join') && <RecentViewsSection />}
      <RelatedCustomerSection relations={lead.relations} />
      {!isResource && <DeviceSection lead={lead} />}
      {!isResource && !isCall && <IdInfoSection lead={lead} />}
      {isResource && !Number(lead.trueFlag) && <SuspectCustomerSection lead={lead} open={() => openSuspects(1)} />}
    </Sections>
  );
}
