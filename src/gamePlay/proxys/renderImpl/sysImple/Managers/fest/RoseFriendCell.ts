/*
 * Draws a friend with portrait, level, power and when they were last online. Its button writes the
 * friend into `RoseUsePanel` and closes the list. That needs the other panel's fields to exist,
 * which holds when the list was opened from there.
 */
import { Box } from '#engine';
import { agoText, FeatureTool, MyLogicData, StrTools, Texts } from '#game';
import type { stRelationInfo } from '#netData';
import { RosePalPanel } from './RosePalPanel';
import { RoseUsePanel } from './RoseUsePanel';

const HERE = '#3b9063';
const AWAY = '#878787';

/** A friend who could get roses. */
export class RoseFriendCell extends Box<stRelationInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnAdd.on('click', this, () => {
      RoseUsePanel.getMe().setFriend(this.dataSource);
      RosePalPanel.getMe().closeMe();
    });
  }

  override set dataSource(friend: stRelationInfo) {
    super.dataSource = friend;
    if (!friend) return;
    const { btState, dwFightScore, dwLastOnlineTime, dwLevel, headFrameId, headId, szName } = friend;
    FeatureTool.setPortrait(this.nodes.imgPort, this.nodes.imgBorder, headId, headFrameId);
    this.nodes.labLev.text = `${dwLevel}级`;
    this.nodes.labName.text = StrTools.asWritten(szName);
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(dwFightScore))]);
    const away = this.nodes.labOffT;
    // Any `btState` but 0 counts as online. Otherwise the time away is the server's clock less the
    // last time online: 10000 and 6400 give 3600.
    away.text = btState ? StrTools.getLocalText(Texts.ONLINE) : agoText(MyLogicData.data.srvSysSec - dwLastOnlineTime);
    away.color = btState ? HERE : AWAY;
  }
}
