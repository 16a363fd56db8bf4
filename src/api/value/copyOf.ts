/** A deep copy of plain data, as far as JSON can hold it. */
export const copyOf = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value)) as Value;
