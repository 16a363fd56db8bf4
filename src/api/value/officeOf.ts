interface Office {
  companyAlias?: string;
  departmentName?: string;
}

/** Where somebody works: the company and the department there. */
export const officeOf = (person?: Office, separator = '/'): string =>
  [person?.companyAlias, person?.departmentName].map((part) => part || '—').join(separator);
