import { readText } from './readText';

export class WireReader {
  position = 0;
  private _goesOn = false;

  constructor(readonly bytes: Uint8Array) {}

  /** The low 32 bits, signed. */
  int32(): number {
    const { bytes } = this;
    let { position } = this;
    let byte = bytes[position++];
    if (byte < 128) {
      this.position = position;
      return byte;
    }
    let value = byte & 127;
    for (let shift = 7; shift < 70; shift += 7) {
      byte = bytes[position++];
      if (shift < 32) value |= (byte & 127) << shift;
      // Past the end there is no byte, and this is false.
      if (byte < 128) {
        this.position = position;
        return value;
      }
    }
    throw new RangeError(`No number at ${this.position}`);
  }

  /** A number when it is exact, else its digits. */
  int64(isSigned: boolean): number | string {
    const start = this.position;
    const low = this._bits28();
    if (!this._goesOn) return low;
    const middle = this._bits28();
    if (!this._goesOn && middle < 2 ** 25) return low + middle * 2 ** 28;
    const high = this._goesOn ? this._bits28() : 0;
    if (this._goesOn) throw new RangeError(`No number at ${start}`);
    return joinInt64(low | (middle << 28), (middle >>> 4) | (high << 24), isSigned);
  }

  float(): number {
    return this._view(4).getFloat32(0, true);
  }

  double(): number {
    return this._view(8).getFloat64(0, true);
  }

  /** Where the part that starts here ends, after its length. */
  end(limit: number): number {
    const length = this.int32();
    const end = this.position + length;
    if (length < 0 || end > limit) throw new RangeError(`${length} bytes at ${this.position} leave their message`);
    return end;
  }

  text(limit: number): string {
    const end = this.end(limit);
    const start = this.position;
    this.position = end;
    return readText(this.bytes, start, end);
  }

  /** A copy. */
  blob(limit: number): Uint8Array {
    const end = this.end(limit);
    const blob = this.bytes.slice(this.position, end);
    this.position = end;
    return blob;
  }

  /** Passes over a value of a field that nobody knows. */
  skip(wireType: number, limit: number): void {
    if (wireType === 0) this.int64(true);
    else if (wireType === 1) this._move(8);
    else if (wireType === 2) this.position = this.end(limit);
    else if (wireType === 5) this._move(4);
    else throw new RangeError(`No field at ${this.position}`);
  }

  /** The next four bytes of a number, or fewer when it ends before. */
  private _bits28(): number {
    const { bytes } = this;
    let value = 0;
    for (let shift = 0; shift < 28; shift += 7) {
      const byte = bytes[this.position++];
      value |= (byte & 127) << shift;
      if (byte < 128) {
        this._goesOn = false;
        return value;
      }
    }
    this._goesOn = true;
    return value;
  }

  private _view(count: number): DataView {
    const { buffer, byteOffset } = this.bytes;
    return new DataView(buffer, byteOffset + this._move(count), count);
  }

  private _move(count: number): number {
    const at = this.position;
    if (at + count > this.bytes.length) throw new RangeError(`Nothing left at ${at}`);
    this.position = at + count;
    return at;
  }
}

function joinInt64(low: number, high: number, isSigned: boolean): number | string {
  const value = (isSigned ? high : high >>> 0) * 2 ** 32 + (low >>> 0);
  if (Number.isSafeInteger(value)) return value;
  if (value < 0) return `-${digits(-low, low === 0 ? -high : ~high)}`;
  return digits(low, high);
}

/** Of a number without sign, in two parts that numbers can hold. */
function digits(low: number, high: number): string {
  const upper = high >>> 0;
  const rest = (upper % 1e6) * 2 ** 32 + (low >>> 0);
  return String(Math.floor(upper / 1e6) * 2 ** 32 + Math.floor(rest / 1e6)) + String(rest % 1e6).padStart(6, '0');
}
