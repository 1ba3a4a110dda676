import { Label } from '#engine';
import { RecordBox, SysRef } from '#game';
import { FIGHT } from './tournamentRules';
import type { GodGame } from './WgBattleRecTip';

/** The field itself leads back from a replay; 0 only shows the statistics. */
const OWN_FIELD = 9;
const STATISTICS = 0;

/** A game of a fight, from the server's store. */
export class WgRecBox extends RecordBox<GodGame> {
  override set dataSource(game: GodGame) {
    super.dataSource = game;
    const grade = this.getChildByName('labGrade', Label);
    if (game && grade) grade.text = game.grade;
  }
  override get dataSource(): GodGame {
    return super.dataSource!;
  }

  override onPlay(): void {
    SysRef.videoManager.replay(FIGHT, this.dataSource.fightid, OWN_FIELD);
  }
  override onData(): void {
    SysRef.videoManager.replay(FIGHT, this.dataSource.fightid, STATISTICS);
  }
}
