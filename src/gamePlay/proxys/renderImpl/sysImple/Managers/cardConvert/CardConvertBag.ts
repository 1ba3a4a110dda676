/*
 * Lets the player pick the heroes to hand over in a conversion, and sends the request. Choices are
 * kept by conversion and place, outlive the closing of the panel, and are read through
 * `getConvertCard`, which tests the hero anew. `showPanel` sets the conversion and the place
 * before it opens; from then on a pick or a turn to another place ends in `updataListRef`, which
 * redraws from this state. A successful reply clears only the conversion last sent.
 */
import {
  CardTool,
  ItemTpl,
  leadToMissing,
  ManagerBase,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
  UIStage,
} from '#game';
import { huodongzi151UI } from '#views';
import type { CardConvertTpl } from './CardConvertTpl';
import { Choices } from './Choices';
import { candidatesFor, isFit, rangesOf } from './convertRules';

const NEXT = 438; // 下一个
const INCOMPLETE = 436; // 请先放入所需英雄
/** Width of a seat with the gap after it. */
const SEAT = 120;
const GAP = 20;

/** Chooses the heroes for a conversion, place by place. */
export class CardConvertBag extends ManagerBase<huodongzi151UI> {
  private readonly _choices = new Choices();
  private _convert: CardConvertTpl | null = null;
  /** The current place, from 0. */
  private _seleIndex = 0;
  /** The conversion last sent. */
  private _sent = 0;

  constructor() {
    super(huodongzi151UI);
  }

  override get holdsEdits(): boolean {
    return !this._choices.isEmpty;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
  }

  showPanel(_length: number, tpl: CardConvertTpl, place: number, _mainId = 0): void {
    this._convert = tpl;
    this._seleIndex = place;
    this.openMe();
  }

  /** Places count from 1; 0 is no choice. */
  getConvertCard(index: number, place: number): number {
    // Places count from 1 but ranges from 0, so place 1 is tested against `rangesOf(tpl)[0]`. A
    // hero that no longer fits reads as 0 yet stays stored, so the choice counts again once the
    // hero fits.
    const onlyId = this._choices.get(index, place);
    const card = CardTool.getCard(onlyId);
    const tpl = SysRef.cardConvertManager.rowOf(index);
    // The hero may have grown or got something else to do meanwhile.
    return card && tpl && isFit(card, rangesOf(tpl)[place - 1] ?? []) ? onlyId : 0;
  }
  setConvertCard(index: number, place: number, onlyId: number): void {
    this._choices.set(index, place, onlyId);
  }
  isConver(onlyId: number): boolean {
    // Choices for other conversions count too. The current place is left out, so a hero chosen
    // here does not block itself.
    return this._choices.isTaken(onlyId, this._convert?.index ?? 0, this._seleIndex + 1);
  }
  /** The conversion last sent was done. */
  setConvertObj(_code: number): void {
    // The caller passes only a result code, so `_sent` tells whose choices to drop.
    this._choices.drop(this._sent);
  }
  getVals(_mainId: number): void {
    this._choices.clear();
  }

  sendCardConvert(type: number): void {
    const tpl = SysRef.cardConvertManager.rowOf(type);
    const places = tpl ? rangesOf(tpl).length : 0;
    // With one range the second id falls back to 0 and only the first hero is required. Without a
    // row there are no places, so the first id is undefined and the message appears.
    const [cardonlyidone, cardonlyidtwo = 0] = Array.from({ length: places }, (_, i) =>
      this.getConvertCard(type, i + 1),
    );
    if (!cardonlyidone || (places > 1 && !cardonlyidtwo)) {
      SendMsgTools.messageLocalText(INCOMPLETE);
      return;
    }
    this._sent = type;
    leadToMissing(tpl?.spendItem ?? []);
    this.sendRpcNotice('28.123', { cardonlyidone, cardonlyidtwo, type });
  }

  updataListRef(): void {
    const { _convert: tpl, _ui } = this;
    if (!this.isOpen || !tpl) return;
    const ranges = rangesOf(tpl);
    const chosen = this.getConvertCard(tpl.index, this._seleIndex + 1);
    _ui.listCard.array = candidatesFor(ranges[this._seleIndex], (id) => this.isConver(id)).map((candidate) => ({
      ...candidate,
      isChosen: candidate.has && candidate.card.OnlyID === chosen,
    }));
    // The gap after the last seat is not counted: two places give 2 * 120 - 20 = 220.
    _ui.listItem.width = ranges.length * SEAT - GAP;
    _ui.listItem.array = ranges.map((_, i) => ({
      item: null,
      card: CardTool.getCard(this.getConvertCard(tpl.index, i + 1)),
      choose: () => this._turnTo(i),
      isHere: i === this._seleIndex,
    }));
    const { CardID } = CardTool.getCard(chosen) ?? {};
    const item = CardID ? TplTable.getTbl(ItemTpl).getFirstTplInfo({ pic: `${CardID}` }) : null;
    _ui.htmlDesc.innerHTML = StrTools.formatHTML(item?.descLight ?? '');
    _ui.btnSure.label = StrTools.getLocalText(this._seleIndex === ranges.length - 1 ? Texts.CONFIRM : NEXT);
  }

  protected override initPanel(): void {
    const { btnSure, listCard } = this._ui;
    UIStage.getMe().setFree(this);
    btnSure.on('click', this, this._next);
    listCard.on('select', this, (index: number) => {
      const entry = listCard.array[index];
      listCard.selectedIndex = -1;
      if (!entry?.has || !this._convert) return;
      // Selecting the chosen hero again stores 0, which takes the choice back.
      this.setConvertCard(this._convert.index, this._seleIndex + 1, entry.isChosen ? 0 : entry.card.OnlyID);
      this.updataListRef();
    });
  }

  protected override afterOpen(): void {
    this.updataListRef();
    this._ui.listCard.scrollTo(0);
  }

  protected override afterClose(): void {
    this._seleIndex = 0;
    SysRef.cardConvertManager.updataPanel();
  }

  private _next(): void {
    // With two places, 0 turns to 1 and 1 closes. An empty place does not stop this;
    // `sendCardConvert` checks for it.
    if (!this._convert || this._seleIndex >= rangesOf(this._convert).length - 1) this.closeMe();
    else this._turnTo(this._seleIndex + 1);
  }

  private _turnTo(place: number): void {
    this._seleIndex = place;
    this.updataListRef();
  }
}
