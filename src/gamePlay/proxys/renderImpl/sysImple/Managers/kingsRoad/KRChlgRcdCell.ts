/*
 * Fills one row of a list with a fight on the ladder and asks for its briefing when the button is
 * clicked. The setter gives each side its own box, together with the group number that the fight
 * holds only once. The click reads the data the row has at that moment, so a reused row asks for
 * the fight it shows.
 */
import { Box } from '#engine';
import { NetUtils, SysRef, TimerServer } from '#game';
import type { FoughtSide, LadderFight } from './customizers';
import { emUItype } from './krRules';

/** A fight on the ladder; its button tells more. */
export class KRChlgRcdCell extends Box<LadderFight> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnDetail.on('click', this, () => {
      const fight = this.dataSource;
      // An id that is missing or 0 asks for nothing and is reported with the whole fight.
      if (Number(fight.fightId)) SysRef.krManager.sendOper(emUItype.UI_BATTLE_BRIEFING, Number(fight.fightId));
      else NetUtils.submitErrorInfo(`录像ID为空！${JSON.stringify(fight)}`);
    });
  }

  override set dataSource(fight: LadderFight) {
    super.dataSource = fight;
    if (!fight) return;
    const { belongtype, dwTime, left, right } = fight;
    this._show('boxLeft', left, belongtype);
    this._show('boxRight', right, belongtype);
    // dwTime counts seconds; the formatter gets milliseconds.
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', dwTime * 1000);
    this.nodes.labChlgT.text = time;
  }

  private _show(name: 'boxLeft' | 'boxRight', side: FoughtSide | null, belongtype: number): void {
    if (side) this.nodes[name].dataSource = { ...side, belongtype };
  }
}
