import type { PointerInput } from '#engine';
import type { ActFrameManager, Odds } from '#game';
import {
  ActivityImpl,
  ActivityType,
  afterTables,
  CoinType,
  HeldResult,
  isNewResult,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  showDrawn,
  WealthType,
} from '#game';
import type { pbJuLongBaoZang } from '#netData';
import { julongbaozangUI } from '#views';
import { DragonOper } from './DragonOper';
import { JuLongBaoZangRecordPanel } from './JuLongBaoZangRecordPanel';
import { JuLongBaoZangTpl } from './JuLongBaoZangTpl';
import { filledTo } from './treasureBar';

const TREASURE = 197;
const PACKS = 198;
const LEFT = 67010001; // 本轮还可取宝&0&次
const OPEN = 644; // 取宝
const ALL_DONE = 542; // 奖励已全部领完
const RECORD = 1521; // 第[0]轮第[1]次：得[3][2]
const PAID = 67010000; // 再充值&0&元，龙才肯睁眼
const LEAST = '写的是至少吐还的鸣玉，多的可以到下一档';
const BREATH = '1409';
/** Fen in a yuan. */
const YUAN = 100;

/** The dragon takes jade, and gives back more. What it gives is up to its mood, and to the server. */
export class JuLongBaoZangManager extends ActivityImpl<julongbaozangUI> {
  private _backInfo: pbJuLongBaoZang | null = null;
  private readonly _gain = new HeldResult();

  constructor(type: number = ActivityType.LIMIT, master: ActFrameManager = SysRef.limitManager) {
    super(type, TREASURE, master, julongbaozangUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.197': this._told, updateBagWealth: this.checkTip });
  }

  // --- How it stands
  get version(): number {
    return this._backInfo?.version ?? 1;
  }
  /** Fen, over all cycles. */
  get buildRecharge(): number {
    return this._backInfo?.buildrecharge ?? 0;
  }
  private get _rows(): readonly JuLongBaoZangTpl[] {
    return JuLongBaoZangTpl.getTplsByVersion(this.version);
  }
  get lastCount(): number {
    return Math.max(0, this._rows.length - (this._backInfo?.count ?? 0));
  }
  get isReset(): boolean {
    return this.lastCount === 0;
  }
  get nowTpl(): JuLongBaoZangTpl | null {
    return this._rows[this._backInfo?.count ?? 0] ?? null;
  }
  get minItem() {
    return jadeOf(this.nowTpl?.min);
  }
  get maxItem() {
    return jadeOf(this.nowTpl?.max);
  }
  /** What each cycle has paid. */
  get data() {
    return this._backInfo?.data ?? [];
  }
  /** Recharged for this cycle. */
  private get _counted(): number {
    return Math.max(0, this.buildRecharge - JuLongBaoZangTpl.getTplsMaxCostMoney(this.version - 1));
  }
  private get _isLast(): boolean {
    return this.version >= JuLongBaoZangTpl.getMaxVersion();
  }

  /** Something can be done here now. */
  get tip(): boolean {
    const { _backInfo, MAIN_TYPE, Master, nowTpl, SUB_TYPE } = this;
    if (!_backInfo || !Master.getFindOpenActivityInfo(MAIN_TYPE, SUB_TYPE)) return false;
    if (!nowTpl) return !this._isLast;
    return this._counted >= nowTpl.costMoney && CoinType.getCoinNum(WealthType.YB) >= nowTpl.cost;
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnOdds.odds = () => this._odds;
    this._ui.boxPool.on('click', this, this._showGain);
  }

  /** How often it gives little, more or much for the next investment; what is told is the least of each. */
  private get _odds(): Odds {
    const item = CoinType.getCoinItem(WealthType.YB);
    return {
      chances: (this.nowTpl?.ranges ?? []).map(({ least: count, weight }) => ({ item, count, weight })),
      sure: LEAST,
    };
  }

  /** What the dragon has paid is told even so. */
  protected override afterClose(): void {
    this._showGain();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnSummon) this._summon();
    else if (target === _ui.btnRecord) this.openRecord();
    else if (target === _ui.btnGift) this.Master.jumpToBottomView(this.MAIN_TYPE, PACKS);
  }

  private _summon(): void {
    const { _isLast, _counted, isReset, nowTpl } = this;
    if (isReset && _isLast) SendMsgTools.messageLocalText(ALL_DONE);
    else if (nowTpl && _counted < nowTpl.costMoney)
      SendMsgTools.messageLocalText(PAID, [(nowTpl.costMoney - _counted) / YUAN]);
    else if (!this._gain.isHeld)
      this.sendRpcNotice('28.197', {
        operate: isReset ? DragonOper.NEXT_CYCLE : DragonOper.INVEST,
        maintype: this.MAIN_TYPE,
      });
  }

  private _told(body: pbJuLongBaoZang): void {
    if (body.maintype !== this.MAIN_TYPE) return;
    if (body.errcode) {
      SendMsgTools.msgByOper('28.197', body.errcode);
      return;
    }
    this._backInfo = body;
    if (body.gain && isNewResult(body.number, `dragon${this.MAIN_TYPE}`)) this._breathe(body.gain);
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  /** The hoard opens, and jade rains. A tap ends it. */
  private readonly _breathe = afterTables((gain: number): void => {
    const next = this.nowTpl;
    const items = [{ itemid: CoinType.getCoinItem(WealthType.YB), itemcount: gain }];
    this._gain.hold(items, () => {
      if (this.isOpen && next && this._counted >= next.costMoney)
        showDrawn(items, 1, { type: WealthType.YB, value: next.cost }, () => this._summon());
      else showDrawn(items, 1, { type: WealthType.YB, value: 0 }, null);
    });
    if (this.isOpen)
      ResGetTools.playSkEffect(this._ui.boxPool, BREATH, 'texiao', false, 0, true, () => this._showGain());
    else this._showGain();
  });

  private _showGain(): void {
    this._gain.show();
  }

  // --- What it shows
  protected override renderPanel(): void {
    const { _isLast, _ui, isReset, nowTpl } = this;
    this.renderIcon();
    this.renderProgress();
    _ui.buildRechargeNum.text = `${this.buildRecharge / YUAN}`;
    _ui.versionNum.text = `${this.version}/${JuLongBaoZangTpl.getMaxVersion()}`;
    _ui.boxCost.visible = _ui.btnOdds.visible = nowTpl !== null;
    if (nowTpl) _ui.boxCost.setItem({ type: WealthType.YB, value: nowTpl.cost });
    _ui.lastCountNum.text = StrTools.getLocalText(LEFT, [this.lastCount]);
    const label = !isReset ? StrTools.getLocalText(OPEN) : _isLast ? StrTools.getLocalText(ALL_DONE) : '下一轮';
    _ui.btnSummon.label = label;
    _ui.btnSummon.disabled = isReset && _isLast;
  }

  renderIcon(): void {
    for (const [slot, item] of [
      [this._ui.imgMin, this.minItem],
      [this._ui.imgMax, this.maxItem],
    ] as const) {
      // With its frame and its caption.
      slot.parent!.visible = item !== null;
      if (item) slot.dataSource = item;
    }
  }

  renderProgress(): void {
    const { _counted, _rows, _ui } = this;
    const boxes = [_ui.box1, _ui.box2, _ui.box3, _ui.box4, _ui.box5];
    for (const [i, box] of boxes.entries()) {
      const tpl = _rows[i];
      box.visible = !!tpl;
      if (tpl) box.dataSource = { tpl, gray: _counted >= tpl.costMoney };
    }
    const middles = boxes.map(({ width, x }) => x + width / 2);
    const width = filledTo(_rows, middles, _ui.progressBg.x, _counted);
    _ui.progressBar.visible = width > 0;
    _ui.progressBar.width = width;
  }

  openRecord(): void {
    const { name } = QueryTools.getQuantityOfItems(WealthType.YB);
    const log = this.data.flatMap(({ keyval }, cycle) =>
      keyval.map(({ key, val }) => ({ desc: StrTools.formatHTMLById(RECORD, [cycle + 1, key, val, name]) })),
    );
    JuLongBaoZangRecordPanel.getMe().open({ log });
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, this.tip);
  }
}

const jadeOf = (dwCount: number | undefined) =>
  dwCount === undefined
    ? null
    : QueryTools.readItemTemplate({ dwBaseId: CoinType.getCoinItem(WealthType.YB), dwCount });
