/** The fields of a new house whose codes are translated into names for its card. */
export const translateKeys = ['sellStatus', 'areaCode', 'businessCode', 'decorateType'];
