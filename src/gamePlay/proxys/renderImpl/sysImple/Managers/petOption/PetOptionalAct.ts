import type { PointerInput } from '#engine';
import { Ease, Tween, timer } from '#engine';
import type { ActFrameManager, DrawRound, Odds, SkEffect } from '#game';
import {
  ActivityImpl,
  ActivitySubTpl,
  CardTableGift,
  CardTableRwd,
  chancesIn,
  drawRoundOf,
  FeatureTool,
  HeldResult,
  IntroPanel,
  NetUtils,
  petSkills,
  QueryTools,
  ResGetTools,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SummonTpl,
  showDrawn,
  sureWithin,
  Texts,
  tellShort,
} from '#game';
import type { PetSelfChooseResult, PetSelfChooseSyn, stQueryDetailOAInfo_RET } from '#netData';
import { zixuanzhaohuan5UI } from '#views';
import { PetAsk } from './PetAsk';
import { NO_WISH, PetOptionalBagPanel } from './PetOptionalBagPanel';
import { PetOptionalTpl } from './PetOptionalTpl';
import type { WishedPet } from './wishedPets';
import { wishedPets } from './wishedPets';
import { wishedWeight } from './wishedWeight';

const POOL = 67016001;
const TARGET_TYPE = 192;
const GIFT_TYPE = 139;
const ROUND = 1053; // 第&0&轮
const ROUND_TIP = 755; // 次数够了，点一下礼物就能领取
const PACKS = 1044; // 灵宠礼包
const RULES = 1402; // 1. 选择一只心愿灵宠后开始引灵。 2. 引灵到了次数，心愿灵宠必来，激活它的碎…
const NOTES = '1188';
const ARRIVAL = '1189';
/** Ms of a hop. */
const HOP = 190;
/** Hops that the pet makes before it brings what it found. */
const HOPS = 3;

/** A whistle in the hills: the pet that is wished for hears it, and comes at the latest after some draws. */
export class PetOptionalAct extends ActivityImpl<zixuanzhaohuan5UI> {
  private data: PetSelfChooseSyn | null = null;
  private _curInfo: WishedPet | null = null;
  /** The entry with the gifts for many draws. */
  private _goals: stQueryDetailOAInfo_RET | null = null;
  private isOnce = true;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;
  private _effect: SkEffect | null = null;
  /** What the pet brings, while it still hops. */
  private readonly _result = new HeldResult();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zixuanzhaohuan5UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.243': this.refushPanel,
      '28.244': this._drawn,
      // One of the gifts for many draws.
      '28.12': ({ mainid }) => mainid === this._goals?.subid && this._askGoals(),
      itemCmdUpdateBagItem: this._refresh,
    });
  }

  private get _curTpl(): SummonTpl | null {
    return SummonTpl.queryByType(POOL);
  }
  private get _itemid(): number {
    return this._curTpl?.itemCostId ?? 0;
  }
  private get _isFree(): boolean {
    return !!this.data && !this.data.freeUsed;
  }
  private _holds(draws: number): boolean {
    const { itemCostCount = 1, itemCostId = 0 } = this._curTpl ?? {};
    return QueryTools.getItemCountByID(itemCostId) >= itemCostCount * draws;
  }

  // --- What the server tells
  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (info.thecode !== 0 || info.subid !== this.Master.getSubID(this.MAIN_TYPE, TARGET_TYPE)) return;
    this._goals = info;
    this._refresh();
    if (this.isOpen) this.openRwd(true);
  }

  refushPanel(state: PetSelfChooseSyn): void {
    this.data = state;
    this._curInfo = wishedPets().find(({ pet }) => pet.id === state.petid) ?? null;
    this._askGoals();
    this._refresh();
  }

  private _askGoals(): void {
    const subid = this.Master.getSubID(this.MAIN_TYPE, TARGET_TYPE);
    if (subid > 0) this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid });
  }

  /** Wishes for another pet. */
  set card({ pet }: WishedPet) {
    this.sendRpcNotice('28.243', { operate: PetAsk.CHOOSE, param: pet.id });
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnOdds.odds = () => this._odds;
    _ui.imgItem.on('click', this, () => this.openRwd());
    _ui.boxSkip.on('click', this, this._land);
    _ui.boxPmodel.on('click', this, this._choosePet);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.sendRpcNotice('28.243', { operate: PetAsk.QUERY });
    this._askGoals();
  }

  protected override afterClose(): void {
    PetOptionalBagPanel.getMe().closeMe();
    // What the pet has found shows even so.
    if (this._result.isHeld) this._land();
    else this._calm();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnAdd || target === _ui.btnCard) this._choosePet();
    else if (target === _ui.btnGift) this.openGift();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnOne) this.reqSummon(true);
    else if (target === _ui.btnTen) this.reqSummon(false);
  }

  private _choosePet(): void {
    PetOptionalBagPanel.getMe().showPanel(this._curInfo);
  }

  private _refresh(): void {
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  protected override renderPanel(): void {
    this.refreshCard();
    this.renderCost();
    this.renderRwd();
  }

  refreshCard(): void {
    const { _curInfo: wish, _ui, data } = this;
    _ui.boxCard.visible = _ui.btnCard.visible = _ui.img1.visible = !!wish;
    _ui.btnAdd.visible = _ui.labTip.visible = !wish;
    _ui.labName.text = wish?.showname ?? '';
    _ui.labNum.text = wish ? `${Math.max(1, wish.reqCnt - (data?.guarantee ?? 0))}` : '';
    if (this._model?.resID !== `${wish?.pet.uiModel}`) {
      this._model?.destroy();
      this._model = wish && _ui.boxModel.addChild(FeatureTool.getUIModel(wish.pet.uiModel));
    }
    this.renderSkill();
  }

  renderSkill(): void {
    this._ui.listSkill.array = this._curInfo ? petSkills(this._curInfo.pet) : [];
  }

  renderCost(): void {
    const { _curTpl: pool, _isFree, _ui } = this;
    if (!pool) return;
    const { itemCostCount: each, itemCostId: type } = pool;
    _ui.boxCost2.setItem({ type, value: each });
    _ui.boxCost3.setItem({ type, value: each * 10 });
    _ui.boxCost2.visible = !_isFree;
    _ui.labFree.visible = _isFree;
  }

  /** Until the player wishes, nobody comes when called by name. */
  private get _odds(): Odds {
    const { pet, reqCnt } = this._curInfo ?? {};
    const others = chancesIn(this._subTpls[0]?.desc ?? '');
    const pieces = chancesIn(PetOptionalTpl.queryByPet(pet?.id ?? 0)?.id ?? '');
    const wished = pieces.map((chance) => ({ ...chance, weight: wishedWeight(chance.count) }));
    return {
      chances: [...others, ...wished],
      sure: reqCnt ? sureWithin('心愿灵宠', reqCnt, this.data?.guarantee ?? 0) : '',
    };
  }

  // --- Drawing
  reqSummon(single: boolean): void {
    const draws = single ? 1 : 10;
    if (!this._curInfo) {
      SendMsgTools.messageLocalText(NO_WISH);
      this._choosePet();
    } else if (!(single && this._isFree) && !this._holds(draws)) tellShort(this._itemid, Texts.NOT_ENOUGH_ITEMS);
    else if (!this._result.isHeld) {
      this.isOnce = single;
      this.sendRpcNotice('28.243', { operate: PetAsk.DRAW, param: draws });
    }
  }

  private _drawn({ items }: PetSelfChooseResult): void {
    const { _itemid: type, isOnce } = this;
    if (!items.length) {
      // Whistles and a wish were there: only room can be missing.
      SendMsgTools.messageLocalText(Texts.BAG_FULL);
      return;
    }
    const value = isOnce ? 1 : 10;
    const again = (): void => this.reqSummon(isOnce);
    this._result.hold(items, () => showDrawn(items, value, { type, value }, this.isOpen ? again : null));
    if (this.isOpen) this._hop();
    else this._land();
  }

  /** It hears the whistle, hops higher and higher, and lands with what it has found. A tap ends it. */
  private _hop(): void {
    const { boxModel, boxSkip } = this._ui;
    boxSkip.visible = true;
    this._play(NOTES);
    for (let i = 0; i < HOPS; i++) {
      const delay = 2 * i * HOP;
      Tween.to(boxModel, { y: this._ground - 40 * (i + 1) }, HOP, { delay, ease: Ease.quadOut });
      Tween.to(boxModel, { y: this._ground }, HOP, { delay: delay + HOP, ease: Ease.cubicIn });
    }
    timer.once(2 * HOPS * HOP, this, () => {
      this._play(ARRIVAL);
      this._model?.gotoAndPlay(false, 'cast1');
      timer.once(2 * HOP, this, this._land);
    });
  }

  private _play(effect: string): void {
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(this._ui.boxPlay, effect, 'texiao', false);
  }

  private get _ground(): number {
    return this._ui.boxPlay.y + this._ui.boxPlay.height;
  }

  private _land(): void {
    this._calm();
    this._result.show();
  }

  private _calm(): void {
    timer.clearAll(this);
    // What a lost connection kept back may come before the panel was ever open.
    const view = this.uiLoader?.view;
    if (!view) return;
    const { boxModel, boxSkip } = view;
    Tween.clearAll(boxModel);
    boxModel.y = this._ground;
    boxSkip.visible = false;
    this._effect?.dispose();
    this._effect = null;
    this._model?.gotoAndPlay(true, 'idle');
  }

  // --- Gifts for many draws, and packs
  private get _round(): DrawRound {
    const { _goals: info } = this;
    const total = Math.max(0, ...(info?.infos ?? []).map(({ oavalue }) => oavalue));
    const entry = this.Master.getSubID(this.MAIN_TYPE, TARGET_TYPE);
    const rows = ActivitySubTpl.queryByMainID(entry);
    return drawRoundOf(rows, info, total + (info?.loopVal ?? 0) * (rows.at(-1)?.param1 ?? 0));
  }

  renderRwd(): void {
    const { count, next } = this._round;
    this._ui.imgItem.visible = !!next;
    if (!next) return;
    this._ui.iconTarget.dataSource = next;
    this._ui.labPro.text = `${count}/${next.count}`;
  }

  openRwd(refresh = false): void {
    const { count, number, targets } = this._round;
    const title = StrTools.getLocalText(ROUND, [number]);
    const tip = StrTools.getLocalText(ROUND_TIP);
    CardTableRwd.getMe().showPanel(targets, count, title, tip, refresh);
  }

  openGift(refresh = false): void {
    const entry = this.Master.getSubID(this.MAIN_TYPE, GIFT_TYPE);
    const [row] = ActivitySubTpl.queryByMainID(entry);
    if (!row?.desc) {
      const lines = [`${entry}`, `主类型: ${this.MAIN_TYPE}`, `子类型: ${this.SUB_TYPE}`];
      NetUtils.submitErrorInfo(['报错日志 : PetOptionalAct-openGift-id为空:', ...lines].join('\n'));
    }
    CardTableGift.getMe().showPanel(RmbTpl.listOf(row?.desc ?? ''), refresh, StrTools.getLocalText(PACKS));
  }

  // --- Red dots
  protected override checkTip(): void {
    const { _isFree } = this;
    const { waits } = this._round;
    const one = this._holds(1);
    if (this.isOpen) {
      const { _ui } = this;
      _ui.imgTipFree.visible = _isFree;
      _ui.imgTipTen.visible = this._holds(10);
      _ui.imgTip.visible = waits;
    }
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, !!this.data && (_isFree || waits), !!this.data && one);
  }
}
