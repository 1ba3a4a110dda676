import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { FundTpl } from './FundTpl';

interface FundReward {
  readonly config: FundTpl;
  readonly hasGet: boolean;
  /** The player has come far enough. */
  readonly canGet: boolean;
  readonly hasBuy: boolean;
  readonly realValue: number;
}

/** A reward of a fund. */
export class FundRwdBox extends Box<FundReward> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._claim);
  }

  override set dataSource(reward: FundReward) {
    super.dataSource = reward;
    if (!reward) return;
    const { canGet, config, hasBuy, hasGet, realValue } = reward;
    const button = this.nodes.btnGet;
    const isOpen = hasBuy && canGet && !hasGet;
    button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    button.visible = !hasGet;
    button.disabled = !isOpen;
    button.nodes.tip.visible = isOpen;
    this.nodes.acted.visible = hasGet;
    this.nodes.listItem.array = config.rwd;
    this.nodes.desc.innerHTML = StrTools.formatHTML(config.desc);
    this.nodes.boxProgress.text = `${Math.min(realValue, config.req)}/${config.req}`;
  }

  private _claim(): void {
    const { canGet, config } = this.dataSource ?? {};
    if (config && canGet) SysRef.sendRpcNotice('13.32', { type: config.type, step: config.grade, order: config.order });
  }
}
