/** Ids of 64 bits as texts that serve as keys: their eight bytes in decimal, each after a "_". */
export class Int64Util {
  static readonly INT64_ZERO = '_0_0_0_0_0_0_0_0';

  static getInt64Key(bytes: Uint8Array): string {
    return `_${bytes.join('_')}`;
  }

  static getInt64Byte(key: string): Uint8Array {
    return Uint8Array.from(key.slice(1).split('_'), Number);
  }
}
