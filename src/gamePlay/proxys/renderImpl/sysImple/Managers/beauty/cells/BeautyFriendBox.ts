/*
 * Shows a friend with portrait, name and level, and sends the visit when the button is tapped. It
 * changes nothing itself; the new state comes with the next data.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef } from '#game';
import type { BeautyFriend } from '../BeautyFriendPanel';
import { BeautyOper } from '../beautyRules';

const CAN = 764; // 可以拜访
const DONE = 774; // 今日已拜访

/** A friend to visit. */
export class BeautyFriendBox extends Box<BeautyFriend> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGo.on('click', this, () =>
      SysRef.sendRpcNotice('2.136', { theoptype: BeautyOper.VISIT, targetonlyid: this.dataSource!.dwOnlyId }),
    );
  }

  /**
   * The click handler reads the friend through this; overriding the setter alone would leave it
   * undefined.
   */
  override get dataSource(): BeautyFriend | null {
    return super.dataSource;
  }
  override set dataSource(friend: BeautyFriend | null) {
    super.dataSource = friend;
    if (!friend) return;
    const { headFrameId, headId, lev, show, szName } = friend;
    const head = this.nodes.head;
    FeatureTool.setPortrait(head.nodes.imgPort, head.nodes.imgBorder, headId, headFrameId);
    this.nodes.labName.text = StrTools.asWritten(szName);
    this.nodes.labLev.text = `${lev}级`;
    // The text and the button both go by show, so a friend visited today can't be asked again.
    this.nodes.labTip.text = StrTools.getLocalText(show ? CAN : DONE);
    this.nodes.btnGo.disabled = !show;
  }
}
