/*
 * Shows one briefing with its time, rounds and both sides, and replays the fight at a click. The
 * setter joins each player with the result and the heroes of that side before it passes them to
 * the box.
 */
import { Box } from '#engine';
import { FightType, neighboursOf, OperType, StrTools, Texts, TimerServer } from '#game';
import type { Int64, stReturnDuanweiBattleBriefing } from '#netData';

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();

/** A fight with both line-ups. */
export class KRFightRcdCell extends Box<stReturnDuanweiBattleBriefing> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnFightRcd.on('click', this, () => {
      const { fightindex } = this.dataSource?.briefinginfo ?? {};
      // Nothing happens without an index, or as long as there is no video manager.
      if (fightindex) neighbours.videoManager?.replay(FightType.KINGS_ROAD, fightindex, OperType.KINGROAD);
    });
  }

  override set dataSource(detail: stReturnDuanweiBattleBriefing) {
    super.dataSource = detail;
    const fight = detail?.briefinginfo;
    if (!fight) return;
    const { leftPlayer, rightPlayer, rounds, roundsmax, timetick, winside } = fight;
    // timetick counts seconds; the formatter gets milliseconds.
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', timetick * 1000);
    this.nodes.labChlgT.text = time;
    this.nodes.labRound.text = StrTools.getLocalText(Texts.ROUNDS, [`${rounds}/${roundsmax}`]);
    // Line-ups may be missing altogether; the id then counts as 0, and both sides get an empty
    // list.
    const { fightId, left, right } = detail.formationDetail ?? {};
    // Without its number nobody knows whose heroes these are.
    const isKnown = Number(fightId ?? 0) !== 0;
    // A falsy winside is a victory of the left side, so 0 makes the left flag true and the right
    // one false.
    const sides = [
      ['boxLeft', leftPlayer, left, !winside],
      ['boxRight', rightPlayer, right, !!winside],
    ] as const;
    for (const [name, player, heroes = [], win] of sides)
      if (player) this.nodes[name].dataSource = { ...player, win, shown: isKnown ? heroes : [] };
  }
}
