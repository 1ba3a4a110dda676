/*
 * Turns the answer to a match into what the page shows of the opponent: level, grade name and
 * three line-ups with their powers. A robot is built from its table row, a player from the display
 * data that came along, and with neither the result is null. In both cases the total power is the
 * sum over the line-ups, hidden ones included.
 */
import type { Duelist, Hand } from '#game';
import { CardTool, DisTool, playerDuelist, robotDuelist, StrTools, SysRef } from '#game';
import type { CenterArenaMatchRet } from '#netData';
import { SIZES, TEAMS } from './gradeRules';
import { JuezhanTpl } from './JuezhanTpl';
import { JZJCTRobotTpl } from './JZJCTRobotTpl';

/** Whom a match has brought, with three line-ups; hidden ones lie covered. */
export interface Opponent extends Duelist {
  readonly level: number;
  readonly grade: string;
  readonly hands: readonly Hand[];
}

export function opponentOf({ dstDwId, dstInfo, dstRobotId }: CenterArenaMatchRet): Opponent | null {
  const row = JZJCTRobotTpl.queryByID(Number(dstRobotId));
  if (row) {
    const powers = [row.cp1, row.cp2, row.cp3];
    const hands = [row.cards1, row.cards2, row.cards3].map((text, i) => ({
      power: powers[i],
      heroes: StrTools.splitAsInts(text).map(([id]) => CardTool.genCard(id, row.lev)),
    }));
    // A robot's grade follows from the points in its row; `dstDwId` is read for players only.
    const grade = JuezhanTpl.at(row.points)?.name ?? '';
    return { ...robotDuelist({ name: row.name, head: row.portID }, sumOf(hands)), level: row.lev, grade, hands };
  }
  if (!dstInfo?.simpleinfo) return null;
  // A hidden line-up carries its full size, so the page knows how many covered cards to lay out; a
  // missing score counts as 0.
  const hands = TEAMS.map((type, i): Hand => {
    const { ishide, scoreVal } = dstInfo.formationOnlyIds[type] ?? {};
    const heroes = DisTool.getFormatInfo(dstInfo, type).filter(Boolean);
    return { power: Number(scoreVal ?? 0), heroes, ...(ishide && { hidden: SIZES[i] }) };
  });
  return {
    ...playerDuelist(dstInfo.simpleinfo),
    power: sumOf(hands),
    level: dstInfo.simpleinfo.lev,
    grade: JuezhanTpl.nameOf(dstDwId),
    hands,
  };
}

/** One of the player's own line-ups. */
export const ownHand = (at: number): Hand => ({
  power: SysRef.cardFormatManager.getCP(TEAMS[at]),
  heroes: SysRef.cardFormatManager.getCardsOfType(TEAMS[at]),
});

const sumOf = (hands: readonly Hand[]): number => hands.reduce((sum, { power }) => sum + power, 0);
