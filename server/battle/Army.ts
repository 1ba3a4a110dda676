import type { Int64, stSingleCardInfo } from '#netData';
import type { Bonus, Call, Caster, Guard, Statuses } from '../battleTypes';

/** Who stands on one side of a battle. */
export interface Army {
  readonly name: string;
  readonly id?: Int64;
  readonly level?: number;
  readonly look?: number;
  /** Around the portrait. */
  readonly frame?: number;
  /** The fight score that it shows. */
  readonly power: number;
  readonly fighters: readonly Fighter[];
  readonly array?: { readonly type: number; readonly level: number };
  readonly guard?: Guard;
  /** Three places. */
  readonly companions?: readonly (Guard | null)[];
  readonly caster?: Caster;
  readonly calls?: readonly Call[];
  /** The power of the player's strongest heroes, wherever they are. */
  readonly atHome?: () => number;
  /** What all of them have through the battle. */
  readonly statuses?: Statuses;
  /** It is exactly as strong as it shows, whatever its heroes would be. */
  readonly isLevelled?: boolean;
}

export interface Fighter {
  readonly hero: Pick<stSingleCardInfo, 'cardid' | 'lev' | 'insqua'> & Partial<stSingleCardInfo>;
  /** 0 to 5, the front first. */
  readonly place: number;
  readonly bonus?: Bonus;
  /** It is exactly as strong as that. */
  readonly power?: number;
}

/** What is left of lives, 0 to 1, by place. Who isn't named is unhurt, and nobody comes with 0. */
export type Lives = ReadonlyMap<number, number>;
