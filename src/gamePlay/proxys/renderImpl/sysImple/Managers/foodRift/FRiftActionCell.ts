/*
 * Shows one option with its answer and, below it, a line telling what it costs in red and what it
 * brings in green. Items and a possible boon are joined into one list.
 */
import { Box } from '#engine';
import { ItemTool, StatusTpl, StrTools, SysRef } from '#game';
import type { FRiftTaskTpl } from './FRiftTaskTpl';

/** Something that can be done, with what it takes and what it brings. */
export class FRiftActionCell extends Box<FRiftTaskTpl> {
  override set dataSource(option: FRiftTaskTpl) {
    super.dataSource = option;
    if (!option) return;
    const { answer, cost, getBuff, rwdInfo } = option;
    const words = (items: string): string =>
      ItemTool.splitAsItems(items)
        .map(({ baseInfo, dwCount }) => `${baseInfo?.name} ×${dwCount}`)
        .join('、');
    const boon = getBuff ? `增益·${StatusTpl.queryByIDNLevel(getBuff)?.name}` : '';
    // A boon the team already holds at its highest level is marked as full. Filtering drops empty
    // parts, so no stray separator appears.
    const gains = [words(rwdInfo), boon && SysRef.fRiftManager.isFullOf(getBuff) ? `${boon}（已满）` : boon].filter(
      Boolean,
    );
    this.nodes.labAnswer.text = answer;
    const price = cost ? `{c:#D52A29 付${words(cost)}，}` : '';
    this.nodes.htmlGain.innerHTML = StrTools.formatHTML(`${price}{c:#1C8A6A 得${gains.join('、')}}`, '#242424', 20);
  }
}
