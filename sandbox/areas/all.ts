import type { Operations } from '../backend/operation';
import { device } from './app/device';
import { files } from './app/files';
import { noticeOperations } from './app/noticeOperations';
import { places } from './app/places';
import { registration } from './app/registration';
import { self } from './app/self';
import { signIn } from './app/signIn';
import { attendanceFigures } from './attendance/attendanceFigures';
import { groupOperations } from './attendance/groups';
import { punchOperations } from './attendance/punchOperations';
import { aiNumberOperations } from './call/aiNumbers';
import { aiTaskOperations } from './call/aiTasks';
import { scriptOperations } from './call/callScripts';
import { calls } from './call/calls';
import { extensionOperations } from './call/extensions';
import { groupCallOperations } from './call/groupCalls';
import { lockOperations } from './call/lockRecords';
import { seatOperations } from './call/seatOperations';
import { virtualNumberOperations } from './call/virtualNumbers';
import { buildingOperations } from './community/buildingOperations';
import { communityEdits } from './community/communityEdits';
import { communityOperations } from './community/communityOperations';
import { roomLayoutOperations } from './community/roomLayoutOperations';
import { customerDetails } from './customer/customerDetails';
import { customerEdits } from './customer/customerEdits';
import { customerOperations } from './customer/customerOperations';
import { importTasks } from './customer/importTasks';
import { followOperations } from './follow/followOperations';
import { footprintOperations } from './follow/footprintOperations';
import { numberChecks } from './follow/numberChecks';
import { reminderOperations } from './follow/reminderOperations';
import { transcripts } from './follow/transcripts';
import { callReportOperations } from './home/callReports';
import { dialing } from './home/dialing';
import { myOperations } from './home/myOperations';
import { reportOperations } from './home/reports';
import { mapSearch } from './house/mapSearch';
import { principals } from './house/principals';
import { rankings } from './house/rankings';
import { contentOperations } from './house/userContent';
import { douyinRelationOperations } from './marketing/douyinRelations';
import { ideaOperations } from './marketing/ideaOperations';
import { keywordOperations } from './marketing/keywordOperations';
import { newCampaigns } from './marketing/newCampaigns';
import { pageCodes } from './marketing/pageCodes';
import { planOperations } from './marketing/planOperations';
import { unitOperations } from './marketing/unitOperations';
import { activityOperations } from './newHouse/activities';
import { brokerBoardOperations } from './newHouse/brokerBoards';
import { ecSourceOperations } from './newHouse/ecSources';
import { newHouseEdits } from './newHouse/newHouseEdits';
import { newHouseOperations } from './newHouse/newHouseOperations';
import { newHouseScores } from './newHouse/newHouseScores';
import { roomRecordOperations } from './newHouse/roomRecords';
import { companyOperations } from './organization/companyOperations';
import { departmentOperations } from './organization/departmentOperations';
import { employeeEdits } from './organization/employeeEdits';
import { employeeOperations } from './organization/employeeOperations';
import { loginDevices } from './organization/role/loginDevices';
import { roleOperations } from './organization/role/roleOperations';
import { billOperations } from './resource/billOperations';
import { insertedLeads } from './resource/insertedLeads';
import { leadOperations } from './resource/leadOperations';
import { leadTransfers } from './resource/leadTransfers';
import { packageOperations } from './resource/packages';
import { rechargeOperations } from './resource/recharges';
import { soloPriceOperations } from './resource/soloPrices';
import { ownerContacts } from './secondHouse/ownerContacts';
import { secondHouseDetails } from './secondHouse/secondHouseDetails';
import { secondHouseEdits } from './secondHouse/secondHouseEdits';
import { secondHouseOperations } from './secondHouse/secondHouseOperations';
import { dictionary } from './setting/dictionary';
import { phoneTaskOperations } from './setting/phoneTasks';
import { seoOperations } from './setting/seo';
import { siteQuestions } from './setting/siteQuestions';
import { sourceRuleOperations } from './setting/sourceRules';
import { websiteOperations } from './setting/websites';
import { courseOperations } from './training/courseOperations';
import { guideOperations } from './training/guides';
import { questionOperations } from './training/questions';
import { studyOperations } from './training/studies';
import { viewingOperations } from './viewing/viewingOperations';

/** What the backend can do; an operation that no area has written answers a failure that names it. */
export const operations: Operations = {
  ...signIn,
  ...registration,
  ...places,
  ...device,
  ...self,
  ...files,
  ...noticeOperations,
  ...punchOperations,
  ...attendanceFigures,
  ...groupOperations,
  ...dictionary,
  ...departmentOperations,
  ...employeeOperations,
  ...employeeEdits,
  ...companyOperations,
  ...roleOperations,
  ...loginDevices,
  ...studyOperations,
  ...questionOperations,
  ...guideOperations,
  ...courseOperations,
  ...callReportOperations,
  ...dialing,
  ...myOperations,
  ...reportOperations,
  ...customerOperations,
  ...customerDetails,
  ...customerEdits,
  ...footprintOperations,
  ...reminderOperations,
  ...calls,
  ...seatOperations,
  ...extensionOperations,
  ...virtualNumberOperations,
  ...aiNumberOperations,
  ...groupCallOperations,
  ...scriptOperations,
  ...aiTaskOperations,
  ...billOperations,
  ...rechargeOperations,
  ...packageOperations,
  ...soloPriceOperations,
  ...leadOperations,
  ...leadTransfers,
  ...insertedLeads,
  ...importTasks,
  ...followOperations,
  ...transcripts,
  ...numberChecks,
  ...contentOperations,
  ...communityOperations,
  ...communityEdits,
  ...roomLayoutOperations,
  ...buildingOperations,
  ...mapSearch,
  ...principals,
  ...rankings,
  ...newHouseOperations,
  ...newHouseEdits,
  ...newHouseScores,
  ...ecSourceOperations,
  ...roomRecordOperations,
  ...activityOperations,
  ...brokerBoardOperations,
  ...secondHouseOperations,
  ...secondHouseDetails,
  ...secondHouseEdits,
  ...viewingOperations,
  ...ownerContacts,
  ...websiteOperations,
  ...seoOperations,
  ...siteQuestions,
  ...sourceRuleOperations,
  ...phoneTaskOperations,
  ...lockOperations,
  ...planOperations,
  ...unitOperations,
  ...keywordOperations,
  ...ideaOperations,
  ...newCampaigns,
  ...douyinRelationOperations,
  ...pageCodes,
};
