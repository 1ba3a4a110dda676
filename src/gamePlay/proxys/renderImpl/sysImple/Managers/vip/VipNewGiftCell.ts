import { Box } from '#engine';
import type { VIPTpl } from '#game';
import { MyLogicData, StrTools, SysRef } from '#game';
import { showVipReward } from './showVipReward';

const SVIP = 1133; // 至尊VIP&0&
const VIP = 1126; // VIP&0&
const HIGHEST_VIP = 10;

/** What a VIP level gives once. */
export class VipNewGiftCell extends Box<VIPTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => SysRef.sendRpcNotice('2.23', { type: 0, index: this.dataSource?.level }));
  }

  override set dataSource(row: VIPTpl) {
    super.dataSource = row;
    if (!row) return;
    const { level, reward } = row;
    const name =
      level > HIGHEST_VIP ? StrTools.getLocalText(SVIP, [level - HIGHEST_VIP]) : StrTools.getLocalText(VIP, [level]);
    showVipReward(this, name, reward, MyLogicData.VipLev >= level, SysRef.vipManager.hasClaimed(level));
  }
}
