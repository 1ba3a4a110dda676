import type { ByteBuffer } from '#engine';
import { parseXML } from '#engine';
import { single } from '#src/kelto/framework/single';
import { Logger } from '#src/kelto/tools/log/Logger';
import { GamePlayTpl } from './GamePlayTpl';
import { PlayerNameTpl } from './PlayerNameTpl';
import { TplReader } from './TplReader';
import { TplRows } from './TplRows';
import { TplStore } from './TplStore';

const POOL = 'mydb_sharedStr_internaltbl';
const EDITION = 'edition';

/** Reads the template file. */
export class TplParser {
  static getMe(): TplParser {
    return single(TplParser);
  }
  static getIns(): TplParser {
    return TplParser.getMe();
  }

  /**
   * Finds where the tables lie. Their rows are read when they are asked for. The file that is open stays as it is. `unpacked` is what it
   * holds, if somebody knows that already.
   */
  parse(buffer: ByteBuffer, unpacked: Uint8Array | null = null): void {
    const start = performance.now();
    const store = TplStore.getMe();
    const file = buffer.bytes.buffer;
    if (store.file === file) return;
    if (!unpacked) buffer.inflate();
    store.open(new TplReader(unpacked ?? buffer.bytes));
    const { edition, tables } = readTables(store, 0);
    for (const [name, table] of tables) store.tables.set(name, table);
    store.edition = edition;
    store.file = file;
    if (store.classes.size) logParsing(store, performance.now() - start);
  }

  /**
   * The late file: further tables, and further columns of those that are there. One of another build than the first is left alone: its
   * rows are others.
   */
  parseLate(buffer: ByteBuffer, unpacked: Uint8Array | null = null): void {
    const store = TplStore.getMe();
    const file = buffer.bytes.buffer;
    if (store.late !== file) {
      if (!unpacked) buffer.inflate();
      const begin = store.reader.bytes.length;
      store.reader.append(unpacked ?? buffer.bytes);
      const { edition, tables } = readTables(store, begin);
      if (edition !== store.edition) return;
      for (const [name, table] of tables) {
        const known = store.tables.get(name);
        if (known) known.more = table;
        else store.tables.set(name, table);
      }
      store.late = file;
    }
    store.isWhole = true;
  }

  getGpV(id: number): number {
    return GamePlayTpl.queryValueByID(id);
  }

  getGpS(id: number): string {
    return GamePlayTpl.queryDescByID(id);
  }

  /** Sets `szName` to a random name that fits `sex`. */
  getRandomRoleName(role: { sex: number; szName?: string }): void {
    const name = PlayerNameTpl.randomName(role.sex);
    if (name === null) Logger.getMe().fatal('角色名称表不存在', this);
    else role.szName = name;
  }
}

function logParsing(store: TplStore, ms: number): void {
  const unused = [...store.tables.keys()].filter((name) => !store.classes.has(name));
  if (unused.length) Logger.getMe().debug(`未处理的tbl ${unused.join(' ')}`);
  Logger.getMe().debug(`template parse cost: ${Math.round(ms)}`);
}

/** Those of the file that begins there. */
function readTables(store: TplStore, begin: number): { edition: string; tables: ReadonlyMap<string, TplRows> } {
  const { reader } = store;
  let edition = '';
  const tables = new Map<string, TplRows>();
  reader.position = begin;
  while (!reader.isAtEnd) {
    const name = reader.text();
    if (name === POOL) reader.skip(reader.varint());
    else if (name.includes('mydb_')) tables.set(name, readTable(reader, store, begin));
    else {
      const text = reader.textOf(reader.varint());
      if (name === EDITION) edition = text;
      else store.documents.set(name, () => parseXML(text));
    }
  }
  return { edition, tables };
}

function readTable(reader: TplReader, store: TplStore, begin: number): TplRows {
  const count = reader.varint();
  const labels = Array.from({ length: reader.uint8() }, () => reader.text());
  const start = reader.position;
  if (labels.length) for (let i = 0; i < count; i++) reader.skip(reader.int16());
  return new TplRows(reader, (offset) => store.text(offset), labels, start, labels.length ? count : 0, begin);
}
