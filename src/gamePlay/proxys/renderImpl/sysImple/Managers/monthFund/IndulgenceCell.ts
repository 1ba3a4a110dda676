import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { SysRef } from '#game';
import { IndulgenceCmd } from './IndulgenceCmd';
import type { IndulgenceTpl } from './IndulgenceTpl';

/** A day of a fund. */
export interface FundDay {
  readonly config: IndulgenceTpl;
  readonly item: ItemEntry;
  readonly hasGet: boolean;
  readonly canGet: boolean;
  readonly hasbuy: boolean;
  /** Of the fund. */
  readonly round: number;
}

const LIGHT = '#ffffff';
const DARK = '#242424';

/** A tap claims it, or says why it can't be had; before the purchase and afterwards its gift explains itself. */
export class IndulgenceCell extends Box<FundDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { config, round } = this.dataSource ?? {};
      if (config) SysRef.sendRpcNotice(IndulgenceCmd.GET_REWARD, { type: config.type, ver: round, order: config.sort });
    });
  }

  override set dataSource(entry: FundDay) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, config, hasbuy, hasGet, item } = entry;
    const isOpen = canGet && !hasGet;
    const icon = this.nodes.ctn;
    icon.dataSource = item;
    icon.gray = hasGet;
    icon.canOperate = !hasbuy || hasGet;
    for (const node of [this.nodes.imgMask, this.nodes.tip]) node.visible = isOpen;
    this.nodes.state1.visible = hasGet;
    const day = this.nodes.day;
    day.text = `${config.sort}`.padStart(2, '0');
    day.color = this.nodes.dayText.color = isOpen ? DARK : LIGHT;
  }
}
