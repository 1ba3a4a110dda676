/** Any object as indented text, for logs; `filterFields` picks some of its fields. */
export function objectToString(obj: object | null | undefined, filterFields: readonly string[] = []): string {
  if (!obj) return 'null';
  const entries = Object.entries(obj);
  const shown = filterFields.length ? Object.fromEntries(entries.filter(([name]) => filterFields.includes(name))) : obj;
  try {
    return JSON.stringify(shown, null, 2);
  } catch {
    const lines = Object.entries(shown).map(([name, value]) => `  "${name}": ${formatValue(value, 1, [obj])}`);
    return ['{', ...lines, '}'].join('\n');
  }
}

/** What JSON can't hold. `above` are the objects that it stands in. */
export function formatValue(value: unknown, depth = 0, above: readonly unknown[] = []): string {
  if (typeof value === 'string') return `"${value}"`;
  if (typeof value !== 'object' || value === null) return String(value);
  if (above.includes(value)) return '"..."';
  const inside = [...above, value];
  const indent = '  '.repeat(depth + 1);
  const end = '  '.repeat(depth);
  if (Array.isArray(value))
    return `[${value.map((item) => indent + formatValue(item, depth + 1, inside)).join(',')}${end}]`;
  if (Object.getPrototypeOf(value) !== Object.prototype) return `"${value.constructor?.name}"`;
  const fields = Object.entries(value).map(
    ([name, item]) => `${indent}"${name}": ${formatValue(item, depth + 1, inside)}`,
  );
  return `{${fields.join(',')}${end}}`;
}
