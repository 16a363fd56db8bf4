/** The codes of a new house whose names its cards show. */
export const translateKeys = ['sellStatus', 'areaCode', 'businessCode', 'decorateType'];
