import { ByteBuffer } from '#engine';

/** The settings of maps, by name: each is packed by itself. */
export function readMapConfig(file: ArrayBuffer): Map<string, ByteBuffer> {
  const data = open(file);
  const maps = new Map<string, ByteBuffer>();
  while (data.bytesLeft) {
    const name = data.readText(data.readInt8());
    const content = new ByteBuffer(data.readBytes(data.readInt32()));
    content.littleEndian = true;
    content.inflate();
    maps.set(name, content);
  }
  return maps;
}

/** The words that names and chat may not hold, in capitals. */
export function readWords(file: ArrayBuffer): string[] {
  const data = open(file);
  data.inflate();
  data.readPrefixedText();
  const words = data.readText(data.readInt32()).split('\r\n');
  return words.filter(Boolean).map((word) => word.toUpperCase());
}

function open(file: ArrayBuffer): ByteBuffer {
  const data = new ByteBuffer(new Uint8Array(file));
  data.littleEndian = true;
  return data;
}
