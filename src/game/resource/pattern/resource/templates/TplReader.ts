const decoder = new TextDecoder();

const viewOf = ({ buffer, byteLength, byteOffset }: Uint8Array): DataView =>
  new DataView(buffer, byteOffset, byteLength);

/** Reads the unpacked template file from any place in it. Reading past the end throws. */
export class TplReader {
  position = 0;
  private _view: DataView;

  constructor(private _bytes: Uint8Array) {
    this._view = viewOf(_bytes);
  }

  get bytes(): Uint8Array {
    return this._bytes;
  }

  /** Takes more behind what it has. */
  append(more: Uint8Array): void {
    const all = new Uint8Array(this._bytes.length + more.length);
    all.set(this._bytes);
    all.set(more, this._bytes.length);
    this._bytes = all;
    this._view = viewOf(all);
  }

  get isAtEnd(): boolean {
    return this.position === this.bytes.length;
  }

  /** Zigzag, then seven bits a byte. */
  varint(): number {
    let value = 0;
    let shift = 0;
    let byte: number;
    do {
      byte = this.uint8();
      value |= (byte & 127) << shift;
      shift += 7;
    } while (byte & 128);
    return (value >>> 1) ^ -(value & 1);
  }

  uint8(): number {
    return this._view.getUint8(this.position++);
  }

  int16(): number {
    return this._view.getInt16(this._pass(2), true);
  }

  float(): number {
    return this._view.getFloat32(this._pass(4), true);
  }

  /** UTF-8 after its length in 16 bits. */
  text(): string {
    return this.textOf(this._view.getUint16(this._pass(2), true));
  }

  textOf(length: number): string {
    const start = this.skip(length);
    return decoder.decode(this.bytes.subarray(start, this.position));
  }

  /** Answers where it was. */
  skip(length: number): number {
    if (length < 0 || this.position + length > this.bytes.length)
      throw new RangeError(`The template file ends within what begins at ${this.position}.`);
    return this._pass(length);
  }

  private _pass(length: number): number {
    const start = this.position;
    this.position = start + length;
    return start;
  }
}
