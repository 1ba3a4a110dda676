import { fromBytes, StrTools } from '#game';
import type { stClanBattleMemberInfo } from '#netData';
import { ClanBattleTpl } from './ClanBattleTpl';

/** A member as the match shows them. */
export interface BattleMember {
  /** In their guild, from 0. */
  readonly index: number;
  readonly robotTpl: ClanBattleTpl | null;
  readonly headId: number;
  readonly name: string;
  readonly power: number;
  readonly starVal: number;
}
export type MemberPage = readonly (BattleMember | null)[];

export const DOCKS = 8;
/** The first places stay free for what stands above them. */
const FREE = 4;

/** Whom robots look like, one after the other: neighbours in a row of four, and above each other, differ. */
const ROBOTS = [1004, 2003, 1007, 3008, 2007, 1012, 3014] as const;

/** Robots have their names and powers in a table. */
export const membersOf = (infos: readonly stClanBattleMemberInfo[]): BattleMember[] =>
  infos.map(({ headId, robotId, scoreVal, starVal, szName }, index) => {
    const robotTpl = robotId ? ClanBattleTpl.queryById(robotId) : null;
    const name = robotTpl?.robotName ?? StrTools.asWritten(fromBytes(szName));
    const power = robotTpl?.robotCP ?? Number(scoreVal);
    return { index, robotTpl, headId: headId || ROBOTS[index % ROBOTS.length], name, power, starVal };
  });

export const pagesOf = (members: readonly BattleMember[]): MemberPage[] => {
  const docks = [...Array.from({ length: FREE }, () => null), ...members];
  const count = Math.max(1, Math.ceil(docks.length / DOCKS));
  return Array.from({ length: count }, (_, page) =>
    Array.from({ length: DOCKS }, (_, dock) => docks[page * DOCKS + dock] ?? null),
  );
};
