/*
 * Shows the record of fights over cells. It asks for the list on opening and keeps asking while
 * open.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { xunbaojiluUI } from '#views';
import { DomainOperType } from './DomainOperType';

/** Who came for the player's cells, and whose the player has taken. */
export class DomainGift extends ManagerBase<xunbaojiluUI> {
  constructor() {
    super(xunbaojiluUI);
  }

  protected override initManager(): void {
    // Each list that arrives also marks the news as read, since the player is looking at it. The
    // other notice brings no list here and only leads to a new request.
    this.followOpen({
      '31.90': ({ infos }) => {
        this._ui.listRec.array = [...infos];
        SysRef.domainManager.readNews();
      },
      '31.91': this._ask,
    });
  }

  showPanel(): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_RES });
  }
}
