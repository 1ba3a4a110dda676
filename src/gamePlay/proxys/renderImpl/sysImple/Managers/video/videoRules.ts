import type { pbFightBriefing } from '#netData';
import { FightType } from './FightType';

const LEFT = 0;

/** Places of a line-up's fighters in the two columns that a record shows: whoever stands in front is next to the foe. */
const PLACES = { left: [3, 1, 5, 2, 0, 4], right: [2, 0, 4, 3, 1, 5] } as const;

export const placesOf = (isLeft: boolean): readonly number[] => (isLeft ? PLACES.left : PLACES.right);

export const hasWon = ({ winside }: pbFightBriefing, isLeft: boolean): boolean => (winside === LEFT) === isLeft;

/** Whether a record fits a condition: "0" for all, "50" or "10_20". */
export function fits(record: pbFightBriefing, condition: string): boolean {
  if (condition === '0') return true;
  const [from, to] = condition.split('_').map(Number);
  const isRange = to !== undefined;
  const within = (value: number): boolean => value >= from && value <= to;
  const { championleagueperiod, leftPlayer, resulttype, rightPlayer } = record;
  const players = [leftPlayer, rightPlayer].filter((player) => player !== null);
  switch (resulttype) {
    case FightType.ARENA:
      return players.some(({ racerank }) => (isRange ? within(racerank) : racerank === 0 || racerank > from));
    case FightType.CHAPION:
      return from === 0 || championleagueperiod === from;
    case FightType.FIGHT:
      return players.some(({ level }) => (isRange ? within(level) : level < from));
    default:
      return true;
  }
}

const PICTURES: Readonly<Record<number, string>> = {
  [FightType.HOT]: 'img_bzrm',
  [FightType.ARENA]: 'img_jjc',
  [FightType.FIGHT]: 'img_qc',
  [FightType.CHAPION]: 'img_gjs',
  [FightType.LADDER]: 'img_kftt',
};

/** The picture of a tab; '' for those without one. */
export const pictureOf = (type: number, selected: boolean): string =>
  PICTURES[type] ? `${PICTURES[type]}${selected ? '1' : ''}.png` : '';
