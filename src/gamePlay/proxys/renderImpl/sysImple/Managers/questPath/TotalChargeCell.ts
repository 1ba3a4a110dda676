import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { MilestoneLine } from './questRules';
import { CHARGE } from './questRules';

/** A milestone of the path. */
export class TotalChargeCell extends PerkRow<MilestoneLine> {
  protected override lookOf({ canget, current, isget, max, tpl }: MilestoneLine): PerkLook {
    return {
      text: tpl.desc,
      items: tpl.rwd0,
      progress: [current, max],
      ...(tpl.mainID === CHARGE && { unit: '元' }),
      state: isget ? 'got' : canget ? 'ready' : 'open',
      hasNoWay: tpl.mainID !== CHARGE || SysRef.rechargeManager.isShut,
    };
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
  protected override claim({ btnindex: subid, tpl }: MilestoneLine): void {
    SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid, num: 1 });
  }
}
