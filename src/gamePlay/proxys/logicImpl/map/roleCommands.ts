/*
 * Maps command names to handlers that steer the role in `data.operRole`; while there is none, they
 * do nothing. Most end in the role's AI, either replacing its behaviour through `changeBehave` or
 * adding to its queue.
 */
import { LogicNotice } from '#src/game/orv/logic/LogicNotice';
import type { Data } from '../materias/Data';
import type { Behave } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';
import type { MoveNAct } from './orderOf';
import { orderOf } from './orderOf';

/**
 * `never` lets handlers with different bodies share one table, so the compiler can't check a body
 * against its command's name.
 */
type Command = (data: Data, body: never) => void;

const changeBehave = ({ operRole }: Data, behave: Behave | null): void => operRole?.ai.changeBehave(behave);

/** What panels and the map ask of the role that the player steers. */
export const roleCommands: Readonly<Record<string, Command>> = {
  changeBehave,
  pushBehave2Queue: ({ operRole }, behave: Behave) => operRole?.ai.pushBehave2Queue(behave),
  unshiftBehave2Queue: ({ operRole }, behave: Behave) => operRole?.ai.unShiftBehave2Queue(behave),
  logicStartAutoHunting: (data, { flag }: { readonly flag: boolean }) =>
    changeBehave(data, flag ? { dwType: BehaveType.AUTO_HUNT, dwMapId: data.map?.dwBaseId } : null),
  /** A second tap goes there, too. */
  lockTarget: (data, { targetTmpId, dClick }: { readonly targetTmpId: number; readonly dClick?: boolean }) => {
    // Id 0 means no target: it unlocks, and a double tap then starts no attack.
    if (!targetTmpId) data.operRole?.unLockTarget(true);
    else data.operRole?.lockTarget(targetTmpId);
    if (targetTmpId && dClick) changeBehave(data, { dwType: BehaveType.ATTACK, dwTargetTmpId: targetTmpId });
  },
  [LogicNotice.LOGIC_MOVE_N_ACT]: (data, body: MoveNAct) => {
    const order = orderOf(body, data.map?.dwBaseId ?? 0);
    // An unknown target type must stop here, since passing its null on would replace the current
    // behaviour.
    if (order) changeBehave(data, order);
  },
  logicItemPick: ({ operRole }, drop: { readonly dwTmpId: number }) => operRole?.pickItem(drop),
  pickAllItems: ({ operRole }) => operRole?.pickAllItem(),
};
