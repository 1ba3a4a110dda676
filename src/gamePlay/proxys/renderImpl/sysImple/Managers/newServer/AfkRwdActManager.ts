import type { ActFrameManager } from '#game';
import { ActivityImpl, IntroPanel, MessageBox, StrTools } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { duihuanUI } from '#views';
import { AfkShopManager } from './AfkShopManager';
import { showCoins } from './afkWares';

const LAST_DAY = 616;
const DAY = 86_400_000;

/** What the hunt has brought in these days is exchanged for gifts. Its shelf is an entry of its own, the next sub type. */
export class AfkRwdActManager extends ActivityImpl<duihuanUI> {
  readonly shop: AfkShopManager;
  /** Its dot has done its work once the player has looked. */
  private _isRedTrue = true;
  private _isReminded = false;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, duihuanUI);
    this.shop = new AfkShopManager(type, subType + 1, master);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.12': ({ mainid }) => mainid === this._shopId && this._askShop(),
      '28.20': ({ mainid }) => mainid === this.MAIN_TYPE && this._askShop(),
      updateBagWealth: this.checkTip,
    });
  }

  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (this._info === info) this._remind();
    if (info.subid !== this._shopId) return;
    this.shop.updateInfo(info);
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => this._mainTpl && IntroPanel.getMe().showIntroByText(this._mainTpl.desc));
  }

  protected override afterOpen(): void {
    this._isRedTrue = false;
    super.afterOpen();
    this._askShop();
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    const { wares } = this.shop;
    _ui.listItem.array = wares;
    showCoins(_ui, wares[0]?.cost.type ?? this._subTpls[0]?.param3);
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this._isRedTrue && this.shop.hasOffer);
  }

  protected override handleGetRwd(): void {}

  private get _shopId(): number {
    return this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE + 1);
  }

  private _askShop(): void {
    if (this._shopId > 0) this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid: this._shopId });
  }

  /** Once, on the last day. */
  private _remind(): void {
    if (this._isReminded || this.restTime <= 0 || this.restTime > DAY || !this.shop.hasOffer) return;
    this._isReminded = true;
    MessageBox.showMsg(StrTools.getLocalText(LAST_DAY), () => this.openMe());
  }
}
