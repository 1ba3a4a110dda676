import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { ActFrameManager } from '#game';
import {
  ActivityImpl,
  CostMessageBox,
  GameAction,
  HeldResult,
  IntroPanel,
  ItemGetPanel,
  oneOf,
  QualityType,
  QueryTools,
  SendMsgTools,
  StrTools,
  Texts,
  TplTable,
  UITools,
} from '#game';
import type { pbHuanGeSongZeng, stBaseItemInfo } from '#netData';
import { nianshou3UI } from '#views';
import { FuRuiNianShouChouJiangTpl } from './FuRuiNianShouChouJiangTpl';
import { FuRuiNianShouHuanGeSongZengRecordPanel } from './FuRuiNianShouHuanGeSongZengRecordPanel';
import { drawnLast, emptiedBefore, placesOf } from './giftBoxes';

const ALL_DONE = 542; // 奖励已全部领完
const DRAW = 543; // 抽取赠礼
const BUSY = 544; // 正在抽取，请稍候
const TOMORROW = 545; // 今日已经抽过了，明天再来吧
/** Long text: what is still to be paid today. */
const PAY_TODAY = 1555; // 今日充值满[0]元，可以抽取一份赠礼
/** Long text: what is still to be paid on the last day. */
const PAY_NOW = 1556; // 今天是最后一天，每充值满[0]元，可以抽取一份赠礼
const RECORD = 260; // &0&获得&1&
const RULES = 67342002; // 1. 活动期间，每天充值达到数额，可以抽取一份赠礼。 2. 最后一天，每充值一次…
const RECHARGE = 1056;
/** Ms that the light stays at a box. */
const STEP = 200;
/** Ms that it rests at the gift before that shows. */
const REST = 450;

/** The beast pays for its sugar: who has recharged may open a box a day, and the last one brings the grand prize, too. */
export class FuRuiNianShouHuanGeSongZeng extends ActivityImpl<nianshou3UI> {
  private _syncData: pbHuanGeSongZeng | null = null;
  /** Boxes that the light still has to visit. */
  private _nowMoveIndex: number[] = [];
  private _isPlayTween = false;
  private readonly _result = new HeldResult();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, nianshou3UI);
  }

  override get needsMoney(): boolean {
    return true;
  }
  /** What was paid for can still be drawn. */
  override get isShut(): boolean {
    return super.isShut && !this.lotterycount;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.222': this._drawn, '28.223': this._told });
  }

  // --- How it stands
  private get tpl(): FuRuiNianShouChouJiangTpl | null {
    const mainId = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE)?.mainID ?? 0;
    return TplTable.getTbl(FuRuiNianShouChouJiangTpl).getFirstTplInfo({ mainId });
  }
  private get _prize(): readonly stBaseItemInfo[] {
    return this._syncData?.jilu?.playerPrize ?? [];
  }
  private get _size(): number {
    return this.tpl?.award.length ?? 0;
  }
  get islastday(): boolean {
    return this._syncData?.islastday ?? false;
  }
  get lotterycount(): number {
    return this._syncData?.lotterycount ?? 0;
  }
  get islottery(): boolean {
    return this._syncData?.islottery ?? false;
  }
  get isChouMan(): boolean {
    return this._size > 0 && this._prize.length > this._size;
  }
  /** Yuan for a draw. */
  get buildNum(): number {
    return this.tpl?.buildNum[Number(this.islastday)] ?? 0;
  }
  private get _places(): readonly number[] {
    const { tpl } = this;
    return tpl ? placesOf(tpl.award, tpl.finalAward, this._prize) : [];
  }
  isGotAward(box: number): boolean {
    return this._places.includes(box);
  }

  // --- What the server tells
  private _told(body: pbHuanGeSongZeng): void {
    this._syncData = body;
    if (!this._isPlayTween) this.initView();
  }

  private _drawn(body: pbHuanGeSongZeng): void {
    if (body.errcode) {
      SendMsgTools.msgByOper('28.222', body.errcode);
      return;
    }
    this._syncData = body;
    const items = drawnLast(this._prize, this._size);
    this._result.hold(items, () => {
      const again = this.isOpen ? () => this.btnHandler() : null;
      ItemGetPanel.getMe().showPanel(items, { callBack: again, btnDesc: StrTools.getLocalText(Texts.DRAW_AGAIN) });
    });
    if (!this.isOpen) {
      this._showDrawn();
      return;
    }
    const emptied = emptiedBefore(this._places, this._size);
    this._showBoxes((box) => emptied.has(box));
    this._nowMoveIndex = Array.from({ length: this._size }, (_, box) => box).filter((box) => !emptied.has(box));
    this._isPlayTween = true;
    this.startRandomBox();
  }

  // --- The panel
  /** What was won shows even so, also when the server has yet to say it. */
  protected override afterClose(): void {
    super.afterClose();
    if (this._isPlayTween) this._showDrawn();
  }

  protected override initPanel(): void {
    super.initPanel();
    // Each gift that is left is as likely as the others.
    this._ui.btnOdds.odds = () => ({
      chances: (this.tpl?.award ?? []).flatMap(({ dwBaseId: item, dwCount: count }, box) =>
        this.isGotAward(box) ? [] : { item, count, weight: 1 },
      ),
    });
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btn) this.btnHandler();
    else if (target === _ui.btnRecord) this.openRecord();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnClose) this.Master.openMe();
  }

  protected override renderPanel(): void {
    if (!this._isPlayTween) this.initView();
  }

  btnHandler(): void {
    const { buildNum, islastday, islottery, lotterycount } = this;
    const { formatHTMLById } = StrTools;
    if (this._isPlayTween) SendMsgTools.messageLocalText(BUSY);
    else if (this.isChouMan) SendMsgTools.messageLocalText(ALL_DONE);
    else if (!lotterycount && islastday) this._askToPay({ desc: formatHTMLById(PAY_NOW, [buildNum]) });
    else if (!lotterycount && !islottery) this._askToPay({ desc: '', desc1: formatHTMLById(PAY_TODAY, [buildNum]) });
    else if (!lotterycount) SendMsgTools.messageLocalText(TOMORROW);
    else this.sendRpcNotice('28.222');
  }

  private _askToPay(words: { readonly desc: string; readonly desc1?: string }): void {
    const fun = (): void => void GameAction.doAction(RECHARGE);
    CostMessageBox.getMe().open({ ...words, isTips: false, isCost: false, fun });
  }

  openRecord(): void {
    const log = this._prize.map(({ itemcount: dwCount, itemid: dwBaseId }) => {
      const { baseInfo } = QueryTools.readItemTemplate({ dwBaseId, dwCount: Number(dwCount) });
      const name = `${baseInfo?.name ?? ''}${Number(dwCount) > 1 ? `*${dwCount}` : ''}`;
      const colour = QualityType.getColor(baseInfo?.quality ?? 0).replace('#', '');
      return { desc: StrTools.formatHTML(StrTools.getLocalText(RECORD, ['', name, colour])) };
    });
    FuRuiNianShouHuanGeSongZengRecordPanel.getMe().open({ log });
  }

  // --- What it shows
  initView(): void {
    this.checkTip();
    if (!this.isOpen) return;
    const { _ui, isChouMan, islastday, islottery, lotterycount } = this;
    UITools.showViewSwitcherByName(_ui.imgBox, islastday ? 'yes' : 'no');
    _ui.buildNum.text = `${this.buildNum}`;
    _ui.btn.label = StrTools.getLocalText(isChouMan ? ALL_DONE : DRAW);
    _ui.btnOdds.visible = !isChouMan;
    _ui.btn.disabled = isChouMan || (!islastday && !lotterycount && islottery);
    _ui.yixuyuan.visible = !isChouMan && !islastday && islottery;
    _ui.chouQuBox.visible = !isChouMan && (islastday || !islottery);
    const left = Math.max(0, this._size - this._prize.length);
    _ui.chouQuNum.text = `${left ? Math.min(left, lotterycount) : lotterycount}`;
    this._showBoxes((box) => this.isGotAward(box));
  }

  private get _boxs() {
    const { box0, box1, box2, box3, box4, box5, boxMax } = this._ui;
    return [box0, box1, box2, box3, box4, box5, boxMax];
  }

  private _showBoxes(isGot: (box: number) => boolean): void {
    const { tpl } = this;
    const boxs = this._boxs;
    for (const [i, box] of boxs.entries()) {
      const isMax = i === boxs.length - 1;
      const item = (isMax ? tpl?.finalAward : tpl?.award[i]) ?? null;
      box.dataSource = { item, index: i, isMax, isGot: item !== null && isGot(isMax ? this._size : i) };
    }
  }

  // --- The light
  startRandomBox(isLast = false): void {
    const { _nowMoveIndex: left } = this;
    const box = oneOf(left) ?? -1;
    if (box < 0) this.timerOnceHandler(-1, true);
    else timer.once(STEP, this, () => this.timerOnceHandler(box, isLast));
  }

  timerOnceHandler(selectIndex: number, isLast: boolean): void {
    if (selectIndex >= 0) for (const box of this._boxs) box.updateStatus(selectIndex);
    this._nowMoveIndex = this._nowMoveIndex.filter((box) => box !== selectIndex);
    if (isLast) {
      timer.once(selectIndex < 0 ? 0 : REST, this, this._showDrawn);
      return;
    }
    const won = this._places.findLast((place) => place >= 0) ?? -1;
    const isAtEnd = !this._nowMoveIndex.length;
    // It ends at the box that was won.
    if (isAtEnd && won >= 0) this._nowMoveIndex = [won];
    this.startRandomBox(isAtEnd);
  }

  private _showDrawn(): void {
    this.clearTimerOnceCompleteData();
    this.initView();
    this._result.show();
  }

  clearTimerOnceCompleteData(): void {
    timer.clearAll(this);
    this._isPlayTween = false;
    this._nowMoveIndex = [];
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.lotterycount > 0 && !this.isChouMan);
  }
}
