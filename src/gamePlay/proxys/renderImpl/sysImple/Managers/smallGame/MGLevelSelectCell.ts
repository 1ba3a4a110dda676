/*
 * Draws one level in a list and acts on its button. Setting dataSource fills the texts and awards
 * from the player's progress, and a tap asks canSweep anew before it either sends a sweep or opens
 * the level.
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import { Operate } from './MGameDataInfo';
import { MGameTools } from './MGameTools';
import type { MGLevelTpl } from './MGLevelTpl';

/** A level of a small game: what its first victory brings, then what sweeping it brings each day. */
export class MGLevelSelectCell extends Box<MGLevelTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBox.on('click', this, () => {
      const { gameId = 0, levelId = 0 } = this.dataSource ?? {};
      if (SysRef.mgData.canSweep(gameId, levelId)) SysRef.mgData.tell(Operate.SWEEP, gameId, levelId);
      else MGameTools.openGameByGameIdAndLevel(gameId, levelId);
    });
  }

  override set dataSource(level: MGLevelTpl) {
    super.dataSource = level;
    // A cell can be given no level, and then keeps what it last showed.
    if (!level) return;
    const { firstAwardArr, gameId, levelId, name, sameAsZhuBo, sweapAwardArr } = level;
    const isPass = SysRef.mgData.isPass(gameId, levelId);
    const canSweep = SysRef.mgData.canSweep(gameId, levelId);
    this.nodes.zhubo.visible = sameAsZhuBo > 0;
    this.nodes.levelNum.text = name;
    // Sweeping is asked first, then passing; a passed level already swept today still lists its
    // sweep awards, but its button offers another fight.
    this.nodes.labRwd.text = canSweep ? '扫荡可得' : isPass ? '今日已扫荡' : '首通可得';
    this.nodes.btnBox.label = canSweep ? '扫荡' : isPass ? '再战' : '挑战';
    const awards = isPass ? sweapAwardArr : firstAwardArr;
    this.nodes.listRwd.array = awards.map((ctn) => ({ ctn }));
  }
}
