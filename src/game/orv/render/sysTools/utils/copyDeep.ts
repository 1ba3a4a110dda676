/** An independent copy with everything in it. Objects keep their class; functions are shared. */
export function deepClone<T>(value: T, copies = new Map<unknown, unknown>()): T {
  if (typeof value !== 'object' || value === null) return value;
  const known = copies.get(value);
  if (known) return known as T;
  const keep = <C>(copy: C): C => {
    copies.set(value, copy);
    return copy;
  };
  if (value instanceof Date) return keep(new Date(value)) as T;
  if (ArrayBuffer.isView(value) || value instanceof ArrayBuffer) return keep(structuredClone(value));
  if (value instanceof Map) {
    const map = keep(new Map());
    for (const [key, item] of value) map.set(deepClone(key, copies), deepClone(item, copies));
    return map as T;
  }
  if (value instanceof Set) {
    const set = keep(new Set());
    for (const item of value) set.add(deepClone(item, copies));
    return set as T;
  }
  const copy = keep(Array.isArray(value) ? [] : Object.create(Object.getPrototypeOf(value)));
  for (const key of Object.keys(value)) copy[key] = deepClone(value[key as keyof T], copies);
  return copy;
}

/** Whether both hold the same: equal values, lists of equal entries, or the same fields with equal values. */
export function isAllSameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => key in b && isAllSameValue(a[key as keyof typeof a], b[key as keyof typeof b]))
  );
}
