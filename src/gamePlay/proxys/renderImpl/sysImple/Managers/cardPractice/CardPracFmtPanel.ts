/*
 * Lets the player line up lent heroes for one stage, using the ordinary formation panel with its
 * own sources. `open` builds two lists from the stage: the preset heroes, who stand there from the
 * start, and the pool to choose from. The overrides look heroes up in these lists and keep enough
 * presets standing. `reqSave` turns the line-up into a battle request instead of storing it.
 */
import type { Card } from '#game';
import { CardFormatManager, SendMsgTools, StrTools, SysRef } from '#game';
import { pbCardLeaveFormationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbCardLeaveFormationRet';
import { CardPracTpl } from './CardPracTpl';
import { FIRST_PRESET, getPracCard, LAST_PRESET, practiceHeroes } from './practiceHeroes';

const BOUND = 1565; // 需要上阵[0]位试炼英雄
const FULL = 602; // 六个位置都已站满
const STAYS = 603; // 试炼英雄不能再下阵了
/** All its stages are fought in the bamboo. */
const GROUND = 11;
/** Where the arts of the player's double stand in the request. */
const ARTS = [-3, -2, -1];

/**
 * Preset ids count downwards, so the first is the upper bound and the last the lower one.
 */
const isPreset = ({ OnlyID }: Card): boolean => OnlyID <= FIRST_PRESET && OnlyID >= LAST_PRESET;

/** The line-up of a practice stage: its heroes are lent, and some of them have to stay. */
export class CardPracFmtPanel extends CardFormatManager {
  private _stage: CardPracTpl | null = null;
  private _preset: readonly Card[] = [];
  private _pool: readonly Card[] = [];

  open(index: number): void {
    this._stage = CardPracTpl.queryByIndex(index);
    const { pCard = [], preCard = [] } = this._stage ?? {};
    // The ids go down by one from the first preset: the third hero gets FIRST_PRESET - 2. They
    // must not pass LAST_PRESET, or `isPreset` would no longer know them.
    this._preset = preCard.map((hero, i) => getPracCard(hero, FIRST_PRESET - i));
    // Stars decide first, then level, then the card's number, higher ones in front. `listed`
    // filters this list and so keeps the order.
    this._pool = practiceHeroes(pCard, preCard).sort(
      (a, b) => b.Star - a.Star || b.Level - a.Level || b.CardID - a.CardID,
    );
    this.openID(-1, null, null, true);
  }

  protected override get ground(): number {
    return GROUND;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    _ui.tabTeams.visible = false;
    _ui.showlabel.parent!.visible = true;
    // Without a stage the bound counts as 1, the same as in `delCard`; the text and the rule have
    // to agree.
    _ui.showlabel.text = StrTools.toStr(BOUND, [this._stage?.bound ?? 1]);
  }

  protected override showDoors(): void {
    super.showDoors();
    this._ui.boxBeauty.visible = this._ui.boxDes.visible = false;
  }

  /** Each opening begins with those who stand there. */
  protected override forgetEdits(): void {
    super.forgetEdits();
    // The fourth entry of a preset hero is its place. Both lists come from `preCard` in the same
    // order, so one index serves for both.
    const places = this._stage?.preCard.map(([, , , place]) => place) ?? [];
    this._saveMulti[0] = Object.fromEntries(
      this._preset.map(({ OnlyID: cardonlyid }, i) => [
        places[i],
        { cardonlyid, belongtype: 0, postype: places[i], fromonlyid: 0 },
      ]),
    );
  }

  /**
   * Lent heroes are found by the ids given to them here, so the lookup goes through the stage's
   * lists; an id in neither gives null.
   */
  override getCard(onlyId: number): Card | null {
    const lent = (card: Card): boolean => card.OnlyID === onlyId;
    return this._pool.find(lent) ?? this._preset.find(lent) ?? null;
  }

  protected override get listed(): readonly Card[] {
    return this._pool.filter((card) => this.filterCandiOfCamp(card));
  }

  override addCard(card: Card): boolean {
    if (this.nowHeroNum < this.MAX) return super.addCard(card);
    SendMsgTools.messageLocalText(FULL);
    return false;
  }

  override delCard(card: Card, type = this._type): boolean {
    const standing = this.heroes.filter(isPreset).length;
    // Heroes from the pool may leave freely, presets while more than the bound are standing. With
    // a bound of 2 and three presets, one can go and the next is refused.
    if (!isPreset(card) || standing > (this._stage?.bound ?? 1)) return super.delCard(card, type);
    SendMsgTools.messageLocalText(STAYS);
    return false;
  }

  /** Fills up what the heroes that have to stay leave. */
  override autoFormat(): void {
    // Clears the pool's heroes and leaves the presets, so the bound isn't touched.
    for (const card of this.heroes) if (!isPreset(card)) super.delCard(card);
    // Whoever shares a `Sign` with a preset still standing is passed over.
    const others = this._pool.filter(({ Sign }) => !this.heroes.some((hero) => hero.Sign === Sign));
    // Strongest first until the places are full. The sorting makes a copy, so the order of the
    // shown list stays.
    for (const card of others.toSorted((a, b) => b.Cp - a.Cp)) if (this.nowHeroNum < this.MAX) super.addCard(card);
  }

  /** Nothing is kept of it: to save it would begin the battle. */
  protected override askToSave(leave: () => void): void {
    leave();
  }

  override reqSave(): void {
    const { heroes, _stage: stage, zhenFa: zhenfatype } = this;
    // With nobody standing the player gets a message and the panel stays open.
    if (!heroes.length || !stage) {
      SendMsgTools.msgByOper('7.8', pbCardLeaveFormationRet.pbCardLeaveFormationRet_EC_LASTONE);
      return;
    }
    const { pos1, pos2, pos3 } = this.getRelic(this._type);
    // Numbers are given out before empty places are dropped, so an art keeps its own: with the
    // second missing, -3 and -1 are sent.
    const arts = [pos1, pos2, pos3].map((itemid, i) => ({ itemid, itemcount: ARTS[i] })).filter(({ itemid }) => itemid);
    const units = heroes.map((card) => ({ itemid: card.CardID, itemcount: this.getSaveCardPos(card.OnlyID) }));
    const request = { nIndex: stage.index, setinfos: [...units, ...arts], zhenfatype };
    // The request is complete by now, so closing the panel below doesn't change what is sent. The
    // second callback opens the line-up of the same stage again.
    SysRef.cardPracField.challenge(
      () => this.sendRpcNotice('28.108', request),
      () => this.open(stage.index),
    );
    this.closeMe();
  }
}
