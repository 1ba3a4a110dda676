/*
 * Lets the player choose one hero from a list, either to be consecrated for a camp or to stand in
 * one of its places. Both entries build a Question and pass it to choose, which stores it and
 * opens the window. Opening fills the list, a tap marks a hero, and the done button hands the
 * marked one to the question's own action. Closing empties the question and the choice, so
 * handlers must read them before they close the window.
 */
import type { Card } from '#game';
import { CardTool, GamePlayTpl, ManagerBase, MessageBox, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import { yuanlishuijing7UI } from '#views';
import type { LevStateUnlockTpl } from './LevStateUnlockTpl';
import { RealmAsk } from './RealmAsk';

interface Question {
  readonly title: string;
  readonly heroes: readonly Card[];
  /** Says what is missing when there are none. */
  readonly none?: string;
  readonly selected?: number;
  readonly sure: (card: Card) => void;
  /** Takes away who stands there now. */
  readonly clear?: (() => void) | null;
}

const LOWEST_STAR = 901; // 共鸣水晶供奉英雄的最低星级
const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
const NONE_CHOSEN = 1798; // 请先选择英雄
const FOR_PLACE = 1878; // 共鸣英雄
const TO_CONSECRATE = 1879; // 供奉英雄

/** Chooses a hero for the crystal. */
export class LevStateConsecrate extends ManagerBase<yuanlishuijing7UI> {
  private _question: Question | null = null;
  private _chosen = 0;

  constructor() {
    super(yuanlishuijing7UI);
  }

  /** The camp's consecrated hero. */
  setattribute(camp: number, selected: number): void {
    const lowest = GamePlayTpl.queryValueByID(LOWEST_STAR);
    // The hero consecrated now starts out marked. With selected = 0 there is nobody to take away:
    // clear is null, and that hides the cancel button.
    this.choose({
      title: StrTools.getLocalText(TO_CONSECRATE),
      heroes: this._heroesOf(camp, lowest),
      none: `还没有${CardTool.starWords(lowest)}的英雄`,
      selected,
      sure: ({ OnlyID }) => SysRef.levState.request(RealmAsk.CONSECRATE, [OnlyID]),
      clear: selected ? () => this._clear(camp) : null,
    });
  }

  /** Those who stand by the hero go as well: the player hears of them first. */
  private _clear(camp: number): void {
    const clear = (): void => SysRef.levState.request(RealmAsk.CLEAR, [camp]);
    const count = SysRef.levState.borrowersOf(SysRef.levState.modelOf(camp));
    // The table holds seconds and the message speaks of hours: 7200 would be shown as 2.
    const hours = GamePlayTpl.queryValueByID(COOLING) / 3600;
    if (count) MessageBox.showMsg(`同阵营共鸣的${count}位英雄也会一并取下，位置冷却${hours}小时。确定取下？`, clear);
    else clear();
  }

  /** A hero for a place. */
  setinfo(camp: number, row: LevStateUnlockTpl | null, index: number): void {
    // Without a row the lowest star is 0, so the star shuts nobody out. The consecrated hero
    // itself is filtered out, as it can't borrow from itself.
    this.choose({
      title: StrTools.getLocalText(FOR_PLACE),
      heroes: this._heroesOf(camp, row?.starnum ?? 0).filter(({ OnlyID }) => OnlyID !== SysRef.levState.modelOf(camp)),
      none: `同阵营${CardTool.starWords(row?.starnum ?? 0)}以上的英雄可以放入`,
      sure: ({ OnlyID }) => SysRef.levState.request(RealmAsk.PUT, [OnlyID, index]),
    });
  }

  choose(question: Question): void {
    this._question = question;
    // 0 stands for no choice yet.
    this._chosen = question.selected ?? 0;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnDone, listCard } = this._ui;
    UIStage.getMe().setFree(this);
    btnCancel.on('click', this, () => {
      // Must run before the window closes, since afterClose drops the question and its clear with
      // it.
      this._question?.clear?.();
      this.closeMe();
    });
    btnDone.on('click', this, this._sure);
    listCard.on('select', this, (index: number) => {
      const card = listCard.array[index] as Card | undefined;
      // A tap on the hero already chosen does nothing. The same test ends the chain if the list
      // reports the index set by _mark as a selection.
      if (card && card.OnlyID !== this._chosen) this._tap(card);
    });
  }

  protected override afterOpen(): void {
    const { _question: question, _ui } = this;
    if (!question) return;
    _ui.labTitle.text = question.title;
    _ui.btnCancel.visible = !!question.clear;
    const isBusy = (card: Card): number => (card.dutyFor('resonate') ? 1 : 0);
    // Free heroes come before busy ones, then fewer stars, then the higher level, then the lower
    // CardID. Of two free heroes with 5 stars at levels 30 and 80, the one at 80 stands first. The
    // sort makes a copy, as the question's list is readonly.
    const heroes = question.heroes.toSorted(
      (a, b) => isBusy(a) - isBusy(b) || a.Star - b.Star || b.Level - a.Level || a.CardID - b.CardID,
    );
    _ui.listCard.array = heroes;
    _ui.labNoCardTip.visible = heroes.length === 0;
    _ui.labNoCardTip.text = question.none ?? '没有符合条件的英雄';
    _ui.listCard.scrollTo(0);
    this._mark();
  }

  protected override afterClose(): void {
    this._question = null;
    this._chosen = 0;
  }

  /** Those whose level and star are their own. */
  private _heroesOf(camp: number, star: number): readonly Card[] {
    return CardTool.getCards().filter(({ Camp, Data, Star }) => Camp === camp && Star >= star && !Data.own);
  }

  private _mark(): void {
    const { listCard } = this._ui;
    // When the chosen hero isn't in the list, findIndex gives -1 and no row is marked.
    listCard.selectedIndex = listCard.array.findIndex((card) => (card as Card).OnlyID === this._chosen);
  }

  /** What is busy says why, and where the player must go for it the list gives way. */
  private _tap(card: Card): void {
    const reason = card.dutyFor('resonate', true);
    // Just a hero without a reason against it becomes the choice. Otherwise _mark puts the
    // selection back on the former one, and a reason above 0 closes the window too.
    if (!reason) this._chosen = card.OnlyID;
    this._mark();
    if (reason > 0) this.closeMe();
  }

  private _sure(): void {
    const card = CardTool.getCard(this._chosen);
    const { _question: question } = this;
    if (!card || !question) {
      SendMsgTools.messageLocalText(NONE_CHOSEN);
      return;
    }
    this.closeMe();
    // Card and question were read before closing emptied the fields. Confirming the hero who
    // already stands there closes the window without a request.
    if (card.OnlyID !== question.selected) question.sure(card);
  }
}
