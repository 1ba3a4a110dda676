import type { Label } from '#engine';
import { OperType, RecordBox, SysRef } from '#game';
import { FIGHT } from './tournamentRules';
import type { GodGame } from './WgBattleRecTip';

/** A game of a fight, from the server's store. */
export class WgRecBox extends RecordBox<GodGame> {
  override set dataSource(game: GodGame) {
    super.dataSource = game;
    const { labGrade: grade }: { readonly labTime: Label; readonly labGrade?: Label } = this.nodes;
    if (game && grade) grade.text = game.grade;
  }
  override get dataSource(): GodGame {
    return super.dataSource;
  }

  override onPlay(): void {
    SysRef.videoManager.replay(FIGHT, this.dataSource.fightid, OperType.WARGOD_BATTLE);
  }
  override onData(): void {
    SysRef.videoManager.replay(FIGHT, this.dataSource.fightid, OperType.STATUS);
  }
}
