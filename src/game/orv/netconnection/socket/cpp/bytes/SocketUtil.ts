import type { ByteBuffer } from '#engine';

/** Integers as the game's servers write them: the smallest byte first. */
export class SocketUtil {
  static readShort(bytes: ByteBuffer): number {
    return inOrder(bytes).readInt16();
  }

  static readInt(bytes: ByteBuffer): number {
    return inOrder(bytes).readInt32();
  }

  static readUInt(bytes: ByteBuffer): number {
    return inOrder(bytes).readUint32();
  }

  /** Exact up to 2^53. */
  static readInt64(bytes: ByteBuffer): number {
    const low = SocketUtil.readUInt(bytes);
    return low + SocketUtil.readInt(bytes) * 2 ** 32;
  }

  static writeShort(bytes: ByteBuffer, value: number): void {
    inOrder(bytes).writeInt16(value);
  }

  static writeInt(bytes: ByteBuffer, value: number): void {
    inOrder(bytes).writeInt32(value);
  }

  static writeUInt(bytes: ByteBuffer, value: number): void {
    inOrder(bytes).writeInt32(value);
  }

  static writeInt64(bytes: ByteBuffer, value: number): void {
    SocketUtil.writeUInt(bytes, value);
    SocketUtil.writeInt(bytes, Math.floor(value / 2 ** 32));
  }
}

function inOrder(bytes: ByteBuffer): ByteBuffer {
  bytes.littleEndian = true;
  return bytes;
}
