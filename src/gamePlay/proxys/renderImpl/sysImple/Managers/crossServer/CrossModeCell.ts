/*
 * Turns a row of the mode table into a door. The dot must equal CrossServerManager.dotOf: funID 91
 * gives 91000 in both.
 */
import type { Door } from '#game';
import { ModeDoor } from '#game';
import type { CrossModeTpl } from './CrossModeTpl';

/** The door to a mode among players. */
export class CrossModeCell extends ModeDoor<CrossModeTpl> {
  protected override doorOf({ bgRes, desc, funID, funName, rwdList }: CrossModeTpl): Door {
    return { funID, picture: `ui/code/${bgRes}`, name: funName, words: desc, gifts: rwdList, dot: funID * 1000 };
  }
}
