import type { ByteBuffer } from '#engine';

/** Reads the template file. */
export declare class TplParser {
  static getIns(): TplParser;
  parse(buffer: ByteBuffer): void;
  getGpV(id: number): number;
  getGpS(id: number): string;
  /** Sets `szName` to a random name that fits `sex`. */
  getRandomRoleName(role: { sex: number; szName?: string }): void;
}
