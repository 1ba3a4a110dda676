import type { CretSkill } from '../materias/CretSkill';

/** What a role on the map can be told to do. */
export const BehaveType = {
  MOVE: 0,
  VISIT_NPC: 1,
  ATTACK: 2,
  USE_SKILL: 3,
  AUTO_HUNT: 4,
  DIG_MINE: 5,
  PICK_STUFF: 6,
  BREAK_GROUND_ITEM: 7,
  PICK_GROUND_ITEM: 8,
  MOVE_BY_CLICK_MAP: 9,
  MOVE_BY_AUTO_HUTING: 10,
} as const;

export interface Cell {
  readonly x: number;
  readonly y: number;
}

/** What to do, where and to whom. */
export interface Behave {
  readonly dwType: (typeof BehaveType)[keyof typeof BehaveType];
  readonly dwMapId?: number | string;
  /** Cell of the map; -1 is any. */
  readonly dwGridX?: number | string;
  readonly dwGridY?: number | string;
  /** The same for moves that the player or the hunt asks for. */
  readonly targetPos?: Cell;
  /** An NPC or a kind of monster. */
  readonly dwBaseId?: number | null;
  /** One creature or drop. */
  readonly dwTargetTmpId?: number;
  /** Which of the two names the goal: 0 the one creature, 1 the kind. */
  readonly dwDestIdType?: 0 | 1;
  /** Hunts on the way there, too. */
  readonly atkAlongPath?: boolean;
  readonly spotArriven?: boolean;
  /** What to cast. */
  readonly skill?: CretSkill;
}
