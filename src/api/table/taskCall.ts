import { post } from './endpoint';

/** Group-call tasks, AI calling scripts, seats and tasks. */
export const taskCallApi = {
  createDIDTask: post('/api/call/didTask/insertTask'),
  DIDTaskList: post('/api/call/didTask/pageList'),
  DIDTaskDetail: post('/api/call/didTask/detail'),
  operateDIDTask: post('/api/call/didTask/operateTask'),
  procedureList: post('/api/wa/waScript/v2/listScript'),
  addProcedure: post('/api/wa/waScript/v2/insertScript'),
  procedureDetail: post('/api/wa/waScript/v2/getScriptByScriptId'),
  editProcedure: post('/api/wa/waScript/v2/updateScript'),
  getAISeatInfo: post('/api/wa/waSeat/getExtToRegister'),
  createAITask: post('/api/wa/waTask/insertTask'),
  AITaskList: post('/api/wa/waTask/listTask'),
  AITaskDetail: post('/api/wa/waTask/getTaskByTaskId'),
  OperateAITask: post('/api/wa/waTask/updateTask'),
  AITaskCustomers: post('/api/wa/waTaskCustomer/listTaskCustomerByTaskId'),
  getCustomerByPhone: post('/api/wa/waTaskCustomer/getCustomerByPhone'),
  editAICount: post('/api/wa/waSeat/editSeat'),
  AITaskReCall: post('/api/wa/waTask/taskReCall'),
};
