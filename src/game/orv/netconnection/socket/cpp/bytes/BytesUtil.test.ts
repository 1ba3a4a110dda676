import { expect, test } from 'vitest';
import { ByteBuffer } from '#engine';
import { BytesUtil } from './BytesUtil';

test.each<[type: string, length: number, value: unknown, bytes: number[], read?: unknown]>([
  ['bool', 1, true, [1]],
  ['byte', 1, -2, [254]],
  ['unsignedByte', 1, 254, [254]],
  ['short', 2, -2, [254, 255]],
  ['int', 4, 258, [2, 1, 0, 0]],
  ['uint', 4, 4294967295, [255, 255, 255, 255]],
  ['int64', 8, '_1_0_0_0_0_0_0_255', [1, 0, 0, 0, 0, 0, 0, 255]],
  ['int64_number', 8, -4294967298, [254, 255, 255, 255, 254, 255, 255, 255]],
  ['char', 6, '牌a', [197, 198, 97, 0, 0, 0]],
  ['char', 2, 'abc', [97, 98], 'ab'],
  ['bytes', 2, new ByteBuffer(Uint8Array.of(7, 8)), [7, 8]],
  ['bytes', 0, 'no buffer', [], new ByteBuffer()],
  ['elongate_bytes', 5, 'abc', [], undefined],
])('a field of type %s, %i long: %j', (type, length, value, bytes, read = value) => {
  const buffer = new ByteBuffer();
  BytesUtil.write('field', buffer, type, length, value);
  expect([...buffer.bytes]).toEqual(bytes);
  buffer.position = 0;
  const found = BytesUtil.read('field', buffer, type, length);
  if (read instanceof ByteBuffer) expect((found as ByteBuffer).bytes).toEqual(read.bytes);
  else expect(found).toEqual(type === 'elongate_bytes' ? undefined : read);
  expect(buffer.position).toBe(bytes.length);
});

test('a field that runs past the end has no value', () => {
  expect(BytesUtil.read('length', new ByteBuffer(new Uint8Array(3)), 'int')).toBeUndefined();
});
