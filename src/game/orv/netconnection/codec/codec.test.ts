/*
 * Checks the codec by round trips, and against protobufjs as a second opinion on the same schema.
 * Further tests cover schemas that refer to each other, fields that the reader doesn't know,
 * values that the writer refuses, and damaged bytes. The messages are found once and shared by the
 * tests, so decoding must leave nothing behind in them.
 */
import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import { decodeMessage } from './decodeMessage';
import { encodeMessage } from './encodeMessage';
import { Messages } from './Messages';

/**
 * Part holds itself, for nesting. The id 300 needs a tag of two bytes: 300 << 3 | 2 is 2402,
 * written as 226, 18.
 */
const schema = `syntax = "proto3"; package netData;
message Part { int64 id = 1; string name = 2; repeated Part parts = 3; }
message Whole {
  int32 small = 1; uint32 big = 2; int64 long = 3; uint64 huge = 4; bool yes = 5; string text = 6; bytes raw = 7;
  repeated int32 numbers = 8; repeated string texts = 9; Part part = 10; map<int32, int64> amounts = 11; double exact = 12; Kind kind = 13;
  repeated Part parts = 300;
}
enum Kind { none = 0; other = 1; }`;

const messages = new Messages();
messages.add([schema]);
const whole = messages.find('netData.Whole')!;
const part = messages.find('netData.Part')!;
/**
 * What decoding gives for fields that were not sent. Expected results are this record with the
 * body laid over it.
 */
const blank = {
  small: 0,
  big: 0,
  long: 0,
  huge: 0,
  yes: false,
  text: '',
  raw: new Uint8Array(),
  numbers: [],
  texts: [],
  part: null,
  amounts: {},
  exact: 0,
  kind: 0,
  parts: [],
};

/** By an independent codec. */
const reference = protobuf.parse(schema, new protobuf.Root(), { keepCase: true }).root.lookupType('netData.Whole');

// The 64-bit rows stand at the edges: 9007199254740991 is the last integer that comes back as a
// number, and from 9007199254740992 on digits come back. With -4294967296 the low half is zero.
test.each<Record<string, unknown>>([
  {},
  { small: -5, big: 4294967295, yes: true, kind: 1, exact: 0.1 },
  { long: -1, huge: 9007199254740991 },
  { long: '-9223372036854775808', huge: '18446744073709551615' },
  { long: '9007199254740993', huge: '9007199254740992' },
  { long: '-9007199254740993' },
  { long: -4294967296, huge: 4294967296 },
  { text: '玩家，é😀\ufeff', texts: ['', 'a', '很长的文字'.repeat(20)], raw: new Uint8Array([0, 255]) },
  { numbers: [0, 1, -1, 300], amounts: { 1: 5, '-2': '9007199254740993' } },
  {
    part: { id: 7, name: '', parts: [{ id: 8, name: 'x'.repeat(200), parts: [] }] },
    parts: [{ id: 0, name: '', parts: [] }],
  },
])('reads what it wrote, and so do others: %j', (body) => {
  const bytes = encodeMessage(whole, body);
  expect(decodeMessage(whole, bytes)).toEqual({ ...blank, ...body });
  // The reference reads our bytes here, and below builds the same message straight from the body.
  // Longs as text and bytes as arrays make the two comparable.
  const theirs = reference.toObject(reference.decode(bytes), { longs: String, defaults: true, bytes: Array });
  const ours = reference.toObject(reference.fromObject({ ...blank, ...body }), {
    longs: String,
    defaults: true,
    bytes: Array,
  });
  expect(theirs).toEqual(ours);
});

test('messages of several files know each other, in any order', () => {
  // The line breaks matter: in this form Messages sets a message aside until its name is asked for
  // or met in another schema.
  const fileOf = (name: string, field: string): string =>
    `syntax = "proto3";\npackage netData;\nmessage ${name} {\n${field}\n}\n`;
  const several = new Messages();
  // Letter names Gift before Gift is given, and Gift points back to it.
  several.add([fileOf('Letter', 'repeated Gift gifts = 1;'), fileOf('Gift', 'Letter card = 1;\nint32 count = 2;')]);
  const letter = several.find('netData.Letter')!;
  const body = { gifts: [{ card: { gifts: [] }, count: 3 }] };
  expect(decodeMessage(letter, encodeMessage(letter, body))).toEqual(body);
  expect(several.find('netData.Other')).toBeNull();
});

test('a message keeps no array of another', () => {
  const first = decodeMessage(whole, new Uint8Array());
  // If the defaults shared one array, this 1 would turn up in the next message.
  (first.numbers as number[]).push(1);
  expect(decodeMessage(whole, new Uint8Array())).toEqual(blank);
});

test('unknown fields are passed over', () => {
  // Read as a Part, small lands in id, since both are varints of field 1. The number in big
  // doesn't fit the text of field 2 and is skipped; the others have ids that Part lacks.
  const newer = encodeMessage(whole, { small: 1, text: 'new', exact: 2, part: { id: 3 }, numbers: [1], big: 5 });
  expect(decodeMessage(part, newer)).toMatchObject({ id: 1, name: '' });
});

test.each<[string, object, string]>([
  ['a text for a number', { small: '5' }, 'small: integer of 32 bits expected'],
  ['a number for a text', { text: 0 }, 'text: string expected'],
  ['a text for bytes', { raw: 'abc' }, 'raw: buffer expected'],
  ['a fraction deep inside', { parts: [{}, { parts: [{ id: 0.5 }] }] }, 'parts[1].parts[0].id: integer expected'],
  ['one value for a list', { numbers: 5 }, 'numbers: array expected'],
  ['no item', { texts: [null] }, 'texts[0]: string expected'],
])('refuses %s', (_, body, message) => {
  expect(() => encodeMessage(whole, body)).toThrow(message);
});

test('refuses bytes that are cut or nested without end', () => {
  const bytes = encodeMessage(whole, { text: 'abcdef', parts: [{ id: 300, name: 'abc' }] });
  // Tries each length from 0 up to one byte less than the whole.
  const broken = [...bytes.keys()].filter((length) => {
    try {
      decodeMessage(whole, bytes.slice(0, length));
      return false;
    } catch {
      return true;
    }
  });
  // It ends well only before the first field, and between the two.
  expect(broken.length).toBe(bytes.length - 2);
  let nested = new Uint8Array();
  // 0x1a is the tag of parts in Part (3 << 3 | 2). Each round wraps what is there in one more
  // level.
  for (let i = 0; i < 1000; i++) nested = new Uint8Array([0x1a, ...lengthOf(nested), ...nested]);
  expect(() => decodeMessage(part, nested)).toThrow('nested too deep');
});

function lengthOf({ length }: Uint8Array): number[] {
  // Two bytes reach up to 16383, and a thousand levels stay near 3000.
  return length < 128 ? [length] : [(length & 127) | 128, length >> 7];
}
