import { ManagerBase, OfferQueue, StrTools, SysRef, TimerServer, UIStage } from '#game';
import type { pbClChartInfo } from '#netData';
import { juezhanchongtian15UI } from '#views';
import { FUNCTION } from './gradeRules';

const PLACES = ['冠军', '亚军', '季军'];

/** The first three of a season whose peak has just ended. */
export class JZJCTTopPanel extends ManagerBase<juezhanchongtian15UI> {
  private _top: readonly pbClChartInfo[] = [];
  private _time = 0;

  constructor() {
    super(juezhanchongtian15UI);
  }

  /** Opens as soon as the player has nothing else open. */
  showPanel(top: readonly pbClChartInfo[] | null, time: number): void {
    if (!SysRef.funcopenManager.sysAvailable(FUNCTION)) return;
    this._top = top ?? [];
    this._time = time;
    OfferQueue.getMe().add(this);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _top, _ui } = this;
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const who = _top[i];
      const name = who ? StrTools.nameWithZone(who.name, who.onlyid) : '虚位以待';
      box.dataSource = who ? { ...who, name, words: `${PLACES[i]} · ${who.championpoint}分` } : { name, bodyId: 0 };
    }
    for (const i of [0, 1, 2] as const) _ui[`btnWorship${i}`].visible = _ui[`imgThumb${i}`].visible = false;
    _ui.labHint.text = '这一季的钟声，由他们敲响。';
    _ui.labTime.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', 1000 * this._time);
  }
}
