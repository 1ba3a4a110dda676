/*
 * Announces the winners of a championship once the player is free to look. `showPanel` only stores
 * the ranking and its time and puts the panel in the `OfferQueue`; `afterOpen` reads both fields
 * later, so a newer call before then replaces what is drawn. The button to the full ranking
 * depends on whether a championship is open, which is looked up on opening and followed through
 * "16.54".
 */
import { ManagerBase, MyLogicData, OfferQueue, SysRef, TimerServer, UIStage } from '#game';
import type { pbClChartInfo } from '#netData';
import { chapionship9UI } from '#views';
import { ChapionRankPanel } from './ChapionRankPanel';
import { FUNCTION } from './championshipRules';

/** The first three of a championship that has just ended. */
export class ChapionTopPanel extends ManagerBase<chapionship9UI> {
  private _top: readonly pbClChartInfo[] = [];
  private _time = 0;

  constructor() {
    super(chapionship9UI);
  }

  /** Opens as soon as the player has nothing else open. */
  showPanel(top: readonly pbClChartInfo[] | null, time: number): void {
    if (!SysRef.funcopenManager.sysAvailable(FUNCTION)) return;
    // Null becomes an empty list, which `afterOpen` draws as three vacant places.
    this._top = top ?? [];
    this._time = time;
    OfferQueue.getMe().add(this);
  }

  protected override initManager(): void {
    this.followOpen({ '16.54': ({ open }) => this._offerRanking(!open) });
  }

  /** Once the next championship has begun the server only knows its ranking. */
  private _offerRanking(isLast: boolean): void {
    this._ui.btnRank.visible = isLast;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnRank.on('click', this, () => ChapionRankPanel.getMe().openMe());
  }

  protected override afterOpen(): void {
    const { _top: top, _ui } = this;
    // A state that isn't known yet counts as not open, so the button shows.
    this._offerRanking(!SysRef.chapionShipManager.chapionState?.open);
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const who = top[i];
      box.dataSource = who ? { ...who, playVal: who.championpoint } : { name: '虚位以待', bodyId: 0 };
    }
    // Ids are compared as strings, so a number and a text of the same digits match.
    const isThere = top.some(({ onlyid }) => `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    _ui.labWords.text = isThere ? '这一声钟里，有你敲的一下。' : `${_ui.labWords.ui.text}`;
    // `_time` is in seconds, the formatter takes milliseconds.
    _ui.labTime.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', 1000 * this._time);
  }
}
