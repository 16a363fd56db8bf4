/**
 * Names the four coded fields of a new house to be translated.
 */
export const translateKeys = ['sellStatus', 'areaCode', 'businessCode', 'decorateType'];
