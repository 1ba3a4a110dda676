import { Box, Button, Label, Picture } from '#engine';
import { FeatureTool, StrTools, SysRef, UITools } from '#game';
import type { BeautyFriend } from '../BeautyFriendPanel';
import { BeautyFriendPanel } from '../BeautyFriendPanel';
import { BeautyOper } from '../beautyRules';

const CAN = 764; // 可以拜访
const DONE = 774; // 今日已拜访

/** A friend to visit. */
export class BeautyFriendBox extends Box<BeautyFriend> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnGo')!.on('click', this, () => {
      SysRef.sendRpcNotice('2.136', { theoptype: BeautyOper.VISIT, targetonlyid: this.dataSource!.dwOnlyId });
      BeautyFriendPanel.getMe().closeMe();
    });
  }

  override get dataSource(): BeautyFriend | null {
    return super.dataSource;
  }
  override set dataSource(friend: BeautyFriend | null) {
    super.dataSource = friend;
    if (!friend) return;
    const { headFrameId, headId, lev, show, szName } = friend;
    const head = this.getChildByName('head')!;
    head.getChildByName('imgPort', Picture)!.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(head.getChildByName('imgBorder', Picture)!, headFrameId);
    UITools.fitText(this.getChildByName('labName', Label)!, szName);
    this.getChildByName('labLev', Label)!.text = `${lev}级`;
    this.getChildByName('labTip', Label)!.text = StrTools.getLocalText(show ? CAN : DONE);
    this.getChildByName('btnGo', Button)!.disabled = !show;
  }
}
