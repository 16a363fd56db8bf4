/** A copy to the depth of a record that JSON can hold. */
export const copyOf = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value)) as Value;
