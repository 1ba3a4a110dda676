import { ByteBuffer } from '#engine';
import { BytesType } from './socket/cpp/bytes/BytesType';
import { BytesUtil } from './socket/cpp/bytes/BytesUtil';

/** One command on the wire: two bytes in front, its number, the length of its body, the body. */
interface Frame {
  /** "main.sub" */
  readonly cmd: string;
  /** Null when the length is 0. */
  readonly body: ByteBuffer | null;
}

/** The server asks so whether we are there, and wants the same back. */
export function heartbeat(): ByteBuffer {
  return new ByteBuffer(Uint8Array.of(0xff, 0xfe));
}

export function writeFrame(cmd: string, body: ByteBuffer): ByteBuffer {
  const frame = new ByteBuffer();
  const [main, sub] = cmd.split('.');
  frame.writeBytes(Uint8Array.of(0xfe, 0, Number(main), Number(sub)));
  BytesUtil.write('length', frame, BytesType.INT, BytesType.INT_LENGTH, body.length);
  frame.writeBytes(body.bytes);
  return frame;
}

/** Null when it is cut or its length can't be. */
export function readFrame(bytes: ByteBuffer): Frame | 'heartbeat' | null {
  if (bytes.length >= 2 && bytes.readUint8() === 0xff && bytes.readUint8() === 0xfe) return 'heartbeat';
  if (bytes.length < 8) return null;
  bytes.position = 2;
  const main = bytes.readUint8();
  const sub = bytes.readUint8();
  const length = BytesUtil.read('length', bytes, BytesType.INT) as number;
  if (length < 0 || length > bytes.bytesLeft) return null;
  return { cmd: `${main}.${sub}`, body: length > 0 ? new ByteBuffer(bytes.viewBytes(length)) : null };
}
