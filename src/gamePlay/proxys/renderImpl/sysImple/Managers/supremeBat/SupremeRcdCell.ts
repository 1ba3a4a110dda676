import { Box, Label } from '#engine';
import { EditorImg, UITools } from '#game';
import type { stCampSupremeBattleInfo } from '#netData';
import { showGuessReward } from './guessReward';
import { resultsOf } from './resultsOf';
import { SupremeCourseTpl } from './SupremeCourseTpl';
import { SupremeRcdPlayerCell } from './SupremeRcdPlayerCell';

/** A pairing that the player has guessed on. */
export class SupremeRcdCell extends Box<stCampSupremeBattleInfo> {
  override set dataSource(battle: stCampSupremeBattleInfo) {
    super.dataSource = battle;
    if (!battle) return;
    const { briefing, fightstatus, guessside, round, stage } = battle;
    this.getChildByName('lblRound', Label)!.text = `${round}`;
    this.getChildByName('lblStage', Label)!.text = SupremeCourseTpl.nameOf(stage);
    const results = resultsOf(fightstatus);
    for (const [i, name] of ['boxLeft', 'boxRight'].entries()) {
      const side = this.getChildByName(name, SupremeRcdPlayerCell)!;
      side.dataSource = (i ? briefing?.rightPlayer : briefing?.leftPlayer) ?? null;
      side.setRst(results[i]);
    }
    const outcome = this.getChildByName('boxResult')!;
    UITools.showViewSwitcherByName(outcome.getChildByName('boxWon'), results[Number(guessside)]);
    showGuessReward(stage, outcome.getChildByName('imgIcon', EditorImg)!, outcome.getChildByName('labIcon', Label)!);
  }
}
