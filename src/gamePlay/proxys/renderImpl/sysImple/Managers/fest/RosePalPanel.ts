/*
 * Lists the player's friends and how many of the possible number there are. It asks once opened,
 * and each fitting answer fills the list anew; the choice itself is made in `RoseFriendCell`,
 * which closes this panel.
 */
import { GamePlayTpl, ManagerBase, StrTools, SysRef, UIStage } from '#game';
import type { stRelationGetListRet } from '#netData';
import { huodongzi102UI } from '#views';

/**
 * Sent with the question and compared with the answer, so both must use the same value.
 */
const FRIENDS = 0;
const COUNT = 628; // 道友：&0&
const MOST = 29; // 道友人数上限

/** Chooses a friend for the roses. */
export class RosePalPanel extends ManagerBase<huodongzi102UI> {
  constructor() {
    super(huodongzi102UI);
  }

  protected override initManager(): void {
    this.followOpen({ '10.2': this._show });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnMeet.on('click', this, () => SysRef.friendManager.openMe());
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('10.1', { btType: FRIENDS });
  }

  private _show({ btType, friendlist }: stRelationGetListRet): void {
    // Answers about another kind of list must not replace the friends.
    if (btType !== FRIENDS) return;
    const { labNum, listFriend } = this._ui;
    listFriend.array = friendlist;
    labNum.text = StrTools.getLocalText(COUNT, [`${friendlist.length}/${GamePlayTpl.queryValueByID(MOST)}`]);
  }
}
