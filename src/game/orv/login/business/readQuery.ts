/** The parameters between the first and the second "?" of an address; null without any. Signatures keep their "+". */
export function readQuery(address: string): Record<string, string> | null {
  const query = address.split('?')[1];
  if (query === undefined) return null;
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const at = pair.indexOf('=');
      return at < 0 ? [decode(pair), ''] : [decode(pair.slice(0, at)), decode(pair.slice(at + 1))];
    }),
  );
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
