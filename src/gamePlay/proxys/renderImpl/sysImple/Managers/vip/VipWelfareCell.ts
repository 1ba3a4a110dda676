import { Box } from '#engine';
import type { VIPTpl } from '#game';
import { StrTools, SysRef } from '#game';
import { showVipReward } from './showVipReward';

export interface Welfare {
  readonly tpl: VIPTpl;
  /** Today's is taken. */
  readonly got: boolean;
  /** Of a level to come. */
  readonly next: boolean;
}

/** What a VIP level gives every day. */
export class VipWelfareCell extends Box<Welfare> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => SysRef.sendRpcNotice('13.34'));
  }

  override set dataSource(welfare: Welfare) {
    super.dataSource = welfare;
    if (!welfare) return;
    const { got, next, tpl } = welfare;
    showVipReward(this, StrTools.getVIPStr(tpl.level), tpl.dailyRwd, !next, got && !next);
  }
}
