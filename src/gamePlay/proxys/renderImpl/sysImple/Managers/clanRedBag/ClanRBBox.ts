import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, Texts, ViewSwitcher } from '#game';
import { ClanRBCmd } from './ClanRBCmd';
import type { RedPacket } from './ClanRedBagManager';
import { ClanRedBagTpl } from './ClanRedBagTpl';
import { RedBagTip } from './RedBagTip';

const OPEN = 1724; // 可领取

/** A red packet: a tap takes a share of it, or tells who did. */
export class ClanRBBox extends Box<RedPacket> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, (event: PointerInput) => {
      event.stopPropagation();
      const { canGet, i64onlyid } = this.dataSource;
      if (canGet) SysRef.sendRpcNotice(ClanRBCmd.REQ_GET, { i64onlyid });
      else RedBagTip.getMe().open(this.dataSource);
    });
  }

  override set dataSource(packet: RedPacket) {
    super.dataSource = packet;
    if (!packet) return;
    const { canGet, delivername, deliversex, id, redpackindex } = packet;
    const tpl = ClanRedBagTpl.queryByID(id || redpackindex);
    const ground = this.nodes.boxImgBg;
    ground.getComponent(ViewSwitcher).changeView(`${tpl?.propType || 1}`);
    ground.gray = !canGet;
    this.nodes.name.text = StrTools.asWritten(delivername);
    this.nodes.redBagName.text = tpl?.redBagName ?? '';
    this.nodes.sex.skin = FeatureTool.getIcon(deliversex);
    const state = this.nodes.labgetState;
    state.text = StrTools.getLocalText(canGet ? OPEN : Texts.CLAIMED);
    state.alpha = canGet ? 1 : 0.6;
  }
}
