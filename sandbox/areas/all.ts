import type { Operations } from '../backend/operation';
import { coins } from './coins';
import { calls } from './customer/calls';
import { customer } from './customer/customer';
import { customerDetails } from './customer/customerDetails';
import { customerEdits } from './customer/customerEdits';
import { followOperations } from './customer/follow';
import { footprintOperations } from './customer/footprints';
import { importTasks } from './customer/importTasks';
import { leadOperations } from './customer/leads';
import { numberChecks } from './customer/numberChecks';
import { reminderOperations } from './customer/reminders';
import { transcripts } from './customer/transcripts';
import { dictionary } from './dictionary';
import { files } from './files';
import { commentOperations } from './house/comments';
import { communityOperations } from './house/communities';
import { newHouseOperations } from './house/newHouses';
import { ownerContacts } from './house/ownerContacts';
import { secondHouseOperations } from './house/secondHouses';
import { noticeOperations } from './notices';
import { attendanceOperations } from './organization/attendance';
import { companies } from './organization/companies';
import { courseOperations } from './organization/courses';
import { device } from './organization/device';
import { employees } from './organization/employees';
import { learnGuide } from './organization/learnGuide';
import { registration } from './organization/registration';
import { reportOperations } from './organization/reports';
import { self } from './organization/self';
import { signIn } from './organization/signIn';
import { places } from './places';

/** What the backend can do; an operation that no area has written answers a failure that names it. */
export const operations: Operations = {
  ...signIn,
  ...registration,
  ...places,
  ...device,
  ...self,
  ...files,
  ...noticeOperations,
  ...attendanceOperations,
  ...dictionary,
  ...employees,
  ...companies,
  ...learnGuide,
  ...courseOperations,
  ...reportOperations,
  ...customer,
  ...customerDetails,
  ...customerEdits,
  ...footprintOperations,
  ...reminderOperations,
  ...calls,
  ...coins,
  ...leadOperations,
  ...importTasks,
  ...followOperations,
  ...transcripts,
  ...numberChecks,
  ...commentOperations,
  ...communityOperations,
  ...newHouseOperations,
  ...secondHouseOperations,
  ...ownerContacts,
};
