import { localStore, timer } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, IntroPanel, MessageBox, MyLogicData, OfferQueue, StrTools, showCoins } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { duihuanUI } from '#views';
import { AfkShopManager } from './AfkShopManager';

const LAST_DAY = 616; // 《&0&》今天结束，还有东西可以兑换，现在去看看吗？
const DAY = 86_400_000;

/** What the hunt has brought in these days is exchanged for gifts. Its shelf is an entry of its own, the next sub type. */
export class AfkRwdActManager extends ActivityImpl<duihuanUI> {
  readonly shop: AfkShopManager;
  /** Its dot has done its work once the player has looked. */
  private _isRedTrue = true;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, duihuanUI);
    this.shop = new AfkShopManager(type, subType + 1, master);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.4': () => this._query(this.SUB_TYPE, this.SUB_TYPE + 1),
      '28.12': ({ mainid }) => mainid === this._shopId && this._askShop(),
      '28.20': ({ mainid }) => {
        if (mainid !== this.MAIN_TYPE) return;
        // The server's list of dots knows nothing of what can be exchanged: until the shop has answered, the last one counts.
        this.checkTip();
        this._askShop();
      },
      updateBagWealth: () => timer.callLater(this, this.checkTip),
    });
    this.followOpen({ updateBagWealth: this.renderPanel });
  }

  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (info.subid !== this._shopId) return;
    this.shop.updateInfo(info);
    if (this.isOpen) this.renderPanel();
    this.checkTip();
    // On the last day it waits for the player to have time, and asks once.
    if (this._isLast) OfferQueue.getMe().add(this, { isDue: () => this._remind() });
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
    localStore.set(this._visited, this._run);
    _ui.listItem.array = wares;
    showCoins(_ui, wares[0]?.cost.type ?? this._subTpls[0]?.param3);
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this._isRedTrue && this.shop.hasOffer);
  }

  protected override handleGetRwd(): void {}

  private get _shopId(): number {
    return this._idOf(this.SUB_TYPE + 1);
  }
  private _idOf(subType: number): number {
    return this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, subType)?.mainID ?? -1;
  }

  private _askShop(): void {
    this._query(this.SUB_TYPE + 1);
  }
  private _query(...subTypes: readonly number[]): void {
    for (const subid of subTypes.map((subType) => this._idOf(subType)))
      if (subid > 0) this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid });
  }

  /** Only who has been here in this run wants to be reminded, and once. */
  private get _isLast(): boolean {
    const isKnown = localStore.get(this._visited) === this._run && localStore.get(this._reminded) !== this._run;
    return isKnown && this.restTime > 0 && this.restTime <= DAY && this.shop.hasOffer;
  }
  private get _run(): string {
    return `${this._info?.begintime ?? 0}`;
  }
  private get _visited(): string {
    return `${MyLogicData.roleOnlyId}.afkRewards${this.MAIN_TYPE}`;
  }
  private get _reminded(): string {
    return `${MyLogicData.roleOnlyId}.afkReminder${this.MAIN_TYPE}`;
  }

  /** The message opens in place of the panel. */
  private _remind(): false {
    if (this._isLast) {
      localStore.set(this._reminded, this._run);
      MessageBox.showMsg(StrTools.getLocalText(LAST_DAY, [this._mainTpl?.name ?? '']), () =>
        this.Master.jumpToBottomView(this.MAIN_TYPE, this.SUB_TYPE),
      );
    }
    return false;
  }
}
