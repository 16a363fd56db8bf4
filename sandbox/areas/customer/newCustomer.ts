/*
 * Builds the record of a customer and puts it in front of the firm's list, so the newest stands
 * first. One moment serves for all its dates and one employee for all its roles.
 */
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { type Customer, customers } from './customers';

/** What the record of a new customer starts with: it belongs to the employee, and nobody has called it yet. */
export function freshRecord(firm: Firm, { employeeId, companyId }: Employee) {
  const now = timeText();
  const myCustomerNo = firm.newId('KY');
  return {
    id: myCustomerNo.slice(2),
    myCustomerNo,
    companyId,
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
  };
}

export function newCustomer(firm: Firm, employee: Employee, about: Partial<Customer>): Customer {
  // What the caller passes is spread last and so wins over the defaults, even over the number and
  // the dates of the fresh record.
  const made: Customer = { words: '', keyType: '0-0', isRealNumber: 2, ...freshRecord(firm, employee), ...about };
  customers(firm).unshift(made);
  return made;
}
