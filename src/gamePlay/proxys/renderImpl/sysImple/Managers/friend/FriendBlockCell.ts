/*
 * Gives a blocked player's row a single button, which asks the friend manager to take them off
 * that list.
 */
import { SysRef } from '#game';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

/** Somebody whom the player avoids. */
export class FriendBlockCell extends PersonCell {
  protected override get _buttons(): readonly PersonButton[] {
    return ['btnDel'];
  }

  /**
   * With one button there is nothing to tell apart, so the argument is left out.
   */
  protected override _press(): void {
    const { dwOnlyId, szName } = this.dataSource;
    SysRef.friendManager.delRelationReq(RelationType.BLOCKED, szName, dwOnlyId);
  }
}
