import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { type Customer, customers } from './customers';

/** A record that an employee has just made; nobody has called the customer yet. */
export function newCustomer(firm: Firm, { employeeId, companyId }: Employee, about: Partial<Customer>): Customer {
  const now = timeText();
  const myCustomerNo = firm.newId('KY');
  const made: Customer = {
    id: myCustomerNo.slice(2),
    myCustomerNo,
    companyId,
    words: '',
    keyType: '0-0',
    isRealNumber: 2,
    createTime: now,
    entryTime: now,
    updateTime: now,
    entrustDate: now,
    createId: employeeId,
    entryId: employeeId,
    updateId: employeeId,
    topEmployeeId: employeeId,
    ascriptionManJson: JSON.stringify([{ employeeId, index: 0 }]),
    callNum: 0,
    callSuccessNum: 0,
    callSuccessRate: 0,
    totalCallTime: 0,
    mcRecords: [],
    ...about,
  };
  customers(firm).unshift(made);
  return made;
}
