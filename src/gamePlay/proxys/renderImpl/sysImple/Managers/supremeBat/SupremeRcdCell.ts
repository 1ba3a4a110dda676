/*
 * Fills one row of the guess record: round, stage, both players with their results, and the reward
 * of that stage. The two sides are cells of their own, which get a player first and then their
 * result.
 */
import { Box } from '#engine';
import { UITools } from '#game';
import type { stCampSupremeBattleInfo } from '#netData';
import { showGuessReward } from './guessReward';
import { resultsOf } from './resultsOf';
import { SupremeCourseTpl } from './SupremeCourseTpl';

/** A pairing that the player has guessed on. */
export class SupremeRcdCell extends Box<stCampSupremeBattleInfo> {
  override set dataSource(battle: stCampSupremeBattleInfo) {
    super.dataSource = battle;
    // The base class still gets an empty value, but there is nothing to take apart below.
    if (!battle) return;
    const { briefing, fightstatus, guessside, round, stage } = battle;
    this.nodes.lblRound.text = `${round}`;
    this.nodes.lblStage.text = SupremeCourseTpl.nameOf(stage);
    const results = resultsOf(fightstatus);
    for (const [i, name] of (['boxLeft', 'boxRight'] as const).entries()) {
      const side = this.nodes[name];
      // Index 0 is left and 1 is right, as in `results`. A missing player becomes null, which the
      // cell shows as a bye.
      side.dataSource = (i ? briefing?.rightPlayer : briefing?.leftPlayer) ?? null;
      side.setRst(results[i]);
    }
    const outcome = this.nodes.boxResult;
    UITools.showViewSwitcherByName(outcome.nodes.boxWon, results[Number(guessside)]);
    showGuessReward(stage, outcome.nodes.imgIcon, outcome.nodes.labIcon);
  }
}
