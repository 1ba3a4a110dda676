import { Sprite, timer } from '#engine';
import type { SkEffect } from '#game';
import { ManagerBase, ResGetTools, ThreeRealmsInfo, UIStage, UITools } from '#game';
import { xianmengditu2UI } from '#views';
import { FortManager } from './FortManager';
import { drawLine, Roads } from './roads';
import { SmallFort } from './SmallFort';

const ALARM = '1405';
const SPACING = 20;
const SCALE = 0.5;
/** The altar in the middle of the view. */
const MIDDLE = 150;

/** All forts at a glance, with an alarm at own ones that are attacked. A tap leads there. */
export class ThreeRealmsMiniMap extends ManagerBase<xianmengditu2UI> {
  private _beAttackArr: readonly number[] = [];
  private readonly _allEffDic = new Map<number, SkEffect>();
  private _pathContainer: Sprite | null = null;
  /** Leads the large map to a fort. */
  lead: (fortId: number) => void = () => {};

  constructor() {
    super(xianmengditu2UI);
  }

  openPanel(attacked: readonly number[]): void {
    this._beAttackArr = attacked;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    timer.once(50, this, () => (this._ui.boxMap.hScrollBar.value = MIDDLE));
    for (const fortId of ThreeRealmsInfo.fortTpl.keys())
      this._cellOf(fortId)?.on('click', this, () => {
        this.closeMe();
        this.lead(fortId);
      });
  }

  protected override afterOpen(): void {
    this.initMiniMap();
  }

  initMiniMap(): void {
    const { imgMap } = this._ui;
    for (const effect of this._allEffDic.values()) effect.dispose();
    this._allEffDic.clear();
    const own = FortManager.getMe().getSecFortDic();
    for (const [fortId, tpl] of ThreeRealmsInfo.fortTpl) {
      const cell = this._cellOf(fortId);
      if (!cell) continue;
      cell.dataSource = tpl;
      const effect = this._beAttackArr.includes(fortId) ? ResGetTools.playSkEffect(cell, ALARM, 'texiao', true) : null;
      if (effect) this._allEffDic.set(fortId, effect);
    }
    this._pathContainer ??= new Sprite();
    this._pathContainer.zOrder = -1;
    this._pathContainer.graphics.clear();
    imgMap.addChild(this._pathContainer);
    const links = new Roads().between([...ThreeRealmsInfo.fortTpl.keys()], own, true);
    drawLine(this._pathContainer.graphics, links, false, SPACING, 0, SCALE);
  }

  protected override afterClose(): void {
    this._pathContainer?.removeSelf();
  }

  private _cellOf(fortId: number): SmallFort | null {
    return UITools.nodeOf(this._ui, `fort${fortId}`, SmallFort);
  }
}
