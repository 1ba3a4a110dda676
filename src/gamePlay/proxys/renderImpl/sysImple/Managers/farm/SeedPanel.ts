/*
 * Shows one seed for one plot and sends the requests that raise it, sow it, choose it to follow or
 * take that choice back. `showMe` keeps the entry, and both opening and refreshing lead to
 * `renderPanel`, which settles the current quality first because prize, price, count and list
 * cells depend on it. Whether it is about sowing now or later is read from `farmManager.preSet` at
 * each use. Sending a request redraws nothing; the outcome shows when `showMe` is called with
 * `refresh`.
 */
import type { PointerInput } from '#engine';
import type { ClickPos } from '#game';
import {
  ClickPosReceiver,
  ItemTpl,
  ManagerBase,
  MessageBox,
  MyLogicData,
  percentOf,
  StrTools,
  SysRef,
  UIStage,
  UITools,
} from '#game';
import { farm1UI } from '#views';
import type { SeedEntry } from './Farm';
import { Farm } from './Farm';
import { FarmCmd } from './FarmCmd';
import { FarmReqType } from './FarmReqType';
import type { FarmSeedTpl } from './FarmSeedTpl';

/** Title and button for sowing now. */
const SOW = 1080; // 播种
const SOW_TITLE_NEXT = 1082; // 预播种子
/** For what is to follow. */
const NEXT = 1079; // 预播
const CHOSEN = 1081; // 已预播
const NEEDS_CARD = 1085; // 激活药圃卡后可播种
const NEEDS_LAND = 1086; // 药田养成&0&后可播种
const ASK = 721; // 播种&0&？

/** Rates are told in ten-thousandths. */
const WHOLE = 10_000;

/** A seed for a plot: its qualities, what it brings, and what raises it. */
export class SeedPanel extends ManagerBase<farm1UI> {
  private _data: SeedEntry | null = null;
  private _curQua = 1;
  private _refresh = false;

  constructor() {
    super(farm1UI);
  }

  get curQua(): number {
    return this._curQua;
  }
  /** It shows again because the quality has changed. */
  get refresh(): boolean {
    return this._refresh;
  }

  /** With `refresh` the open panel shows the same seed as it is now. */
  showMe(data: SeedEntry | null, refresh = false): void {
    // Set before drawing, because the cells of the list read it while they are filled.
    this._refresh = refresh;
    if (refresh) this.renderPanel();
    else if (data) {
      this._data = data;
      this.openMe();
    }
  }

  /** Each day brings new seeds. */
  renderLeft(): void {
    if (!this._data) return;
    const { _isNext: isNext, _refusal: refusal, _ui } = this;
    const { landindex, seedindex } = this._data;
    const { farm } = SysRef.farmManager;
    const left = farm.leftOf(seedindex);
    // Qualities run from 1 without gaps, so the length of the ladder is also its highest quality.
    const isMax = this._curQua === Farm.ladderOf(seedindex).length;
    const isChosen = isNext && farm.hasPre(landindex) === seedindex;
    _ui.labCount.text = `今日还可播种${left}次`;
    _ui.btnRefresh.disabled = refusal !== '' || isMax || left === 0;
    // Whoever can't sow any more today can still think better of it.
    _ui.btnSow.disabled = refusal !== '' || (left === 0 && !isChosen);
    _ui.btnSow.label = StrTools.getLocalText(isChosen ? CHOSEN : isNext ? NEXT : SOW);
  }

  protected override initManager(): void {
    ClickPosReceiver.unshift('farm1', (click) => this._explain(click));
    // Drops that were found meanwhile pay before jade.
    this.followOpen({ itemCmdUpdateBagItem: this._renderCost });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.on('click', this, this._tapped);
    _ui.btnRefresh.on('click', this, this.reqRefresh);
    _ui.btnSow.on('click', this, this.checkPreOrSow);
    _ui.labGetName.on('click', this, () => SysRef.itemTips.openId(this._prize(this._curQua)?.item.dwBaseId ?? 0));
  }

  protected override afterOpen(): void {
    this._ui.boxTip.visible = false;
    this.renderPanel();
  }

  private get _isNext(): boolean {
    return SysRef.farmManager.preSet;
  }

  /** Why the seed can't be sown there. */
  private get _refusal(): string {
    const { isAct = false, isPre = false, landQua = 0, reqQua = 0 } = this._data ?? {};
    // The card is checked before the land: a seed that lacks both tells of the card.
    if (isPre && !isAct) return StrTools.getLocalText(NEEDS_CARD);
    return reqQua > landQua ? StrTools.getLocalText(NEEDS_LAND, [Farm.gradeOf(reqQua)?.name ?? reqQua]) : '';
  }

  private renderPanel(): void {
    const { _data: data, _isNext: isNext, _refusal: refusal, _ui } = this;
    if (!data) return;
    const { farm } = SysRef.farmManager;
    const { landindex, seedindex } = data;
    const rows = Farm.ladderOf(seedindex);
    // A seed chosen to follow has a quality of its own on its plot, apart from the one raised for
    // sowing now. Without such a choice it starts from 1.
    this._curQua = isNext ? (farm.exitPre(landindex, seedindex)?.quality ?? 1) : farm.qualityOf(seedindex);
    // The manager's copy is what `checkPreOrSow` sends, so it has to follow `_curQua`.
    SysRef.farmManager.seedQua = this._curQua;
    const row = rows[this._curQua - 1];
    const isMax = this._curQua === rows.length;
    const text = (id: number): string => StrTools.getLocalText(id);
    _ui.labPanelTitle.text = text(isNext ? SOW_TITLE_NEXT : SOW);
    _ui.SeedCell.dataSource = row;
    _ui.labName.text = row.name + (isNext ? ` · ${text(NEXT)}` : '');
    _ui.labDesc.text = row.words;
    // A count of 0 means no daily limit, so there is nothing to tell.
    _ui.labCount.visible = rows[0].count > 0;
    _ui.listSeed.array = rows;
    _ui.listSeed.refresh();
    const prize = this._prize(this._curQua);
    _ui.labGetName.text = prize ? `[${ItemTpl.queryByID(prize.item.dwBaseId)?.name ?? ''}*${prize.item.dwCount}]` : '';
    _ui.labTip.text = refusal;
    _ui.labTip.visible = refusal !== '';
    _ui.boxCost.visible = _ui.labRate.visible = !refusal && !isMax;
    // A rate of 2500 is 0.25 of the whole.
    _ui.labRate.text = `成功率${percentOf(row.rate / WHOLE)}`;
    this.renderLeft();
    this._renderCost();
  }

  private _prize(quality: number) {
    const { landQua = 0, seedindex = 0 } = this._data ?? {};
    return SysRef.farmManager.farm.prizeOf(landQua, seedindex, quality);
  }

  private _renderCost(): void {
    const row = Farm.seedOf(this._data?.seedindex ?? 0, this._curQua);
    const [item] = row?.itemCost ?? [];
    if (!row || !item) return;
    const [coin] = row.srcCost;
    // Drops count as enough only when they cover the full price; otherwise the whole price shows
    // in the currency, without mixing the two.
    const enough = hasItem(row);
    const cost = enough ? { type: item.dwBaseId, value: Number(item.dwCount) } : coin;
    if (cost) this._ui.boxCost.setItem(cost, { source: enough ? 'SeedPanel1' : 'SeedPanel2' });
  }

  /** Tries to raise the seed: with drops, else with jade. */
  private reqRefresh(): void {
    const { landindex, seedindex } = this._data!;
    const row = Farm.seedOf(seedindex, this._curQua)!;
    // Only the first currency is checked, the same one that `_renderCost` shows.
    if (!hasItem(row) && MyLogicData.isNotEnough(row.srcCost.slice(0, 1), true)) return;
    const ask = this._isNext
      ? { querytype: FarmReqType.UP_PRE_SEED, parm1: landindex, parm2: seedindex }
      : { querytype: FarmReqType.UP_SEED, parm1: seedindex };
    this.sendRpcNotice(FarmCmd.REQ_INFO, ask);
  }

  private checkPreOrSow(): void {
    const { landindex, name, seedindex } = this._data!;
    const manager = SysRef.farmManager;
    const { farm } = manager;
    if (!this._isNext) {
      // Set before sending, so that it already holds when the answer arrives.
      manager.sow = true;
      // Sowing takes seed, quality, plot; choosing what follows takes plot, seed, quality. Mixing
      // the two orders up would still compile, since all three are numbers.
      const seed = { parm1: seedindex, parm2: manager.seedQua, parm3: landindex };
      this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.SOW_SEED, ...seed });
      return;
    }
    const next = farm.hasPre(landindex);
    const choose = (): void => {
      const seed = { parm1: landindex, parm2: seedindex, parm3: manager.seedQua };
      this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.PRE_SEED, ...seed });
    };
    // The button works as a switch: pressed for the seed already chosen, it cancels. Another seed
    // goes through `choose` and replaces the choice.
    if (next === seedindex)
      this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype: FarmReqType.CANCEL_PRE, parm1: landindex });
    // On a plot that is empty and has rested it is sown at once.
    else if (!next && farm.isFree(landindex) && farm.leftOf(seedindex) > 0)
      MessageBox.showMsg(StrTools.getLocalText(ASK, [name]), choose);
    else choose();
  }

  /** A tap on a quality tells what it would bring. */
  private _explain({ data, x, y }: ClickPos): void {
    const { boxTip, imgTipBg, labTipDesc } = this._ui;
    const prize = this._prize((data as FarmSeedTpl).quality);
    if (!prize) return;
    labTipDesc.text = prize.words.replace('{0}', `*${StrTools.getCurrencyStr(prize.item.dwCount)}`);
    // The gap left of the text is repeated on its right: with the label 10 from the background's
    // edge and a text 100 wide, the box becomes 120.
    boxTip.width = imgTipBg.width = 2 * (labTipDesc.x - imgTipBg.x) + labTipDesc.textWidth;
    const at = this._ui.globalToLocal(x, y);
    boxTip.pivotX = boxTip.width / 2;
    // Keeps the whole box inside the panel. With a box 200 wide and a tap at 30, its middle moves
    // to 100.
    boxTip.x = Math.min(Math.max(at.x, boxTip.pivotX), this._ui.width - boxTip.pivotX);
    boxTip.y = at.y - boxTip.height;
    // The arrow stays under the finger when the box was pushed aside: 30 - 100 + 100 = 30 from the
    // box's left edge.
    this._ui.imgjiantou.x = at.x - boxTip.x + boxTip.pivotX;
    boxTip.visible = true;
  }

  private _tapped({ target }: PointerInput): void {
    // Taps within the list are left out, or this would hide the box that `_explain` shows for
    // them.
    if (!UITools.isBelong(target, this._ui.listSeed)) this._ui.boxTip.visible = false;
  }
}

const hasItem = ({ itemCost: [item] }: FarmSeedTpl): boolean => !!item && !MyLogicData.isNotEnough([item]);
