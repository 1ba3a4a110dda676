import { agoText, MessageBox, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { stRelationInfo } from '#netData';
import type { PersonButton } from './PersonCell';
import { PersonCell } from './PersonCell';
import { RelationType } from './RelationType';

const PART = 66016003; // 和&0&从此不再是道友，确定吗？
const HERE = '#147558';
const AWAY = '#5A5A5A';

/** A friend: their gift can be taken, or one sent to them. */
export class FriendCell extends PersonCell {
  /** How long somebody has been away, by the server second at which they left. */
  static getOffTStr(lastOnlineTime: number): string {
    return agoText(MyLogicData.data.srvSysSec - lastOnlineTime);
  }

  protected override get _buttons(): readonly PersonButton[] {
    return ['btnTake', 'btnGive', 'btnPart'];
  }

  protected override _show({ btState, dwLastOnlineTime, dwOnlyId }: stRelationInfo): void {
    const { friendManager } = SysRef;
    this._write(
      'labOffT',
      btState ? StrTools.getLocalText(Texts.ONLINE) : FriendCell.getOffTStr(dwLastOnlineTime),
      btState ? HERE : AWAY,
    );
    // A gift that must wait for tomorrow keeps nobody from giving one.
    const waits = friendManager.canTake && friendManager.giftWaits(dwOnlyId);
    const isSent = friendManager.giftSent(dwOnlyId);
    this.nodes.btnPart.visible = friendManager.delMode;
    this.nodes.btnTake.visible = !friendManager.delMode && waits;
    this.nodes.btnGive.visible = !friendManager.delMode && !waits && !isSent;
    this.nodes.btnGive.gray = !friendManager.canGive;
    this.nodes.labSent.visible = !friendManager.delMode && !waits && isSent;
  }

  protected override _press(button: PersonButton): void {
    const { dwOnlyId, szName } = this.dataSource;
    const onlyids = [dwOnlyId];
    if (button === 'btnTake') SysRef.sendRpcNotice('10.5', { onlyids });
    else if (button === 'btnGive') SysRef.sendRpcNotice('10.4', { onlyids });
    else
      MessageBox.showMsg(StrTools.getLocalText(PART, [StrTools.foreignText(szName)]), () =>
        SysRef.friendManager.delRelationReq(RelationType.FRIEND, szName, dwOnlyId),
      );
  }
}
