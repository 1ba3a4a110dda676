/*
 * Previews the speed-up cards for a building under construction. Opening starts a countdown over
 * the remaining time; each tick plans the cards again from the time then left and redraws, and the
 * end of the countdown closes the window.
 */
import { SysRef, TimerCountMode, TimerServer, TipsBase } from '#game';
import { jiayuantips1UI } from '#views';
import { HomeLandTools } from './HomeLandTools';

interface Preview {
  readonly list: readonly { readonly dwBaseId: number; readonly dwCount: number }[];
  /**
   * In minutes, while the planning below works in seconds.
   */
  readonly allmin: number;
}

/** Lists the cards that would be used, as long as building goes on. */
export class HomeLandSpeedTip extends TipsBase<jiayuantips1UI, Preview> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN);

  constructor() {
    super(jiayuantips1UI);
  }

  showView(infos = this._planned): void {
    this.open(infos);
  }

  /** Time goes on: fewer cards may do. */
  getrenderInfo(): void {
    // Planned afresh instead of reusing the list given at opening, which grows stale as time
    // passes.
    this._info = this._planned;
    this.refresh();
  }

  loop(rest: number): void {
    if (rest <= 0) this.closeMe();
    else if (this.isOpen) this.getrenderInfo();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._timer.timerListener = (rest) => this.loop(rest);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    _ui.cardList.array = [...(_info.list ?? [])];
    // Minutes become milliseconds: 90 gives 5,400,000.
    _ui.time.text = HomeLandTools.switchChineseTime(_info.allmin * 60_000);
    this.fit(_ui.cardList);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._timer.startCount(SysRef.homeLandUpgradeSpeed.rest * 1000);
  }

  protected override afterClose(): void {
    super.afterClose();
    // Stopped with the window, so that no tick goes on planning for a closed one.
    this._timer.stopCount();
  }

  private get _planned(): Preview {
    const speed = SysRef.homeLandUpgradeSpeed;
    // A remaining time below 0 is planned as 0.
    const plan = speed.getSpeedTimeCard(Math.max(0, speed.rest));
    const list = plan.map(({ count, tpl }) => ({ dwBaseId: tpl.pop, dwCount: count }));
    return { list, allmin: speed.getSpeedTime(plan) / 60 };
  }
}
