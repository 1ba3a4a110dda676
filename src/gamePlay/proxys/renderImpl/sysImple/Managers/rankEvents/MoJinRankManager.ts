import type { PointerInput } from '#engine';
import type { RmbTpl } from '#game';
import {
  ActFrameManager,
  ActivityMainTpl,
  ActivitySubTpl,
  ActivityType,
  BtnID,
  CardTableGift,
  EventBanner,
  IntroPanel,
  MyLogicData,
  packsOf,
  RDType,
  restTimeOf,
  StrTools,
  SysRef,
  UITools,
} from '#game';
import type { stQueryDetailOAInfo_RET, stQueryRank_Ret } from '#netData';
import { huodongzi8UI } from '#views';
import { EventRanks } from './EventRanks';
import type { RankEvent } from './RankEvent';
import type { RaceLook } from './raceLooks';
import { relics } from './raceLooks';

const RULES = 67402008;
const BY_MAIL = 1588; // 奖励在活动结束后发送至邮箱
const POINTS = 166; // 积分
const OWN_POINTS = 170; // 我的积分：
const PACKS = 523; // 限时礼包
const REWARDS = 1420; // 榜单奖励
const DIG = 1421; // 寻宝

/** A ranking with a window of its own: of those who dig in the old tomb. */
export class MoJinRankManager extends ActFrameManager<huodongzi8UI> implements RankEvent {
  readonly MainID: readonly number[] = [ActivityType.BS_MOJIN_RANK];
  readonly ActivitySubType: number = 1;
  readonly ButtonID: number = BtnID.BS_MOJIN_RANK;
  readonly rankType: number = 67402002;
  readonly rankRes: string = 'tx_mjxb.png';
  protected readonly look: RaceLook = relics;
  readonly ranks = new EventRanks(this);

  constructor() {
    super(huodongzi8UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ baseLoadingOk: this.checkTip, '28.22': this._detailed, rankinfoChanged: this.updateRank });
    this.followCount();
  }

  /** The server tells how far the player has come. */
  protected followCount(): void {
    this.follow({ '2.131': this.updateCostNum });
  }

  // --- In what such rankings differ
  get introId(): number {
    return RULES;
  }
  get RdType(): number {
    return RDType.MOJIN_RANK;
  }
  get sTypeDesc(): string {
    return StrTools.getLocalText(POINTS);
  }
  get giftTitle(): string {
    return StrTools.getLocalText(PACKS);
  }
  get typeName(): string {
    return StrTools.getLocalText(REWARDS);
  }
  get stoneName(): string {
    return StrTools.getLocalText(DIG);
  }
  get rankRwdIntro(): string {
    return StrTools.toStr(BY_MAIL);
  }
  /** Leads to what is counted. */
  protected stoneClick(): void {
    SysRef.curioTreaManager.openMe();
  }

  // --- What the server tells
  updateRank(ranking: stQueryRank_Ret): void {
    if (this.ranks.updateRank(ranking) && this.isOpen) this._showRace();
  }

  updateCostNum({ count }: { readonly count: number }): void {
    this.ranks.count(count, this.isOpen);
    if (this.isOpen) this._showRace();
  }

  private _detailed(info: stQueryDetailOAInfo_RET): void {
    if (info.thecode !== 0 || !info.subid || info.subid !== this._entry || !this.isOpen) return;
    const row = ActivityMainTpl.queryByID(info.subid);
    const banner = UITools.getFirstChildByName(this._ui, 'banner', EventBanner);
    if (row) banner?.show(row, restTimeOf(info, MyLogicData.data.srvSysSec));
  }

  private get _entry(): number {
    return this.getSubID(this.MainID[0], this.ActivitySubType);
  }
  private get _packs(): readonly RmbTpl[] {
    return packsOf(ActivitySubTpl.queryByMainID(this._entry));
  }

  // --- Its panel
  protected override hasPanel(): boolean {
    return true;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnStone.label = this.stoneName;
    this._ui.labNumTitle.text = StrTools.getLocalText(OWN_POINTS);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.race.rise();
    this._showRace();
    this.keepAsking(this._askRanks);
    this._askDetail();
  }

  private _askRanks(): void {
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  protected override afterClose(): void {
    super.afterClose();
    UITools.getFirstChildByName(this._ui, 'banner', EventBanner)?.stop();
  }

  protected override onSubActChange(): void {
    if (!this.isOpen) return;
    this._askDetail();
    this._showRace();
  }

  private _askDetail(): void {
    if (this._entry > 0) this.sendRpcNotice('28.21', { mainid: this.MainID[0], subid: this._entry });
  }

  private _showRace(): void {
    this._ui.race.show(this.ranks, this.look);
    this._ui.labNum.text = StrTools.getCurrencyStr(this.ranks.costNum);
    this._ui.btnGift.visible = this._packs.length > 0;
  }

  openGift(refresh = false): void {
    if (this._packs.length) CardTableGift.getMe().showPanel(this._packs, refresh, this.giftTitle);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnGift, btnIntro, btnRwd, btnStone, labRankDetail } = this._ui;
    if (target === btnIntro) IntroPanel.getMe().showIntro(this.introId);
    else if (target === labRankDetail) this.ranks.openList();
    else if (target === btnRwd) this.ranks.openRewards();
    else if (target === btnGift) this.openGift();
    else if (target === btnStone) this.stoneClick();
  }
}
