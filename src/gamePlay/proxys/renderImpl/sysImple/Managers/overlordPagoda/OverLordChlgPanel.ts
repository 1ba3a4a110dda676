import type { Gain } from '#game';
import { ChlgRwdPanel, StrTools } from '#game';

/** A victory in the overlord tower, also for somebody else: the points of the ranking come with it. */
export class OverLordChlgPanel extends ChlgRwdPanel {
  private _points: readonly [gained: number, all: number] = [0, 0];

  showInfo(playVal: number, items: readonly Gain[], totalPlayVal: number, insID: number, mapActType: number): void {
    this._points = [playVal, totalPlayVal];
    this.showPanel({ rwds: [...items] }, mapActType, false, insID);
  }

  protected override renderDesc(): void {
    const [gained, all] = this._points;
    if (!this._info?.rwds.length) this._ui.rwdTitle.text = '帮了一把';
    this._ui.labRelic.innerHTML = StrTools.formatHTML(`{c:#FFD16D 排名积分+${gained}}，共${all}`, '#EDEEF0', 22);
  }
}
