/*
 * Draws one challenge: both players, the result, the time and the stars won. Setting the data
 * source fills all nodes, with _show doing the same work for either side.
 */
import { Box } from '#engine';
import { codeSkin, FeatureTool, fromBytes, StrTools, TimerServer } from '#game';
import type { pbSimpleRecPlayerInfo, pbTiantiRecords } from '#netData';

/** A challenge, with the stars that it has won. */
type BattleRecord = pbTiantiRecords & { readonly star: number };

export class CBRecordCell extends Box<BattleRecord> {
  override set dataSource(record: BattleRecord) {
    super.dataSource = record;
    if (!record) return;
    const { attacker, attackerwin, star, target, thetime } = record;
    this._show('Attacker', attacker);
    this._show('Target', target);
    this.nodes.imgResult.skin = codeSkin(attackerwin ? 'img_sheng.png' : 'img_bai.png');
    // The record's time is in seconds, the formatter takes milliseconds.
    this.nodes.labTime.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', 1000 * thetime);
    for (const i of [0, 1, 2] as const) this.nodes[`star${i}`].gray = i >= star;
  }

  private _show(side: 'Attacker' | 'Target', who: pbSimpleRecPlayerInfo | null): void {
    // A missing player or a headid of 0 falls back to icon 1; the name may be missing, too.
    this.nodes[`img${side}`].skin = FeatureTool.getIcon(who?.headid || 1);
    this.nodes[`lab${side}`].text = StrTools.asWritten(fromBytes(who?.name));
  }
}
