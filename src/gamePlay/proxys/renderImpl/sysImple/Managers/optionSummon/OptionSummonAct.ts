import type { PointerInput } from '#engine';
import type { DrawTarget, WishedHero } from '#game';
import {
  ActivityImpl,
  ActivityMainTpl,
  ActivitySubTpl,
  CardJob,
  CardTableRwd,
  CardTool,
  CoinType,
  codeSkin,
  DaBiaoTpl,
  FeatureTool,
  GetWayTip,
  IntroPanel,
  ItemTpl,
  OptionBagPanel,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SummonTpl,
  SysRef,
  UITools,
  wishedHero,
} from '#game';
import type { pbChoukaData, pbChoukaInfo, stQueryDetailOAInfo_RET } from '#netData';
import { zixuanzhaohuan3UI } from '#views';
import type { OptionSummonNewManager } from './OptionSummonNewManager';
import type { Draws } from './wishPrices';
import { wishPrice } from './wishPrices';

const POOL = 41;
const [NO_WISH, SHORT, CAPPED, DRAW_NAME] = [571, 355, 920, 924];
const [GOALS, GOALS_TIP] = [910, 911];
const RULES = 1057;
const GIFT_EFFECT = '1067';
const [ONE, TEN, BATCH] = [0, 1, 2];
const [REACHED, CLAIMED] = [1, 2];

interface Wish extends WishedHero {
  /** The draw that brings them at the latest. */
  readonly reqCnt: number;
}

/** The altar of the bell: whoever is named steps onto it, and comes at the latest after some draws. */
export class OptionSummonAct extends ActivityImpl<zixuanzhaohuan3UI> {
  declare readonly Master: OptionSummonNewManager;
  private _curTpl: SummonTpl | null = null;
  private _curInfo: Wish | null = null;
  private _state: pbChoukaData | null = null;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  constructor(type: number, subType: number, master: OptionSummonNewManager) {
    super(type, subType, master, zixuanzhaohuan3UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '3.64': this.updateData,
      '3.221': this.onRecvSyncInfo,
      '28.20': this._findPool,
      itemCmdUpdateBagItem: this._wealthChanged,
      updateBagWealth: this._wealthChanged,
    });
  }

  // --- What the server tells
  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (this._info === info) this._findPool();
  }

  /** The entry before its own names the pool. */
  private _findPool(): void {
    const pool = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, POOL);
    const type = pool && Number(ActivitySubTpl.queryByMainID(pool.mainID)[0]?.param4Desc);
    this._curTpl = type ? SummonTpl.queryByType(type) : null;
    this.checkTip();
  }

  updateData(state: pbChoukaData): void {
    this._state = state;
    this._refresh();
  }

  /** Whom the pool is to bring. */
  onRecvSyncInfo({ baodi, choukatype, selectid }: { baodi: number; choukatype: number; selectid: number }): void {
    if (!this._curTpl || choukatype !== this.type) return;
    const hero = wishedHero(selectid);
    this._curInfo = hero && { ...hero, reqCnt: baodi };
    this._refresh();
  }

  get type(): number {
    return this._curTpl?.type ?? 0;
  }
  private get _data(): pbChoukaInfo | undefined {
    return this._state?.infos.find(({ choukatype }) => choukatype === this.type);
  }
  private get _times(): number {
    return this._data?.looptime ?? 0;
  }
  /** Draws that can still be paid in jade today. */
  get YBTimes(): number {
    return this._data?.dayrestime ?? 0;
  }

  /** Asks for another hero. */
  set card({ itemid: selectid }: WishedHero) {
    this.sendRpcNotice('3.221', { choukatype: this.type, selectid });
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.checkCrazy.on('change', this, this.crazyChange);
    _ui.imgItem.on('click', this, () => this.openRwd());
    ResGetTools.playSkEffect(_ui.boxGiftEff, GIFT_EFFECT, 'texiao', true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._findPool();
    if (this._curTpl) this.sendRpcNotice('3.221', { choukatype: this.type });
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnAdd || target === _ui.btnCard || target === _ui.boxPmodel) this._choose();
    else if (target === _ui.btnGift) this.Master.openGift();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnOne) this.reqSummon(ONE);
    else if (target === _ui.btnTen) this.reqSummon(TEN);
    else if (target === _ui.btnCrazy) this.reqCrazySummon();
  }

  private _choose(): void {
    if (this._curTpl) OptionBagPanel.getMe().showPanel(this._curInfo, this.type);
  }

  protected override renderPanel(): void {
    if (!this._curTpl) return;
    this.refreshCard();
    this.renderCost();
    this.renderRwd();
  }

  private _refresh(): void {
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  private _wealthChanged(): void {
    if (this.Master.actIsOpen) this._refresh();
  }

  /** Who stands on the altar. */
  refreshCard(): void {
    const { _curInfo: wish, _ui } = this;
    _ui.boxCard.visible = _ui.imgTime.visible = _ui.btnCard.visible = !!wish;
    _ui.btnAdd.visible = _ui.labTip.visible = !wish;
    _ui.labName.text = wish?.name ?? '';
    _ui.labTime1.text = wish ? `${Math.max(wish.reqCnt - (this._data?.oainstime ?? 0), 1)}` : '';
    if (this._model?.resID !== `${wish?.model}`) {
      this._model?.destroy();
      this._model = wish && _ui.boxModel.addChild(FeatureTool.getUIModel(wish.model));
    }
    if (!wish) return;
    const card = CardTool.getNewCard(wish.id);
    _ui.imgJob.skin = codeSkin(CardJob.getIcon(card.Tpl.job));
    _ui.labLocation.text = CardJob.getName(card.Tpl.job);
    _ui.listStar.Star = card.Star;
    UITools.showViewSwitcherByName(_ui.imgType, card.CampUIName);
  }

  renderCost(): void {
    const { _curTpl: pool, _ui, YBTimes } = this;
    if (!pool) return;
    _ui.ybTimesLab.text = `${YBTimes}`;
    _ui.boxCost.visible = !this.tipFree;
    _ui.labFree.visible = this.tipFree;
    _ui.boxCost.setItem(wishPrice(pool, 1, YBTimes));
    _ui.checkCrazy.visible = pool.maxUse > 10;
    this.crazyChange();
  }

  crazyChange(): void {
    const { _curTpl: pool, _ui } = this;
    const isCrazy = _ui.checkCrazy.selected;
    _ui.btnCrazy.visible = isCrazy;
    _ui.btnTen.visible = !isCrazy;
    if (pool) _ui.boxCost1.setItem(wishPrice(pool, isCrazy ? 'batch' : 10, this.YBTimes));
  }

  // --- Drawing
  /** Once (0) or ten times (1). */
  reqSummon(type: number): void {
    const draws = type === TEN ? 10 : 1;
    const { itemCostId, resCostId } = this._curTpl ?? {};
    if (!this._curInfo) SendMsgTools.messageLocalText(NO_WISH);
    else if (itemCostId || resCostId) this._draw(draws, type, draws === 1 && this.tipFree);
  }

  /** As many at once as can be paid. */
  reqCrazySummon(): void {
    if (this._curInfo) this._draw('batch', BATCH, false);
    else SendMsgTools.messageLocalText(NO_WISH);
  }

  private _draw(wanted: Draws, counttype: number, isFree: boolean): void {
    const { _curInfo: wish, _curTpl: pool, type: choukatype, YBTimes: left } = this;
    if (!pool || !wish) return;
    const { itemCostCount, itemCostId: id, resCostCount, resCostId: srcType } = pool;
    const { draws, isCoin, value } = wishPrice(pool, wanted, left);
    const isBatch = counttype === BATCH;
    const herocardid = wish.itemid;
    const againInfo = {
      ...{ type: choukatype, herocardid, id, srcType },
      ...(isBatch
        ? { counttype, cnt: draws, price: isCoin ? value : draws * resCostCount }
        : { cnt: itemCostCount * draws, price: resCostCount * draws }),
    };
    SysRef.summonManager.againInfo = againInfo;
    const autosacrifice = SysRef.roleInfoManager.AutoSaf;
    const needed = isBatch && !isCoin ? value : itemCostCount * draws;
    if (isFree || (id && QueryTools.getItemCountByID(id) >= needed))
      this.sendRpcNotice('3.62', { choukatype, counttype, herocardid, autosacrifice });
    else if (!id || !srcType || !left || CoinType.getCoinNum(srcType) < againInfo.price) this._tellShort(id || srcType);
    else if (left < draws) SendMsgTools.messageLocalText(CAPPED);
    else SysRef.summonManager.tipCost(againInfo, StrTools.getLocalText(DRAW_NAME), autosacrifice);
  }

  private _tellShort(id: number): void {
    SendMsgTools.messageLocalText(SHORT, [ItemTpl.queryByID(id)?.name ?? '']);
    GetWayTip.getMe().openID(id);
  }

  // --- Goals
  private get _targets(): readonly DrawTarget[] {
    const entry = ActivityMainTpl.queryByID(this._subid);
    const rwds = entry && DaBiaoTpl.queryByMainId(entry.mainID)?.rwds;
    const prizes = this._state?.loopprizes.find(({ type }) => type === this.type)?.prizes ?? [];
    return (rwds?.split('|') ?? []).map((goal, i) => {
      const [count, dwBaseId, dwCount] = goal.split('_').map(Number);
      const state = prizes[i]?.state ?? 0;
      return {
        ...QueryTools.readItemTemplate({ dwBaseId, dwCount }),
        ...{ count, choukaType: this.type, mainID: this._subid },
        ...{ canGet: state >= REACHED, hasGet: state === CLAIMED },
      };
    });
  }

  renderRwd(): void {
    const { _targets: targets, _ui } = this;
    const next = targets.find(({ canGet }) => !canGet) ?? targets.at(-1);
    _ui.imgItem.visible = !!next;
    _ui.labPro.text = next ? `${this._times}/${next.count}` : '';
    if (!next) return;
    _ui.iconTarget.dataSource = next;
    this.openRwd(true);
  }

  openRwd(refresh = false): void {
    const [title, tip] = [GOALS, GOALS_TIP].map((id) => StrTools.getLocalText(id));
    CardTableRwd.getMe().showPanel(this._targets, this._times, title, tip, refresh);
  }

  // --- Red dots
  get tipFree(): boolean {
    return !!this._curTpl?.freeCnt && this._data?.freetimesused === 0;
  }
  get oneTip(): boolean {
    return this._holds(1);
  }
  get tenTip(): boolean {
    return this._holds(10);
  }
  get tipRwd(): boolean {
    return this._targets.some(({ canGet, hasGet }) => canGet && !hasGet);
  }
  get red(): boolean {
    return this.tipFree || this.oneTip || this.tenTip || this.tipRwd;
  }

  private _holds(draws: number): boolean {
    const { itemCostCount = 0, itemCostId = 0 } = this._curTpl ?? {};
    return itemCostId > 0 && QueryTools.getItemCountByID(itemCostId) >= itemCostCount * draws;
  }

  override checkTip(): void {
    const { MAIN_TYPE, Master, red, SUB_TYPE } = this;
    if (this.isOpen) {
      const { _ui } = this;
      _ui.imgTipFree.visible = this.tipFree || this.oneTip;
      _ui.imgTipUp.visible = this.tenTip;
      _ui.imgTip.visible = this.tipRwd;
    }
    for (const subType of [SUB_TYPE, POOL]) Master.updateSubActTipByManager(MAIN_TYPE, subType, red);
  }
}
