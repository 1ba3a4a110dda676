/*
 * Lets the player pick a camp and wish once or ten times with papers. A tap on a camp sets the
 * selected index, which picks the pool that '3.62' asks for; the prizes come back through the
 * '3.63' handler, and the day's count through '3.64'. The count is not raised here after a draw,
 * so the label moves when the server tells the new number.
 */
import type { Box } from '#engine';
import type { OperResult } from '#game';
import {
  DrawCount,
  drawCost,
  IntroPanel,
  isNewResult,
  leadToMissing,
  ManagerBase,
  RDBinder,
  SendMsgTools,
  StrTools,
  SummonLimitType,
  SummonTpl,
  SummonType,
  SysRef,
  showDrawn,
  TplTable,
} from '#game';
import { longshenjitan1UI } from '#views';
import { RwdPreviewPanel } from './RwdPreviewPanel';
import { PAPER } from './wishItems';

/** Pools by the place of their camp around the altar. */
const pools: readonly number[] = [
  SummonType.WISH_FIRE,
  SummonType.WISH_WATER,
  SummonType.WISH_WIND,
  SummonType.WISH_THUNDER,
  SummonType.WISH_YINYANG,
];
const TODAY = 157; // 今日次数：
const HELP = 29; // 1. 先选一个阵营，再烧祈愿笺，来的多半是那一族的英雄碎片。 2. 各阵营的次数…
const DOT = 1200;

/** Calls heroes of the camp that the player wishes for, so many a day. */
export class WishSummonManager extends ManagerBase<longshenjitan1UI> {
  /**
   * Index into both _camps and pools, so those two must keep the same order. It starts at 0, so
   * the first camp is chosen on opening.
   */
  private _selectIndex = 0;
  /** Wishes of today. */
  private _count = 0;

  constructor() {
    super(longshenjitan1UI);
    SendMsgTools.addOperMsgHandler('3.63', (_, code, result) => this._drawn(code, result));
  }

  protected override initManager(): void {
    this.follow({
      '3.64': ({ limittimes }) => {
        // A message without an entry for wishes counts as none made today.
        this._count = Number(limittimes.find(({ itemid }) => itemid === SummonLimitType.WISH_SUMMIN)?.itemcount ?? 0);
        if (this.isOpen) this._render();
      },
    });
    this.followOpen({ itemCmdUpdateBagItem: this._render });
  }

  /** Whether it was ever opened: the player knows of their papers. */
  isHasUI(): boolean {
    return !!this.uiLoader?.view;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTip, DOT);
    _ui.btnDone.on('click', this, () => this._wish(1));
    _ui.btnTen.on('click', this, () => this._wish(10));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(HELP));
    _ui.btnShop.on('click', this, () => SysRef.shopManager.openPanel());
    _ui.btnChance.on('click', this, () => RwdPreviewPanel.getMe().openMe());
    _ui.btnRecomm.on('click', this, () => SysRef.cardRecommTeamPanel.openMe());
    for (const [i, camp] of this._camps.entries())
      camp.on('click', this, () => {
        this._selectIndex = i;
        this._render();
      });
  }

  protected override afterOpen(): void {
    this._render();
    SysRef.summonManager.checkTip();
  }

  private get _camps(): readonly Box[] {
    const { camp0, camp1, camp2, camp3, camp4 } = this._ui;
    return [camp0, camp1, camp2, camp3, camp4];
  }

  /**
   * Read from the fire pool whichever camp is chosen, since the count is one for all camps.
   * Without a row it is 0, and then _wish never leads to missing papers.
   */
  private get _limit(): number {
    return TplTable.getTbl(SummonTpl).getFirstTplInfo({ type: SummonType.WISH_FIRE })?.limitCnt ?? 0;
  }

  private _render(): void {
    const { _selectIndex, _ui } = this;
    const isChosen = _selectIndex >= 0;
    _ui.btnDone.disabled = _ui.btnTen.disabled = !isChosen;
    _ui.boxCost.visible = _ui.boxCostTen.visible = isChosen;
    _ui.tipLab.visible = !isChosen;
    _ui.boxCost.setItem(drawCost(PAPER, 1));
    _ui.boxCostTen.setItem(drawCost(PAPER, 10));
    _ui.labCnt.text = `${StrTools.getLocalText(TODAY)}${this._count}/${this._limit}`;
    for (const [i, camp] of this._camps.entries()) {
      // The chosen camp is raised above its neighbours, as its ring is wider than its own box.
      camp.zOrder = Number(i === _selectIndex);
      // The scene names the ring after its camp, such as camp2_select inside camp2. Renaming one
      // of them alone would make this line throw.
      camp.getChildByName(`${camp.name}_select`)!.visible = i === _selectIndex;
    }
  }

  /**
   * The limit decides only whether missing papers are pointed out. With 45 of 50 made, ten more
   * would come to 55, so that step is skipped, but the request still goes out and the server
   * answers it.
   */
  private _wish(draws: 1 | 10): void {
    const choukatype = pools[this._selectIndex];
    if (!choukatype) return;
    // Once the day's wishes are made, more papers bring nothing.
    if (this._count + draws <= this._limit) leadToMissing([{ id: PAPER, count: draws }]);
    this.sendRpcNotice('3.62', { choukatype, counttype: draws === 10 ? DrawCount.TEN : DrawCount.ONE });
  }

  private _drawn(code: number, { errItems, nParam1, nParam2, nParam5, operItems }: OperResult): void {
    const type = Number(nParam1);
    // Draws from other pools, failed ones and those that isNewResult turns down show nothing.
    if (code || !pools.includes(type) || !isNewResult(Number(nParam5), 'wish')) return;
    const draws = Number(nParam2) === 1 ? 1 : 10;
    // Ids and counts come as two parallel lists; a prize without a count is taken as one piece.
    const items = errItems.map((id, i) => ({ dwBaseId: Number(id), dwCount: Number(operItems[i] ?? 1) }));
    showDrawn(items, draws, drawCost(PAPER, draws), () => this._wish(draws));
  }
}
