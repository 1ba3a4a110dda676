import {
  GameAction,
  ManagerBase,
  StringTpl,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import { chapionship8UI } from '#views';
import { JZJCTRankTpl } from './JZJCTRankTpl';
import { neighbours } from './neighbours';

const [COUNTED, CANCEL] = [1428, 1328];
/** What it says of a round that can be prepared for, and of one that is on. */
const [PREPARES, FIGHTS] = [1461, 1460];
const SHOWN = 10_000;

/** Tells that the peak goes on, and leads there. */
export class JZJCTChapionOpen extends ManagerBase<chapionship8UI> {
  private _open = true;
  private _type = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, StrTools.getLocalText(COUNTED));

  constructor() {
    super(chapionship8UI, null, null, false);
  }

  /** `type` is the action behind its button. */
  showMe(open = true, type = 0): void {
    const { combatInfoManager, jzjctManager } = SysRef;
    if (!type && !jzjctManager.funcOpen) return;
    // Nor does it fall into a battle.
    if (neighbours.threeRealmsMap?.isOpen || combatInfoManager.isOpen) return;
    this._open = open;
    this._type = type;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    const { btnCancel, btnGo, listItems } = this._ui;
    this._timer.timerListener = this.cd4Cancel.bind(this);
    listItems.array = TplTable.getTbl(JZJCTRankTpl).getAll()[0].rwd;
    btnCancel.on('click', this, this.closeMe);
    btnGo.on('click', this, () => {
      this.closeMe();
      GameAction.doAction(this._type);
    });
  }

  protected override afterOpen(): void {
    const { content = '' } = TplTable.getTbl(StringTpl).getTplInfo(this._open ? PREPARES : FIGHTS) ?? {};
    this._ui.labTip.innerHTML = StrTools.formatHTML(content);
    this._timer.startCount(SHOWN);
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  private cd4Cancel(rest: number, text: string): void {
    if (!this.isOpen) return;
    this._ui.btnCancel.label = rest > 0 ? text : StrTools.getLocalText(CANCEL);
    if (rest <= 0) this.closeMe();
  }
}
