const prefixes = '3\\d|4[5-9]|5[0-35-9]|6[567]|7[0-8]|8\\d|9[0-35-9]';
const mobileNumber = new RegExp(`^1(?:${prefixes})\\d{8}$`);

/** A number of the mainland's mobile carriers. */
export const isMobileNumber = (phone: string) => mobileNumber.test(phone);

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Pasted and filled-in numbers come with spaces and the country's code. */
export const toMobileNumber = (text: string) => digitsOf(text).replace(/^(?:00)?86(?=1\d{10}$)/, '');
