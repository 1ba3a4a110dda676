/*
 * Keeps the player's VIP level, exp and claimed rewards, and shows for a chosen level its
 * privileges, its reward and a pack for sale. Message 2.22 writes that state through vipRwdInfo,
 * which passes the level on and refreshes the red dots; other panels read it through `state`,
 * `hasClaimed` and `canClaim`. In the panel, choosing a level stores its index, and _render draws
 * from that index. The rows and the packs on show are lists in the same order, so one index serves
 * both.
 */
import type { Holds, Sprite } from '#engine';
import {
  BitTools,
  EconomySrv,
  LogicProxy,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  ReChargeTpl,
  SendMsgTools,
  SkillTpl,
  StrTools,
  SysRef,
  Texts,
  TplTable,
  VIPTpl,
} from '#game';
import type { stVipInfo } from '#netData';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { VIPtequanUI } from '#views';
import { DailyFreePanel } from './DailyFreePanel';
import type { VipState } from './VipFace';
import { VipGiftTpl } from './VipGiftTpl';
import { VipNewGiftManager } from './VipNewGiftManager';

/** Red dots of the city's button and of the tab. */
const Dot = { CITY: 303, TAB: 333 } as const;
const { yb: BY_JADE, rmb: BY_MONEY } = VipGiftTpl.GIFT_TYPE;
const LOW_VIP = 762; // VIP等级不足
const SUCCESS = 0;
/** How wide privileges are told. */
const BESIDE_SKILL = 440;
const WHOLE_CARD = 630;

/** The player's VIP level, and what each one gives and sells. */
export class VipManager extends ManagerBase<VIPtequanUI> {
  /**
   * Level and exp stay 0 until the first 2.22 arrives.
   */
  private _curVipLev = 0;
  private _curVipExp = 0;
  /** Bits by level: its reward is claimed. */
  private _claimed = 0;
  /**
   * Zero while today's gift can still be taken, anything else once it is taken.
   */
  private _dailyGot = 0;
  private _tplData: readonly VIPTpl[] = [];
  /** The packs on show, by level. */
  private _tpl: readonly (VipGiftTpl | undefined)[] = [];
  /**
   * At -1 no row is chosen: _render then draws nothing and `_level` gives 0.
   */
  private _selectedIndex = -1;
  /** The panel was seen in this run. */
  private _openPanel = false;

  constructor() {
    super(VIPtequanUI);
  }

  /**
   * Three sources tell whether the daily gift is taken: masterBaseAttriChange brings the value,
   * 28.29 clears it, and a successful answer to 13.34 sets it. They all pass through _setDaily, so
   * the dots and an open daily panel follow.
   */
  protected override initManager(): void {
    this.follow({
      '2.22': this.vipRwdInfo,
      '28.29': () => this._setDaily(0),
      masterBaseAttriChange: ({ vipdaily }) => this._setDaily(vipdaily),
      vipGiftsChanged: this.checkTip,
      updateBagWealth: this.checkTip,
    });
    this.followOpen({ updateBagWealth: this._render, vipLevChange: this._render, vipGiftsChanged: this._render });
    SendMsgTools.addOperMsgHandler('13.34', (_, code) => {
      if (code === SUCCESS) this._setDaily(1);
    });
  }

  get state(): VipState {
    return { level: this._curVipLev, exp: this._curVipExp };
  }

  hasClaimed(level: number): boolean {
    return BitTools.getBitBoolean(this._claimed, level);
  }

  canClaim(level: number): boolean {
    return this._curVipLev >= level && !this.hasClaimed(level);
  }

  openRewards(): void {
    VipNewGiftManager.getMe().showMe();
  }

  vipRwdInfo({ nVipYBPrize, vipexp, viplevel }: stVipInfo): void {
    // Compared before the level is handed on. A message with an unchanged level may still bring
    // new exp or claims, so vipLevChange is sent here for it and open panels redraw.
    const isSame = MyLogicData.data.vipTpl?.level === viplevel;
    this._curVipLev = viplevel;
    this._curVipExp = Number(vipexp);
    this._claimed = nVipYBPrize;
    LogicProxy.getMe().handleVipLevChange(viplevel);
    if (isSame) SysRef.sendCall('vipLevChange', { value: viplevel });
    this.checkTip();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._tplData = TplTable.getTbl(VIPTpl).getAll();
    // Set before checkTip, so that the offer alone no longer lights the city's button.
    this._openPanel = true;
    this.checkTip();
    RDBinder.bindRD(_ui.imgTipDaily, RDType.VIP_DAILY);
    RDBinder.bindRD(_ui.imgTipRwds, RDType.VIP_REWARD);
    _ui.btnDaily.on('click', this, () => DailyFreePanel.getMe().showMe(this._dailyGot !== 0));
    _ui.btnRwds.on('click', this, this.openRewards);
    _ui.btnGet.on('click', this, () => this.sendRpcNotice('2.23', { type: 0, index: this._level }));
    // Both buttons share a handler, which looks at the pack's type to tell how it is paid.
    for (const button of [_ui.btnBuy, _ui.btnPay]) button.on('click', this, this.reqBuyRwd);
    _ui.listVip.onRender(this, this._renderLevel);
    _ui.listVip.on('select', this, this._select);
    _ui.tabSASys.on('select', this, this._render);
    _ui.listVip.array = this._tplData.map(({ level }) => ({ labLevel: StrTools.getVIPStr(level) }));
  }

  protected override afterOpen(): void {
    this.updateSelectIndex();
    this._render();
  }

  /** The first level with a reward to claim, or else the player's. */
  updateSelectIndex(): void {
    const open = this._tplData.findIndex(({ level }) => this._curVipLev > 0 && this.canClaim(level));
    // The level is used as a row index, which fits rows that start at level 0 without gaps. The
    // cap keeps it in the table: with 11 rows, level 12 gives index 10.
    const own = Math.min(this._curVipLev, this._tplData.length - 1);
    const { listVip } = this._ui;
    listVip.selectedIndex = open < 0 ? own : open;
    listVip.scrollTo(listVip.selectedIndex);
  }

  reqBuyRwd(): void {
    const gift = this._tpl[this._selectedIndex];
    if (gift?.giftType === BY_JADE) SysRef.sendRpcNotice('13.30', { index: gift.id });
    // The `money` of such a pack is the id of a recharge row, not a price. For a jade pack this is
    // false, so the method ends below after its request.
    const goods = gift?.giftType === BY_MONEY && ReChargeTpl.queryByID(gift.money);
    if (!goods) return;
    // The level is checked before the payment page opens, and a player below it gets a message
    // instead.
    if (gift.vip > this._curVipLev) SendMsgTools.messageLocalText(LOW_VIP);
    else EconomySrv.gotoPrepay(goods);
  }

  private get _level(): number {
    return this._tplData[this._selectedIndex]?.level ?? 0;
  }

  private _select(index: number): void {
    this._selectedIndex = index;
    this._render();
  }

  private _renderLevel({ nodes }: Holds<{ readonly tip: Sprite }>, index: number): void {
    nodes.tip.visible = this.canClaim(this._tplData[index].level);
  }

  private _render(): void {
    const row = this._tplData[this._selectedIndex];
    if (!row) return;
    const { _ui } = this;
    const { level } = row;
    _ui.vipFace.dataSource = this.state;
    _ui.listVip.refresh();
    _ui.labVipName.text = `${StrTools.getVIPStr(level)}特权`;
    _ui.listDesc.innerHTML = StrTools.formatHTML(row.privilege || '每一级都有新的特权');
    this.showVipSkill(row);
    _ui.listRwd.array = row.reward;
    _ui.btnGet.visible = !this.hasClaimed(level);
    // The button shows until the reward is claimed, but works from the level on. With VIP 3, an
    // unclaimed level 5 shows it disabled as not reached, and an unclaimed level 2 lets it be
    // pressed.
    _ui.btnGet.disabled = !this.canClaim(level);
    _ui.btnGet.label = StrTools.getLocalText(level > this._curVipLev ? Texts.NOT_REACHED : Texts.CLAIM);
    _ui.labGot.visible = this.hasClaimed(level);
    _ui.labGot.text = StrTools.getLocalText(Texts.CLAIMED);
    this._renderGift();
  }

  private _renderGift(): void {
    const { _ui } = this;
    const canPay = PfApi.getMe().canPay();
    // Where payment is not possible the tabs are hidden, and jade packs show whatever tab was
    // selected.
    const type = canPay && _ui.tabSASys.selectedIndex ? BY_MONEY : BY_JADE;
    const gifts = VipGiftTpl.queryByType(type);
    // One entry for each level row, undefined where the level has no pack of this type. reqBuyRwd
    // reads the same list, so it buys what is on show.
    this._tpl = this._tplData.map(({ level }) => gifts.find(({ vip }) => vip === level));
    const gift = this._tpl[this._selectedIndex];
    const isBought = !!gift && SysRef.vipGiftManager.isBought(gift);
    _ui.tabSASys.visible = canPay;
    _ui.listGift.array = gift?.rwds ?? [];
    _ui.labGift.text = gift?.name ?? '';
    const orig = type === BY_MONEY ? PfApi.getMe().rmb2PFMoneyDesc(gift?.orig ?? 0) : gift?.orig;
    _ui.labOrig.text = gift && !isBought ? `原价 ${orig}` : '';
    _ui.imgSellOut.visible = isBought;
    _ui.btnBuy.visible = !!gift && !isBought && type === BY_JADE;
    _ui.btnPay.visible = !!gift && !isBought && type === BY_MONEY;
    _ui.labPrice.text = `${gift?.money ?? 0}`;
    // For a money pack the price comes from its recharge row; for a jade pack `money` is itself
    // the amount, shown in labPrice.
    const price = type === BY_MONEY && gift ? ReChargeTpl.queryByID(gift.money)?.needMoney : 0;
    _ui.btnPay.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(price ?? 0);
  }

  private showVipSkill({ showSkill }: VIPTpl): void {
    const { _ui } = this;
    // Without a skill the id is undefined, the box is hidden and the text takes the whole width.
    const [id, level] = showSkill[0] ?? [];
    const baseInfo = id ? SkillTpl.queryByIDNLevel(id, level) : null;
    _ui.boxVipSkill.visible = !!baseInfo;
    _ui.listDesc.width = baseInfo ? BESIDE_SKILL : WHOLE_CARD;
    if (baseInfo) _ui.boxSkill.dataSource = { baseInfo, act: true };
  }

  private _setDaily(got: number): void {
    this._dailyGot = got;
    this.checkTip();
    const panel = DailyFreePanel.getMe();
    // An open panel is refreshed in place; a closed one must not be opened by a message.
    if (panel.isOpen) panel.showMe(got !== 0, true);
  }

  checkTip(): void {
    // Goes through the table itself, because `_tplData` is empty until the panel is first set up
    // and the dots are needed before that.
    const canClaim = TplTable.getTbl(VIPTpl)
      .getAll()
      .some(({ level }) => this.canClaim(level));
    // At VIP 0 there is no daily gift to point to.
    const hasDaily = this._curVipLev > 0 && !this._dailyGot;
    const hasOffer = SysRef.vipGiftManager.hasOffer && !GameArgs.vip2Mini();
    RDBinder.sendTip(this, RDType.VIP_REWARD, canClaim);
    RDBinder.sendTip(this, RDType.VIP_DAILY, hasDaily);
    // Who has seen the panel knows of what is for sale.
    RDBinder.sendTip(this, Dot.CITY, canClaim || hasDaily);
    RDBinder.invite(this, Dot.CITY, hasOffer && !this._openPanel);
    RDBinder.sendTip(this, Dot.TAB, canClaim || hasDaily);
    RDBinder.invite(this, Dot.TAB, hasOffer);
  }
}
