/*
 * Lets a hero be chosen, asks the server for a random replacement, and then has the player keep it
 * or give it up. A choice lives in `_select`; 28.81 asks for the change, 28.82 answers with a
 * result that goes into `_trans`, and a second 28.81 settles it, after which a 28.82 without a new
 * hero clears both. 28.83 tells of a result that is still open. Every window registers in a shared
 * pool and hears the same messages, so a hero taken in one counts as taken in all of them.
 */
import { onReset } from '#engine';
import type { ActFrameManager, Card, Reply } from '#game';
import {
  ActivityImpl,
  ActivityType,
  CardTool,
  IntroPanel,
  ModelBox,
  NetUtils,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  turnInto,
  UITools,
} from '#game';
import { xianshizi7UI } from '#views';
import { YYBagPanel } from './YYBagPanel';
import { YYTransTpl } from './YYTransTpl';

const TAB = 62;
const PACKS = 749; // 转换礼包
const RULES = 1094; // 1. 选择一位五星的魔族或神族英雄，换成这两族里随机的另一位。 2. 星级和等级…
const CHANGES = 50028;
const APPEARS = 50029;
/**
 * The code of 28.82 that also opens the gift packs.
 */
const SHORT = 3;
/** That it is chosen here keeps nobody from keeping its result. */
const CHOSEN_HERE = 4;

/** A hero of the demons or the gods becomes another one, if the player keeps the result. */
export class YYTransAct extends ActivityImpl<xianshizi7UI> {
  private static readonly _pool: YYTransAct[] = [];
  /** The hero whose change was asked for, in any window: the answer doesn't name it. */
  private static _asked = 0;
  /**
   * OnlyID of the chosen hero; 0 is none.
   */
  private _select = 0;
  /** A result that is neither kept nor given up. */
  private _trans: Partial<Reply<'28.83'>> | null = null;
  /**
   * The event's mainID at the last drawing; 0 before the first.
   */
  private _prevMain = 0;

  /**
   * Static state outlives the windows: left in the pool, old ones would still be searched by
   * isAdded and resultOf.
   */
  static reset(): void {
    YYTransAct._pool.length = 0;
    YYTransAct._asked = 0;
  }

  constructor(type: number = ActivityType.LIMIT, master: ActFrameManager = SysRef.limitManager) {
    super(type, TAB, master, xianshizi7UI);
    YYTransAct._pool.push(this);
  }

  override get holdsEdits(): boolean {
    // An open result doesn't count as an edit: it survives closing, while a mere choice is dropped
    // in afterClose.
    return !this._trans && CardTool.getCard(this._select) !== null;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.82': this._changed, '28.83': this._told });
    this.followOpen({
      itemCmdUpdateBagItem: this.renderPanel,
      bagRefresh: this.renderPanel,
      cardrefresh: this.renderPanel,
      rechargechanged: this.checkTip,
    });
  }

  /** Whether an exchange has the hero, in any window. */
  isAdded(onlyId: number): boolean {
    // Ask with a real id: a window without a hero has 0 as its source.
    return YYTransAct._pool.some((each) => each._source === onlyId);
  }

  /** The form of what a hero has become, as long as that is neither kept nor given up; 0 is none. */
  resultOf(onlyId: number): number {
    // The test for more than 0 keeps "no hero" from matching a result whose source is 0.
    const changed = YYTransAct._pool.find(({ _trans }) => onlyId > 0 && _trans?.srccardonlyid === onlyId);
    return changed?._trans?.newcard?.cardid ?? 0;
  }

  private get _source(): number {
    return this._select || (this._trans?.srccardonlyid ?? 0);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    for (const button of [_ui.btnBag, _ui.boxSource]) button.on('click', this, this._openBag);
    for (const button of [_ui.btnGift, _ui.btnItemOutput]) button.on('click', this, this.openGift);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnCancel.on('click', this, () => this.sendRpcNotice('28.81', { iscancel: true }));
    _ui.btnDone.on('click', this, () => {
      // A hero that is gone gives undefined, not 0, so nothing is sent for it either.
      if (CardTool.getCard(this._source)?.disOper(true, CHOSEN_HERE) === 0)
        this.sendRpcNotice('28.81', { issave: true });
    });
    _ui.btnTrans.on('click', this, () => {
      // Keeps a second tap from asking twice; renderPanel or an error in 28.82 enables the button
      // again.
      _ui.btnTrans.disabled = true;
      YYTransAct._asked = this._select;
      this.sendRpcNotice('28.81', { cardonlyid: this._select });
    });
  }

  protected override afterClose(): void {
    // Frees a hero that was only chosen, so that isAdded no longer reports it. A result stays, as
    // the server still waits for the decision.
    if (!this._trans) this._select = 0;
  }

  protected override renderPanel(): void {
    const { _mainTpl: row, _ui } = this;
    if (!row) return;
    // Another mainID means another run of the event, to which the old choice and result don't
    // belong. On the first drawing _prevMain is 0, so a result told before the page was opened is
    // kept.
    if (this._prevMain && this._prevMain !== row.mainID) {
      this._trans = null;
      this._select = 0;
    }
    this._prevMain = row.mainID;
    const card = CardTool.getCard(this._source);
    const { newcard } = this._trans ?? {};
    const price = (card && YYTransTpl.queryByCard(card))?.price;
    _ui.btnTrans.disabled = false;
    _ui.imgOpenCard.visible = !card;
    _ui.boxCost.visible = _ui.btnTrans.visible = !!card;
    for (const node of [_ui.boxHero0, _ui.imgType0, _ui.labWho0, _ui.labLev0, _ui.listStar0]) node.visible = !!card;
    for (const node of [_ui.boxHero1, _ui.imgType1, _ui.labWho1, _ui.labLev1, _ui.listStar1]) node.visible = !!newcard;
    _ui.boxNobody0.visible = !card;
    _ui.boxNobody1.visible = !newcard;
    _ui.btnBag.visible = !card;
    if (card) this._show(0, card);
    if (price) _ui.boxCost.setItem(price);
    _ui.imgNil.visible = !newcard;
    // The newcomer isn't among the player's cards yet. It is built from its form, so its level has
    // to be passed along.
    if (newcard) this._show(1, CardTool.getNewCard(newcard.cardid), newcard.lev);
    _ui.boxDone.visible = !!newcard;
    _ui.boxTrans.visible = !newcard;
    _ui.labCnt.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(YYTransTpl.queryFirst()?.price.type ?? 0));
  }

  private _show(side: 0 | 1, card: Card, level = card.Level): void {
    const { _ui } = this;
    const [figure, camp, name, label, stars] = side
      ? [_ui.boxHero1, _ui.imgType1, _ui.labWho1, _ui.labLev1, _ui.listStar1]
      : [_ui.boxHero0, _ui.imgType0, _ui.labWho0, _ui.labLev0, _ui.listStar0];
    figure.getComponent(ModelBox).show(card.Tpl.uiModel);
    UITools.showViewSwitcherByName(camp, card.CampUIName);
    name.text = card.Tpl.name;
    label.text = StrTools.getLocalText(Texts.LEVEL, [level]);
    stars.Star = card.Star;
  }

  private _openBag(): void {
    if (this._trans) return;
    YYBagPanel.getMe().show((card) => {
      // The same hero again: nothing to change, and true closes the bag.
      if (card.OnlyID === this._select) return true;
      const duty = card.dutyFor('exchange', true);
      // The hero is refused in both cases, but a positive duty closes the bag and a negative one
      // leaves it open.
      if (duty !== 0) return duty > 0;
      this._select = card.OnlyID;
      this.renderPanel();
      return true;
    });
  }

  private _changed({ cardonlyiddel, newcard, thecode }: Reply<'28.82'>): void {
    const isNew = !!newcard?.cardid;
    // Read before `_trans` is replaced below; the message at the end still needs the name.
    const guest = this._trans?.newcard?.cardid;
    // It may be closed by now, and both windows offer to settle the result.
    if (!thecode) {
      // If hero 7 was asked for, a new card stores 7 as its source and keeps 7 selected. An answer
      // without one means that the result was settled, and both are emptied.
      this._trans = isNew ? { newcard, srccardonlyid: YYTransAct._asked } : null;
      this._select = isNew ? YYTransAct._asked : 0;
    }
    if (!this.isOpen) return;
    SendMsgTools.msgByOper('28.82', thecode);
    if (thecode) this._ui.btnTrans.disabled = false;
    if (thecode === SHORT) this.openGift();
    if (thecode) return;
    // Comes before the effects, because it makes the second figure visible that turnInto works
    // with.
    this.renderPanel();
    if (cardonlyiddel && guest) SendMsgTools.message(`${CardTool.getNewCard(guest).Name}留下了`);
    if (!isNew) return;
    ResGetTools.playSkEffect(this._ui.boxEff, CHANGES, 'texiao');
    ResGetTools.playSkEffect(this._ui.boxEff2, APPEARS, 'texiao');
    turnInto(this._ui.boxHero0, this._ui.boxHero1);
  }

  private _told(body: Reply<'28.83'>): void {
    // Tells a result that has just ended from there having been none: only the first clears the
    // choice.
    const before = this._trans;
    this._trans = !body.isfromcancel && body.newcard?.cardid ? body : null;
    // Who was only chosen stays so.
    if (before || this._trans) this._select = this._trans ? body.srccardonlyid : 0;
    if (this.isOpen) this.renderPanel();
  }

  private get _packs(): readonly number[] {
    // "12|15" gives [12, 15]. An empty text splits into one empty piece, which becomes 0 and is
    // filtered out, as is anything that isn't a number.
    return (this._subTpls[0]?.desc ?? '').split('|').map(Number).filter(Boolean);
  }

  protected override checkTip(): void {
    this.lightPacks(this._ui.imgTipGift, this._packs);
  }

  openGift(): void {
    const ids = this._packs;
    if (ids.length) SysRef.activityMan.openRMBPanel(ids, StrTools.getLocalText(PACKS));
    else NetUtils.submitErrorInfo(`YYTransAct: no packs\n${this.MAIN_TYPE} ${this.SUB_TYPE}`, true);
  }
}

onReset(() => YYTransAct.reset());
