/*
 * Waits in `OfferQueue` for its turn, then shows the heading, text and prizes that a subclass
 * supplies. Opening starts a countdown whose ticks go to `cd4Cancel`, which writes the rest on the
 * cancel button and closes the notice at zero. Either button closes it sooner, and closing stops
 * the countdown.
 */
import type { PointerInput } from '#engine';
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { chapionship8UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { OfferQueue } from '../economy/OfferQueue';

const COUNTED = 1428; // 关闭([s]秒)
const SHOWN = 10_000;
const ITEM = 94;
/** Seconds after which it is news no more. */
const FRESH = 300;

/** Tells that a tournament goes on and what its winner gets, and leads there. It closes by itself. */
export abstract class OpeningNotice extends ManagerBase<chapionship8UI> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(chapionship8UI);
  }

  protected abstract readonly heading: string;
  /** What it says: a row of the long texts. */
  protected abstract get words(): number;
  protected abstract get prizes(): readonly ItemEntry[];
  protected abstract go(): void;

  /** Opens as soon as the player has nothing else open, unless that takes too long. */
  announce(): void {
    const told = MyLogicData.data.srvSysSec;
    // Measured in server seconds from this call: told at 1000, it is due up to 1299 and no longer
    // at 1300.
    OfferQueue.getMe().add(this, { isDue: () => MyLogicData.data.srvSysSec - told < FRESH });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UIStage.getMe().addSpeCmder(this);
    this._timer.timerListener = this.cd4Cancel.bind(this);
  }

  protected override afterOpen(): void {
    const { labTip, labTitle, listItems } = this._ui;
    // A missing row or content leaves the text empty.
    const { content = '' } = TplTable.getTbl(StringTpl).getTplInfo(this.words) ?? {};
    labTitle.text = this.heading;
    labTip.innerHTML = StrTools.formatHTML(content);
    listItems.array = [...this.prizes];
    // Taken before the width changes, so that the row stays centred where it was: three prizes
    // make it 282 wide, starting 141 left of the middle.
    const middle = listItems.x + listItems.width / 2;
    listItems.width = this.prizes.length * ITEM;
    listItems.x = middle - listItems.width / 2;
    this._timer.startCount(SHOWN);
  }

  protected override afterClose(): void {
    this._timer.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnCancel, btnGo } = this._ui;
    if (target !== btnCancel && target !== btnGo) return;
    // Closed first, so the countdown has been dealt with before `go` leads elsewhere.
    this.closeMe();
    if (target === btnGo) this.go();
  }

  private cd4Cancel(rest: number): void {
    // A tick that comes while the notice is closed changes nothing.
    if (!this.isOpen) return;
    this._ui.btnCancel.label =
      rest > 0 ? TimerServer.formatSeconds(StrTools.getLocalText(COUNTED), rest) : StrTools.getLocalText(Texts.CANCEL);
    if (rest <= 0) this.closeMe();
  }
}
