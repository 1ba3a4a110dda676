/**
 * Collects protobuf's wire form in one buffer that grows on demand. Each write first reserves
 * room, then moves the length on. Nested parts are written before their length is known and
 * shifted afterwards.
 */
const encoder = new TextEncoder();

/** Writes the wire form of messages. */
export class WireWriter {
  private _bytes = new Uint8Array(256);
  private _length = 0;

  /** All that was written, as a copy. */
  finish(): Uint8Array {
    return this._bytes.slice(0, this._length);
  }

  tag(id: number, wireType: number): void {
    this.uint32((id << 3) | wireType);
  }

  /**
   * Seven bits a byte, lowest first, with the high bit set on all but the last: 300 becomes 172,
   * 2. Five bytes hold any 32 bits.
   */
  uint32(value: number): void {
    this._reserve(5);
    let rest = value >>> 0;
    for (; rest > 127; rest >>>= 7) this._bytes[this._length++] = (rest & 127) | 128;
    this._bytes[this._length++] = rest;
  }

  /** An integer of up to 64 bits, as a number or its digits. Negative ones take ten bytes. */
  integer(value: number | string): void {
    if (typeof value === 'number' && value >= 0 && value < 2 ** 32) {
      this.uint32(value);
      return;
    }
    this._reserve(10);
    // Negative values wrap to 64 bits, so -1 becomes nine times 255, then 1.
    let rest = BigInt.asUintN(64, BigInt(value));
    for (; rest > 127n; rest >>= 7n) this._bytes[this._length++] = Number(rest & 127n) | 128;
    this._bytes[this._length++] = Number(rest);
  }

  float(value: number): void {
    this._raw(new Uint8Array(new Float32Array([value]).buffer));
  }

  double(value: number): void {
    this._raw(new Uint8Array(new Float64Array([value]).buffer));
  }

  text(text: string): void {
    this.blob(encoder.encode(text));
  }

  blob(bytes: Uint8Array): void {
    this.uint32(bytes.length);
    this._raw(bytes);
  }

  /** Puts the length of what `write` writes before it. */
  part(write: () => void): void {
    const start = this._length;
    write();
    const length = this._length - start;
    // Written behind the content just to learn its width and reserve the room. With 200 bytes at
    // 10 the length takes two, the content moves to 12, and the length is written again at 10.
    this.uint32(length);
    const width = this._length - start - length;
    this._bytes.copyWithin(start + width, start, start + length);
    this._length = start;
    this.uint32(length);
    this._length += length;
  }

  private _raw(bytes: Uint8Array): void {
    this._reserve(bytes.length);
    this._bytes.set(bytes, this._length);
    this._length += bytes.length;
  }

  private _reserve(count: number): void {
    if (this._length + count <= this._bytes.length) return;
    // Twice what is needed, so that many small writes seldom copy. The old buffer is dropped:
    // nobody may hold it across a write.
    const bytes = new Uint8Array(2 * (this._length + count));
    bytes.set(this._bytes.subarray(0, this._length));
    this._bytes = bytes;
  }
}
