import { Codec } from './Codec';
import { Fights } from './Fights';
import type { ReadTable } from './Goods';
import { Goods } from './Goods';

/** What never changes while a server runs: messages, things and battles. Several realms can share it. */
export class Rules {
  readonly codec: Codec;
  readonly goods: Goods;
  readonly fights: Fights;

  /** `schemas` are the texts of the message files. */
  constructor(
    schemas: readonly string[],
    readonly tables: ReadTable,
  ) {
    this.codec = new Codec(schemas);
    this.goods = new Goods(tables);
    this.fights = new Fights(tables, this.goods, this.codec);
  }
}
