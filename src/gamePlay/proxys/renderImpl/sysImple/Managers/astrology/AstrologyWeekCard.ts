import type { ActFrameManager } from '#game';
import { ActivityImpl, EconomySrv, GamePlayTpl, ReChargeTpl, SendMsgTools, StrTools, TplTable } from '#game';
import type { stZhanXingDestinySync } from '#netData';
import { zhanxing3UI } from '#views';
import { AstrologyWeekCardTpl } from './AstrologyWeekCardTpl';

const CARD = 67004003; // 点亮七夜星灯的充值编号
const LIGHT = 67004003; // 点亮星灯
const LIT = 67004004; // 星灯已点亮

/** A night of the week card, as the list shows it. */
export interface StarNight {
  readonly tpl: AstrologyWeekCardTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly isLit: boolean;
  /** Of the event. */
  readonly day: number;
}

/** Seven lamps for seven nights: whoever has lit them gets something each night. */
export class AstrologyWeekCard extends ActivityImpl<zhanxing3UI> {
  private _state: Pick<stZhanXingDestinySync, 'day' | 'weekcard' | 'weeklog'> | null = null;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zhanxing3UI);
  }

  /** Who has lit them goes on. */
  override get needsMoney(): boolean {
    return !this._state?.weekcard;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.140': (state) => {
        // It may be paid for in another app, long after the tap.
        if (this._state && !this._state.weekcard && state.weekcard) SendMsgTools.messageLocalText(LIT);
        const { needsMoney } = this;
        this._state = state;
        // While payment is closed, only those who have lit them have its tab.
        if (this.needsMoney !== needsMoney) this.Master.checkTabs();
        if (this.isOpen) this.renderPanel();
      },
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnBuy.on('click', this, () => {
      const card = this._card;
      if (card) EconomySrv.gotoPrepay(card);
    });
  }

  private get _card(): ReChargeTpl | null {
    return ReChargeTpl.queryByID(GamePlayTpl.queryValueByID(CARD));
  }

  protected override renderPanel(): void {
    const { _state: state, _ui } = this;
    const isLit = state?.weekcard ?? false;
    const day = state?.day ?? 0;
    _ui.listDay.array = TplTable.getTbl(AstrologyWeekCardTpl)
      .getFlattenList()
      .map((tpl) => ({
        tpl,
        isLit,
        day,
        canGet: isLit && tpl.days <= day,
        hasGet: (((state?.weeklog ?? 0) >>> (tpl.days - 1)) & 1) === 1,
      }));
    _ui.btnBuy.visible = !isLit;
    _ui.btnBuy.priceLabel = this._card?.name ?? '';
    _ui.labCard.text = StrTools.getLocalText(isLit ? LIT : LIGHT);
  }
}
