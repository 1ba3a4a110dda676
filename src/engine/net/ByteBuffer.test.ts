import { zlibSync } from 'fflate';
import { expect, test } from 'vitest';
import { ByteBuffer } from './ByteBuffer';

test.each([
  [false, [0xff, 0x12, 0x34, 0x80, 0, 0, 1, 0x3f, 0x80, 0, 0, 0, 3, 0xe7, 0x89, 0x8c, 9]],
  [true, [0xff, 0x34, 0x12, 1, 0, 0, 0x80, 0, 0, 0x80, 0x3f, 3, 0, 0xe7, 0x89, 0x8c, 9]],
])('reads what it wrote, little end first: %s', (littleEndian, bytes) => {
  const buffer = new ByteBuffer();
  buffer.littleEndian = littleEndian;
  buffer.writeInt8(255);
  buffer.writeInt16(0x1234);
  buffer.writeInt32(0x80000001);
  buffer.writeFloat32(1);
  buffer.writePrefixedText('牌');
  buffer.writeBytes(new Uint8Array([9]));
  expect([...buffer.bytes]).toEqual(bytes);
  buffer.position = 0;
  const read = [
    buffer.readInt8(),
    buffer.readUint16(),
    buffer.readInt32(),
    buffer.readFloat32(),
    buffer.readPrefixedText(),
  ];
  expect(read).toEqual([-1, 0x1234, 0x80000001 - 2 ** 32, 1, '牌']);
  expect([...buffer.readBytes(buffer.bytesLeft)]).toEqual([9]);
});

test.each<[string, (buffer: ByteBuffer) => void]>([
  ['a number', (b) => b.readInt32()],
  ['a text', (b) => b.readText(4)],
  ['a text whose prefix lies', (b) => b.readPrefixedText()],
  ['bytes', (b) => b.readBytes(4)],
  ['a negative count', (b) => b.readBytes(-1)],
  ['a position', (b) => (b.position = 4)],
])('%s past the end throws', (_, read) => {
  // What lies behind the view belongs to others.
  const buffer = new ByteBuffer(new Uint8Array(8).fill(2).subarray(1, 4));
  expect(() => read(buffer)).toThrow(RangeError);
});

test('a shortened buffer shows nothing of the old bytes when it grows again', () => {
  const buffer = new ByteBuffer(new Uint8Array([1, 2, 3]));
  buffer.length = 1;
  buffer.length = 3;
  expect([...buffer.bytes]).toEqual([1, 0, 0]);
});

test('inflates in place', () => {
  const buffer = new ByteBuffer(zlibSync(new TextEncoder().encode('卡牌'.repeat(1000))));
  buffer.inflate();
  expect(buffer.readText(buffer.length)).toBe('卡牌'.repeat(1000));
});
