/*
 * Runs the draw page of the bell on top of `WishTab`, which keeps the pool, the wish and the red
 * dots. Clicks on the draw buttons lead to `reqSummon` or `reqCrazySummon`; both ask for a wish if
 * there is none and otherwise meet in `_draw`. That prices the draws with `wishPrice`, sends the
 * request when it is free or enough tickets are held, and else tells what is lacking or lets the
 * summon manager ask about the cost.
 */
import type { PointerInput } from '#engine';
import {
  CoinType,
  DrawCount,
  IntroPanel,
  isBarred,
  OptionBagPanel,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  tellShort,
  WishTab,
} from '#game';
import { zixuanzhaohuan3UI } from '#views';
import type { OptionSummonNewManager } from './OptionSummonNewManager';
import type { Draws } from './wishPrices';
import { wishPrice } from './wishPrices';

const POOL = 41;
const CAPPED = 920; // 今日鸣玉鸣钟次数不足
const DRAW_NAME = 924; // 心愿鸣钟
const GOALS = 910; // 鸣钟目标
const GOALS_TIP = 911; // 累计鸣钟次数
const RULES = 1057; // 1. 选择一位心愿英雄后，鸣钟时有机会直接获得。 2. 鸣到一定次数，心愿英雄必…

/** The altar of the bell: whoever is named steps onto it, and comes at the latest after some draws. */
export class OptionSummonAct extends WishTab<zixuanzhaohuan3UI> {
  /**
   * `declare` only narrows the type. A real field would be initialised after the base constructor
   * and could wipe the master stored there.
   */
  declare readonly Master: OptionSummonNewManager;
  protected readonly poolEntry = POOL;

  constructor(type: number, subType: number, master: OptionSummonNewManager) {
    super(type, subType, master, zixuanzhaohuan3UI);
  }

  protected get chooser(): OptionBagPanel {
    return OptionBagPanel.getMe();
  }
  protected get goalWords(): readonly [caption: string, tip: string] {
    return [StrTools.getLocalText(GOALS), StrTools.getLocalText(GOALS_TIP)];
  }
  /** Draws that can still be paid in jade today. */
  get YBTimes(): number {
    // Reads 0 until the server has sent the state of this pool.
    return this._data?.dayrestime ?? 0;
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.checkCrazy.on('change', this, this.crazyChange);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnGift) this.Master.openGift();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnOne) this.reqSummon(DrawCount.ONE);
    else if (target === _ui.btnTen) this.reqSummon(DrawCount.TEN);
    else if (target === _ui.btnCrazy) this.reqCrazySummon();
  }

  protected override renderPanel(): void {
    super.renderPanel();
    this._ui.btnGift.visible = !this.Master._optionalBaseGift.isShut;
  }

  renderCost(): void {
    const { _curTpl: pool, _ui, YBTimes } = this;
    if (!pool) return;
    _ui.ybTimesLab.text = `${YBTimes}`;
    _ui.boxCost.visible = !this.tipFree;
    _ui.labFree.visible = this.tipFree;
    _ui.boxCost.setItem(wishPrice(pool, 1, YBTimes));
    // Shown only if the pool allows more than ten draws; a `maxUse` of exactly 10 hides it.
    _ui.checkCrazy.visible = pool.maxUse > 10;
    // Called on every render, because the price in the second box depends on the pool and on the
    // draws left today.
    this.crazyChange();
  }

  crazyChange(): void {
    const { _curTpl: pool, _ui } = this;
    const isCrazy = _ui.checkCrazy.selected;
    // The batch and ten-draw buttons take turns, and the second price box follows whichever shows.
    _ui.btnCrazy.visible = isCrazy;
    _ui.btnTen.visible = !isCrazy;
    if (pool) _ui.boxCost1.setItem(wishPrice(pool, isCrazy ? 'batch' : 10, this.YBTimes));
  }

  // --- Drawing
  /** Once (0) or ten times (1). */
  reqSummon(type: number): void {
    const draws = type === DrawCount.TEN ? 10 : 1;
    const { itemCostId, resCostId } = this._curTpl ?? {};
    // Only a single draw can be free; ten draws are paid even while a free one is open. A pool
    // with neither ticket nor coin does nothing.
    if (!this._curInfo) this.askForWish();
    else if (itemCostId || resCostId) this._draw(draws, type, draws === 1 && this.tipFree);
  }

  /** As many at once as can be paid. */
  reqCrazySummon(): void {
    if (this._curInfo) this._draw('batch', DrawCount.BATCH, false);
    else this.askForWish();
  }

  private _draw(wanted: Draws, counttype: number, isFree: boolean): void {
    const { _curInfo: wish, _curTpl: pool, type: choukatype, YBTimes: left } = this;
    if (!pool || !wish) return;
    const { itemCostCount, itemCostId: id, resCostCount, resCostId: srcType } = pool;
    const { draws, isCoin, value } = wishPrice(pool, wanted, left);
    const isBatch = counttype === DrawCount.BATCH;
    const herocardid = wish.itemid;
    // For one or ten draws both costs are multiplied: at 1 ticket or 200 coins each, ten draws
    // give `cnt` 10 and `price` 2000. A batch puts the number of draws in `cnt` instead, and takes
    // its coin total from `wishPrice`.
    const againInfo = {
      type: choukatype,
      herocardid,
      id,
      srcType,
      ...(isBatch
        ? { counttype, cnt: draws, price: isCoin ? value : draws * resCostCount }
        : { cnt: itemCostCount * draws, price: resCostCount * draws }),
    };
    SysRef.summonManager.againInfo = againInfo;
    const autosacrifice = SysRef.roleInfoManager.AutoSaf;
    // In a batch that is not paid in coin, `value` is the number of tickets.
    const needed = isBatch && !isCoin ? value : itemCostCount * draws;
    const canPay = isFree || (id && QueryTools.getItemCountByID(id) >= needed);
    // The order of these branches decides what the player is told. The daily limit is named only
    // when some draws are left but too few, such as 4 for 10; with none left, the shortage itself
    // is told further down. The question about the cost comes last, when places, draws and coins
    // all suffice.
    if (canPay) this.sendRpcNotice('3.62', { choukatype, counttype, herocardid, autosacrifice });
    else if (id && srcType && left && left < draws) SendMsgTools.messageLocalText(CAPPED);
    else if (isBarred(SysRef.summonManager.lacksPlaces(draws))) return;
    else if (!id || !srcType || !left || CoinType.getCoinNum(srcType) < againInfo.price) tellShort(id || srcType);
    else SysRef.summonManager.tipCost(againInfo, StrTools.getLocalText(DRAW_NAME), autosacrifice);
  }
}
