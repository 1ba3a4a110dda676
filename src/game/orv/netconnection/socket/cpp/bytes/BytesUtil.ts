import { ByteBuffer } from '#engine';
import { Framework } from '#src/kelto/framework/Framework';
import { Logger } from '#src/kelto/tools/log/Logger';
import { BytesType } from './BytesType';
import { decodeGBK, encodeGBK } from './gbk';
import { Int64Util } from './Int64Util';
import { SocketUtil } from './SocketUtil';

/** Reads and writes one field of a record that is laid out field after field. */
export class BytesUtil {
  /** Another kind of server, which puts lengths before texts and bytes. */
  static isGOServer = false;

  /** Undefined when the buffer ends before the field does. `_key` names it for the reader. */
  static read(_key: string, bytes: ByteBuffer, type: string, length = 0): unknown {
    try {
      return readField(bytes, type, length);
    } catch {
      if (Framework.getMe().isDebug) Logger.getMe().fatal('wrong command length!!!!!!!!!!!!!!!!');
      return undefined;
    }
  }

  static write(_key: string, bytes: ByteBuffer, type: string, length: number, value: unknown): void {
    switch (type) {
      case BytesType.BOOL:
        bytes.writeInt8(value ? 1 : 0);
        break;
      case BytesType.BYTE:
      case BytesType.UBYTE:
        bytes.writeInt8(value as number);
        break;
      case BytesType.SHORT:
        SocketUtil.writeShort(bytes, value as number);
        break;
      case BytesType.INT:
        SocketUtil.writeInt(bytes, value as number);
        break;
      case BytesType.UINT:
        SocketUtil.writeUInt(bytes, value as number);
        break;
      case BytesType.INT64:
        bytes.writeBytes(Int64Util.getInt64Byte(value as string));
        break;
      case BytesType.INT64_NUMBER:
        SocketUtil.writeInt64(bytes, value as number);
        break;
      case BytesType.CHAR:
        writeChars(bytes, length, value as string);
        break;
      case BytesType.BYTES:
        if (!(value instanceof ByteBuffer)) break;
        if (BytesUtil.isGOServer) SocketUtil.writeInt(bytes, value.length);
        bytes.writeBytes(value.bytes);
    }
  }

  /** A record inside another, read by the caller's function. */
  static readVO<T>(_key: string, bytes: ByteBuffer, func: ((bytes: ByteBuffer) => T) | null): T | undefined {
    return func?.(bytes);
  }

  static writeVO<T>(_key: string, bytes: ByteBuffer, func: ((value: T) => ByteBuffer) | null, value: T | null): void {
    if (func && value) bytes.writeBytes(func(value).bytes);
  }
}

function readField(bytes: ByteBuffer, type: string, length: number): unknown {
  switch (type) {
    case BytesType.BOOL:
      return bytes.readInt8() !== 0;
    case BytesType.BYTE:
      return bytes.readInt8();
    case BytesType.UBYTE:
      return bytes.readUint8();
    case BytesType.SHORT:
      return SocketUtil.readShort(bytes);
    case BytesType.INT:
      return SocketUtil.readInt(bytes);
    case BytesType.UINT:
      return SocketUtil.readUInt(bytes);
    case BytesType.INT64:
      return Int64Util.getInt64Key(bytes.readBytes(BytesType.INT64_LENGTH));
    case BytesType.INT64_NUMBER:
      return SocketUtil.readInt64(bytes);
    case BytesType.CHAR: {
      const text = bytes.readBytes(BytesUtil.isGOServer ? SocketUtil.readInt(bytes) : length);
      const end = text.indexOf(0);
      return decodeGBK(end < 0 ? text : text.subarray(0, end));
    }
    case BytesType.BYTES:
      return new ByteBuffer(bytes.readBytes(BytesUtil.isGOServer ? SocketUtil.readInt(bytes) : length));
    default:
      return undefined;
  }
}

/** Filled up with zeros; what doesn't fit is cut off, or it would run into the next field. */
function writeChars(bytes: ByteBuffer, length: number, text: string): void {
  const characters = encodeGBK(text);
  if (BytesUtil.isGOServer) {
    bytes.writeBytes(characters);
    bytes.writeInt8(0);
    return;
  }
  const field = new Uint8Array(length);
  field.set(characters.subarray(0, length));
  bytes.writeBytes(field);
}
