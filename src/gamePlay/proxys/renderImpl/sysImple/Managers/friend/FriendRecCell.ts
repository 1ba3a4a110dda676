import { SysRef } from '#game';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

/** Somebody whom the player may want to know. */
export class FriendRecCell extends PersonCell {
  protected override get _buttons(): readonly string[] {
    return ['btnAdd'];
  }

  protected override _press(): void {
    const { dwOnlyId, szName } = this.dataSource;
    SysRef.friendManager.addRelationReq(RelationType.FRIEND, szName, dwOnlyId);
  }
}
