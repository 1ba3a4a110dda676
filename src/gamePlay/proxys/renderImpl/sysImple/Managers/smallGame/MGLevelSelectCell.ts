import { Box, Label, List } from '#engine';
import { MGameTools } from './MGameTools';
import type { MGLevelTpl } from './MGLevelTpl';

/** A level of a small game, with what its first victory brings. */
export class MGLevelSelectCell extends Box<MGLevelTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnBox')!.on('click', this, () => {
      const { gameId = 0, levelId = 0 } = this.dataSource ?? {};
      MGameTools.openGameByGameIdAndLevel(gameId, levelId);
    });
  }

  override set dataSource(level: MGLevelTpl) {
    super.dataSource = level;
    if (!level) return;
    this.getChildByName('zhubo')!.visible = level.sameAsZhuBo > 0;
    this.getChildByName('levelNum', Label)!.text = level.name;
    this.getChildByName('listRwd', List)!.array = level.firstAwardArr.map((ctn) => ({ ctn }));
  }
}
