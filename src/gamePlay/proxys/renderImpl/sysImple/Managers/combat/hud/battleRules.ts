import type { SkipBattleTpl } from '#game';

/** How fast battles run, by step. */
const SPEEDS = [1, 2, 3];
/** From this level on the last one is open. */
const LAST_SPEED_LEVEL = 10;

/** What the rules of a mode are asked about the player. */
interface Fighter {
  readonly level: number;
  /** The player has the privilege for battles. */
  readonly isPrivileged: boolean;
}

type Mode = Pick<SkipBattleTpl, 'priv' | 'cretLev' | 'vipLev' | 'speedPriv'> | null;

/** The speeds that are open to the player, by step. */
export function openSpeeds(mode: Mode, { level, isPrivileged }: Fighter): readonly number[] {
  if (mode?.speedPriv && !isPrivileged) return SPEEDS.slice(0, 1);
  return level < LAST_SPEED_LEVEL ? SPEEDS.slice(0, -1) : SPEEDS;
}

/** A text, with its parameters. */
export type Refusal = readonly [text: number, params: readonly number[]];

/** Why the player may not skip a battle of this mode; null when they may. */
export function refuseSkip(mode: Mode, { level, isPrivileged }: Fighter): Refusal | null {
  if (!mode || isPrivileged || (mode.priv && level >= mode.cretLev)) return null;
  return mode.cretLev ? [256, [mode.cretLev]] : [257, [mode.vipLev]];
}

/** In the arena a level is enough, or so many battles. */
export function refuseArenaSkip(
  level: number,
  fought: number,
  needed: { level: number; fights: number },
): Refusal | null {
  return level < needed.level && fought < needed.fights ? [1778, [needed.level, needed.fights]] : null;
}
