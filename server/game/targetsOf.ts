import { LIFE } from './attributeIds';
import type { Aim } from './BattleRules';
import type { Warrior } from './Warrior';

const ROW = 3;
const isFront = ({ card }: Warrior): boolean => card.cardpos < ROW;
const laneOf = ({ card }: Warrior): number => card.cardpos % ROW;

/** Whose life is lowest, as a share; nobody of none. */
const weakest = (side: readonly Warrior[]): Warrior[] =>
  [...side].sort((a, b) => a.life / a.attributes[LIFE] - b.life / b.attributes[LIFE]).slice(0, 1);

/** Whom a skill meets. Those in front stand before the others, and strike who stands opposite. */
export function targetsOf(
  by: Warrior,
  aim: Aim,
  warriors: readonly Warrior[],
  shuffle: (foes: readonly Warrior[]) => readonly Warrior[],
): readonly Warrior[] {
  const living = warriors.filter(({ alive }) => alive);
  const own = living.filter(({ card }) => card.isplayerteam === by.card.isplayerteam);
  const foes = living.filter(({ card }) => card.isplayerteam !== by.card.isplayerteam);
  const front = foes.filter(isFront);
  const back = foes.filter((foe) => !isFront(foe));
  const way = (foe: Warrior): number => Math.abs(laneOf(foe) - laneOf(by));
  const [near] = (front.length ? front : back).sort((a, b) => way(a) - way(b));
  switch (aim) {
    case 'self':
      return [by];
    case 'ally':
      return weakest(own);
    case 'allies':
      return own;
    case 'ownFront':
      return own.some(isFront) ? own.filter(isFront) : own;
    case 'foes':
      return foes;
    case 'low':
      return weakest(foes);
    case 'front':
      return front.length ? front : back;
    case 'back':
      return back.length ? back : front;
    case 'col':
      return foes.filter((foe) => laneOf(foe) === laneOf(near));
    case 'two':
    case 'three':
      return shuffle(foes).slice(0, aim === 'two' ? 2 : 3);
    default:
      return near ? [near] : [];
  }
}
