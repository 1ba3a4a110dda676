import type { RaceSide } from '#game';
import { heroOf, placed, StrTools } from '#game';
import type { GodPlayer } from './pairing';

const BYE = 1457; // 轮空
const OPEN = 2;

/** Somebody of a fight with their line-up; a bye when there is nobody. `win` is the side that has won. */
export function raceSide(player: GodPlayer | undefined, side: number, win: number): RaceSide {
  if (!player)
    return {
      name: StrTools.getLocalText(BYE),
      cp: 0,
      card: placed([], side === 0),
      side,
      win: 1 - side,
      zhenfatype: 0,
    };
  const { cardinfos, fightscore, playername: name, zhenfatype } = player;
  const heroes = cardinfos.flatMap(({ itemcount, itemid }, place) =>
    itemid && Number(itemcount) ? [[place, heroOf(itemid, Number(itemcount))] as const] : [],
  );
  return {
    name,
    cp: Number(fightscore),
    card: placed(heroes, side === 0),
    side,
    win: win < 0 ? OPEN : win,
    zhenfatype,
  };
}
