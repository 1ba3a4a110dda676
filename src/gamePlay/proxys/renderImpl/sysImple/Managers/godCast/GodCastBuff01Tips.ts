import { GamePlayTpl, SysRef, TimerCountMode, TimerServer, TipsBase } from '#game';
import { buff01UI } from '#views';
import { CHOOSING_TIME, PillarOpt } from './pillarRules';
import { SG_GodCastCmd } from './SG_GodCastCmd';
import type { PillarBattle } from './SG_GodCastModelBox';

/** The buffs to choose one of before a battle. Who waits too long gets the first. */
export class GodCastBuff01Tips extends TipsBase<buff01UI, PillarBattle> {
  readonly firstBuffId = 0;
  private _buffData: PillarBattle | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[ss]');

  constructor() {
    super(buff01UI);
    this._timer.timerListener = (ms) => this.loop(ms);
  }

  showMe(battle: PillarBattle): void {
    this._buffData = battle;
    this.open(battle);
  }

  protected override renderInfo(): void {
    this._ui.listBuff.array = this._info.RandomBuff.map((buff, index) => ({ index, buff }));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._timer.startCount(1000 * GamePlayTpl.queryValueByID(CHOOSING_TIME));
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  private loop(ms: number): void {
    if (!this.isOpen) return;
    this._ui.labTime.text = ms > 0 ? `${Math.ceil(ms / 1000)}` : '';
    if (ms <= 0) this.selectBuff(this.firstBuffId);
  }

  /** The battle follows as soon as its line-up is saved. */
  selectBuff(buffindex: number): void {
    const battle = this._buffData;
    this.closeMe();
    if (!battle) return;
    const { floor, insid } = battle;
    this.sendRpcNotice(SG_GodCastCmd.REQ_OPER, { opt: PillarOpt.BUFF, floor, insid, buffindex });
    SysRef.sg_godCastManager.lineUp(battle);
  }
}
