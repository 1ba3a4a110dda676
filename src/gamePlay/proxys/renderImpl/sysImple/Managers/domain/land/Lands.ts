import type { OwnLine, Person, Player, Row } from '#sample';
import { heroForms, isPlayer, lookOf } from '#sample';
import type { Working } from '../domainRules';
import { foundAfter, settlements } from '../domainRules';

type Cell = Row<'mydb_SeizeTerritory_tbl'>;

/** Who sits in a cell, and since when it works for them. */
export interface Holding extends Working {
  readonly cell: Cell;
  readonly owner: Person;
  /** Of a player: their heroes grow while they stand there. Robots have their own. */
  readonly line?: OwnLine;
}

/** Cells of each area that robots hold at first. */
const SETTLED = [3, 6, 9];
/** How strong these robots are beside the cell's guardian. */
const STRENGTH = 0.9;
/** Seconds for which they have sat there. */
const SAT = 5400;
const TEAM = 6;
const HEROES_A_KIND = 100;

/** The cells of all areas, and everybody who holds one. */
export class Lands {
  private readonly _held = new Map<number, Holding>();
  /** Server seconds until which somebody's cells are safe. */
  readonly shelters = new Map<string, number>();

  static of(player: Player): Lands {
    return player.everywhere.shared('territory', () => new Lands(player));
  }

  private constructor(player: Player) {
    for (const cell of player.table('mydb_SeizeTerritory_tbl'))
      if (SETTLED.includes(cell['领地位置|d'])) this.settle(player, cell);
  }

  at({ '领地编号|d': id }: Cell): Holding | undefined {
    return this._held.get(id);
  }

  in(area: number): Holding[] {
    return [...this._held.values()].filter(({ cell }) => cell['领域编号|d'] === area);
  }

  of({ id }: Pick<Person, 'id'>): Holding[] {
    return [...this._held.values()].filter(({ owner }) => `${owner.id}` === `${id}`);
  }

  isSafe({ owner }: Holding, now: number): boolean {
    return this.shelterOf(owner) > now;
  }

  shelterOf({ id }: Pick<Person, 'id'>): number {
    return this.shelters.get(`${id}`) ?? 0;
  }

  take(cell: Cell, owner: Person, now: number, line?: OwnLine): void {
    this._held.set(cell['领地编号|d'], { cell, owner, line, since: now, spare: new Map() });
  }

  free({ '领地编号|d': id }: Cell): void {
    this._held.delete(id);
  }

  /** A robot moves in, with heroes whom the area allows. */
  settle(player: Player, cell: Cell): void {
    this.take(cell, this.strangerFor(player, cell), player.now - SAT);
  }

  /** Somebody who could take this cell, or keep it. */
  strangerFor(player: Player, cell: Cell): Person {
    const power = Math.round(cell['怪物战力|d'] * STRENGTH);
    const id = cell['领地编号|d'];
    const near = player.everywhere.robots.toSorted((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power));
    // Neighbours shouldn't all be the same one.
    const like = near[id % Math.min(near.length, 12)];
    const level = Math.max(1, player.row('mydb_Territory_tbl', cell['领域编号|d'])?.['所需等级|d'] ?? 1);
    const fighters = this._allowed(player, cell['领域编号|d'])
      .map((cardid, i) => ({ cardid, order: (i * 7 + id) % 13 }))
      .sort((a, b) => a.order - b.order)
      .slice(0, TEAM)
      .map(({ cardid }, postype) => ({ cardid, postype, cardonlyid: postype + 1, lev: level, insqua: 3 }));
    return { id: like.id, name: like.name, level, power, look: lookOf(player, like), fighters };
  }

  /** The first form of each hero whom an area allows. */
  private _allowed(player: Player, area: number): number[] {
    return player.known(`territory heroes ${area}`, () => {
      const camps = player.row('mydb_Territory_tbl', area)?.['上阵英雄限制|s'].split('|').map(Number) ?? [];
      const kinds = new Map(
        heroForms(player)
          .toReversed()
          .filter((row) => camps.includes(row['阵营|d']))
          .map((row) => [Math.floor(row['英雄ID|d'] / HEROES_A_KIND), row['英雄ID|d']]),
      );
      return [...kinds.values()];
    });
  }
}

/** What a cell has brought since somebody came for it: currencies by their types, and what was found. */
export function broughtBy({ cell, since, spare }: Holding, now: number) {
  const most = cell['挂机时间上限|d'];
  const minutes = settlements(now - since, most);
  const found = foundAfter(cell['期望挂机道具奖励|s'], now - since, most, spare);
  return { minutes, found, items: gathered(cell['前端资源结算|s'], minutes, found) };
}

/** "1_30|8_40" so many times, with what was found, as `gain` takes it. */
export const gathered = (
  src: string,
  times: number,
  found: readonly { readonly itemid: number; readonly itemcount: number }[],
): string =>
  [
    ...src.split('|').flatMap((pair) => {
      const [type, amount] = pair.split('_').map(Number);
      return amount * times > 0 ? [`${type}_${amount * times}`] : [];
    }),
    ...found.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`),
  ].join('|');

/** Who stands in a cell, and how strong they are by now. */
export function guardOf(holding: Holding): Person {
  const player = ownerOf(holding);
  if (!player) return holding.owner;
  const { frame, id, level, look, name } = player;
  const fighters = (holding.line?.infos ?? []).flatMap(({ cardonlyid, postype }) => {
    const hero = player.heroes.get(cardonlyid);
    if (!hero) return [];
    const { cardid, insqua, lev } = player.lifted(hero);
    return [{ cardid, cardonlyid, insqua, lev, postype }];
  });
  const power = fighters.reduce((sum, { cardonlyid }) => sum + player.powerOf(cardonlyid), 0);
  return { id, level, look, frame, name, power, fighters };
}

/** Who must be told: the player whose cell it is. */
export const ownerOf = ({ owner }: Holding): Player | null => (isPlayer(owner) ? owner : null);
