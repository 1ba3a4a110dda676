import {
  AdvFmtType,
  Card,
  CardTool,
  ManagerBase,
  MyLogicData,
  randomBelow,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerDisMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbFullDataFormationInfo, stEndlessfightBuffList } from '#netData';
import type { zhujiemianxiaUI } from '#views';
import { fubenshilian5UI } from '#views';

const TIME = 20_000;
/** Of the scroll, and of the line-up's row on it. */
const HEIGHT = 760;
const LINE_UP = 120;
const NEXT = 1869; // &0&秒后开始下一波

/** Three blessings for the next wave. Who doesn't choose in time is given one. */
export class BuffPanel extends ManagerBase<fubenshilian5UI> {
  /** Chooses by itself, without a word. */
  noShowTip = false;
  /** The next closing sends nothing. */
  pass = false;
  private _offer: stEndlessfightBuffList = { buff: [], nextIndex: 0 };
  private _isChosen = false;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, TimerDisMode.DISMODE_CHINESE_SS1);

  constructor() {
    super(fubenshilian5UI);
    this._timer.timerListener = (ms, text) => this._tick(ms, text);
  }

  showPanel(offer: stEndlessfightBuffList): void {
    this._offer = offer;
    this.openMe();
  }

  /** The player is elsewhere: the bar below counts down, and leads here. */
  autoSelect(offer: stEndlessfightBuffList): void {
    this._offer = offer;
    this.noShowTip = true;
    this._showButton(true);
    this._timer.startCount(TIME);
  }

  chooseBuff(buffid = 0): void {
    this._isChosen = true;
    this.sendRpcNotice('13.6', { buffid });
  }

  /** The server has the choice, or waits for none any more. */
  done(): void {
    this._timer.stopCount();
    this.noShowTip = false;
    this._showButton(false);
    this.pass = this.isOpen;
    this.closeMe();
  }

  /** The line-up of the run is known: somebody else's hero is no card of the player's own. */
  lineUpTold({ cardinfos }: pbFullDataFormationInfo): void {
    const guests = cardinfos.flatMap(({ cardinfo, playeronlyid }) => {
      if (!cardinfo || `${playeronlyid}` === `${MyLogicData.roleOnlyId}`) return [];
      const { cardid, cardlev: lev, cardonlyid } = cardinfo;
      return [new Card({ cardid, lev, cardonlyid: CardTool.getHireOnlyID(cardonlyid, playeronlyid) })];
    });
    SysRef.advFmtManager.setCandi(AdvFmtType.ENDLESS_PRACTICE, [...CardTool.getCards(), ...guests]);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    UIStage.getMe().click = false;
    this._isChosen = false;
    if (!this.noShowTip) this._timer.startCount(TIME);
    this.noShowTip = false;
    this._showButton(false);
    const { labNextIndex, listBuff, listPartner } = this._ui;
    listBuff.array = this._offer.buff;
    labNextIndex.text = `${this._offer.nextIndex}`;
    const partners = SysRef.advFmtManager.getCardsOfType(AdvFmtType.ENDLESS_PRACTICE, false, true);
    listPartner.array = partners;
    this._ui.height = partners.length ? HEIGHT : HEIGHT - LINE_UP;
  }

  protected override afterClose(): void {
    super.afterClose();
    UIStage.getMe().click = true;
    this._timer.stopCount();
    if (this.pass) this.pass = false;
    else if (!this._isChosen) this._chooseAny();
  }

  private _tick(ms: number, text: string): void {
    const seconds = StrTools.getLocalText(NEXT, [Math.ceil(ms / 1000)]);
    if (this.isOpen) this._ui.htmlTime.innerHTML = seconds;
    const { bar } = this;
    if (bar?.btnTipEndless.visible) bar.labTime.text = text;
    if (ms > 0) return;
    if (this.noShowTip) this._chooseAny();
    else this.closeMe();
  }

  private _chooseAny(): void {
    const buff = this._offer.buff[randomBelow(3)];
    if (buff) this.sendRpcNotice('13.6', { buffid: buff.itemid });
  }

  private get bar(): zhujiemianxiaUI | null {
    return SysRef.funEntranceManager.uiLoader?.view ?? null;
  }

  private _showButton(isShown: boolean): void {
    if (this.bar) SysRef.funEntranceManager.tipEndless(isShown);
  }
}
