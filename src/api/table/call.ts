/*
 * Maps the names of telephony operations to their paths and types: calls, seats with their
 * extensions, virtual numbers, AI lines, scripts and calling tasks. All of them post, so whatever
 * a caller gives as `params` becomes the body, which for `updatePhones` is a bare array. `request`
 * finds an entry by its key and hands the answer to `success` in the type named second. The helper
 * chosen for an entry matters as well as its path, because `request` treats answers according to
 * the marks an entry carries.
 */
import type { Amount } from '../record/amount';
import type { PhoneEntry } from '../record/app/signIn';
import type { AiNumber, AiNumberBinding, AiNumberDetail, AiNumberQuery, NewAiNumber } from '../record/call/aiNumber';
import type {
  AITaskCallee,
  AITaskCustomerEntry,
  AITaskDetail,
  AITaskOrder,
  AITaskQuery,
  AITaskRecall,
  AITaskRecord,
  NewAITask,
} from '../record/call/aiTask';
import type { CallScript, NewCallScript } from '../record/call/callScript';
import type { ExtensionBinding, ExtensionRelease, ExtensionStatus } from '../record/call/extension';
import type {
  GroupCallAnswer,
  GroupCallOrder,
  GroupCallQuery,
  GroupCallTask,
  NewGroupCall,
} from '../record/call/groupCall';
import type { LockQuery, LockRecord } from '../record/call/lockRecord';
import type {
  AISeatInfo,
  SeatDetail,
  SeatDetailQuery,
  SeatEmployee,
  SeatNos,
  SeatQuery,
  SeatRecord,
} from '../record/call/seat';
import type {
  NewVirtualNumbers,
  NumberHolder,
  PhoneNos,
  VirtualNumber,
  VirtualNumberQuery,
} from '../record/call/virtualNumber';
import type { CallBindRequest, PhoneHolder } from '../record/customer/contact';
import type { CallTime, ReportFilter } from '../record/home/report';
import type { PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

/**
 * Keys are matched exactly, and their case is mixed: `bindLine` instead of `BindLine` is reported
 * on the console and nothing is sent. Paged operations use `post` with `PageOf`, not `postList`:
 * for an entry marked `isList`, `request` replaces any answer that isn't an array by [], and a
 * page would be lost. The entries made with `postOnce` create or hand out something, so a repeat
 * adds up: `distributeSeat` names a count but no seats, and a count of 5 sent twice asks for ten.
 */
export const callApi = {
  // Calls and their numbers.
  callBind: post<CallBindRequest, string>('/api/call/callBind/bind'),
  didBind: post<CallBindRequest, unknown>('/api/call/callBind/bindDid'),
  selfPhone: postList<void, PhoneEntry>('/api/call/callResourcePn/listPhoneNoByEmployeeId'),
  callStatistics: post('/api/call/callRecord/callHistoryStatistics'),
  allCallStatistics: postList<Pick<ReportFilter, 'startTime' | 'endTime'> | ReportFilter, CallTime>(
    '/api/call/callRecord/getCallTimeList',
  ),
  /** The user's customer with that number, or a new one. */
  dialingCall: post<{ phoneNo: string }, PhoneHolder>('/api/mycustomer/mcContacts/getOrAddMyCustomerByPhone'),
  lockRecordList: post<LockQuery, PageOf<LockRecord>>('/api/mycustomer/radioKeyword/page'),
  unlockRecord: post<{ logBeanId?: string; type: 0 }>('/api/mycustomer/radioKeyword/unblock'),

  // Seats, their extensions, virtual numbers and AI lines.
  seatList: post<SeatQuery, PageOf<SeatRecord>>('/api/call/callResourceSeat/pageList'),
  seatDetail: postRecord<SeatDetailQuery, SeatDetail>('/api/call/callResourceSeat/detail'),
  bindExt: post<ExtensionBinding>('/api/call/callBindExt/batchBindSeat'),
  unBindExt: post<ExtensionRelease>('/api/call/callBindExt/batchUnBindSeat'),
  toggleExt: post<ExtensionStatus>('/api/call/callBindExt/batchUpdateStatus'),
  onlyOneExtCount: post<{ seatNo: string }, Amount>('/api/call/callBindExt/countExtOnlyBindSeat'),
  sendBackSeat: post<SeatNos>('/api/call/callResourceSeat/batchRecoverSeat'),
  distributeSeat: postOnce<{ count: number; companyId: string }>('/api/call/callResourceSeat/batchDistributeSeat'),
  clearSeat: post<SeatNos>('/api/call/callResourceSeat/batchEmptySeat'),
  toggleBindSeat: post<SeatEmployee>('/api/call/callResourceSeat/distributeEmployeeSeat'),
  conversionSeat: post<{ seatNo: string; toSeatNo: string }>('/api/call/callResourceSeat/transferSeat'),
  phoneList: post<VirtualNumberQuery, PageOf<VirtualNumber>>('/api/call/callResourcePn/pageList'),
  deletePhones: post<PhoneNos>('/api/call/callResourcePn/platformDeleteBatch'),
  addPhones: postOnce<NewVirtualNumbers>('/api/call/callResourcePn/platformInsertBatch'),
  distributePhone: post<PhoneNos & { distributeCompanyId: string }>('/api/call/callResourcePn/platformDistributeBatch'),
  sendBackPhone: post<PhoneNos>('/api/call/callResourcePn/platformRecoveryBatch'),
  sendBackPhoneCompany: post<PhoneNos>('/api/call/callResourcePn/companyReturnBatch'),
  phoneDetail: postRecord<{ phoneNo: string }, VirtualNumber>('/api/call/callResourcePn/detail'),
  phoneRelatedPerson: post<NumberHolder>('/api/call/callResourcePn/relate'),
  updatePhones: post<{ id: string; displayType: string }[]>('/api/call/callResourcePn/updateBatch'),
  addLine: postOnce<NewAiNumber>('/api/wa/line/add'),
  lineList: post<AiNumberQuery, PageOf<AiNumber>>('/api/wa/companyLine/listCompanyLine'),
  AssignLine: post<{ companyId: string; lineIds: string[] }>('/api/wa/companyLine/lineAssignmentCompany'),
  BindLine: post<AiNumberBinding>('/api/wa/waSeat/createSeat'),
  LineDetail: postRecord<{ id: string }, AiNumberDetail>('/api/wa/line/detail'),
  UnBindLine: post<{ seatId: string; lineId: string }>('/api/wa/line/clearLine'),

  // Group-call tasks, AI calling scripts, seats and tasks.
  createDIDTask: postOnce<NewGroupCall, string>('/api/call/didTask/insertTask'),
  DIDTaskList: post<GroupCallQuery, PageOf<GroupCallTask>>('/api/call/didTask/pageList'),
  DIDTaskDetail: post('/api/call/didTask/detail'),
  operateDIDTask: post<GroupCallOrder, GroupCallAnswer>('/api/call/didTask/operateTask'),
  procedureList: post<{ fuzzySearch?: string; current?: number; size?: number }, PageOf<CallScript>>(
    '/api/wa/waScript/v2/listScript',
  ),
  addProcedure: postOnce<NewCallScript>('/api/wa/waScript/v2/insertScript'),
  procedureDetail: postRecord<{ scriptId: string }, CallScript>('/api/wa/waScript/v2/getScriptByScriptId'),
  editProcedure: post<CallScript>('/api/wa/waScript/v2/updateScript'),
  getAISeatInfo: post<void, Partial<AISeatInfo>>('/api/wa/waSeat/getExtToRegister'),
  createAITask: postOnce<NewAITask, string>('/api/wa/waTask/insertTask'),
  AITaskList: post<AITaskQuery, PageOf<AITaskRecord>>('/api/wa/waTask/listTask'),
  AITaskDetail: postRecord<{ taskId: string; aiFlag?: true }, AITaskDetail>('/api/wa/waTask/getTaskByTaskId'),
  OperateAITask: post<AITaskOrder>('/api/wa/waTask/updateTask'),
  AITaskCustomers: post<{ taskId: string; size?: number }, PageOf<AITaskCustomerEntry>>(
    '/api/wa/waTaskCustomer/listTaskCustomerByTaskId',
  ),
  getCustomerByPhone: post<{ taskId: string; phone: string }, AITaskCallee>(
    '/api/wa/waTaskCustomer/getCustomerByPhone',
  ),
  editAICount: post<{ id: string; maxCallCount: number; companyId: string }>('/api/wa/waSeat/editSeat'),
  AITaskReCall: postOnce<AITaskRecall, string>('/api/wa/waTask/taskReCall'),
};
