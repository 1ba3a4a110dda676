import { BUSY, busyCode } from '../heroes/duties';
import { Investment } from '../heroes/Investment';
import { numbers } from '../lists';
import type { Player } from '../Player';
import { postOf } from '../players/Post';

export const Refusal = {
  NO_HERO: 1,
  WRONG: 2,
  TOO_FEW: 3,
  LAST: 4,
  TASKS_FIRST: 7,
  LIFTED: 8,
  IS_DEPUTY: 9,
  CRYSTAL: 10,
  LINKED: 11,
} as const;

/** Heroes and items that a player gives. */
interface Spent {
  readonly Parm1OnlyId: readonly number[];
  readonly Parm1Item: readonly number[];
  readonly Parm2OnlyId: readonly number[];
  readonly Parm2Item: readonly number[];
  readonly Parm3Item?: readonly number[];
}

/** The same as tables write it. */
interface Price {
  /** "hero_count", and "camp_star_count". */
  readonly named: string;
  readonly ofCamp: string;
  readonly items: string;
  /** Any of these items, so many together. */
  readonly anyOf?: string;
  readonly anyCount?: number;
}

interface Place {
  /** 0 for any of the camp. */
  readonly hero: number;
  readonly camp: number;
  readonly star: number;
}

/** Items that stand in for any hero of a camp. */
const OF_CAMP = 0;
/** Items that stand in for certain heroes. */
const NAMED = 1;
const ANY_CAMP = -1;
/** Its heroes serve every camp. */
const CHAOS = 6;

/** Takes heroes and items for a cost, exactly what it asks for or nothing at all. */
export class Payment {
  constructor(private readonly _player: Player) {}

  /** Answers with the reason of a refusal, or 0. */
  take(grows: number, price: Price, spent: Spent): number {
    const { _player: player } = this;
    const used = [...spent.Parm1OnlyId, ...spent.Parm2OnlyId];
    if (new Set([grows, ...used]).size <= used.length || !used.every((id) => player.heroes.has(id)))
      return Refusal.WRONG;
    const busy = busyCode(player, used);
    if (busy) return busy;
    if (isShort(price, spent)) return Refusal.TOO_FEW;
    if (!this._isExact(price, spent)) return Refusal.WRONG;
    const units = [...spent.Parm1Item, ...spent.Parm2Item, ...(spent.Parm3Item ?? [])].map((id) => `${id}_1`);
    if (!player.pay([price.items, ...units].filter(Boolean).join('|'))) return Refusal.TOO_FEW;
    const infos = used.length ? new Investment(player).useUp(used) : [];
    if (infos.length) player.send('28.43', { infos });
    return 0;
  }

  private _isExact({ anyCount = 0, anyOf, named, ofCamp }: Price, spent: Spent): boolean {
    const heroes = numbers(named).flatMap(([hero, count]) => {
      const row = this._player.row('mydb_cardobj_tbl', hero);
      return repeat({ hero, camp: row?.['阵营|d'] ?? 0, star: row?.['星级|d'] ?? 0 }, count);
    });
    const others = numbers(ofCamp).flatMap(([camp, star, count]) => repeat({ hero: 0, camp, star }, count));
    const items = numbers(anyOf).flat();
    const chosen = spent.Parm3Item ?? [];
    return (
      this._fills(heroes, spent.Parm1OnlyId, spent.Parm1Item, NAMED) &&
      this._fills(others, spent.Parm2OnlyId, spent.Parm2Item, OF_CAMP) &&
      chosen.length === (items.length ? anyCount : 0) &&
      chosen.every((id) => items.includes(id))
    );
  }

  /** The same for who has a single word for all but busy heroes. */
  takeOr(refusal: number, ...cost: Parameters<Payment['take']>): number {
    const code = this.take(...cost);
    return code && code < BUSY ? refusal : code;
  }

  /** Whether each place gets one, and nothing is left over. */
  private _fills(places: readonly Place[], given: readonly number[], items: readonly number[], kind: number): boolean {
    // Those that take any hero take what the others leave.
    const free = places.toSorted((a, b) => b.camp - a.camp);
    const fill = (fits: (place: Place) => boolean): boolean => {
      const at = free.findIndex(fits);
      if (at >= 0) free.splice(at, 1);
      return at >= 0;
    };
    const isByHero = (id: number): boolean => {
      const { cardid } = this._player.heroes.get(id)!;
      const { '星级|d': ownStar, '阵营|d': own } = this._player.row('mydb_cardobj_tbl', cardid)!;
      return fill(({ camp, hero, star }) =>
        hero ? hero === cardid : star === ownStar && (camp === own || camp === ANY_CAMP || own === CHAOS),
      );
    };
    const isByItem = (id: number): boolean => {
      const row = this._player.row('mydb_yingxiongka_tbl', id);
      if (row?.['类型|d'] !== kind) return false;
      return fill(({ camp, star }) => row['阵营|d'] === camp && row['星级|d'] === star);
    };
    return given.every(isByHero) && items.every(isByItem) && !free.length;
  }
}

/** Whether fewer heroes and items are chosen than it asks for. */
function isShort({ anyCount = 0, anyOf, named, ofCamp }: Price, spent: Spent): boolean {
  const sum = (counts: readonly (number | undefined)[]): number => counts.reduce<number>((all, n = 0) => all + n, 0);
  return (
    spent.Parm1OnlyId.length + spent.Parm1Item.length < sum(numbers(named).map(([, count]) => count)) ||
    spent.Parm2OnlyId.length + spent.Parm2Item.length < sum(numbers(ofCamp).map(([, , count]) => count)) ||
    (spent.Parm3Item?.length ?? 0) < (anyOf ? anyCount : 0)
  );
}

const repeat = (place: Place, count: number): Place[] => Array<Place>(count).fill(place);

/** What a token of a shelf that has closed is worth. */
const GOLD = 50;
/** How the titles of such letters end. */
const CHANGED = '换灵贝';

/** Tokens that buy nothing any more come back by mail, as gold. */
export function cashIn(player: Player, token: number): void {
  const count = player.count(token);
  if (!count || !player.pay(`${token}_${count}`, true)) return;
  // Some shelves name their currency by its number.
  const item = player.row('mydb_ziyuanmeiju_tbl', token)?.['对应物品|d'] ?? token;
  const name = player.row('mydb_item_base_tbl_utf8', item)?.['nameRaw|s'] ?? '';
  const text = `换物的铺子收了，你还剩${count}枚${name}，都替你换成了灵贝。`;
  const post = postOf(player);
  // Shelves close together: a day brings one letter.
  const today = player.beginOf(player.today);
  const before = post
    .of(player)
    .find(({ got, sent, title }) => title.endsWith(CHANGED) && !got.length && sent >= today);
  if (before) post.remove(player, before);
  const earlier = before?.items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`) ?? [];
  post.send(player, {
    title: `${before ? '余钱' : name}${CHANGED}`,
    text: before ? `${before.text}/n${text}` : text,
    items: [...earlier, `701001_${GOLD * count}`].join('|'),
  });
}
