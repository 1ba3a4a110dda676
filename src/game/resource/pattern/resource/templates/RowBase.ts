import { TplStore } from './TplStore';

type Converters = Readonly<Record<string, (row: never, value: never) => unknown>>;

/** What all rows share. Numbers are there at once; texts are read from the file when they are first asked for. */
export class RowBase {
  #offsets: Readonly<Record<string, number>> = {};
  #converters: Converters = {};

  /** Called with each row when its fields are set, to add what follows from them. */
  protected postCus(rcd: object): void {}

  static complete(row: RowBase, offsets: Readonly<Record<string, number>>, converters: Converters): void {
    row.#offsets = offsets;
    row.#converters = converters;
    row.postCus(row);
  }

  static readText(row: RowBase, field: string): unknown {
    const text = TplStore.getMe().text(row.#offsets[field]);
    const converter = row.#converters[field];
    return keep(row, field, converter ? converter(row as never, text as never) : text);
  }
}

/** Gives the row a value of its own in place of the accessor that its class has for it. */
export function keep<V>(row: object, field: string, value: V): V {
  Object.defineProperty(row, field, { value, configurable: true });
  return value;
}
