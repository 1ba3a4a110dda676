let codes: Map<string, number> | null = null;

export function decodeGBK(bytes: Uint8Array): string {
  return new TextDecoder('gbk').decode(bytes);
}

/** Characters that the code page lacks become "?". */
export function encodeGBK(text: string): Uint8Array {
  const bytes: number[] = [];
  for (const character of text) {
    const code = character < '\x80' ? character.charCodeAt(0) : (allCodes().get(character) ?? 0x3f);
    if (code > 255) bytes.push(code >> 8);
    bytes.push(code & 255);
  }
  return Uint8Array.from(bytes);
}

/** Browsers only read this code page: all of it is read once to learn how it is written. */
function allCodes(): Map<string, number> {
  if (codes) return codes;
  codes = new Map();
  for (let high = 0x81; high < 0xff; high++)
    for (let low = 0x40; low < 0xff; low++) {
      const character = decodeGBK(Uint8Array.of(high, low));
      if (low !== 0x7f && character.length === 1 && character !== '\ufffd') codes.set(character, (high << 8) | low);
    }
  return codes;
}
