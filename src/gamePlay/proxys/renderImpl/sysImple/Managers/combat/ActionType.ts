/*
 * Sorts an action of a battle: SKILL when its `castskills` is set, otherwise NONE.
 */
import type { pbSingleCardAction } from '#netData';

export class ActionType {
  static readonly NONE = -1;
  static readonly SKILL = 0;

  static getType({ castskills }: Pick<pbSingleCardAction, 'castskills'>): number {
    return castskills ? ActionType.SKILL : ActionType.NONE;
  }
}
