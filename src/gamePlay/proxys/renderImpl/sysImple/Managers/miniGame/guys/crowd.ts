import type { Option } from './GuysTpl';

/** Both sides of a fight: how many live, and how many of the others each blow takes. */
export interface Crowd {
  hp: number;
  atk: number;
}

/** Ms that an event takes to come down. */
export const EVENT_T = 3000;
/** Blows of a fight are dealt in about so many rounds. */
export const ROUNDS = 4;
/** Blows against a boss take longer. */
export const BOSS_ROUNDS = 10;

/** How many blows make a round. */
export function pace(player: Crowd, enemy: Crowd, rounds: number): number {
  const [falls, wins] = [player.hp / enemy.atk, enemy.hp / player.atk].map(Math.ceil);
  return Math.max(1, Math.ceil(Math.min(falls, wins) / rounds));
}

/** A round: it stops as soon as one side has fallen. */
export function fightRound(player: Crowd, enemy: Crowd, blows: number): void {
  for (let i = 0; i < blows && player.hp > 0 && enemy.hp > 0; i++) {
    enemy.hp -= player.atk;
    player.hp -= enemy.atk;
  }
}

const Gate = { ADD: 1, MULTIPLY: 2 } as const;

/** A gate: the attack of whoever is chosen there comes from the table. */
export function passGate(player: Crowd, { type, value }: Option, attackOf: (change: number) => number): void {
  if (type === Gate.ADD) player.hp += value;
  else if (type === Gate.MULTIPLY) player.hp *= value;
  else player.atk += attackOf(value);
}
