/*
 * Draws one missed reward and sends the request to take it back. The same row serves both modes:
 * the type decides whether a price shows, whether the items are halved and what the request says.
 * Whether it can be recovered is decided in one function, which the manager also uses for its
 * dots.
 */
import { Box } from '#engine';
import { CoinType, ItemTool, StrTools, SysRef, WealthType } from '#game';
import type { ResRecoveryTpl } from './ResRecoveryTpl';

export interface Recovery {
  readonly tpl: ResRecoveryTpl;
  /** 0 is free and gives half. */
  readonly type: number;
  readonly nTotal: number;
  /** Taken back already. */
  readonly nNum: number;
  readonly item: string;
}

const GET = 2110; // 找回
const DONE = 2111; // 已找回
const NOTHING = 2112; // 无需找回

/**
 * Free needs only something left. At a price of 50, a paid one with 40 in hand is refused even if
 * some are left.
 */
export const canRecover = ({ nNum, nTotal, tpl, type }: Recovery): boolean =>
  nTotal > nNum && (!type || CoinType.getCoinNum(WealthType.YB) >= tpl.ybConsume);

/** What a recovery gives in its mode. */
export const recoveredItems = ({ item, type }: Pick<Recovery, 'item' | 'type'>) =>
  ItemTool.splitAsItems(item)
    .filter(({ dwBaseId }) => dwBaseId)
    .map((each) => (type ? each : { ...each, dwCount: Math.floor(each.dwCount / 2) }));

/** A reward that was missed, and what it costs to have it back. */
export class ResRecoveryBox extends Box<Recovery> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => {
      const { tpl, type } = this.dataSource ?? {};
      // The request takes a boolean: mode 0 becomes false, mode 1 true.
      if (tpl) SysRef.resRecovery.sendZIYUANZHAOHUI(tpl.recoveryType, !!type);
    });
  }

  override set dataSource(recovery: Recovery) {
    super.dataSource = recovery;
    if (!recovery) return;
    const { nNum, nTotal, tpl, type } = recovery;
    const left = nTotal - nNum;
    const button = this.nodes.btnGet;
    const price = button.nodes.iconBox;
    const acted = this.nodes.acted;
    price.visible = !!type && left > 0;
    price.nodes.labPrice.text = `${tpl.ybConsume}`;
    button.disabled = left <= 0;
    const state = left > 0 ? GET : DONE;
    // Its price takes the place of its label.
    button.label = price.visible ? '' : StrTools.getLocalText(nTotal ? state : NOTHING);
    // Nothing missed (0 of 0) keeps a disabled button with its own label; 2 of 2 swaps the button
    // for the finished mark.
    acted.visible = nTotal > 0 && left <= 0;
    button.visible = !acted.visible;
    button.nodes.imgTip.visible = canRecover(recovery);
    this.nodes.name.innerHTML = StrTools.formatHTML(tpl.name);
    this.nodes.lab0.text = `${nNum}/${nTotal}`;
    // Free mode rounds down: 5 of an item become 2, and a single one becomes 0.
    this.nodes.listItem.array = recoveredItems(recovery);
  }
}
