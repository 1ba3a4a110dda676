/*
 * Maps key codes to actions on the steered role, which the caller must have at hand, as null is
 * not accepted.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { LogicEncodeCmd } from '../logicNotice/LogicEncodeCmd';
import type { Data } from '../materias/Data';

type Key = (role: NonNullable<Data['operRole']>) => void;

const ESCAPE = 27;
/** Left of the 1. */
const BACKQUOTE = 192;

/** What keys tell the role that the player steers. */
export const roleKeys: Readonly<Record<number, Key>> = {
  [ESCAPE]: (role) => {
    // A chant goes first and the target stays locked, so dropping both takes two presses.
    if (role.v('chantting')) OrvRender._this?.send('sendSessionToServer', null, LogicEncodeCmd.LOGIC_CANCEL_CHANT);
    else if (role.targetID) {
      role.unLockTarget(true);
      role.ai.changeBehave(null);
    }
  },
  [BACKQUOTE]: (role) => {
    role.lockTarget(role.ai.getCretNearby()?.tmpID ?? 0);
  },
};
