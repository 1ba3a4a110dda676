/*
 * Turns a server message that sends the role somewhere into a behaviour for its AI. The target
 * type picks an entry from a table built on each call, and each entry copies just the fields that
 * its errand needs.
 */
import type { Behave } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';

/** Where the server sends the player's role, and what for. */
export interface MoveNAct {
  readonly btTargetType: number;
  readonly dwMapId: number;
  readonly dwX: number;
  readonly dwY: number;
  readonly dwTargetId: number;
}

/** Of `btTargetType`. */
const PLACE = 0;
const NPC = 1;
const PREY = 2;
const HUNT_AT = 3;
const HUNT_ON_MAP = 6;
const HUNT_HERE = 7;

/** Null for others. */
export function orderOf({ btTargetType, dwMapId, dwTargetId, dwX, dwY }: MoveNAct, here: number): Behave | null {
  const cell = { dwGridX: dwX, dwGridY: dwY };
  const kind = { dwBaseId: dwTargetId, dwDestIdType: 1 } as const;
  const dwType = BehaveType.AUTO_HUNT;
  // `HUNT_HERE` swaps the message's map for `here`: with dwMapId 30 and here 12, the order says
  // 12.
  const orders: Readonly<Record<number, Behave>> = {
    [PLACE]: { dwType: BehaveType.MOVE, dwMapId, ...cell, dwDestIdType: 1 },
    [NPC]: { dwType: BehaveType.VISIT_NPC, dwMapId, ...kind },
    [PREY]: { dwType, dwMapId, ...kind },
    [HUNT_AT]: { dwType, dwMapId, ...cell },
    [HUNT_ON_MAP]: { dwType, dwMapId },
    [HUNT_HERE]: { dwType, dwMapId: here, ...cell },
  };
  return orders[btTargetType] ?? null;
}
