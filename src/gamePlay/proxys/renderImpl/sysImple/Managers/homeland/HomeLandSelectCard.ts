/*
 * Lets the player pick a hero or pet for a place in a building and sends the request to the
 * server. openFor sets building and place, render draws places and candidates from them, and a
 * candidate's button comes back through addCardBuff or closeCardBuff. Somebody busy elsewhere is
 * moved after a question; a hero at the altar must first be released there, and waits in `_coming`
 * until the card states change. The server's sync redraws the window, and its answer to a
 * placement moves the choice to the next free place.
 */
import type { OperResult, Request } from '#game';
import {
  Card,
  CardTool,
  CostMessageBox,
  GameAction,
  ManagerBase,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  UITools,
} from '#game';
import type { pbBuildingSync } from '#netData';
import { jiayuan3UI } from '#views';
import { CardShangZhenType } from './CardShangZhenType';
import type { Candidate } from './candidates';
import { candidatesFor, idOf } from './candidates';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandCmd } from './HomeLandCmd';
import { HomeLandTools } from './HomeLandTools';
import { Operate } from './homeRules';
import { ALTAR, neighbours } from './neighbours';
import { slotsOf } from './slots';

const PLACED = 2312; // 入驻成功
const REMOVED = 2313; // 已召回
const WORKS_ELSEWHERE = 2319; // &0&正在&1&忙碌，是否换到这里？
const QUESTION = 73;
/** The function of pets. */
const PETS = 123;

/** Chooses who works in a building. */
export class HomeLandSelectCard extends ManagerBase<jiayuan3UI> {
  /**
   * -1 until openFor names a building; openFor sets it before opening, since afterOpen draws from
   * it.
   */
  private _buildingType = -1;
  private _selectIndex = 0;
  /** Whom the altar is to let go. */
  private _coming: Candidate | null = null;

  constructor() {
    super(jiayuan3UI);
  }

  protected override initManager(): void {
    this.follow({ '2.207': this._sync, '2.6': this._answered });
    this.followOpen({
      privilegeBuyOk: this.render,
      '13.66': this.render,
      '2.129': this.render,
      updateCardState: this._statesChanged,
    });
  }

  openFor(type: number, index: number): void {
    this._buildingType = type;
    this._selectIndex = index;
    this.openMe();
  }

  /** Another place. */
  updataselect(index: number): void {
    this._selectIndex = index;
    this.render();
    this._ui.cardList.scrollTo(0);
  }

  /** Puts them into the chosen place; whoever works elsewhere leaves that only when the player agrees. */
  addCardBuff(entry: Candidate): void {
    const { info, name, tpl } = entry;
    // A new choice replaces a hero still awaited from the altar, who would otherwise be placed
    // later as well.
    this._coming = null;
    const at = HomeLandTools.getallBuildingInfoByType(idOf(entry), tpl.appear);
    const isAtAltar = at === ALTAR && entry.isCard;
    // Another duty of the hero ends it here. Being at the altar is let through, because
    // _callFromAltar can undo that one.
    if (info instanceof Card && !isAtAltar && info.dutyFor('workAtHome', true)) return;
    const place = (): void => {
      if (isAtAltar) this._callFromAltar(entry);
      else this._place(entry);
    };
    // No question is needed for somebody idle, for a change of place within this building, or when
    // the question's own selection is set.
    if (at < 0 || at === this._buildingType || CostMessageBox.getMe().getSelect(QUESTION)) {
      place();
      return;
    }
    const desc = StrTools.getLocalText(WORKS_ELSEWHERE, [info instanceof Card ? info.Name : info.name, name]);
    CostMessageBox.getMe().open({ type: QUESTION, desc, isTips: true, isCost: false, fun: place });
  }

  closeCardBuff(body: Request<'2.206'>): void {
    this.sendRpcNotice('2.206', body);
  }

  render(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const { appear = 0 } = HomeLandBuildTpl.lastOf(this._buildingType) ?? {};
    UITools.showViewSwitcherByName(_ui.headline, `${appear}`);
    // Clicking a place leads back to updataselect, which draws everything again for that index.
    const slots = slotsOf(this._buildingType, (index) => this.updataselect(index));
    _ui.listCard.array = slots;
    _ui.listCard.selectedIndex = this._selectIndex;
    _ui.listCard.visible = slots.length > 0;
    const candidates = candidatesFor(this._buildingType, this._selectIndex);
    const isPet = appear === CardShangZhenType.PET;
    _ui.tip.text = isPet ? '先收留一只灵宠，它会来帮忙' : '升到5星的英雄才肯来帮忙';
    _ui.btnFind.label = isPet ? '去收留' : '去升星';
    _ui.cardList.array = candidates;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnFind.on('click', this, this._find);
  }

  protected override afterOpen(): void {
    this._coming = null;
    this.render();
    this._ui.cardList.scrollTo(0);
  }

  /** Nobody can work here yet. */
  private _find(): void {
    const { appear } = HomeLandBuildTpl.lastOf(this._buildingType) ?? {};
    if (appear === CardShangZhenType.PET) GameAction.open(PETS);
    else SysRef.cardBagManager.openMe();
  }

  /** The altar may ask first: the hero comes when it has let go. */
  private _callFromAltar(entry: Candidate): void {
    const card = CardTool.getCard(idOf(entry));
    const slot = card ? (neighbours.conferGodManager?.getCardIndexByOnlyIdACamp(card.OnlyID, card.Camp) ?? -1) : -1;
    if (!card || slot < 0) return;
    // Noted before the request, so that _statesChanged knows whom to place once the altar has let
    // go.
    this._coming = entry;
    neighbours.conferGodManager?.reqOff(slot, card.Camp, card.OnlyID, card);
  }

  private _statesChanged(): void {
    const { _coming: entry } = this;
    const card = entry && CardTool.getCard(idOf(entry));
    if (entry && card && !card.dutyFor('workAtHome')) {
      // Cleared before placing, so further state changes don't send the same hero again. While the
      // hero still has a duty, the entry is kept and the next change tries anew.
      this._coming = null;
      this._place(entry);
    }
    this.render();
  }

  private _place(entry: Candidate): void {
    // Heroes travel in param1 and pets in param2; the server learns the kind from which one is
    // filled.
    const who = entry.isCard ? { param1: idOf(entry) } : { param2: idOf(entry) };
    const { buildType: building } = entry;
    this.sendRpcNotice('2.206', { building, operate: Operate.PLACE, ...who, param4: this._selectIndex });
  }

  /** The next one who comes takes the next free place, not this one. */
  private _goOn(): void {
    if (!this.isOpen) return;
    // The place just filled is left out by its index, as the list may still show it empty when the
    // answer arrives before the sync.
    const next = this._ui.listCard.array.find(({ index, info, lock }) => lock && !info && index !== this._selectIndex);
    if (next) this.updataselect(next.index);
  }

  private _sync(body: pbBuildingSync): void {
    // Stored before drawing and before the notice, so that whoever hears it already reads the new
    // buildings through HomeLandTools.
    HomeLandTools.backInfo = body;
    this.render();
    this.sendNotice('honeLand_updata', null);
  }

  private _answered({ dwRet, nParam1, szCmdID }: OperResult): void {
    // Answers to other commands and failed ones, with a dwRet other than 0, are passed over.
    if (szCmdID !== HomeLandCmd.UPGRADE_BUILD || dwRet) return;
    if (nParam1 === Operate.PLACE) {
      SendMsgTools.messageLocalText(PLACED);
      this._goOn();
    }
    if (nParam1 === Operate.REMOVE) SendMsgTools.messageLocalText(REMOVED);
  }
}
