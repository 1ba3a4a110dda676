import { GamePlayTpl, ManagerBase, MyLogicData, SysRef, UIStage } from '#game';
import { juezhanchongtian15UI } from '#views';
import type { TopPlayers } from './customizers';
import { PeakQuery } from './gradeRules';

/** A global parameter with the titles of the first three. */
const TITLES = 876; // 跨泽段位赛前三名的称号（在说明里）

/** The first three of the peak, to be admired. */
export class JZJCTTop3Panel extends ManagerBase<juezhanchongtian15UI> {
  constructor() {
    super(juezhanchongtian15UI);
  }

  protected override initManager(): void {
    this.followOpen({ '32.11': this._show, '28.29': this._ask });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnWorship0, btnWorship1, btnWorship2 } = this._ui;
    for (const [place, button] of [btnWorship0, btnWorship1, btnWorship2].entries())
      button.on('click', this, () => SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_FAVOR, place));
  }

  protected override afterOpen(): void {
    this._ui.labTime.text = '';
    this._ui.labHint.text = '每位每日可膜拜一次。钟声传多远，名字就传多远。';
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_DASHEN);
  }

  private _show({ info }: TopPlayers): void {
    const { _ui } = this;
    const titles = GamePlayTpl.queryDescByID(TITLES).split('|').map(Number);
    const places = [
      [_ui.box0, _ui.btnWorship0, _ui.labWorship0, _ui.imgTip0],
      [_ui.box1, _ui.btnWorship1, _ui.labWorship1, _ui.imgTip1],
      [_ui.box2, _ui.btnWorship2, _ui.labWorship2, _ui.imgTip2],
    ] as const;
    for (const [i, [box, button, label, tip]] of places.entries()) {
      const who = info[i];
      box.dataSource = who
        ? { name: who.name, bodyId: who.bodyID, titleId: titles[i], words: `${who.lev}级` }
        : { name: '虚位以待', bodyId: 0 };
      button.disabled = !who || who.favored || `${who.onlyid}` === `${MyLogicData.roleOnlyId}`;
      tip.visible = !button.disabled;
      label.text = `${who?.favorCount ?? 0}`;
    }
  }
}
