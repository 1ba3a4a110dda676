import { StrTools, SysRef } from '#game';
import { yuanzheng3UI } from '#views';
import { HExpdStageType } from './HExpdStageType';
import { HealPanel } from './HealPanel';
import { isles } from './isles';

const REVIVES = 1101; // 使用祭坛，可以复活全部倒下的英雄。
const HEALS = 1100; // 使用灵泉，还站着的英雄各恢复一半气血。

/** A spring or an altar on the way. */
export class HExpdRestorePanel extends HealPanel<yuanzheng3UI> {
  private _level = 0;
  private _position = 0;
  private _relive = false;

  constructor() {
    super(yuanzheng3UI);
  }

  showRestore(level: number, position: number, relive: boolean): void {
    this._level = level;
    this._position = position;
    this._relive = relive;
    this.openMe();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _relive: relive, _ui } = this;
    _ui.lblAltar.visible = relive;
    _ui.labRevive.visible = !relive;
    _ui.imgIsle.skin = isles[relive ? HExpdStageType.REVIVE : HExpdStageType.FUNTAIN];
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(relive ? REVIVES : HEALS);
    _ui.btnUse.disabled = !SysRef.heroExpdManager.checkCanMove2(this._level, this._position);
  }

  protected use(): void {
    SysRef.heroExpdManager.sendMove2(this._level, this._position);
    this.closeMe();
  }
}
