import type { Int64 } from '#netData';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { single } from '#src/kelto/framework/single';
import { Card } from './Card';
import type { CardExt, CardInfo, ShownHero } from './CardInfo';
import { getDisFmtInfo } from './displayRecords';
import { Heroes } from './Heroes';
import { getInsAttrByID } from './heroAttrs';

const LIFE = 1;
/** The server's ids of heroes stay below it. */
const FIRST_LOCAL = 1_000_000_000;

/** Other players' heroes have ids of their own here, which no own hero can have. */
class LocalIds {
  private readonly _ids = new Map<string, number>();
  private readonly _sources: number[] = [];

  idOf(cardonlyid: number, owner: Int64): number {
    const key = `${owner}_${cardonlyid}`;
    const known = this._ids.get(key);
    if (known !== undefined) return known;
    const id = FIRST_LOCAL + this._sources.push(cardonlyid) - 1;
    this._ids.set(key, id);
    return id;
  }

  sourceOf(id: number): number {
    return this._sources[id - FIRST_LOCAL] ?? id;
  }
}

/** An own hero, and one that is its own already, keeps its id. */
export const getHireOnlyID = (cardonlyid: number, owner: Int64): number =>
  Number(owner) === 0 || cardonlyid >= FIRST_LOCAL ? cardonlyid : single(LocalIds).idOf(cardonlyid, owner);

export const getSrcOnlyID = (id: number): number => single(LocalIds).sourceOf(id);

export interface Lent extends CardExt {
  readonly hireOnlyId: Int64;
}
interface ModeHeroes {
  /** Those that fought already, own and borrowed ones. */
  readonly myHeros: readonly Lent[];
  /** Those hired for the mode. */
  readonly hireHrros: readonly Lent[];
}

/** Who can fight where life lasts from battle to battle: own heroes, borrowed ones that fought before, hired ones. */
export function getHireArr(info: ModeHeroes | null, robot = true): Card[] {
  const used = new Map<number, Lent>();
  for (const entry of info?.myHeros ?? []) {
    entry.hero.cardonlyid = localId(entry);
    used.set(entry.hero.cardonlyid, entry);
  }
  const own: Card[] = [];
  for (const { Data, OnlyID } of single(Heroes).all) {
    const card = new Card(Data);
    const entry = used.get(OnlyID);
    used.delete(OnlyID);
    card.ext = entry ?? unhurt(Data);
    if ((card.ext.hpnow ?? 0) > 0) own.push(card);
  }
  const borrowed = [...used.values()].filter(({ hpnow = 0 }) => hpnow > 0).map((entry) => lentCard(entry, robot));
  const hired = (info?.hireHrros ?? []).map((entry) => {
    entry.hero.cardonlyid = localId(entry);
    const score = entry.hireScoreVal;
    if (robot) entry.hireScoreVal = 0;
    const card = lentCard(entry, robot);
    card.Data.disInfo!.hireScoreVal = score;
    return card;
  });
  return [...own, ...borrowed, ...hired];
}

const localId = ({ hero, hireOnlyId }: Lent): number => getHireOnlyID(hero.cardonlyid ?? 0, hireOnlyId);

function unhurt(hero: CardInfo): CardExt {
  const attrs: readonly AttrPair[] = getInsAttrByID(hero.cardonlyid ?? 0);
  const life = attrs.find(({ type }) => type === LIFE)?.value ?? 0;
  return { hero, hpnow: life, hpMax: life, hireOnlyId: 0 };
}

function lentCard(entry: Lent, robot: boolean): Card {
  const card = new Card(entry.hero);
  const { CardID, job, Level, OnlyID, Star, Task } = card;
  card.ext = entry;
  card.playerOnlyID = entry.hireOnlyId;
  card.Data.disInfo = robot ? getDisFmtInfo(CardID, Level, Star, job, OnlyID, Task) : ({ ...entry.hero } as ShownHero);
  return card;
}
