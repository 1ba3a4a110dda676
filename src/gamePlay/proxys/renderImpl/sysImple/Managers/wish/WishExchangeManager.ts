/*
 * Runs the exchange of one hero for another of the same camp and star, in two steps: ask for a
 * result, then keep it or give it up. Choosing a hero sets the selection, '3.102' carries the
 * three requests (change, cancel, save), and the answers in '3.103' and '3.104' set or clear the
 * pending result. While a result is pending the choice is locked, and the cancel and keep buttons
 * stand in place of the change button.
 */
import type { Card, Reply } from '#game';
import {
  askForBorrowers,
  CardTool,
  heroPicture,
  leadToMissing,
  ManagerBase,
  PickPanel,
  SendMsgTools,
  StrTools,
  Texts,
} from '#game';
import { longshenjitan2UI } from '#views';
import { FellowTransTpl } from './FellowTransTpl';

/** That the exchange holds it keeps nobody from keeping the result. */
const CHOSEN_HERE = 4;

/** A hero goes home from the altar, and another one of the same camp comes. The player decides whether it stays. */
export class WishExchangeManager extends ManagerBase<longshenjitan2UI> {
  /**
   * OnlyID of the hero who is to go home, or 0 for nobody.
   */
  private _select = 0;
  /** A result that is neither kept nor given up. */
  private _trans: Partial<Reply<'3.104'>> | null = null;

  constructor() {
    super(longshenjitan2UI);
  }

  protected override initManager(): void {
    this.follow({
      '3.103': this._changed,
      '3.104': (body) => {
        // Read before it is overwritten, because the selection follows if a result was pending or
        // is now: to the source hero of the new one, or to 0 when the old one has ended.
        const before = this._trans;
        this._trans = !body.isfromcancel && body.newcard?.cardid ? body : null;
        // Who was only chosen stays so.
        if (before || this._trans) this._select = this._trans ? body.srccardonlyid : 0;
        if (this.isOpen) this._render();
      },
    });
    this.followOpen({ itemCmdUpdateBagItem: this._render, cardrefresh: this._render });
  }

  /** What has come in its place waits for the player's decision. */
  isAdded(onlyId: number): boolean {
    return this._trans?.srccardonlyid === onlyId;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    for (const node of [_ui.img0, _ui.imgNobody]) node.on('click', this, this._choose);
    _ui.btnTrans.on('click', this, () => {
      const card = CardTool.getCard(this._select);
      // A camp and star without a row in the table have no cost, and _render disables the button
      // for them.
      const cost = card && FellowTransTpl.queryByCard(card)?.cost;
      if (cost) leadToMissing([cost]);
      this.sendRpcNotice('3.102', { cardonlyid: this._select });
    });
    _ui.btnCancel.on('click', this, () => this.sendRpcNotice('3.102', { iscancel: true }));
    _ui.btnDone.on('click', this, () => {
      // A hero with another duty is not given up: the save goes out from the callback of
      // askForBorrowers, and that is reached when disOper leaves 0.
      const card = CardTool.getCard(this._select);
      if (card?.disOper(true, CHOSEN_HERE) === 0)
        askForBorrowers([card], () => this.sendRpcNotice('3.102', { issave: true }));
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const card = CardTool.getCard(this._select);
    const { newcard } = this._trans ?? {};
    const cost = card && FellowTransTpl.queryByCard(card)?.cost;
    _ui.imgNobody.visible = !card;
    _ui.img0.visible = _ui.labLev0.visible = !!card;
    _ui.img1.visible = _ui.labLev1.visible = !!newcard;
    _ui.imgNil.visible = !newcard;
    if (card) this._show(0, card);
    // The card is made from its id alone, so the level has to come from the reply.
    if (newcard) this._show(1, CardTool.getNewCard(newcard.cardid), newcard.lev);
    _ui.boxCost.visible = !!cost && !newcard;
    if (cost) _ui.boxCost.setItem({ type: cost.dwBaseId, value: cost.dwCount });
    _ui.btnTrans.visible = !newcard;
    _ui.btnTrans.disabled = !cost;
    _ui.btnCancel.visible = _ui.btnDone.visible = !!newcard;
  }

  private _show(side: 0 | 1, card: Card, level = card.Level): void {
    const { _ui } = this;
    (side ? _ui.img1 : _ui.img0).dataSource = heroPicture(card.Tpl);
    (side ? _ui.labLev1 : _ui.labLev0).text =
      `${StrTools.getLocalText(Texts.LEVEL, [level])} ${CardTool.starWords(card.Star)}`;
  }

  /**
   * Offers the heroes whose camp and star have a row in the table. The sort is stable, so the busy
   * ones move to the end and the order within both groups stays.
   */
  private _choose(): void {
    if (this._trans) return;
    const isBusy = (card: Card): boolean => card.dutyFor('exchange') !== 0;
    const cards = CardTool.getCards()
      .filter((card) => FellowTransTpl.queryByCard(card.own))
      .sort((a, b) => Number(isBusy(a)) - Number(isBusy(b)));
    PickPanel.getMe().choose(
      {
        title: '选择英雄',
        needed: 1,
        none: '没有四星以上的英雄',
        all: cards.map((card) => ({ dwBaseId: 0, dwCount: 1, card })),
        isBusy: ({ card }, tip) => card.dutyFor('exchange', tip) !== 0,
      },
      ([chosen]) => {
        // With nothing picked the selection falls back to 0, and the empty place shows again.
        this._select = chosen?.card.OnlyID ?? 0;
        this._render();
      },
    );
  }

  private _changed({ cardonlyiddel, newcard, thecode }: Reply<'3.103'>): void {
    // Both exchanges refuse for the same reasons.
    if (thecode) SendMsgTools.msgByOper('28.82', thecode);
    else {
      // The name of the newcomer must be read before _trans is replaced below. It is announced
      // when the old hero was deleted, which is what keeping the result does; a cancelled exchange
      // deletes nobody and so stays silent.
      const guest = this._trans?.newcard?.cardid;
      if (cardonlyiddel && guest) SendMsgTools.message(`${CardTool.getNewCard(guest).Name}留下了`);
      this._trans = newcard?.cardid ? { newcard, srccardonlyid: this._select } : null;
      if (!this._trans) this._select = 0;
    }
    if (this.isOpen) this._render();
  }
}
