import { kindOf, SesType } from './SesType';
import type { TplReader } from './TplReader';

export type TplId = number | string;

/** One table of the template file: where its rows lie, by their ids. */
export class TplRows {
  readonly kinds: readonly SesType[];
  /** Further columns of the same rows, which come later. */
  more: TplRows | null = null;
  private _index: ReadonlyMap<TplId, readonly number[]> | null = null;

  constructor(
    private readonly _reader: TplReader,
    private readonly _textAt: (offset: number) => string,
    readonly labels: readonly string[],
    private readonly _start: number,
    private readonly _count: number,
    /** Where its file begins: texts are counted from there. */
    private readonly _begin: number,
  ) {
    this.kinds = labels.map(kindOf);
  }

  get isLate(): boolean {
    return this._begin > 0;
  }

  /** In ascending order of numbers; texts as the file has them. */
  get index(): ReadonlyMap<TplId, readonly number[]> {
    this._index ??= this._makeIndex();
    return this._index;
  }

  /** The id as the first column has it. */
  toId(id: TplId): TplId {
    return this.kinds[0] === SesType.STRING ? `${id}` : Number(id);
  }

  /** The values of the row there. Texts are given by where they lie, 0 for none. */
  read(position: number): number[] {
    const reader = this._reader;
    reader.position = position;
    const size = reader.uint8();
    const bits = reader.skip(size);
    return this.kinds.map((kind, column) => {
      const isThere = column >> 3 < size && reader.bytes[bits + (column >> 3)] & (128 >> (column & 7));
      if (!isThere) return 0;
      if (kind === SesType.FLOAT) return reader.float();
      return kind === SesType.STRING ? this._begin + reader.varint() : reader.varint();
    });
  }

  private _makeIndex(): ReadonlyMap<TplId, readonly number[]> {
    const reader = this._reader;
    const index = new Map<TplId, number[]>();
    let last = Number.NEGATIVE_INFINITY;
    let isSorted = true;
    let next = this._start;
    for (let i = 0; i < this._count; i++) {
      reader.position = next;
      next += reader.int16() + 2;
      const position = reader.position;
      const id = this._readId();
      const group = index.get(id);
      if (group) group.push(position);
      else index.set(id, [position]);
      if (typeof id !== 'number') continue;
      isSorted &&= id >= last;
      last = id;
    }
    return isSorted ? index : new Map([...index].sort(([a], [b]) => Number(a) - Number(b)));
  }

  private _readId(): TplId {
    const reader = this._reader;
    const size = reader.uint8();
    const isThere = size > 0 && reader.bytes[reader.skip(size)] & 128;
    const [kind] = this.kinds;
    if (!isThere) return kind === SesType.STRING ? '' : 0;
    if (kind === SesType.FLOAT) return reader.float();
    const value = reader.varint();
    return kind === SesType.STRING ? this._textAt(this._begin + value) : value;
  }
}
