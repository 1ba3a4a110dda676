/*
 * Runs the transfer page: the player picks an own hero, then a target, then pays with copies of
 * the target or, in the super way, with items alone. Each change of the pair goes through _set,
 * and renderPanel rebuilds the lists, both sides and the costs from the fields. reqTran checks the
 * choice, _confirm asks, and then the request goes out, in the super way only after a light. From
 * that moment _isSel is false and blocks further choices until _answered or a new login sets it
 * again.
 */
import type { Card, Reply, Selection, SlotCounts } from '#game';
import {
  askForBorrowers,
  CardTool,
  CardTpl,
  CardTranTpl,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MessageBox,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  SysRef,
  spentOf,
  Texts,
} from '#game';
import { jicheng1UI } from '#views';
import { CardTranBag } from './CardTranBag';
import { CardTranRetPanel } from './CardTranRetPanel';
import { CardTranReturn } from './CardTranReturn';
import type { PalaceHero } from './palaceHeroes';
import { heroesOf } from './palaceHeroes';
import { playThen } from './playThen';
import { TransferSides } from './TransferSides';
import { firstForms, sources, targetsOf } from './transferRules';

const ITEM = 607; // 英雄普通转移用的道具
const SUPER_ITEM = 752; // 英雄超级转移用的道具
const CHOOSE_SOURCE = 976;
const CHOOSE_TARGET = 979;
const NOT_CHOSEN = 980; // 请先选择来源英雄和目标英雄
const FEW_HEROES = 981; // 材料英雄不足
const RULES = 1164; // 1. 将一位英雄变为另一位同星英雄，星级与等级保持不变。 2. 普通转移需要目标…
const SURE = 1212;
const WAIT = 1568; // 正在转移，请稍候
/** The server's word for heroes of so many stars that only the super transfer changes them. */
const SUPER_ONLY = 8;
const LIGHT = 1339;

/** The palace's page where a hero becomes another one of the same star and keeps its level. */
export class CardTrans extends ManagerBase<jicheng1UI> {
  static readonly REQ_TRAN = '2.127';
  /**
   * Both requests wait for this reply, and its number also picks the text shown for a refusal.
   */
  static readonly RET_TRAN = '2.128';
  static readonly REQ_SUPERTRAN = '2.149';

  /** An own hero, and what it is to become. */
  tranCard: Card | null = null;
  tarCard: Card | null = null;
  /** Dearer, but without other heroes. */
  isSuper = false;
  /**
   * OnlyIDs of the copies picked to be used up. The array is replaced, not changed in place, so
   * _confirm can hold on to the one it showed.
   */
  private _selectCard: readonly number[] = [];
  /** False from the player's last word until the server's answer. */
  private _isSel = true;
  /** Goes out when its light has faded. */
  private _asked: { readonly srconlyid: number; readonly tarBelongtype: number } | null = null;
  /**
   * Null until initPanel has run, hence the checks before it is used.
   */
  private _sides: TransferSides | null = null;

  constructor() {
    super(jicheng1UI);
  }

  protected override initManager(): void {
    // Followed apart from the refreshes below, because the answer can arrive after the page has
    // closed: afterClose itself may send the super request.
    this.follow({
      [CardTrans.RET_TRAN]: this._answered,
      // After a new login nobody answers what was asked before.
      '3.45': () => (this._isSel = true),
    });
    this.followOpen({
      '2.92': this.renderPanel,
      '3.202': this.renderPanel,
      bagRefresh: this.renderPanel,
      cardrefresh: this.renderPanel,
      formatrefresh: this.renderPanel,
      updateCardState: this.renderPanel,
    });
  }

  override get holdsEdits(): boolean {
    return this.isOpen && this.tarCard !== null;
  }

  /** What its own star costs. */
  get tranTpl(): CardTranTpl | null {
    // Null without a source or when its star has no row; needNum and the normal price then fall
    // back to 0.
    return this.tranCard && CardTranTpl.getByStar(this.tranCard.ownStar);
  }
  /** Copies of the target that are used up. */
  get needNum(): number {
    return this.tranTpl?.cardCnt ?? 0;
  }
  get showList(): readonly PalaceHero[] {
    return heroesOf(sources(), this._ui.tabBelong.selectedIndex, 'transfer');
  }

  /** The picker tells what was chosen. */
  refreshCardData(_counts: SlotCounts, selection: Selection): void {
    this._selectCard = spentOf(selection).Parm1OnlyId;
    this._renderCosts();
  }

  renderPanel(): void {
    const { _ui } = this;
    // Has to come first: the list, the mark and both sides below compare or show tranCard, which
    // may have been replaced or be gone.
    this._keepWhatIsThere();
    const heroes = this.showList;
    _ui.listBag.array = heroes;
    this._select();
    this._sides?.show(this.tranCard?.own ?? null, this.tarCard);
    this._renderCosts();
  }

  /**
   * The checks run from the cheapest mistake to the dearest, and the first that fails tells the
   * player and ends it. A star without a row is refused before the costs are compared, since its
   * needNum and price of 0 would otherwise pass as a free normal transfer. Only a hero that leaves
   * its camp is put before askForBorrowers.
   */
  reqTran(): void {
    const { isSuper, needNum, tarCard: target, tranCard: source, _selectCard: used } = this;
    if (!this._mayChoose()) return;
    if (!source || !target) SendMsgTools.messageLocalText(NOT_CHOSEN);
    else if (!isSuper && !this.tranTpl) SendMsgTools.msgByOper(CardTrans.RET_TRAN, SUPER_ONLY);
    else if (!isSuper && used.length < needNum) SendMsgTools.messageLocalText(FEW_HEROES);
    else if (MyLogicData.isNotEnough([{ id: this._item, count: this._price }], Texts.NOT_ENOUGH_ITEMS)) return;
    // Whoever stays in the camp goes on lending its level there.
    else askForBorrowers(source.Camp === target.Camp ? [] : [source], () => this._confirm(source, target));
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._sides = new TransferSides(_ui);
    _ui.tabBelong.on('select', this, this.renderPanel);
    // Tab 1 is the super transfer. The pair stays as it is, so only the costs are drawn again.
    _ui.tabType.on('select', this, (index: number) => {
      this.isSuper = index === 1;
      this._renderCosts();
    });
    _ui.listBag.on('select', this, (index: number) => {
      const hero = _ui.listBag.array[index];
      // When the choice is refused, because a transfer is under way or the hero is busy, _select
      // puts the mark back on the hero that is still chosen.
      if (hero && hero.card !== this.tranCard && !this._chooseSource(hero.card)) this._select();
    });
    _ui.btnBag.on('click', this, this._showSources);
    _ui.boxCard1.on('click', this, this._showTargets);
    _ui.btnTrans.on('click', this, this.reqTran);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    // The player has confirmed it: only its light is cut short.
    this._sendSuper();
  }

  private get _item(): number {
    return GamePlayTpl.queryValueByID(this.isSuper ? SUPER_ITEM : ITEM);
  }
  /**
   * The super price hangs on the target, the normal one on the source's star. A superTran of -1
   * counts as 0, which _renderCosts shows as free.
   */
  private get _price(): number {
    return this.isSuper ? Math.max(0, this.tarCard?.Tpl.superTran ?? 0) : (this.tranTpl?.item ?? 0);
  }

  /**
   * Not a mere question: it also tells the player to wait, so call it once per tap and before
   * anything changes.
   */
  private _mayChoose(): boolean {
    if (!this._isSel) SendMsgTools.msgByID(WAIT);
    return this._isSel;
  }

  /** False when it is busy, which the player is told. */
  private _chooseSource(card: Card): boolean {
    if (!this._mayChoose() || card.dutyFor('transfer', true)) return false;
    if (card !== this.tranCard) this._set(card, null);
    return true;
  }

  /**
   * Copies picked for the former target don't fit a new one, so the picks are emptied with every
   * change of the pair. The fields must be set before renderPanel, which reads them.
   */
  private _set(source: Card | null, target: Card | null): void {
    this.tranCard = source;
    this.tarCard = target;
    this._selectCard = [];
    SysRef.cardStarBag.initData(0);
    this.renderPanel();
  }

  private _showSources(): void {
    if (!this._mayChoose()) return;
    const choose = (card: Card): boolean => this._chooseSource(card);
    // Handed over as a function because the list panel asks again at each refresh. It uses tab 0
    // whatever tab the page itself is on.
    CardTranBag.getMe().showPanel(() => heroesOf(sources(), 0, 'transfer'), CHOOSE_SOURCE, choose);
  }

  private _showTargets(): void {
    const { tranCard: source } = this;
    if (!this._mayChoose()) return;
    if (!source) {
      SendMsgTools.messageLocalText(NOT_CHOSEN);
      return;
    }
    // Targets are forms to turn into, so they are listed as not busy, and choosing one always
    // closes the list.
    const targets = () => targetsOf(source).map((card) => ({ card, isBusy: false }));
    CardTranBag.getMe().showPanel(targets, CHOOSE_TARGET, (card) => {
      this._set(source, card);
      return true;
    });
  }

  /** The list marks who is chosen. */
  private _select(): void {
    const { listBag } = this._ui;
    // A hero outside the current tab gives -1, so nothing is marked although it stays chosen.
    listBag.selectedIndex = listBag.array.findIndex(({ card }) => card === this.tranCard);
  }

  /** Heroes go, or find something else to do. */
  private _keepWhatIsThere(): void {
    // After a lost line it is another object.
    this.tranCard = this.tranCard && CardTool.getCard(this.tranCard.OnlyID);
    // Targets are worked out from the source, so without one the target means nothing.
    if (!this.tranCard) this.tarCard = null;
    // Copies that are gone give undefined and busy ones another number; both fail the comparison
    // with 0 and fall out of the picks.
    this._selectCard = this._selectCard.filter((id) => CardTool.getCard(id)?.disOper() === 0);
  }

  private _renderCosts(): void {
    const { isSuper, tarCard: target, _price, _ui } = this;
    // Nothing about costs shows before a target is chosen. A price of 0 is announced as free only
    // in the super way; a normal transfer just hides the price.
    _ui.btnTrans.visible = target !== null;
    _ui.boxCost.visible = target !== null && _price > 0;
    _ui.labFree.visible = target !== null && isSuper && _price === 0;
    _ui.boxMat.visible = target !== null && !isSuper && this.needNum > 0;
    _ui.boxCost.setItem({ type: this._item, value: _price });
    // The copies asked for are of the first form of the target's Sign, so the cell shows that
    // form, not the target itself.
    const first = target && CardTpl.queryFirstBySign(target.Sign);
    if (!first) return;
    const { camp, id, name, star } = first;
    _ui.boxMat.dataSource = {
      index: 0,
      onlyid: this.tranCard?.OnlyID ?? 0,
      isUpStar: true,
      isCard: true,
      tip: false,
      id,
      name,
      camp,
      star,
      count: this.needNum,
      curCount: this._selectCard.length,
      choose: () => this._pick(id),
    };
  }

  private _pick(form: number): void {
    if (!this._mayChoose() || !this.tranCard) return;
    // The page passes itself as man, and the picks come back through refreshCardData.
    SysRef.cardStarBag.showMe({
      index: 0,
      id: form,
      onlyid: this.tranCard.OnlyID,
      count: this.needNum,
      open: true,
      man: this,
    });
  }

  private _confirm(source: Card, target: Card): void {
    // Kept for the callback, so the heroes sent are the ones listed to the player, even if a
    // refresh replaces _selectCard while the panel is open.
    const used = this._selectCard;
    const left = CardTool.getOwnReturns(source.own).map((item) => QueryTools.readItemTemplate({ ...item }));
    // Two kinds of items read like A×3、B×10. With none the text is empty, and then the tip stays
    // empty too, without its heading.
    const names = left.map(({ baseInfo, dwCount }) => `${baseInfo.name}×${dwCount}`).join('、');
    if (this.isSuper)
      MessageBox.showMsgByStringId(SURE, {
        sureCallBack: () => this._transferSuper(source, target),
        tip: names && `将返还：${names}`,
      });
    else
      CardTranReturn.getMe().showPanel(used, [...left, ...firstForms(source, this.needNum)], () => {
        this._isSel = false;
        this.sendRpcNotice(CardTrans.REQ_TRAN, { srconlyid: source.OnlyID, itemcards: [...used] });
      });
  }

  private _transferSuper(source: Card, target: Card): void {
    // The question can outlast the page, and a second yes can follow the first; neither may start
    // another transfer.
    if (!this.isOpen || !this._isSel) return;
    const { boxEff2 } = this._ui;
    this._isSel = false;
    // Written down now and sent by _sendSuper, so later changes of the pair don't alter what was
    // confirmed.
    this._asked = { srconlyid: source.OnlyID, tarBelongtype: target.Sign };
    boxEff2.visible = true;
    playThen(boxEff2, LIGHT, () => this._sendSuper());
  }

  /**
   * Called when the light ends and again when the page closes. Whichever comes first takes _asked
   * and empties it, so the request goes out once.
   */
  private _sendSuper(): void {
    const { _asked: asked } = this;
    this._asked = null;
    this._ui.boxEff2.visible = false;
    if (asked) this.sendRpcNotice(CardTrans.REQ_SUPERTRAN, asked);
  }

  private _answered({ thecode }: Reply<'2.128'>): void {
    SendMsgTools.msgByOper(CardTrans.RET_TRAN, thecode);
    // Released for refusals as well, or the page would stay locked after an error; the pair is
    // then kept for another try.
    this._isSel = true;
    const { tarCard: target } = this;
    if (thecode !== 0 || !this._sides) return;
    // The target is read before _set clears the pair. It may be null already if a refresh found
    // the source gone, and then no result is shown.
    if (target) CardTranRetPanel.getMe().showPanel(CardTool.getNewCard(target.CardID));
    this._set(null, null);
  }
}
