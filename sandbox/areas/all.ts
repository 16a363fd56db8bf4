import type { Operations } from '../operation';
import { attendanceOperations } from './attendance';
import { calls } from './calls';
import { coins } from './coins';
import { commentOperations } from './comments';
import { communityOperations } from './communities';
import { companies } from './companies';
import { courseOperations } from './courses';
import { customer } from './customer';
import { customerDetails } from './customerDetails';
import { customerEdits } from './customerEdits';
import { device } from './device';
import { dictionary } from './dictionary';
import { employees } from './employees';
import { files } from './files';
import { followOperations } from './follow';
import { footprintOperations } from './footprints';
import { importTasks } from './importTasks';
import { leadOperations } from './leads';
import { learnGuide } from './learnGuide';
import { newHouseOperations } from './newHouses';
import { noticeOperations } from './notices';
import { numberChecks } from './numberChecks';
import { places } from './places';
import { registration } from './registration';
import { reminderOperations } from './reminders';
import { reportOperations } from './reports';
import { secondHouseOperations } from './secondHouses';
import { self } from './self';
import { signIn } from './signIn';
import { transcripts } from './transcripts';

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
};
