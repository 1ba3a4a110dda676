import { ByteBuffer } from '#engine';
import { BytesType } from './socket/cpp/bytes/BytesType';
import { BytesUtil } from './socket/cpp/bytes/BytesUtil';

/** One command on the wire: two bytes in front, its number, the length of its body, the body. */
export interface Frame {
  /** "main.sub" */
  readonly cmd: string;
  /** Null when the length is 0. */
  readonly body: ByteBuffer | null;
}

/** The server asks so whether we are there, and wants the same back. */
export function heartbeat(): ByteBuffer {
  return new ByteBuffer(Uint8Array.of(0xff, 0xfe));
}

export function isHeartbeat({ bytes }: ByteBuffer): boolean {
  return bytes[0] === 0xff && bytes[1] === 0xfe;
}

export function writeFrame(cmd: string, body: ByteBuffer): ByteBuffer {
  const frame = new ByteBuffer();
  const [main, sub] = cmd.split('.');
  frame.writeInt8(0xfe);
  frame.writeInt8(0);
  BytesUtil.write('main', frame, BytesType.UBYTE, BytesType.UBYTE_LENGTH, Number(main));
  BytesUtil.write('sub', frame, BytesType.UBYTE, BytesType.UBYTE_LENGTH, Number(sub));
  BytesUtil.write('length', frame, BytesType.INT, BytesType.INT_LENGTH, body.length);
  BytesUtil.write('body', frame, BytesType.BYTES, body.length, body);
  return frame;
}

/** Null when it is cut or its length can't be. */
export function readFrame(bytes: ByteBuffer): Frame | null {
  BytesUtil.read('prefix', bytes, BytesType.SHORT);
  const main = BytesUtil.read('main', bytes, BytesType.UBYTE);
  const sub = BytesUtil.read('sub', bytes, BytesType.UBYTE);
  const length = BytesUtil.read('length', bytes, BytesType.INT) as number | undefined;
  if (length === undefined || length < 0 || length > bytes.bytesLeft) return null;
  const body = length > 0 ? (BytesUtil.read('body', bytes, BytesType.BYTES, length) as ByteBuffer) : null;
  return { cmd: `${main}.${sub}`, body };
}
