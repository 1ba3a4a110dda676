/*
 * Offers two answers to an applicant and passes the chosen one to the friend manager, which sends
 * the request; the cell changes no list itself.
 */
import { SysRef } from '#game';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

/** Somebody who wants to be a friend. */
export class FriendAppCell extends PersonCell {
  protected override get _buttons(): readonly PersonButton[] {
    return ['btnAgree', 'btnReject'];
  }

  protected override _press(button: PersonButton): void {
    const { dwOnlyId, szName } = this.dataSource;
    // Agreeing adds under the applicant type, so the manager doesn't remember it as a request of
    // the player's own.
    if (button === 'btnAgree') SysRef.friendManager.addRelationReq(RelationType.APPLICANT, szName, dwOnlyId);
    else SysRef.friendManager.delRelationReq(RelationType.APPLICANT, szName, dwOnlyId);
  }
}
