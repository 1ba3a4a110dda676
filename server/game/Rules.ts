import type { Person } from '../sample';
import type { Book } from './Book';
import { Codec } from './Codec';
import { Fights } from './Fights';
import { Goods } from './Goods';
import { robotsOf } from './robots';

/** What never changes while a server runs: messages, things and battles. Several realms can share it. */
export class Rules {
  readonly codec: Codec;
  readonly goods: Goods;
  readonly fights: Fights;
  readonly robots: readonly Person[];

  /** `schemas` are the texts of the message files. */
  constructor(
    schemas: readonly string[],
    readonly book: Book,
  ) {
    this.codec = new Codec(schemas);
    this.goods = new Goods(book);
    this.robots = robotsOf(book);
    this.fights = new Fights(book, this.goods, this.codec);
  }
}
