/*
 * Offers to ask a listed person for friendship. The base cell calls `_show` when a person is set
 * and `_press` on a click.
 */
import { SysRef } from '#game';
import type { stRelationInfo } from '#netData';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

/** Somebody whom the player may want to know. */
export class FriendRecCell extends PersonCell {
  protected override get _buttons(): readonly PersonButton[] {
    return ['btnAdd'];
  }

  /** A search finds friends, too. */
  protected override _show({ dwOnlyId }: stRelationInfo): void {
    const add = this.nodes.btnAdd;
    const word = SysRef.friendManager.whyNotAsk(dwOnlyId);
    add.disabled = !!word;
    // Without a word, `ui.label` is written back, so a reused cell doesn't keep the last person's
    // refusal.
    add.label = word || `${add.ui.label}`;
  }

  protected override _press(): void {
    const { dwOnlyId, szName } = this.dataSource;
    SysRef.friendManager.addRelationReq(RelationType.FRIEND, szName, dwOnlyId);
  }
}
