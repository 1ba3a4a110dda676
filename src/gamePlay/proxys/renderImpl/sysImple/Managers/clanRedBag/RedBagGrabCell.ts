import { Box } from '#engine';
import { CoinIcon, FeatureTool, MyLogicData, StrTools, setTexts, TimerServer } from '#game';
import { guild } from './neighbours';
import type { Grab } from './RedBagTip';

/** Somebody's share of a red packet. */
export class RedBagGrabCell extends Box<Grab> {
  override set dataSource(entry: Grab) {
    super.dataSource = entry;
    if (!entry) return;
    const { grab, top, tpl } = entry;
    this.nodes.sex.skin = FeatureTool.getIcon(grab.headid);
    if (tpl) this.nodes.boxRes.getComponent(CoinIcon).coinType = tpl.resType;
    this.nodes.top.visible = top;
    this.nodes.me.visible = `${grab.onlyID}` === `${MyLogicData.roleOnlyId}`;
    const texts = {
      job: guild.myClanData.getJobByName(grab.name),
      num: StrTools.getCurrencyStr(grab.val),
      time: TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', grab.time * 1000),
    };
    this.nodes.name.text = StrTools.asWritten(grab.name);
    setTexts(this.nodes, texts);
  }
}
