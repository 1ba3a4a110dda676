/*
 * Reshapes the answer to a move: the cell is gathered under `location`, with the field names that
 * CretLocation uses, while id and error code pass unchanged.
 */
import type { stCretMoveRet } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';

export interface CretMove {
  readonly dwTmpId: number;
  readonly moveerrorcode: number;
  readonly location: { readonly wCurX: number; readonly wCurY: number };
}

export class CretMoveCus implements ICmdCustomizer {
  customizeBody({ dwTmpId, moveerrorcode, ncurx, ncury }: stCretMoveRet): CretMove {
    return { dwTmpId, moveerrorcode, location: { wCurX: ncurx, wCurY: ncury } };
  }
}
