/*
 * Shows whether the giver is online and turns one tap into up to three requests, using the friend
 * manager to skip those not needed.
 */
import { StrTools, SysRef, Texts } from '#game';
import type { stRelationInfo } from '#netData';
import { FriendCell } from './FriendCell';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

const HERE = '#3b9063';
const AWAY = '#878787';

/** Somebody whose gift waits: one tap takes it, and sends one back. */
export class FriendGiftCell extends PersonCell {
  protected override get _buttons(): readonly PersonButton[] {
    return ['btnOper'];
  }

  protected override _show({ btState, dwLastOnlineTime }: stRelationInfo): void {
    if (btState) this._write('labOffT', StrTools.getLocalText(Texts.ONLINE), HERE);
    else this._write('labOffT', FriendCell.getOffTStr(dwLastOnlineTime), AWAY);
    // Gray once today's number of gifts to take is used up.
    this.nodes.btnOper.gray = !SysRef.friendManager.canTake;
  }

  protected override _press(): void {
    const { dwOnlyId, szName } = this.dataSource;
    const { friendManager } = SysRef;
    const onlyids = [dwOnlyId];
    // A giver need not be a friend any more or yet; then the tap also asks for friendship.
    if (!friendManager.isRelation(dwOnlyId)) friendManager.addRelationReq(RelationType.FRIEND, szName, dwOnlyId);
    // One gift a day to each: whoever is in today's log gets no second one, but theirs is still
    // taken below.
    if (!friendManager.giftSent(dwOnlyId)) SysRef.sendRpcNotice('10.4', { onlyids });
    SysRef.sendRpcNotice('10.5', { onlyids });
  }
}
