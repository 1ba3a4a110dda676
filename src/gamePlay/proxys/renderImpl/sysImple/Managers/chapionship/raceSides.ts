import type { RaceSide } from '#game';
import { heroOf, InsTpl, isDecided, MapActType, placed, SendMsgTools, StrTools, SysRef, Texts, TplTable } from '#game';
import type { pbClFightInfo } from '#netData';

/** Both sides of a fight. */
export const sidesOf = ({ left, right, winside }: pbClFightInfo): readonly [RaceSide, RaceSide] => [
  sideOf(left, 0, winside),
  sideOf(right, 1, winside),
];

function sideOf(who: pbClFightInfo['left'], side: number, win: number): RaceSide {
  const { cards = [], cp = 0, name = '', zhenfatype = 0 } = who ?? {};
  const heroes = cards.flatMap(({ itemcount, itemid }, place) =>
    itemid ? [[place, heroOf(itemid, Number(itemcount))] as const] : [],
  );
  return { name, cp: Number(cp), zhenfatype, side, win, card: placed(heroes, side === 0) };
}

/** Plays a fight again (0) or shows its statistics (1), once it is decided. */
export function watch(fight: pbClFightInfo | null, operType: number): void {
  SysRef.chapionShipManager.operType = operType;
  if (fight && Number(fight.fightid) && isDecided(fight.winside))
    SysRef.sendRpcNotice('16.52', { fightid: fight.fightid });
  else SendMsgTools.messageLocalText(Texts.UNDECIDED);
}

/** How long a fight was, of all the rounds that there could have been: "6/15". Nothing before it. */
export function roundsText({ roundnum }: pbClFightInfo): string {
  if (!roundnum) return '';
  const row = TplTable.getTbl(InsTpl).getFirstTplInfo({ mapActType: MapActType.CHAPIONSHIP });
  return StrTools.getLocalText(Texts.ROUNDS, [`${roundnum}/${row?.maxRound ?? 0}`]);
}
