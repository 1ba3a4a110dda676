/*
 * Checks a plain record against a MessageType and writes it in the same pass. The fields of the
 * type lead, not those of the body, so properties that the type lacks are ignored. The name of
 * each value grows on the way down, as in "parts[1].parts[0].id", so that an error can say where
 * it is. A refusal throws before finish, so no half-written bytes get out.
 */
import type { Message, MessageField, MessageType } from './MessageType';
import { WireWriter } from './WireWriter';

/** Throws a text that names the first value that doesn't fit the message. What is left out keeps its default. */
export function encodeMessage(type: MessageType, body: object): Uint8Array {
  const writer = new WireWriter();
  writeMessage(type, body as Message, writer, '');
  return writer.finish();
}

function writeMessage(type: MessageType, body: Message, writer: WireWriter, path: string): void {
  for (const field of type.fields) {
    const value = body[field.name];
    if (value === undefined || value === null) continue;
    const name = path + field.name;
    // A single value that equals the default of its JavaScript type takes no bytes, but is still
    // checked: 0 in a text field throws.
    if (field.keys) writeMap(field, field.keys, value, writer, name);
    else if (field.isList) writeList(field, value, writer, name);
    else if (value !== defaults[typeof value]) {
      writer.tag(field.id, field.wireType);
      writeValue(field, value, writer, name);
    } else check(field, value, name);
  }
}

/** The reader puts them there itself. */
const defaults: Record<string, unknown> = { number: 0, string: '', boolean: false };

function writeList(field: MessageField, items: unknown, writer: WireWriter, name: string): void {
  if (!Array.isArray(items)) throw new TypeError(`${name}: array expected`);
  // The reader starts with an empty list anyway.
  if (!items.length) return;
  // Numbers, booleans and enums share one tag and one length: [1, 300] in field 8 becomes 66, 3,
  // 1, 172, 2.
  if (field.wireType !== 2) {
    writer.tag(field.id, 2);
    writer.part(() => {
      items.forEach((item, i) => {
        writeValue(field, item, writer, `${name}[${i}]`);
      });
    });
    return;
  }
  // Texts, bytes and messages carry a length of their own, so each gets its own tag. Empty ones
  // are written too, or later items would move up.
  items.forEach((item, i) => {
    writer.tag(field.id, 2);
    writeValue(field, item, writer, `${name}[${i}]`);
  });
}

function writeMap(field: MessageField, keys: MessageField, map: unknown, writer: WireWriter, name: string): void {
  if (typeof map !== 'object') throw new TypeError(`${name}: object expected`);
  for (const [key, value] of Object.entries(map as Message)) {
    // Each entry is a part with the key as field 1 and the value as field 2, both written even at
    // their defaults: { 1: 5 } in field 11 becomes 90, 4, 8, 1, 16, 5.
    writer.tag(field.id, 2);
    writer.part(() => {
      writer.tag(1, keys.wireType);
      // Object keys are always text. One that is no number becomes NaN, which the check refuses.
      writeValue(keys, keys.kind === 'string' ? key : Number(key), writer, `${name} key`);
      writer.tag(2, field.wireType);
      writeValue(field, value, writer, `${name}[${key}]`);
    });
  }
}

function writeValue(field: MessageField, value: unknown, writer: WireWriter, name: string): void {
  // The casts below rely on this check, so it has to come first.
  check(field, value, name);
  const { kind, message } = field;
  if (message) writer.part(() => writeMessage(message, value as Message, writer, `${name}.`));
  else if (kind === 'string') writer.text(value as string);
  else if (kind === 'bytes') writer.blob(value as Uint8Array);
  else if (kind === 'bool') writer.uint32(value ? 1 : 0);
  else if (kind === 'float') writer.float(value as number);
  else if (kind === 'double') writer.double(value as number);
  else if (kind === 'uint32') writer.uint32(value as number);
  else writer.integer(value as number | string);
}

function check({ kind }: MessageField, value: unknown, name: string): void {
  const expected = expectation(kind, value);
  if (expected) throw new TypeError(`${name}: ${expected} expected`);
}

/** What should stand there instead; null when the value fits. */
function expectation(kind: string, value: unknown): string | null {
  // Gives the word that completes the error text.
  switch (kind) {
    case 'message':
      return typeof value === 'object' && value !== null ? null : 'object';
    case 'string':
      return typeof value === 'string' ? null : 'string';
    case 'bytes':
      return value instanceof Uint8Array ? null : 'buffer';
    case 'bool':
      return typeof value === 'boolean' ? null : 'boolean';
    case 'float':
    case 'double':
      return typeof value === 'number' ? null : 'number';
    case 'int64':
    case 'uint64':
      // Ids come as digits when numbers can't hold them.
      return Number.isInteger(value) || (typeof value === 'string' && /^-?\d+$/.test(value)) ? null : 'integer';
    // Among others int32, uint32 and enum: one range serves both signs, so -5 and 4294967295 both
    // pass.
    default:
      return Number.isInteger(value) && Math.abs(value as number) < 2 ** 32 ? null : 'integer of 32 bits';
  }
}
