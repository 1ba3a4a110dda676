import { Puzzle } from './MiniGameTpl';

interface Lamp {
  readonly lit: string;
  readonly off: string;
  /** What one does with such a riddle. */
  readonly words: string;
}

const round: Lamp = { lit: 'ui/mini/riddleRound.png', off: 'ui/mini/riddleRoundOff.png', words: '点一点' };

/** Each kind of riddle has a lantern of its own. */
const lamps: Readonly<Record<number, Lamp>> = {
  [Puzzle.FIND]: { lit: 'ui/mini/riddleFish.png', off: 'ui/mini/riddleFishOff.png', words: '找一找' },
  [Puzzle.RUB]: { lit: 'ui/mini/riddleLotus.png', off: 'ui/mini/riddleLotusOff.png', words: '擦一擦' },
  [Puzzle.CHOOSE]: { lit: 'ui/mini/riddleGourd.png', off: 'ui/mini/riddleGourdOff.png', words: '选一选' },
};

export const lampOf = (type: number): Lamp => lamps[type] ?? round;
