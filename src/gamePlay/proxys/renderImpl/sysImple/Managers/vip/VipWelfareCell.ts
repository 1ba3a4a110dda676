import type { PerkLook, VIPTpl } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';

interface Welfare {
  readonly tpl: VIPTpl;
  /** Today's is taken. */
  readonly got: boolean;
  /** Of a level to come. */
  readonly next: boolean;
}

/** Pouches that there are, each of another cloth. */
const POUCHES = 5;
/** Of the first pouch, and what each level adds. */
const LEAST = 0.7;
const MORE = 0.03;

/** What a VIP level gives every day. */
export class VipWelfareCell extends PerkRow<Welfare> {
  override set dataSource(entry: Welfare) {
    super.dataSource = entry;
    if (!entry) return;
    const { got, tpl } = entry;
    const { pouch } = this.nodes;
    pouch.visible = !got || entry.next;
    pouch.skin = `ui/tide/hoursPouch${tpl.level % POUCHES}.png`;
    pouch.scaleX = pouch.scaleY = Math.min(1, LEAST + MORE * tpl.level);
    pouch.nodes.level.text = `${tpl.level}`;
  }

  protected override lookOf({ got, next, tpl }: Welfare): PerkLook {
    return {
      text: StrTools.getVIPStr(tpl.level),
      progress: [SysRef.vipManager.state.exp, tpl.recharge],
      unit: '鸣玉',
      items: tpl.dailyRwd,
      state: next ? 'open' : got ? 'got' : 'ready',
      hasNoWay: true,
    };
  }

  protected override claim(): void {
    SysRef.sendRpcNotice('13.34');
  }
}
