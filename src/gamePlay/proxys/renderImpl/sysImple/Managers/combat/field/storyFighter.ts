import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import type { Fighter } from '../FightRecord';

/** A step of a story that brings a fighter. */
export interface StoryFighter {
  readonly fellowID: number;
  readonly fellowLev: number;
  readonly fellowPos: number;
  readonly actorID: number;
  readonly actorMaxHP: number;
  readonly isFoe: boolean | number;
}

/** The same as a record would name it. */
export function storyFighter(step: StoryFighter): Fighter {
  const { actorID: tmpid, actorMaxHP: maxhp, fellowID: cardid, fellowLev: cardlev, fellowPos: cardpos, isFoe } = step;
  return {
    tmpid,
    cardid,
    cardlev,
    cardpos,
    maxhp,
    nowhp: maxhp,
    isplayerteam: !isFoe,
    xsenergy: 0,
    task: 0,
    star: 0,
    iscrystalslothero: 0,
    xiuxianlevel: 0,
    debutround: 0,
    feature: [CretType.getTpl(cardid)?.sceneModel ?? 0],
  };
}
