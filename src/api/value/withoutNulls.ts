type Content = Record<string, unknown>;

/**
 * What came from outside, with null read as missing at any depth: a field that is null is absent, and lists of records
 * have no empty rows. A list of plain values keeps its places.
 */
export function withoutNulls(content: unknown): unknown {
  if (typeof content !== 'object' || content === null) return content;
  if (Array.isArray(content)) {
    const hasGaps = content.includes(null) && content.every((item) => typeof item === 'object');
    return (hasGaps ? content.filter((item) => item !== null) : content).map(withoutNulls);
  }
  // Written for speed, as responses can be large: records with deleted fields are slow to read, and a list of entries
  // would cost time too.
  const record: Content = {};
  for (const key in content) {
    const value = (content as Content)[key];
    if (value !== null) record[key] = withoutNulls(value);
  }
  return record;
}
