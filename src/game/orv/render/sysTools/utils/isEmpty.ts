/** Whether a value says "none": 0, "", "0", "0_0", no entries, or only such entries. */
export function isEmpty(value: unknown): boolean {
  if (typeof value === 'number') return value === 0;
  if (value === true) return false;
  if (!value) return true;
  if (typeof value === 'string') return value.split('_').every((part) => Number(part) === 0);
  if (Array.isArray(value)) return value.every(isEmptyEntry);
  if (value instanceof Map || value instanceof Set) return value.size === 0;
  if (typeof value === 'object') return Object.keys(value).length === 0;
  return false;
}

const isEmptyEntry = (entry: unknown): boolean =>
  !entry || ((typeof entry === 'string' || Array.isArray(entry)) && Number(entry) === 0);
