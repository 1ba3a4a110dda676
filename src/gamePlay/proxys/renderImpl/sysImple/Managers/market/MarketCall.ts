import type { ManagerBase } from '#game';
import { MessageBox, MyLogicData, OfferQueue, StrTools } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { neighbours } from './neighbours';

/** Asks once a day whether the player comes to an auction, as long as it is held. */
export class MarketCall {
  /** Today's was announced. */
  private _checked = false;
  /** The player has been there today. */
  private _isAnswered = false;

  constructor(
    private readonly _market: ManagerBase & { readonly isHeld: boolean },
    /** Where the client keeps the day on which it last asked. */
    private readonly _saved: number,
    private readonly _question: number,
  ) {}

  newDay(): void {
    this._checked = false;
    this._isAnswered = false;
    this.withdraw();
  }

  answer(): void {
    this._isAnswered = true;
    this.withdraw();
  }

  /** As soon as it is news no more. */
  withdraw(): void {
    MessageBox.withdraw(StrTools.formatHTMLById(this._question));
  }

  /** Also while it is held for longer: nothing changes then. */
  announce(isToday: boolean, go: () => void): void {
    if (this._checked || neighbours.guideManager?.running) return;
    this._checked = true;
    const { openSrvDay } = MyLogicData.data;
    if (LoginInfo.getData(this._saved) === openSrvDay) return;
    LoginInfo.changeData([{ type: this._saved, data: openSrvDay }]);
    if (isToday && !this._market.isOpen) OfferQueue.getMe().add(this._market, { isDue: () => this._ask(go) });
  }

  /** The question opens in place of the market, while that is held. */
  private _ask(go: () => void): false {
    if (this._market.isHeld && !this._isAnswered) MessageBox.showMsg(StrTools.formatHTMLById(this._question), go);
    return false;
  }
}
