import type { BottomViewInfo, OperResult } from '#game';
import {
  FramedPanel,
  GamePlayTpl,
  MyLogicData,
  OfferQueue,
  RDBinder,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import type { stLuxuryChargeInfos } from '#netData';
import { qitianhaoliUI } from '#views';
import { ChargeTracks } from './ChargeTracks';
import { FChargeCmd } from './FChargeCmd';
import { neighbours } from './neighbours';

/** Red dots of the icon, of the tab, and of the gifts. */
const DOTS = [429, 23010, 23011] as const;
/** The parameter with the level at which the window opens by itself. */
const OPENS_AT = 602; // 升到第几级时自动打开七日充值礼（0不打开）
const FIRST_EDITION = 1;
/** Premium currency for a yuan. */
const RATE = 10;
/** What the first-charge window shows has no tab here. */
const FIRST_STEP = 6;
/** Days 1 to 3 are claimed, and nothing else. */
const THREE_DAYS = 0b1110;
const PROGRESS = 1571; // 充值进度
const DAILY = 1572; // 累计充值
const GO_AND_PAY = 1573; // 去充值
const SIX = 1577;
const THIRTY = 1578;
const OTHERS = 1579; // &0&元好礼
const PLAIN = '#5a5a5a';
const LINK = '#3BBF98';

/** Gifts for seven days of logins: each track opens when the player has paid enough. */
export class LuxFRechargeManager extends FramedPanel<qitianhaoliUI> {
  static override readonly FUN_ID = 192;
  readonly tracks = new ChargeTracks();
  /** The track that is shown. */
  private _type = 0;
  private _preLev = 0;

  constructor() {
    super(qitianhaoliUI);
  }

  protected override initManager(): void {
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [DOTS[1], DOTS[0]]);
    SendMsgTools.addOperMsgHandler(FChargeCmd.REQ_LUX_RWD, (_cmd, code, result) => this.handleRet(code, result));
    this.follow({
      [FChargeCmd.MSG_LUX_RWD]: this.updateInfo,
      updateChargeData: this._changed,
      funcConditionInited: () => {
        this.checkTip();
        this._preLev = MyLogicData.getLevel();
      },
      masterLevelChange: this._grown,
    });
  }

  override get needsMoney(): boolean {
    return true;
  }

  sendReward(day: number, type: number): void {
    this.sendRpcNotice(FChargeCmd.REQ_LUX_RWD, { logindays: day, type });
  }

  updateInfo(body: stLuxuryChargeInfos): void {
    this.tracks.take(body);
    this._changed();
  }

  handleRet(code: number, { nParam1, nParam2 }: OperResult): void {
    if (code !== 1) return;
    this.tracks.claimed(Number(nParam2), Number(nParam1));
    this._changed();
  }

  /** Its tab stays until all is claimed. */
  override nonActivityOpen(_info: BottomViewInfo): boolean {
    return (
      SysRef.funcopenManager.sysAvailable(this.FUN_ID) &&
      [...this.tracks.tpls.keys()].some((type) => this.tracks.daysOf(type).some(({ hasGot }) => !hasGot))
    );
  }

  // --- The panel
  protected override initPanel(): void {
    const { bthMoney, listTab } = this._ui;
    bthMoney.on('click', this, this._goAndPay);
    listTab.on('select', this, (at: number) => this._select(this._tabs[at]));
  }

  protected override afterOpen(): void {
    const tabs = this._tabs;
    const first = tabs.find((type) => this.tracks.hasGift(type)) ?? tabs[0];
    this._select(this.tracks.infos[0]?.bitlog === THREE_DAYS && tabs[1] ? tabs[1] : first);
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { tracks, _type, _ui } = this;
    const tabs = this._tabs;
    _ui.listTab.array = tabs.map((type) => ({
      type,
      label: this._labelOf(type),
      selected: tabs.length === 1 || type === _type,
      hasGift: tracks.hasGift(type),
    }));
    const days = tracks.daysOf(_type);
    const last = days.at(-1);
    if (!last) return;
    _ui.listRwds.array = days.slice(0, -1);
    _ui.itemBox.dataSource = last;
    _ui.imgRes.resID = `${tracks.tpls.get(_type)![0].pic}.png`;
    this._renderMoney();
    SysRef.bottomViewManager.setBtnState(this);
  }

  private _renderMoney(): void {
    const { bthMoney, money, moneyTip } = this._ui;
    const { needyb, realyb } = this.tracks.recordOf(this._type)!;
    const { getLocalText } = StrTools;
    const isLink = this.tracks.qishu === FIRST_EDITION;
    const isPaid = realyb >= needyb;
    moneyTip.text = getLocalText(isLink && this._type === this._tabs[0] ? DAILY : PROGRESS);
    money.text = isLink ? getLocalText(isPaid ? Texts.ACTIVE : GO_AND_PAY) : `${realyb / RATE}/ ${needyb / RATE}`;
    money.color = isLink ? LINK : PLAIN;
    money.underline = isLink;
    bthMoney.visible = isLink && !isPaid;
  }

  private get _tabs(): readonly number[] {
    return [...this.tracks.tpls].filter(([, [{ yb }]]) => yb / RATE !== FIRST_STEP).map(([type]) => type);
  }

  private _labelOf(type: number): string {
    const yuan = this.tracks.tpls.get(type)![0].yb / RATE;
    if (this.tracks.qishu !== FIRST_EDITION) return StrTools.getLocalText(OTHERS, [yuan]);
    const text = { 6: SIX, 30: THIRTY }[yuan];
    return text ? StrTools.getLocalText(text) : '';
  }

  private _select(type = 0): void {
    this._type = type;
    this.renderPanel();
  }

  private _goAndPay(): void {
    const { hundredAlterManager, hundredManager } = neighbours;
    const pass = [hundredAlterManager, hundredManager].find((each) => each?.isOpenTime());
    (pass ?? SysRef.rechargeManager).openMe();
  }

  // --- News
  private _changed(): void {
    this.renderPanel();
    this.checkTip();
  }

  checkTip(): void {
    SysRef.bottomViewManager.setBtnState(this);
    // The first track of the first edition is the first-charge window's.
    const { infos, qishu } = this.tracks;
    const hasGift = infos.some((_info, i) => (i > 0 || qishu > 1) && this.tracks.hasGift(i + 1));
    for (const dot of DOTS) RDBinder.sendTip(this, dot, hasGift);
  }

  private _grown(): void {
    const level = MyLogicData.getLevel();
    const opensAt = GamePlayTpl.queryValueByID(OPENS_AT);
    if (this._preLev >= opensAt || level < opensAt) return;
    this._preLev = level;
    OfferQueue.getMe().add(this);
  }
}
