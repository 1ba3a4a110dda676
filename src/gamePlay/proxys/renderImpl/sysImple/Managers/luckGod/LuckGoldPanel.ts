import { GamePlayTpl, ManagerBase, StrTools, TimerCountMode, TimerServer, UIStage } from '#game';
import { tishi4UI } from '#views';
import { MOST_RESETS, Operation, RATE, resetsEarned } from './luckGodRules';

const PRICE = 697; // 每充值&0&元可重置1次
const LEFT = 698; // 已充值&0&元，剩余重置&1&次
const AGAIN = 699; // 重新祈福
/** Ms to think it over. */
const PAUSE = 3000;

interface Resets {
  /** Jade to buy for each. */
  readonly price: number;
  /** Jade that was bought. */
  readonly charge: number;
  /** Those that are done. */
  readonly count: number;
}

/** Asks before the fortune god begins anew. */
export class LuckGoldPanel extends ManagerBase<tishi4UI> {
  private _data: Resets = { price: 0, charge: 0, count: 0 };
  private readonly _pause = new TimerServer(TimerCountMode.COUNT_DOWN, true, '重置活动 [ss]s');

  constructor() {
    super(tishi4UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  showMe(data: Resets): void {
    this._data = data;
    this.openMe();
  }

  private get _most(): number {
    return GamePlayTpl.queryValueByID(MOST_RESETS);
  }

  protected override initPanel(): void {
    const { btnCancel, btnReset, htmlTip } = this._ui;
    UIStage.getMe().setFree(this);
    htmlTip.innerHTML = StrTools.formatHTML(StrTools.getLocalText(PRICE, [this._data.price / RATE]));
    btnCancel.on('click', this, this.closeMe);
    btnReset.on('click', this, () => {
      this.sendRpcNotice('28.65', { opttype: Operation.RESET });
      this.closeMe();
    });
    this._pause.timerListener = (rest, text) => {
      btnReset.label = rest > 0 ? text : StrTools.getLocalText(AGAIN);
      btnReset.disabled = rest > 0 || this._data.count >= this._most;
    };
  }

  protected override afterOpen(): void {
    const { charge, count } = this._data;
    const left = resetsEarned(charge, this._most) - count;
    this._ui.htmlCnt.innerHTML = StrTools.formatHTML(StrTools.getLocalText(LEFT, [charge / RATE, left]));
    this._pause.startCount(PAUSE);
  }

  protected override afterClose(): void {
    this._pause.stopCount();
  }
}
