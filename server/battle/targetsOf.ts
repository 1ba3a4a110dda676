import { LIFE } from './attributeIds';
import type { Aim } from './BattleRules';
import type { Warrior } from './Warrior';

const ROW = 3;
const isFront = ({ card }: Warrior): boolean => card.cardpos < ROW;
const laneOf = ({ card }: Warrior): number => card.cardpos % ROW;

/** Whose life is lowest, as a share; nobody of none. */
const weakest = (side: readonly Warrior[]): Warrior[] => {
  const shareOf = ({ attributes, life }: Warrior): number => life / attributes[LIFE];
  return side.length ? [side.reduce((least, each) => (shareOf(each) < shareOf(least) ? each : least))] : [];
};
/** Those in front, or all where nobody stands there. */
const firstRow = (side: readonly Warrior[]): readonly Warrior[] => {
  const front = side.filter(isFront);
  return front.length ? front : side;
};

/** Whom a skill meets. Those in front stand before the others, and strike who stands opposite. */
export function targetsOf(
  by: Warrior,
  aim: Aim,
  warriors: readonly Warrior[],
  shuffle: (foes: readonly Warrior[]) => readonly Warrior[],
): readonly Warrior[] {
  const sideOf = (isOwn: boolean): readonly Warrior[] =>
    warriors.filter(({ alive, card }) => alive && (card.isplayerteam === by.card.isplayerteam) === isOwn);
  const way = (foe: Warrior): number => Math.abs(laneOf(foe) - laneOf(by));
  /** The first row of foes, who stands opposite before the others. */
  const nearest = (foes = sideOf(false)): readonly Warrior[] => firstRow(foes).toSorted((a, b) => way(a) - way(b));
  switch (aim) {
    case 'self':
      return [by];
    case 'ally':
      return weakest(sideOf(true));
    case 'allies':
      return sideOf(true);
    case 'ownFront':
      return firstRow(sideOf(true));
    case 'foes':
      return sideOf(false);
    case 'low':
      return weakest(sideOf(false));
    case 'front':
      return nearest();
    case 'back': {
      const foes = sideOf(false);
      const back = foes.filter((foe) => !isFront(foe));
      return back.length && back.length < foes.length ? back : nearest(foes);
    }
    case 'col': {
      const foes = sideOf(false);
      const [near] = nearest(foes);
      return foes.filter((foe) => laneOf(foe) === laneOf(near));
    }
    case 'two':
    case 'three':
      return shuffle(sideOf(false)).slice(0, aim === 'two' ? 2 : 3);
    default:
      return nearest().slice(0, 1);
  }
}
