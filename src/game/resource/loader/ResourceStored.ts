import type { ByteBuffer } from '#engine';

/** What start-up has loaded for everyone. */
export class ResourceStored {
  /** Settings of maps, by name. */
  static mapCfg: ReadonlyMap<string, ByteBuffer> = new Map();
  /** In capitals. */
  static bannedWords: readonly string[] = [];
}
