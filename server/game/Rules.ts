import { Fights } from '../battle/Fights';
import type { Person } from '../Player';
import type { Written } from '../players/written';
import { readWritten } from '../players/written';
import type { Book } from './Book';
import { Codec } from './Codec';
import { Goods } from './Goods';
import { robotsOf, zoneOf } from './robots';

/** What never changes while a server runs: messages, things and battles. Several realms can share it. */
export class Rules {
  readonly codec: Codec;
  readonly goods: Goods;
  readonly fights: Fights;
  /** Those of all servers, the strongest first. */
  readonly robots: readonly Person[];
  /** By server. */
  private readonly _robots = new Map<number, Person[]>();
  private readonly _known = new Map<string, unknown>();

  /** `schemas` are the texts of the message files; `_banned` are words in capitals. */
  constructor(
    schemas: readonly string[],
    readonly book: Book,
    private readonly _banned: readonly string[] = [],
  ) {
    this.codec = new Codec(schemas);
    this.goods = new Goods(book);
    this.robots = robotsOf(book);
    for (const robot of this.robots) {
      const zone = zoneOf(robot);
      this._robots.set(zone, [...(this._robots.get(zone) ?? []), robot]);
    }
    this.fights = new Fights(book, this.goods, this.codec);
  }

  /** What follows from tables alone; whoever asks first makes it. */
  known<T>(name: string, make: () => T): T {
    if (!this._known.has(name)) this._known.set(name, make());
    return this._known.get(name) as T;
  }

  /** What a player wrote for others, of so many letters at most. */
  written(typed: string, longest: number, lines?: number): Written {
    return readWritten(typed, this._banned, longest, lines);
  }

  /** Of a server, the strongest first. */
  robotsOn(zone: number): readonly Person[] {
    return this._robots.get(zone) ?? [];
  }
}
