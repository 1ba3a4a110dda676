import { oneOf, randomBelow } from '#sample';
import { DISTRICTS, FRiftEventType } from './crawlRules';

/** Something that lies on a place of the floor. */
export interface Find {
  readonly type: number;
  /** An item, a question or an event. */
  readonly parm1: number;
  readonly count: number;
}

const { BOX, EXPEL_POT, GAME, HEAL_POT, KEY, MYTH_EVENT, PICK, QUESTION, SHOP } = FRiftEventType;
/** How often each lies there, of a hundred places; the rest is empty. */
const odds = [
  ...([
    [PICK, 16],
    [QUESTION, 14],
    [MYTH_EVENT, 12],
  ] as const),
  ...([
    [KEY, 7],
    [BOX, 7],
    [GAME, 6],
  ] as const),
  ...([
    [HEAL_POT, 5],
    [EXPEL_POT, 4],
    [SHOP, 4],
  ] as const),
];
const lost = [
  [701001, 3000],
  [701013, 3500],
  [206006, 1],
  [206070, 1],
  [207005, 1],
] as const;

const deck = odds.flatMap(([type, share]) => Array.from({ length: share }, () => type));

/** What a guard leaves behind, by place. There is always something. */
export function strew(questions: number, events: number): Map<number, Find> {
  const finds = new Map<number, Find>();
  for (let place = 0; place < DISTRICTS; place++) {
    const lies = deck[randomBelow(100)];
    if (lies) finds.set(place, findOf(lies, questions, events));
  }
  if (!finds.size) finds.set(randomBelow(DISTRICTS), findOf(PICK, questions, events));
  return finds;
}

function findOf(type: number, questions: number, events: number): Find {
  const [item, count] = oneOf(lost);
  if (type === PICK) return { type, parm1: item, count };
  if (type === QUESTION) return { type, parm1: 1 + randomBelow(questions), count: 1 };
  if (type === MYTH_EVENT) return { type, parm1: 1 + randomBelow(events), count: 1 };
  return { type, parm1: 0, count: 1 };
}
