/*
 * Paints the chosen pool onto the panel: progress, prices, free draws and the batch choice. The
 * third price slot is shared by the ten-draw and the batch, and the checkbox decides which of them
 * fills it. As offerBatches clears that checkbox and showCosts reads it, a change of pool has to
 * go through offerBatches first. One countdown serves all pools and calls back to the owner when
 * it reaches zero; rest stops it.
 */
import type { EditorImg } from '#game';
import { GamePlayTpl, ItemTips, StrTools, SysRef, Time, TimerCountMode, TimerServer } from '#game';
import type { zhaohuanUI } from '#views';
import { batchOf } from './batchDraw';
import { heldOf, iconOf, inkOf, itemOf, priceOf } from './drawPrice';
import type { Pool, SummonPools } from './SummonPools';
import { SummonType } from './SummonType';

const TODAY = 156; // 今日鸣钟：
const LUCK = 132; // 鸣钟的幸运值
const BATCHES = 109;
/** Degrees from the right to the top. */
const TOP = -90;
const GOLD = '#FFD16D';
const Purse = { GENERAL: 0, ONE: 1, TEN: 2 } as const;

/** All that the panel shows of the chosen pool. */
export class SummonScreen {
  /** An item or a currency for each cost icon. */
  private readonly _targets = [0, 0, 0];
  private readonly _free = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(
    private readonly _ui: zhaohuanUI,
    private readonly _pools: SummonPools,
    /** The period of free draws is over. */
    private readonly _renewed: () => void,
  ) {
    this._free.timerListener = (rest, text) => this._count(rest, text);
    for (const [i, icon] of [_ui.imgWealth, _ui.imgWealth1, _ui.imgWealth10].entries())
      icon.on('click', this, () => ItemTips.getMe().openId(itemOf(this._targets[i])));
  }

  rest(): void {
    this._free.stopCount();
  }

  /** Points, counts and what is special to the pool. */
  render({ tpl }: Pool, needed: number): void {
    const { _pools, _ui } = this;
    const { points } = _pools;
    const isAdvanced = tpl.type === SummonType.ADVANCE;
    _ui.labProcess.text = `愿力 ${StrTools.getCurrencyStr(points)}`;
    _ui.labCnt.text = isAdvanced
      ? `${StrTools.getLocalText(TODAY)}${Math.abs(_pools.advancedCount)}/${tpl.limitCnt}`
      : '';
    _ui.imgBgAllTimes.visible = isAdvanced;
    _ui.proIntergral.value = points / needed;
    // This text always reads the advanced pool, whichever pool is chosen, and stays empty until
    // the server has told of that one.
    const far = _pools.get(SummonType.ADVANCE);
    _ui.labTip.text = far ? `${far.data.totalins}/${GamePlayTpl.queryValueByID(LUCK)}` : '';
    const { graphics, width } = _ui.imgPro;
    _ui.imgPro.visible = points > 0;
    graphics.clear();
    // With 50 of 200 points the slice runs from -90 to 0 degrees, a quarter of the circle. The cap
    // at 1 keeps it to one full turn when there are more points than needed.
    graphics.fillPie(width / 2, width / 2, width / 2, TOP, TOP + 360 * Math.min(1, points / needed), GOLD);
  }

  /** What a draw costs, and whether it is free. */
  showCosts(pool: Pool, tenPrice: number): void {
    const { tpl } = pool;
    const { _ui } = this;
    const one = priceOf(tpl, 1, tenPrice);
    const ten = priceOf(tpl, 10, tenPrice);
    // The purse shows the item whenever the pool has one, while each price may fall back to the
    // currency. Holding 2 items at one per draw, the single draw shows the item, but the ten-draw
    // shows the currency if the pool takes one.
    const general = tpl.itemCostId || tpl.resCostId;
    this._show(Purse.GENERAL, _ui.imgWealth, general);
    _ui.labWealth.text = StrTools.getCurrencyStr(heldOf(general));
    this._show(Purse.ONE, _ui.imgWealth1, one.id);
    _ui.labWealth1.text = one.text;
    _ui.labWealth1.color = one.color;
    if (_ui.checkCrazy.selected) this._showBatch(pool, tenPrice);
    else {
      this._show(Purse.TEN, _ui.imgWealth10, ten.id);
      _ui.labWealth10.text = ten.text;
      _ui.labWealth10.color = ten.color;
    }
    this._showFree(pool);
    _ui.imgTipTen.visible = false;
    _ui.imgTipFree.visible = this._pools.restFreeChance(tpl.type) > 0;
  }

  /** Batches are for the advanced pool alone, and ask anew on each tab. */
  offerBatches(type: number): void {
    const { boxCrazy, checkCrazy } = this._ui;
    boxCrazy.visible = type === SummonType.ADVANCE && SysRef.funcopenManager.sysAvailable(BATCHES);
    // The tick is cleared before chooseButton, which picks the visible button from it.
    checkCrazy.selected = false;
    this.chooseButton();
  }

  chooseButton(): void {
    const { btn10, btnCrazy, checkCrazy } = this._ui;
    btn10.visible = !checkCrazy.selected;
    btnCrazy.visible = checkCrazy.selected;
  }

  private _showBatch({ tpl }: Pool, tenPrice: number): void {
    const { draws, id, isShort, text } = batchOf(tpl, this._pools, tenPrice);
    this._show(Purse.TEN, this._ui.imgWealth10, id);
    this._ui.labWealth10.text = text;
    this._ui.labWealth10.color = inkOf(!isShort);
    // With no draws possible the label drops the number instead of showing a zero.
    this._ui.btnCrazy.label = draws ? `连鸣${draws}声` : '连鸣';
  }

  private _showFree({ data, tpl }: Pool): void {
    const { _ui } = this;
    const left = this._pools.restFreeChance(tpl.type);
    // The price of a single draw and the free label take the same turn: one is hidden exactly when
    // the other shows.
    _ui.imgBgOne.visible = _ui.imgWealth1.visible = _ui.labWealth1.visible = left === 0;
    _ui.txtFree.visible = _ui.txtTime.visible = left > 0;
    _ui.labTipFree.text = left > 0 ? `${left}` : '';
    _ui.labFree.visible = false;
    // The old count is stopped even if no new one follows, or the time of the previous pool would
    // go on and bring labFree back.
    this._free.stopCount();
    // Only a pool that has free draws, with all of them used, waits for a reset.
    if (tpl.freeCnt && !left) this._free.startCount(Time.until(data.nextresettime));
  }

  private _count(rest: number, text: string): void {
    const { labFree } = this._ui;
    labFree.visible = rest > 0;
    labFree.text = text;
    if (rest === 0) this._renewed();
  }

  private _show(target: number, image: EditorImg, id: number): void {
    // The click handlers read this slot at the moment of the click, so the tip matches the icon
    // that is shown now.
    this._targets[target] = id;
    image.resID = iconOf(id);
  }
}
