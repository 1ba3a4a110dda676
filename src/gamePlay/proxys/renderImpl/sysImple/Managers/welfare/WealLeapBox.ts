import { Box } from '#engine';
import { GameAction, ItemTool, StrTools, SysRef, Texts } from '#game';
import type { WealLeapTpl } from './WealLeapTpl';

/** A gift for days with a payment, as the player stands with it. */
export interface WealLeap {
  readonly config: WealLeapTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const RECHARGE = 1056;

/** Claims it, or leads to where it is earned. */
export class WealLeapBox extends Box<WealLeap> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.done.on('click', this, () => {
      const { config } = this.dataSource ?? {};
      if (config) SysRef.sendRpcNotice('13.23', { ntype: config.type });
    });
    this.nodes.charge.on('click', this, () => GameAction.doAction(RECHARGE));
  }

  override set dataSource(entry: WealLeap) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, config, hasGet } = entry;
    const done = this.nodes.done;
    done.visible = canGet && !hasGet;
    done.disabled = hasGet;
    done.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    done.nodes.tip.visible = canGet && !hasGet;
    this.nodes.hadGet.visible = hasGet;
    this.nodes.charge.visible = !canGet && !hasGet;
    this.nodes.desc.innerHTML = StrTools.formatHTML(config.name);
    this.nodes.rwds.array = ItemTool.splitAsItems(config.award);
  }
}
