import { ItemTpl, JADE, ManagerBase, MyLogicData, QueryTools, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import { farm4UI } from '#views';
import type { Land } from './Farm';
import { Farm } from './Farm';
import { FarmCmd } from './FarmCmd';
import { FarmReqType } from './FarmReqType';
import type { FarmSeedTpl } from './FarmSeedTpl';
import type { Step } from './farmRules';
import { priceOf } from './farmRules';

const NEXT_ALL = 1960; // 一键预播
const SOW_ALL = 1961; // 一键播种
const NEXT = 1079; // 预播
const SOW = 1080; // 播种
const NEEDS_CARD = 1965;
const CARD_FIRST = 1085; // 激活药圃卡后可播种
const NEEDS_LAND = 1966;
const LAND_FIRST = 1086; // 药田养成&0&后可播种
const CAPPED = 1967;
const NO_NEXT = 1968; // 没有可以预播的药田
const NO_PLOT = 1970; // 没有可以播种的药田

/** One seed of one quality for many plots at once. */
export class AllSeedPanel extends ManagerBase<farm4UI> {
  private _farmInfo: { readonly land: readonly Land[] } = { land: [] };
  private _isPre = false;
  private _isAct = false;
  private _seed = 0;
  private _quality = 1;
  /** Those that the panel tells of: who rests until later isn't sown, and paid for, unseen. */
  private _plots: readonly Land[] = [];

  constructor() {
    super(farm4UI);
  }

  /** With `isPre` it chooses what follows on each plot. */
  showPanel(info: { readonly land: readonly Land[] }, isPre: boolean, isAct: boolean): void {
    this._farmInfo = info;
    this._isPre = isPre;
    this._isAct = isAct;
    this.openMe();
  }

  protected override initManager(): void {
    // Each day brings new seeds.
    this.followOpen({
      // What was chosen to follow has been sown meanwhile.
      '2.77': ({ fields }) => {
        this._farmInfo = { land: fields };
        this._choose(this._seed, this._quality);
      },
      '28.29': () => this._choose(this._seed, this._quality),
      itemCmdUpdateBagItem: this._renderCost,
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.btnSow.on('click', this, this.allSow);
    _ui.labGetName.on('click', this, () => SysRef.itemTips.openId(this._prize?.item.dwBaseId ?? 0));
    _ui.listSeed.on('select', this, (index) => this._choose(this._seeds[index]?.id, 1));
    _ui.listQua.on('select', this, (index) => this._choose(this._seed, index + 1));
  }

  protected override afterOpen(): void {
    const title = StrTools.getLocalText(this._isPre ? NEXT_ALL : SOW_ALL);
    this._ui.labPanelTitle.text = this._ui.btnSow.label = title;
    const { farm } = SysRef.farmManager;
    const fits = (seed: FarmSeedTpl): boolean => !this._isGray(seed) && farm.leftOf(seed.id) > 0;
    if (!this._seed) this._seed = (this._seeds.findLast(fits) ?? this._seeds[0]).id;
    this._choose(this._seed, this._quality);
    this.every(1000, this._awaitPlot);
  }

  /** Who saw none may sow as soon as the first one has rested. */
  private _awaitPlot(): void {
    if (!this._plots.length && this._ready.length) this._choose(this._seed, this._quality);
  }

  /** The highest grade among the plots. */
  private get _maxQua(): number {
    return Math.max(0, ...this._farmInfo.land.map(({ fieldlandindex }) => fieldlandindex));
  }

  private get _seeds(): readonly FarmSeedTpl[] {
    return (Farm.gradeOf(1)?.type ?? []).flatMap((seed) => Farm.seedOf(seed, 1) ?? []);
  }

  private _isGray({ pre, reqQua }: FarmSeedTpl): boolean {
    return reqQua > this._maxQua || (pre !== 0 && !this._isAct);
  }

  /** The plots on which the seed can be sown now, or can follow. */
  private get _ready(): readonly Land[] {
    const { farm } = SysRef.farmManager;
    const reqQua = Farm.seedOf(this._seed, 1)?.reqQua ?? 0;
    return this._farmInfo.land
      .filter((land) => land.fieldlandindex >= reqQua)
      .filter((land) => (this._isPre ? !land.prepireseed : !land.growupseed && farm.restOf(land) === 0))
      .slice(0, farm.leftOf(this._seed));
  }

  private get _entries() {
    const seed = { seedindex: this._seed, seedqua: this._quality };
    return this._plots.map(({ fieldindex: landindex }) => ({ landindex, ...seed }));
  }

  /** What raises the seeds of all these plots. */
  private get _price(): Step {
    const { farm } = SysRef.farmManager;
    const rows = Farm.ladderOf(this._seed);
    const steps = this._plots.flatMap(({ fieldindex }, i) => {
      // The first plot gets the seed that was raised already.
      const own = this._isPre ? farm.exitPre(fieldindex, this._seed)?.quality : i === 0 && farm.qualityOf(this._seed);
      return rows.slice((own || 1) - 1, this._quality - 1);
    });
    const costs = steps.map(({ itemCost, srcCost }) => ({
      items: Number(itemCost[0]?.dwCount ?? 0),
      coins: srcCost[0]?.value ?? 0,
    }));
    return priceOf(costs, QueryTools.getItemCountByID(rows[0]?.itemCost[0]?.dwBaseId ?? 0));
  }

  private get _prize() {
    const [plot] = this._plots;
    return SysRef.farmManager.farm.prizeOf(plot?.fieldlandindex ?? 1, this._seed, this._quality);
  }

  private _choose(seed: number | undefined, quality: number): void {
    if (!seed) return;
    this._seed = seed;
    this._quality = quality;
    this._plots = this._ready;
    const { _ui } = this;
    const { farm } = SysRef.farmManager;
    const rows = Farm.ladderOf(seed);
    const row = rows[quality - 1];
    _ui.listSeed.array = this._seeds.map((tpl) => {
      const chosen = tpl.id === seed;
      return { tpl: chosen ? row : tpl, words: tpl.name, chosen, setGray: this._isGray(tpl) };
    });
    _ui.listQua.array = rows.map((tpl) => {
      const chosen = tpl.quality === quality;
      return { tpl, words: tpl.quaName, chosen, setGray: !chosen };
    });
    _ui.labName.text = `【${row.name}】`;
    _ui.labDesc.text = row.words;
    const count = this._plots.length;
    const left = farm.leftOf(seed);
    // Who has sown it too often today lacks no plots.
    const noPlot = count || !left ? 0 : this._isPre ? NO_NEXT : NO_PLOT;
    const refusal = row.pre && !this._isAct ? CARD_FIRST : row.reqQua > this._maxQua ? LAND_FIRST : noPlot;
    const grade = Farm.gradeOf(row.reqQua)?.name ?? row.reqQua;
    _ui.labTip.text = refusal ? StrTools.getLocalText(refusal, [grade]) : `可种${count}块地`;
    _ui.labCount.text = Number.isFinite(left) ? `今日还可播种${left}次` : '';
    const { dwBaseId = 0, dwCount = 0 } = this._prize?.item ?? {};
    _ui.labGetName.text = `[${ItemTpl.queryByID(dwBaseId)?.name ?? ''}*${Number(dwCount)}]${count > 1 ? ` ×${count}` : ''}`;
    this._renderCost();
  }

  private _renderCost(): void {
    const [row] = Farm.ladderOf(this._seed);
    const [item] = row?.itemCost ?? [];
    const [coin] = row?.srcCost ?? [];
    const { boxCoin, boxItem, labCost } = this._ui;
    const { coins, items } = this._price;
    boxItem.visible = items > 0;
    boxCoin.visible = coins > 0;
    labCost.visible = !items && !coins;
    if (items && item) boxItem.setItem({ type: item.dwBaseId, value: items }, { source: 'AllSeedPanel' });
    if (coins && coin) boxCoin.setItem({ type: coin.type, value: coins }, { source: 'AllSeedPanel' });
  }

  private allSow(): void {
    const row = Farm.seedOf(this._seed, this._quality);
    if (!row) return;
    const refuse = SendMsgTools.messageLocalText;
    const { farm } = SysRef.farmManager;
    const entries = this._entries;
    if (row.pre && !this._isAct) refuse(NEEDS_CARD);
    else if (row.reqQua > this._maxQua) refuse(NEEDS_LAND, [Farm.gradeOf(row.reqQua)?.name ?? row.reqQua]);
    else if (farm.leftOf(row.id) === 0) refuse(CAPPED, [StrTools.getLocalText(this._isPre ? NEXT : SOW)]);
    else if (!entries.length) refuse(this._isPre ? NO_NEXT : NO_PLOT);
    else if (!MyLogicData.isNotEnough([{ id: JADE, count: this._price.coins }], true)) {
      const [querytype, list] = this._isPre ? [FarmReqType.ALL_UP, 'parm5'] : [FarmReqType.ALL_SOW, 'parm6'];
      this.sendRpcNotice(FarmCmd.REQ_INFO, { querytype, [list]: entries });
      this.closeMe();
    }
  }
}
