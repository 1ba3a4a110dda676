import type { pbCardObjOnMap } from '#netData';
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import type { AnyCard } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import type { Bout, Hand } from './BoutCell';

/** Ids up to here are heroes, the others monsters. */
const HEROES = 1_000_000;

type Fighter = Pick<pbCardObjOnMap, 'cardid' | 'cardlev' | 'cardpos' | 'isplayerteam'>;

/** The heroes of a battle's side, by place. */
const heroesOf = (fighters: readonly Fighter[], isLeft: boolean): AnyCard[] =>
  fighters
    .filter(({ cardid, cardpos, isplayerteam }) => isplayerteam === isLeft && cardpos >= 0 && cardpos < 6 && cardid)
    .sort((a, b) => a.cardpos - b.cardpos)
    .map(({ cardid, cardlev }) => heroOf(cardid, cardlev));

export function heroOf(cardid: number, lev: number): AnyCard {
  const card: AnyCard = cardid > HEROES ? CardTool.getNewCard(cardid, true) : CardTool.getNewCard(cardid);
  card.Data.lev = lev;
  return card;
}

/** A battle as a fight of a series. The player stood at the left. */
export function boutOf(record: FightResult, number = 1): Bout {
  const { carobjs, leftfightscore, rightfightscore, win } = record;
  const mine: Hand = { power: Number(leftfightscore), heroes: heroesOf(carobjs, true) };
  const theirs: Hand = { power: Number(rightfightscore), heroes: heroesOf(carobjs, false) };
  return { number, mine, theirs, win };
}

/** The heroes of a robot's line-up, of its own level: "100912_0|201010_1". */
export const cardsAt = (text: string, lev: number): AnyCard[] =>
  splitAsInts(text)
    .sort(([, a], [, b]) => a - b)
    .map(([id]) => heroOf(id, lev));
