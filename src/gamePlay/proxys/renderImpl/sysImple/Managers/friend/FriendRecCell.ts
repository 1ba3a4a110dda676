import { StrTools, SysRef } from '#game';
import type { stRelationInfo } from '#netData';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

const IS_FRIEND = 66016004; // 已是道友

/** Somebody whom the player may want to know. */
export class FriendRecCell extends PersonCell {
  protected override get _buttons(): readonly PersonButton[] {
    return ['btnAdd'];
  }

  /** A search finds friends, too. */
  protected override _show({ dwOnlyId }: stRelationInfo): void {
    const add = this.nodes.btnAdd;
    add.disabled = SysRef.friendManager.isRelation(dwOnlyId);
    add.label = add.disabled ? StrTools.getLocalText(IS_FRIEND) : `${add.ui.label}`;
  }

  protected override _press(): void {
    const { dwOnlyId, szName } = this.dataSource;
    SysRef.friendManager.addRelationReq(RelationType.FRIEND, szName, dwOnlyId);
  }
}
