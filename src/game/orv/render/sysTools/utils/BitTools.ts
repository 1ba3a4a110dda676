/** Flags that the server packs into a number, up to 53 of them. */
export class BitTools {
  static getBit(num: number, index: number): 0 | 1 {
    return (Math.floor(unsigned(num) / 2 ** index) % 2) as 0 | 1;
  }

  static getBitBoolean(num: number, index: number): boolean {
    return BitTools.getBit(num, index) !== 0;
  }

  /** Whether both have a flag in common, among the first 32. */
  static isSet(num: number, target: number): boolean {
    return (num & target) !== 0;
  }

  /** Of the first 32. */
  static isIndexSet(num: number, index: number): boolean {
    return index < 32 && BitTools.getBitBoolean(num, index);
  }

  /** The other flags stay as they are. */
  static setBit(num: number, index: number, bit: 0 | 1): number {
    const changed = unsigned(num) + (bit - BitTools.getBit(num, index)) * 2 ** index;
    // Alone, the first 32 are a signed word, as the server sends them.
    return index < 32 && changed < 2 ** 32 ? changed | 0 : changed;
  }

  /** How many of the first 32 are set. */
  static getOneNum(num: number): number {
    let count = 0;
    for (let rest = num >>> 0; rest; rest >>>= 1) count += rest & 1;
    return count;
  }

  /** The place of the highest of the first 32 that is set, from 1; 0 for none. */
  static getCount(num: number): number {
    return 32 - Math.clz32(num);
  }
}

const unsigned = (num: number): number => (num < 0 ? num >>> 0 : num);
