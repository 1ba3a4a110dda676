/*
 * Runs a page on which one hero at a time is chosen and set back to level 1. A choice goes from
 * the list through `_choose` to `updateListFunction`; the button asks the server for a preview,
 * and its reply opens `CardReborn` with the returns. The reply to the real operation arrives here
 * too: it plays a light and then shows the outcome. `_card` is the one shared state, and
 * `renderBag` renews it, and the mark in the list, after each change.
 */
import type { Card, ItemRecord, Reply } from '#game';
import {
  askForBorrowers,
  CardTool,
  ItemGetPanel,
  ItemTool,
  ManagerBase,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import { yingxiongchongsheng1UI } from '#views';
import { heroPicture } from './CardTransCell';
import { neighbours } from './neighbours';
import { heroesOf } from './palaceHeroes';
import { playThen } from './playThen';

/**
 * The reply carries the same number, by which `_answered` tells the two apart.
 */
const Operation = { PREVIEW: 0, PERFORM: 1 } as const;
const IS_LINKED = 13;
const AURA = 1338;
const LIGHT = 1339;

/** The palace's page where a hero begins anew. The server says what comes back, `CardReborn` asks the player. */
export class yingxiongchongshen extends ManagerBase<yingxiongchongsheng1UI> {
  private _card: Card | null = null;

  constructor() {
    super(yingxiongchongsheng1UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '3.46': this.renderBag,
      '3.129': this._answered,
      bagRefresh: this.renderBag,
      formatrefresh: this.renderBag,
      updateCardState: this.renderBag,
    });
  }

  /**
   * An open page with a chosen hero counts as unfinished work.
   */
  override get holdsEdits(): boolean {
    return this.isOpen && this._card !== null;
  }

  /** Shows a hero without asking whether it is free. */
  updateListFunction(card: Card): void {
    const { _ui } = this;
    this._card = card;
    _ui.imgNil.visible = false;
    _ui.boxHero.visible = _ui.boxTar.visible = true;
    _ui.boxHero.dataSource = heroPicture(card.Tpl);
    _ui.listStar.Star = card.Star;
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [card.Level]);
    // Clears the old aura first, or each choice would add another looping one.
    clear(_ui.boxEff);
    ResGetTools.playSkEffect(_ui.boxEff, AURA, 'texiao', true);
  }

  renderBag(): void {
    const { listBag, tabBelong } = this._ui;
    const cards = neighbours.levelShareMaster?.getTopCrad?.() ?? CardTool.getCards();
    // A hero at level 1 has nothing to undo, so it isn't listed.
    const grown = cards.filter(({ Level }) => Level > 1);
    listBag.array = heroesOf(grown, tabBelong.selectedIndex, 'rebirth');
    // Reborn it leaves the list, but stays in sight until its light has faded.
    const card = this._card && CardTool.getCard(this._card.OnlyID);
    if (!card) this._forget();
    // After a lost line it is another object.
    else this._card = card;
    this._select();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    // Another camp drops the choice, as the hero wouldn't be in the new list.
    _ui.tabBelong.on('select', this, () => {
      this._forget();
      this.renderBag();
    });
    _ui.listBag.on('select', this, (index: number) => this._choose(_ui.listBag.array[index]?.card ?? null));
    _ui.btnDone.on('click', this, this._ask);
  }

  protected override preOpen(): void {
    this._ui.tabBelong.selectedIndex = 0;
  }

  protected override afterOpen(): void {
    this.renderBag();
  }

  protected override afterClose(): void {
    this._forget();
    SysRef.cardReborn.closeMe();
  }

  private _choose(card: Card | null): void {
    // Also ends the round trip when `_select` sets the index itself: the same hero, or none for
    // −1, changes nothing.
    if (!card || card === this._card) return;
    // A hero that is busy elsewhere is turned down, and the mark goes back to the one shown
    // before.
    if (card.dutyFor('rebirth', true)) this._select();
    else this.updateListFunction(card);
  }

  /** The list marks who is chosen. */
  private _select(): void {
    const { listBag } = this._ui;
    listBag.selectedIndex = listBag.array.findIndex(({ card }) => card === this._card);
  }

  private _forget(): void {
    const { _ui } = this;
    this._card = null;
    _ui.imgNil.visible = true;
    _ui.boxHero.visible = _ui.boxTar.visible = false;
    clear(_ui.boxEff);
  }

  private _ask(): void {
    const { _card: card } = this;
    // A linked hero is refused on the spot, without asking the server.
    if (card?.linkOther) SendMsgTools.msgByOper('3.129', IS_LINKED);
    else if (card)
      askForBorrowers([card], () =>
        this.sendRpcNotice('3.129', { operate: Operation.PREVIEW, cardonlyid: card.OnlyID }),
      );
  }

  private _answered({ cardonlyid, errorcode, itemlist, operate }: Reply<'3.129'>): void {
    const items = ItemTool.srv2Client(itemlist);
    const { _card: card } = this;
    if (operate === Operation.PERFORM) {
      clear(this._ui.boxEff);
      // The hero is handed over as it is now, so that `_tell` can see whether another was chosen
      // while the light played.
      playThen(this._ui.boxEff, LIGHT, () => this._tell(errorcode, items, card));
    } else if (errorcode) SendMsgTools.msgByOper('3.129', errorcode);
    // The player may look at another hero by now.
    else if (card && items.length && (!cardonlyid || cardonlyid === card.OnlyID))
      SysRef.cardReborn.open({ card, reward: items });
  }

  private _tell(errorcode: number, items: readonly ItemRecord[], reborn: Card | null): void {
    // The page may have been closed during the light; then nothing more is shown.
    if (!this.isOpen) return;
    if (errorcode) SendMsgTools.msgByOper('3.129', errorcode);
    else ItemGetPanel.showPanel(items);
    // A hero chosen in the meantime stays chosen.
    if (this._card === reborn) this._forget();
    this.renderBag();
  }
}

function clear(box: yingxiongchongsheng1UI['boxEff']): void {
  // Goes through a copy, since destroying an effect takes it out of `children` during the loop.
  for (const effect of [...box.children]) effect.destroy();
}
