const decoder = new TextDecoder('utf-8', { ignoreBOM: true });
const codes: number[] = new Array(128).fill(0);
const { fromCharCode } = String;

/** UTF-8. Names and short sentences are read by hand: a call of the decoder takes longer than they do. */
export function readText(bytes: Uint8Array, start: number, end: number): string {
  const length = end - start;
  if (length > codes.length || (length > 32 && bytes[start] < 128)) return decoder.decode(bytes.subarray(start, end));
  let count = 0;
  for (let i = start; i < end; i++) {
    const byte = bytes[i];
    if (byte < 128) {
      codes[count++] = byte;
      continue;
    }
    // Chinese: three bytes, of which none is half a pair or written too long.
    const second = bytes[++i] ^ 128;
    const third = bytes[++i] ^ 128;
    if (byte <= 0xe0 || byte >= 0xf0 || byte === 0xed || (second | third) > 63 || i >= end)
      return decoder.decode(bytes.subarray(start, end));
    codes[count++] = ((byte & 15) << 12) | (second << 6) | third;
  }
  return join(count);
}

/** By fours: fewer pieces to put together. */
function join(count: number): string {
  if (count < 4) return joinFew(0, count);
  let text = fromCharCode(codes[0], codes[1], codes[2], codes[3]);
  let i = 4;
  for (; i + 4 <= count; i += 4) text += fromCharCode(codes[i], codes[i + 1], codes[i + 2], codes[i + 3]);
  return i < count ? text + joinFew(i, count) : text;
}

function joinFew(start: number, end: number): string {
  if (end - start === 3) return fromCharCode(codes[start], codes[start + 1], codes[start + 2]);
  if (end - start === 2) return fromCharCode(codes[start], codes[start + 1]);
  return end > start ? fromCharCode(codes[start]) : '';
}
