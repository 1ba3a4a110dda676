import { TplStore } from './TplStore';

type Offsets = Readonly<Record<string, number>>;
interface Converter {
  (row: never, value: never): unknown;
  readonly filled?: readonly string[];
}
type Converters = Readonly<Record<string, Converter>>;
/** Where the texts lie that come later; null until then. Asked for one of these fields. */
export type Rest = (field: string) => Offsets | null;

/** What all rows share. Numbers are there at once; texts are read from the file when they are first asked for. */
export class RowBase {
  #offsets: Offsets = {};
  #converters: Converters = {};
  #rest: Rest | null = null;

  /** Called with each row when its fields are set, to add what follows from them. */
  protected postCus(rcd: object): void {}

  static complete(row: RowBase, offsets: Offsets, converters: Converters, rest: Rest | null): void {
    row.#offsets = offsets;
    row.#converters = converters;
    row.#rest = rest;
    row.postCus(row);
  }

  /** The value of a field, or of another one, `wanted`, that its converter fills. */
  static readText(row: RowBase, field: string, wanted = field): unknown {
    if (!(field in row.#offsets) && row.#rest) {
      const rest = row.#rest(field);
      row.#offsets = { ...row.#offsets, ...rest };
      if (rest) row.#rest = null;
    }
    const text = TplStore.getMe().text(row.#offsets[field]);
    const converter = row.#converters[field];
    const isHere = !row.#rest || field in row.#offsets;
    // What has yet to come is read again, with all that it fills.
    const target = isHere || !converter?.filled ? row : {};
    const value = converter ? converter(target as never, text as never) : text;
    if (isHere) keep(row, field, value);
    return wanted === field ? value : (target as Readonly<Record<string, unknown>>)[wanted];
  }
}

/** Gives the row a value of its own in place of the accessor that its class has for it. */
export function keep<V>(row: object, field: string, value: V): V {
  Object.defineProperty(row, field, { value, configurable: true });
  return value;
}
