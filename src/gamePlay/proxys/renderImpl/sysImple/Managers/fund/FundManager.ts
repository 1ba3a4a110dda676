/*
 * Keeps the phases that the player has bought, as '50.31' reports them, and derives tabs, red dots
 * and the panel from them. Progress comes from `othersManager`, and `fundRules` decides which
 * phase is current and what is claimed. `show` picks the fund by its tab's tag and `initView`
 * draws it, while `redHandler` recomputes the dots whenever purchases, claims or progress may have
 * changed. Buying only starts the payment: the panel changes when the next '50.31' arrives.
 */
import {
  EconomySrv,
  IntroPanel,
  ManagerBase,
  RDBinder,
  RDType,
  ReChargeTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  TabNav,
  Texts,
} from '#game';
import type { pbFundInfo } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { jijinUI } from '#views';
import { FundTpl } from './FundTpl';
import { isClaimed, isOver, phaseOf } from './fundRules';

const TAG = 'fund';
const FUND = 24;
const RULES = 64660001; // 1. 每一期基金买一次，达到条件就能领取对应的奖励。 2. 先达到条件、后买基金…
const BOUGHT = 64660002; // 基金已生效，达成条件就能领取
const PHASE = 2091; // 第&0&期

/** Pays for how far the player comes, once a phase is bought. */
export class FundManager extends ManagerBase<jijinUI> {
  /**
   * Replaced as a whole by each '50.31', never patched.
   */
  private backInfo: readonly pbFundInfo[] = [];
  /** Null until the first login. */
  private _phases: number | null = null;
  /**
   * Counts from 1 while tags count from 0: type 1 belongs to 'fund0'.
   */
  private _type = 1;

  constructor() {
    super(jijinUI);
  }

  /** Who has bought it goes on. */
  override get needsMoney(): boolean {
    return !this.backInfo.length;
  }

  protected override initManager(): void {
    // All funds share one manager and one box; the tag alone tells them apart.
    for (const tag of this.getAllBtnTag())
      TabNav.addCoInfo('tabWelfareJiJin', tag, this, 'fundBox1', null, SysRef.jijinzhuManager);
    this.follow({
      '50.31': ({ info }) => {
        // Set first, since the notice and the dots below depend on the new list.
        this.backInfo = info;
        // It may be paid for in another app, long after the tap.
        if (this._phases !== null && info.length > this._phases) SendMsgTools.msgByID(BOUGHT);
        // The first message only sets the count, so earlier purchases raise no notice. Later 2 to
        // 3 does, while a claim resends the same length and stays silent.
        this._phases = info.length;
        this.redHandler();
      },
      '7.16': this.redHandler,
      masterLevelChange: this.redHandler,
      funcConditionInited: this.redHandler,
    });
    this.followOpen({ '50.31': this.initView, masterLevelChange: this.initView });
  }

  // --- What there is
  /** The funds: levels, stages, floors of the trial tower. */
  getTypeArr(): readonly number[] {
    // The order matters: a place in this array is the number in a tab's tag.
    return [1, 2, 3];
  }

  getType(): number {
    return this._type;
  }

  getBtnTagByType(type: number): string {
    return `${TAG}${this.getTypeArr().indexOf(type)}`;
  }

  getAllBtnTag(): string[] {
    return this.getTypeArr().map((type) => this.getBtnTagByType(type));
  }

  getRound(type = this._type, defaultRound = 1): number {
    return phaseOf(this.backInfo, type, defaultRound);
  }

  /** What is bought and claimed to the end has no tab, nor has what the player can't get on with yet. */
  getViewIsShowByType(tag: string): boolean {
    // 'fund2' gives index 2 and so type 3; a tag without a valid index falls back to 0, which is
    // no fund's type.
    const type = this.getTypeArr()[Number(tag.slice(TAG.length))] ?? 0;
    return !isOver(this.backInfo, type) && SysRef.othersManager.getValByType(type) !== null;
  }

  getWelfareRed(): boolean {
    // A fund without a tab doesn't count, or the common dot would lead nowhere.
    return this.getTypeArr().some(
      (type) => this._canClaim(type) && this.getViewIsShowByType(this.getBtnTagByType(type)),
    );
  }

  /** Something that funds count has changed. */
  freshRed(): void {
    this.redHandler();
  }

  redHandler(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FUND);
    // False is sent as well, so a dot goes out after the last claim.
    for (const type of this.getTypeArr())
      RDBinder.sendTip(this, this.getIndexByType(type), isOpen && this._canClaim(type));
    RDBinder.sendTip(this, RDType.FUND_ALL, this.getWelfareRed());
  }

  getIndexByType(type: number): number {
    return [RDType.FUND_1, RDType.FUND_2, RDType.FUND_3][type - 1];
  }

  // --- The panel
  /** Shows another fund. */
  show(tag: string): void {
    // A tag that yields no index keeps the current fund; the window passes on the tags of other
    // features' pages, too.
    this._type = this.getTypeArr()[Number(tag.slice(TAG.length))] ?? this._type;
    // Before opening only the choice is stored; `afterOpen` draws it.
    if (this.isOpen) this.initView();
  }

  protected override initPanel(): void {
    this._ui.btnBuy.on('click', this, this._buy);
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.initView();
  }

  private initView(): void {
    const { _type, _ui } = this;
    // The first row speaks for the phase: its goods, banner, grade and figures. Without rows the
    // panel stays as it was.
    const [first] = this._rows();
    if (!first) return;
    this.freshList();
    const isBought = this._isBought(_type);
    const goods = ReChargeTpl.queryByID(first.rechargeid);
    const [times = '', sum = ''] = first.show;
    _ui.imgRes.skin = `ui/banner/banner_${first.res}.webp`;
    _ui.labName.text = goods?.desc ?? '';
    _ui.labGrade.text = StrTools.getLocalText(PHASE, [first.grade]);
    // Types 1 and 3 have a headline each, type 2 has none.
    _ui.boxTip.visible = _type === 1;
    _ui.lab1.text = times;
    _ui.lab2.text = sum;
    _ui.boxTip2.visible = _type === 3;
    _ui.lab3.text = times;
    _ui.btnBuy.disabled = isBought;
    _ui.btnBuy.priceLabel = isBought
      ? StrTools.getLocalText(Texts.BOUGHT)
      : StrTools.getLocalText(Texts.BUY_FOR, [PfApi.getMe().rmb2PFMoneyDesc(goods?.needMoney ?? 0, false)]);
  }

  /** What can be claimed comes first, what is claimed last. */
  private freshList(): void {
    const info = this._infoOf(this._type);
    const realValue = SysRef.othersManager.getValByType(this._type) ?? 0;
    const entries = this._rows().map((config) => ({
      config,
      realValue,
      hasBuy: !!info,
      todayget: !!info?.todayget,
      hasGet: !!info && isClaimed(info, config),
      canGet: realValue >= config.req,
    }));
    // Ranks are 0 for reached, 1 for not yet reached, 2 for claimed. With goals 20, 50, 80,
    // progress 60 and the first one claimed, the list reads 50, 80, 20.
    const rank = ({ canGet, hasGet }: (typeof entries)[number]): number => (hasGet ? 2 : Number(!canGet));
    this._ui.listItem.array = entries.sort((a, b) => rank(a) - rank(b) || a.config.index - b.config.index);
  }

  private _buy(): void {
    const [first] = this._rows();
    const goods = first && ReChargeTpl.queryByID(first.rechargeid);
    if (goods) EconomySrv.gotoPrepay(goods);
    else console.warn('基金未找到对应档位数据');
  }

  private _rows(type = this._type): FundTpl[] {
    return FundTpl.queryByGrade(type, this.getRound(type));
  }

  /** Of the phase on show. */
  private _infoOf(type: number): pbFundInfo | undefined {
    // Undefined once the round has moved on to a phase not yet bought, which enables the buy
    // button again.
    return this.backInfo.find((info) => info.type === type && info.step === this.getRound(type));
  }

  private _isBought(type: number): boolean {
    return !!this._infoOf(type);
  }

  private _canClaim(type: number): boolean {
    const info = this._infoOf(type);
    const progress = SysRef.othersManager.getValByType(type) ?? 0;
    // Progress alone is not enough: an unbought phase has nothing to claim.
    return !!info && this._rows(type).some((row) => progress >= row.req && !isClaimed(info, row));
  }
}
