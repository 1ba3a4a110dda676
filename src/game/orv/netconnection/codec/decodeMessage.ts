/*
 * Turns wire bytes into plain records, led by the fields of a MessageType. One WireReader is
 * shared by all levels: each level gets the position where it ends and reads up to there, and
 * nested messages come back to readMessage one level deeper. Fields that are unknown or have an
 * unexpected wire type are skipped, so their defaults stay.
 */
import type { Message, MessageField, MessageType } from './MessageType';
import { WireReader } from './WireReader';

/** Far above what the schemas nest: damaged bytes must not exhaust the stack. */
const deepest = 64;

/** A plain record with every field; throws when the bytes are no such message. */
export function decodeMessage(type: MessageType, bytes: Uint8Array): Message {
  return readMessage(type, new WireReader(bytes), bytes.length, 0);
}

function readMessage(type: MessageType, reader: WireReader, end: number, depth: number): Message {
  if (depth > deepest) throw new RangeError(`Messages nested too deep at ${reader.position}`);
  const message = type.create();
  const { byId } = type;
  while (reader.position < end) {
    const tag = reader.int32();
    const wireType = tag & 7;
    // The low three bits are the wire type, the rest the id: 8 is field 1 as a varint. The
    // unsigned shift matters because the tag is read as a signed number.
    const field = byId[tag >>> 3];
    if (field === undefined) reader.skip(wireType, end);
    else if (field.keys) {
      if (wireType === 2) readEntry(field, field.keys, message[field.name] as Message, reader, end, depth);
      else reader.skip(wireType, end);
    } else if (field.isList) readItems(field, message[field.name] as unknown[], wireType, reader, end, depth);
    else if (field.wireType === wireType) message[field.name] = readValue(field, reader, end, depth);
    else reader.skip(wireType, end);
  }
  // Numbers are read without a look at the end, so the last one may have run past it.
  if (reader.position > end) throw new RangeError(`A message ends at ${end}, its last field at ${reader.position}`);
  // Nested messages are complete by now: theirs ran first.
  type.decoded?.(message);
  return message;
}

/** One value, or many in a row. */
function readItems(
  field: MessageField,
  items: unknown[],
  wireType: number,
  reader: WireReader,
  end: number,
  depth: number,
): void {
  if (field.wireType === wireType) items.push(readValue(field, reader, end, depth));
  else if (wireType === 2) {
    // Numbers packed behind one length: for field 8, the bytes 66, 2, 1, 5 add 1 and 5.
    const last = reader.end(end);
    while (reader.position < last) items.push(readValue(field, reader, last, depth));
  } else reader.skip(wireType, end);
}

function readEntry(
  field: MessageField,
  keys: MessageField,
  map: Message,
  reader: WireReader,
  end: number,
  depth: number,
): void {
  // An entry is a small message with the key as field 1 and the value as field 2. Either may be
  // absent, hence the defaults.
  const last = reader.end(end);
  let key: unknown = keys.kind === 'string' ? '' : 0;
  let value: unknown = field.message ? field.message.create() : field.kind === 'string' ? '' : 0;
  while (reader.position < last) {
    const tag = reader.int32();
    if (tag === (8 | keys.wireType)) key = readValue(keys, reader, last, depth);
    else if (tag === (16 | field.wireType)) value = readValue(field, reader, last, depth);
    else reader.skip(tag & 7, last);
  }
  // Assigning to this key would change the record's prototype instead of adding an entry. Of equal
  // keys the last one wins.
  if (key !== '__proto__') map[String(key)] = value;
}

function readValue({ kind, message }: MessageField, reader: WireReader, end: number, depth: number): unknown {
  switch (kind) {
    case 'int32':
    case 'enum':
      return reader.int32();
    case 'int64':
      return reader.int64(true);
    case 'message':
      // The length is read before the content, and the part must end within its parent.
      return readMessage(message!, reader, reader.end(end), depth + 1);
    case 'string':
      return reader.text(end);
    case 'uint32':
      // 4294967295 arrives as -1; the shift makes it unsigned again.
      return reader.int32() >>> 0;
    case 'uint64':
      return reader.int64(false);
    case 'bool':
      return reader.int64(false) !== 0;
    case 'bytes':
      return reader.blob(end);
    case 'float':
      return reader.float();
    case 'double':
      return reader.double();
    default:
      throw new TypeError(`Nobody reads a ${kind}`);
  }
}
