import { report } from '#engine';
import { single } from '#src/kelto/framework/single';
import type { TplBase } from './TplBase';
import { TplReader } from './TplReader';
import type { TplRows } from './TplRows';

interface TplClasses {
  readonly tClass: new () => TplBase;
  readonly objClass?: new () => object;
}

/** Whose method asks for a row, where the browser tells it: the first one outside of the tables and their records. */
function readBy(): string {
  const calls = new Error().stack?.matchAll(/ at (\w+\.\w+) /g) ?? [];
  for (const [, name] of calls) if (!/Tpl|RowBase/.test(name)) return `, by ${name}`;
  return '';
}

/** What is known of all tables: the file, who reads each table, and the texts read so far. */
export class TplStore {
  readonly classes = new Map<string, TplClasses>();
  /** Read when they are asked for: not all hosts read XML. */
  readonly documents = new Map<string, () => Document>();
  readonly tables = new Map<string, TplRows>();
  /** By record class, or by name for tables without one. */
  readonly handlers = new Map<unknown, TplBase>();
  /** What all this was read from; null until it is read to the end. */
  file: ArrayBufferLike | null = null;
  /** The same for the second file, with the rest of the tables. */
  late: ArrayBufferLike | null = null;
  /** Which build the first file is of: the late one must be of the same. */
  edition = '';
  /** False while the rest is on its way: nobody may read it yet. */
  isWhole = true;
  private readonly _missed = new Set<string>();
  private readonly _texts = new Map<number, string>();
  private _reader = new TplReader(new Uint8Array(0));

  static getMe(): TplStore {
    return single(TplStore);
  }

  /** Begins with another file: what was read of the last one is forgotten. */
  open(reader: TplReader): void {
    this._reader = reader;
    this.file = null;
    this.late = null;
    for (const known of [this.documents, this.tables, this.handlers, this._texts, this._missed]) known.clear();
  }

  get reader(): TplReader {
    return this._reader;
  }

  /** Somebody reads a late table, or a late text of another: a fault until they have come. */
  readsLate(table: string, label = ''): void {
    const what = `${table} ${label}`.trim();
    if (this.isWhole || this._missed.has(what)) return;
    this._missed.add(what);
    report(
      `${what} is read before it has come${readBy()}. Let that wait with afterTables(…); only if the city must show it at once, \`npm run first\` puts it into the first load, for which all players wait.`,
    );
  }

  /** The text that lies there in the pool. */
  text(offset: number): string {
    if (!(offset > 0)) return '';
    let text = this._texts.get(offset);
    if (text === undefined) {
      this._reader.position = offset;
      text = this._reader.text();
      this._texts.set(offset, text);
    }
    return text;
  }
}
