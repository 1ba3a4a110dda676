import { completeLists } from './completeLists';

/** What the scripts take for granted, and older browsers and containers lack. To be called before any of them is read. */
export function completeLanguage(scope: Record<string, unknown>): void {
  completeLists();
  scope.performance ??= { now: () => Date.now() };
  scope.TextEncoder ??= Utf8Encoder;
  scope.TextDecoder ??= Utf8Decoder;
  scope.structuredClone ??= clone;
  scope.queueMicrotask ??= (run: () => void) => void Promise.resolve().then(run);
}

/** Pairs, and halves without their other one. */
const HALVES = /[\ud800-\udbff][\udc00-\udfff]|[\ud800-\udfff]/g;

class Utf8Encoder {
  encode(text = ''): Uint8Array {
    // Escapes are the bytes, each as "%" and two digits.
    const escaped = encodeURIComponent(text.replace(HALVES, (found) => (found.length > 1 ? found : '\ufffd')));
    const bytes: number[] = [];
    for (let i = 0; i < escaped.length; i++) {
      if (escaped[i] !== '%') bytes.push(escaped.charCodeAt(i));
      else {
        bytes.push(Number.parseInt(escaped.slice(i + 1, i + 3), 16));
        i += 2;
      }
    }
    return new Uint8Array(bytes);
  }
}

/** Letters in one call: engines take no more arguments than this. */
const PART = 8192;

class Utf8Decoder {
  constructor(
    encoding = 'utf-8',
    private readonly _options: { readonly ignoreBOM?: boolean } = {},
  ) {
    if (!/^utf-?8$/i.test(encoding)) throw new RangeError(`${encoding} is not known here`);
  }

  decode(source?: ArrayBuffer | ArrayBufferView): string {
    if (!source) return '';
    const bytes = ArrayBuffer.isView(source)
      ? new Uint8Array(source.buffer, source.byteOffset, source.byteLength)
      : new Uint8Array(source);
    let text = '';
    let units: number[] = [];
    let i = 0;
    if (!this._options.ignoreBOM && bytes[0] === 0xef && bytes[1] === 0xbb && bytes[2] === 0xbf) i = 3;
    while (i < bytes.length) {
      const { code, length } = letterAt(bytes, i);
      i += length;
      if (code > 0xffff) units.push(0xd7c0 + (code >> 10), 0xdc00 + (code & 0x3ff));
      else units.push(code);
      if (units.length < PART) continue;
      text += String.fromCharCode(...units);
      units = [];
    }
    return text + String.fromCharCode(...units);
  }
}

const BROKEN = 0xfffd;
/** The least code that needs so many bytes. */
const LEAST = [0, 0, 0x80, 0x800, 0x10000];

function letterAt(bytes: Uint8Array, at: number): { code: number; length: number } {
  const first = bytes[at];
  if (first < 0x80) return { code: first, length: 1 };
  const length = first >= 0xf0 && first < 0xf5 ? 4 : first >= 0xe0 ? 3 : first >= 0xc2 ? 2 : 1;
  if (length === 1 || first >= 0xf5) return { code: BROKEN, length: 1 };
  let code = first & (0x7f >> length);
  for (let i = 1; i < length; i++) {
    const next = bytes[at + i];
    if ((next & 0xc0) !== 0x80) return { code: BROKEN, length: i };
    code = (code << 6) | (next & 0x3f);
  }
  const isLetter = code >= LEAST[length] && code < 0x110000 && (code < 0xd800 || code > 0xdfff);
  return { code: isLetter ? code : BROKEN, length };
}

/** Of data: what has a class of its own is taken as a plain object. */
function clone<T>(value: T, known = new Map<unknown, unknown>()): T {
  if (typeof value !== 'object' || value === null) return value;
  if (known.has(value)) return known.get(value) as T;
  const keep = <C>(copy: C): C => {
    known.set(value, copy);
    return copy;
  };
  if (value instanceof ArrayBuffer) return keep(value.slice(0)) as T;
  if (ArrayBuffer.isView(value)) {
    const { buffer, byteOffset, byteLength } = value;
    const Type = value.constructor as new (buffer: ArrayBufferLike) => object;
    return keep(new Type(buffer.slice(byteOffset, byteOffset + byteLength))) as T;
  }
  if (value instanceof Date) return keep(new Date(value)) as T;
  if (value instanceof Map) {
    const copy = keep(new Map());
    for (const [key, each] of value) copy.set(clone(key, known), clone(each, known));
    return copy as T;
  }
  if (value instanceof Set) {
    const copy = keep(new Set());
    for (const each of value) copy.add(clone(each, known));
    return copy as T;
  }
  const copy = keep((Array.isArray(value) ? [] : {}) as Record<string, unknown>);
  for (const [key, each] of Object.entries(value)) copy[key] = clone(each, known);
  return copy as T;
}
