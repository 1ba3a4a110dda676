/** The function that opens the travel. */
export const TRAVEL = 180;
/** Its wealth: what travels take. */
export const ENERGY = 52;

// Global parameters
export const ENERGY_A_TRAVEL = 992; // 山海行走一程用的精力
export const ANSWER_SECONDS = 993; // 山海行答题的秒数

/** Energy comes back by itself, one in so many seconds, up to the most. */
export const ENERGY_SECONDS = 360;
export const MOST_ENERGY = 100;
/** How long beasts and questions wait, in seconds. */
export const EVENT_WAITS = 86_400;
/** Questions of a quiz. */
export const QUESTIONS = 3;
/** How often others can be asked in a day, without the privilege. */
export const HELPS = 3;

/** The line-up of its beast fights. */
export const TEAM = 26;
/** A line of chat that asks for help with a question. */
export const ASKS_HELP = 3;

/** What a beast asks of a line-up. */
interface Needed {
  readonly sign: number;
  readonly camp: number;
}

/** Whether a hero is whom the beast wants to see; `limit` is empty, or what is asked and its value. */
export function meets([type, value]: readonly number[], { camp, sign }: Needed): boolean {
  if (type === 1) return sign === value;
  return type === 2 ? camp === value : true;
}
