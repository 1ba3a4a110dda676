import type { PerkLook, VIPTpl } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';

interface Welfare {
  readonly tpl: VIPTpl;
  /** Today's is taken. */
  readonly got: boolean;
  /** Of a level to come. */
  readonly next: boolean;
}

/** What a VIP level gives every day. */
export class VipWelfareCell extends PerkRow<Welfare> {
  protected override lookOf({ got, next, tpl }: Welfare): PerkLook {
    return {
      text: StrTools.getVIPStr(tpl.level),
      progress: [SysRef.vipManager.state.exp, tpl.recharge],
      items: tpl.dailyRwd,
      state: next ? 'open' : got ? 'got' : 'ready',
      hasNoWay: true,
    };
  }

  protected override claim(): void {
    SysRef.sendRpcNotice('13.34');
  }
}
