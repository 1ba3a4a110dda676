import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { pbSetFomationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbSetFomationRet';
import { pbSetSpecialFormationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbSetSpecialFormationRet';
import { single } from '#src/kelto/framework/single';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { AidedLineUps } from './AidedLineUps';
import { CardFormatType } from './CardFormatType';
import type { ListedHero } from './FormatCardCell';
import { HiddenTeams } from './HiddenTeams';
import { clashOf, strongest } from './lineUpRules';
import { neighbours } from './neighbours';
import type { FmtUnit, Places } from './StoredLineUps';
import { unitsOf } from './StoredLineUps';

const FULL = 113; // 阵容已满，请先下阵一位英雄
const LIMIT = 1009; // 最多上阵&0&位英雄
const BARRED_JOB = 344; // 本关禁止该职业上阵
const SINGLE = '7.3';
const GROUP = '7.21';
const clashes = {
  'same kind': pbSetFomationRet.pbSetFomationRet_SameBelong,
  linked: pbSetFomationRet.pbSetFormationRet_LianJie,
};
const { pbSetSpecialFormationRet_MAXTWO: IN_TWO_TEAMS, pbSetSpecialFormationRet_HIDENUM: TOO_MANY_HIDDEN } =
  pbSetSpecialFormationRet;
const MOST_TEAMS = 2;

/** What a mode may add to an opening. */
export interface FmtOptions {
  /** Offered in place of the player's own heroes. */
  readonly candiArr?: readonly Card[];
  /** Whether automatic filling may take a hero. */
  readonly canAddFunc?: (card: Card) => boolean;
  /** The abyss says which jobs may come. */
  readonly addFunc?: boolean;
  /** The jobs that may come; without it all may. */
  readonly job?: readonly number[];
  /** Heroes that other players lend may come, too. */
  readonly isTakeOtherPlayerCard?: boolean;
  /** The battle that it is for, whose place lies behind the heroes. */
  readonly battle?: number;
}

/** Heroes come into the edited line-up and go. */
export abstract class ChosenHeroes extends AidedLineUps {
  /** Heroes that the floor of a tower allows. */
  lianyuLimit = CardFormatType.MAX_NUM;
  protected _options: FmtOptions = {};

  /** The edited line-up has other heroes, or the same ones elsewhere. */
  protected abstract heroesChanged(): void;
  /** The heroes to choose from. */
  protected abstract get listed(): readonly Card[];

  /** Those of the edited line-up, in the order of their places. */
  protected get heroes(): Card[] {
    return this.heroesOf(this._type);
  }
  /** The same of any line-up. */
  protected heroesOf(type: number): Card[] {
    return this._cardsAt(this._saveMulti[type]);
  }
  get nowHeroNum(): number {
    return this.heroes.length;
  }
  /** Places that may be used. */
  protected get MAX(): number {
    return CardFormatType.MAX_NUM;
  }
  /** Heroes that may come. */
  protected get limit(): number {
    const floor = this._type === CardFormatType.CARD_FT_BABEL_ATK_3 ? this.lianyuLimit : this.MAX;
    return Math.min(this.MAX, floor, CardFormatType.iLimit[this._type] ?? this.MAX);
  }

  /** -1 when the hero isn't there. */
  getSaveCardPos(onlyId: number, type = this._type): number {
    return unitsOf(this._saveMulti[type]).find(({ cardonlyid }) => cardonlyid === onlyId)?.postype ?? -1;
  }

  override getCard(onlyId: number): Card | null {
    const { candiArr, isTakeOtherPlayerCard } = this._options;
    const lent = isTakeOtherPlayerCard && candiArr?.find(({ OnlyID }) => OnlyID === onlyId);
    return lent || super.getCard(onlyId);
  }

  protected isNotExistCard(card: Card | null): boolean {
    return !card || !this.getCard(card.OnlyID);
  }

  protected heroAt(pos: number): Card | null {
    const unit = this._saveData[pos];
    return unit ? this.getCard(unit.cardonlyid) : null;
  }

  /** Puts a hero into the first free place. */
  addCard(card: Card): boolean {
    if (this.isNotExistCard(card) || !this._admits(card)) return false;
    const places = Array.from({ length: this.MAX }, (_, pos) => pos);
    const free = places.find((pos) => !this.heroAt(pos));
    if (free === undefined) {
      SendMsgTools.messageLocalText(FULL);
      return false;
    }
    this._saveData = { ...this._saveData, [free]: this._unitOf(card, free) };
    this.heroesChanged();
    return true;
  }

  /** Takes a hero out of the edited line-up, or out of another team of the group. */
  delCard({ OnlyID }: Card, type = this._type): boolean {
    const line = this._saveMulti[type] ?? {};
    const unit = unitsOf(line).find(({ cardonlyid }) => cardonlyid === OnlyID);
    if (!unit) return false;
    this._saveMulti[type] = { ...line, [unit.postype]: undefined };
    this.heroesChanged();
    return true;
  }

  /** Exchanges two places; either may be empty. */
  swapCard(src: number, dst: number): void {
    const { [src]: a, [dst]: b } = this._saveData;
    this._saveData = {
      ...this._saveData,
      [src]: b && { ...b, postype: src },
      [dst]: a && { ...a, postype: dst },
    };
    this.heroesChanged();
  }

  /** Puts a hero into a place. Who stands there makes room, and comes back when the hero is refused. */
  protected placeCard(card: Card, pos: number): void {
    const here = this.getSaveCardPos(card.OnlyID);
    const standing = this.heroAt(pos);
    const isIn =
      here >= 0 ||
      this.orElseBack(() => {
        if (standing) this.delCard(standing);
        return this.bringCard(card);
      });
    const from = this.getSaveCardPos(card.OnlyID);
    if (isIn && from !== pos) this.swapCard(from, pos);
  }

  /** Puts a hero into the first free place, also out of another team of the group. */
  protected bringCard(card: Card): boolean {
    const team = this._teamsOfHeroes(this._type).get(card.OnlyID);
    if (!team) return this.addCard(card);
    return this.orElseBack(() => {
      this.delCard(card, this._isMulti(this._type)[team - 1]);
      return this.addCard(card);
    });
  }

  /** How the heroes to choose from stand to the edited line-up. */
  protected describe(cards: readonly Card[]): ListedHero[] {
    const { heroes } = this;
    const teamOf = this._teamsOfHeroes(this._type);
    const kinds = this._teamsOfKinds();
    return cards.map((card) => {
      const placed = heroes.includes(card);
      const team = placed ? 0 : (teamOf.get(card.OnlyID) ?? 0);
      const barred = !placed && (clashOf(card, heroes) !== null || (!team && isEverywhere(kinds, card)));
      return { card, placed, team, barred, core: this.isGroup && card.isCore() };
    });
  }

  // --- Automatic filling
  /** Whether a line-up that holds nobody begins as the main one. */
  protected get followsMain(): boolean {
    return this._type !== CardFormatType.HUNT && !this.isGroup;
  }

  /** The main line-up, as far as the mode lets its heroes come. Nothing is saved yet. */
  protected propose(): void {
    if (!this.followsMain || this.nowHeroNum) return;
    const { candiArr } = this._options;
    const main = SysRef.cardFormatManager;
    const chosen = Object.entries(main.getCardsDicOfType(CardFormatType.HUNT))
      .flatMap(([pos, { OnlyID }]) => ({ pos: Number(pos), card: this.getCard(OnlyID) }))
      .filter(({ card }) => card && this._mayCome(card) && (!candiArr || candiArr.includes(card)))
      .sort((a, b) => b.card!.Cp - a.card!.Cp)
      .slice(0, this.limit);
    if (!chosen.length) return;
    const free = Array.from({ length: this.MAX }, (_, pos) => pos).filter(
      (pos) => !chosen.some((one) => one.pos === pos),
    );
    const line = chosen.map(({ card, pos }) => {
      const place = pos < this.MAX ? pos : free.shift()!;
      return [place, this._unitOf(card!, place)] as const;
    });
    this.beginWith(Object.fromEntries(line), main.getZhenfa(CardFormatType.HUNT));
  }

  /** The heroes that it takes, in the order of their places. */
  protected getCandiArr(): Card[] {
    return strongest(this._candidates(), this.limit);
  }

  /** A further test of modes. */
  protected canAdd2Candi(_card: Card): boolean {
    return true;
  }

  autoFormat(): void {
    this._lineUp(this.getCandiArr());
  }

  /** Leaves the other teams of the group as they are. */
  autoFormatMul(): void {
    const teamOf = this._teamsOfHeroes(this._type);
    const kinds = this._teamsOfKinds(this._type);
    const free = this._candidates().filter((card) => !teamOf.has(card.OnlyID) && !isEverywhere(kinds, card));
    this._lineUp(strongest(free, this.limit));
  }

  /** Two teams of the group, counted from 0, exchange their heroes and arts. */
  exchangeTeam(a: number, b: number): void {
    const types = this._isMulti(this._type);
    if (this._exchange(types[a], types[b])) this.heroesChanged();
  }

  /** The same of two stored teams at once, with all that goes with them. */
  reqExchangeTeam(type: number, a: number, b: number): void {
    this.forgetEdits();
    this._type = type;
    const { [a]: one, [b]: other } = this._isMulti(type);
    if (!this._exchange(one, other)) return;
    exchange(this._saveZhenfa, one, other);
    exchange(this._saveBeauty, one, other);
    exchange(this._guardianIdClient, one, other);
    this.reqMultiSave();
  }

  private _exchange(one: number, other: number): boolean {
    const isTooBig = (from: number, to: number): boolean => this.heroesOf(from).length > mostOf(to);
    if (isTooBig(one, other)) {
      if (!this._exchangeBest(other, one)) return false;
    } else if (isTooBig(other, one)) {
      if (!this._exchangeBest(one, other)) return false;
    } else exchange(this._saveMulti, one, other);
    exchange(this._daoFaClient, one, other);
    exchange(single(HiddenTeams).edited, one, other);
    return true;
  }

  /** A small team takes as many of a bigger one as it can hold, the strongest; its own heroes take their places. */
  private _exchangeBest(small: number, big: number): boolean {
    const chosen = this.heroesOf(big)
      .toSorted((x, y) => y.Cp - x.Cp)
      .slice(0, mostOf(small));
    const staying = this.heroesOf(big).filter((card) => !chosen.includes(card));
    const coming = this.heroesOf(small);
    const clash = coming.map((card) => clashOf(card, staying)).find(Boolean);
    if (clash) {
      SendMsgTools.msgByOper(SINGLE, clashes[clash]);
      return false;
    }
    const places = chosen.map(({ OnlyID }) => this.getSaveCardPos(OnlyID, big));
    const lineOf = (cards: readonly Card[], at: (card: Card, i: number) => number): Places =>
      Object.fromEntries(cards.map((card, i) => [at(card, i), this._unitOf(card, at(card, i))]));
    const stay = lineOf(staying, ({ OnlyID }) => this.getSaveCardPos(OnlyID, big));
    this._saveMulti[big] = Object.assign(
      stay,
      lineOf(coming, (_, i) => places[i]),
    );
    this._saveMulti[small] = lineOf(chosen, (_, i) => places[i]);
    return true;
  }

  /** Hides a team of the group, counted from 0, from opponents, or shows it again. */
  switchHide(team: number): void {
    const types = this._isMulti(this._type);
    const type = types[team];
    const { edited } = single(HiddenTeams);
    const hidden = types.filter((each) => edited[each]).length;
    if (edited[type] || hidden < CardFormatType.mostHidden(type)) edited[type] = !edited[type];
    else SendMsgTools.msgByOper(GROUP, TOO_MANY_HIDDEN);
  }

  /** The heroes of each team of the group, by their places. */
  getRenderMulti(): readonly (readonly (Card | null)[])[] {
    return this._isMulti(this._type).map((type) =>
      Array.from({ length: CardFormatType.MAX_NUM }, (_, pos) => {
        const unit = this._saveMulti[type]?.[pos];
        return unit ? this.getCard(unit.cardonlyid) : null;
      }),
    );
  }

  private _candidates(): Card[] {
    return this.listed.filter((card) => this._mayCome(card));
  }

  private _mayCome(card: Card): boolean {
    const { canAddFunc } = this._options;
    return this.canAdd2Candi(card) && this._isFree(card, false) && (!canAddFunc || canAddFunc(card));
  }

  private _lineUp(cards: readonly Card[]): void {
    this._saveData = Object.fromEntries(cards.map((card, pos) => [pos, this._unitOf(card, pos)]));
    this.heroesChanged();
  }

  protected orElseBack(change: () => boolean): boolean {
    const before = this._saveMulti;
    this._saveMulti = { ...before };
    if (change()) return true;
    this._saveMulti = before;
    this.heroesChanged();
    return false;
  }

  /** Says why a hero can't come. */
  private _admits(card: Card): boolean {
    if (!this._isFree(card, true)) return false;
    const { heroes, limit } = this;
    const clash = clashOf(card, heroes);
    if (clash) SendMsgTools.msgByOper(SINGLE, clashes[clash]);
    else if (isEverywhere(this._teamsOfKinds(), card)) SendMsgTools.msgByOper(GROUP, IN_TWO_TEAMS);
    else if (limit < this.MAX && heroes.length >= limit) SendMsgTools.messageLocalText(LIMIT, [limit]);
    else return true;
    return false;
  }

  private _isFree(card: Card, tip: boolean): boolean {
    const { addFunc, job } = this._options;
    const abyss = addFunc ? neighbours.abysmMonPanel : null;
    if (!CardTool.checkCanFmt(card, tip, abyss ? (hero) => abyss.addCard(hero, tip) : null)) return false;
    const isBarred = job !== undefined && !job.includes(card.job);
    if (isBarred && tip) SendMsgTools.messageLocalText(BARRED_JOB);
    return !isBarred;
  }

  /** The team of each hero in the rest of the group, counted from 1. */
  private _teamsOfHeroes(except: number): Map<number, number> {
    const teams = this._isMulti(this._type).entries();
    return new Map(
      [...teams].flatMap(([i, type]) =>
        type === except ? [] : unitsOf(this._saveMulti[type]).map(({ cardonlyid }) => [cardonlyid, i + 1] as const),
      ),
    );
  }

  /** In how many teams of the group each kind of hero stands. */
  private _teamsOfKinds(except = -1): Map<number, number> {
    const kinds = new Map<number, number>();
    for (const type of this._isMulti(this._type))
      if (type !== except)
        for (const { Sign } of this._cardsAt(this._saveMulti[type])) kinds.set(Sign, (kinds.get(Sign) ?? 0) + 1);
    return kinds;
  }

  private _cardsAt(line: Places = {}): Card[] {
    return unitsOf(line).flatMap(({ cardonlyid }) => this.getCard(cardonlyid) ?? []);
  }

  private _unitOf({ OnlyID, playerOnlyID }: Card, postype: number): FmtUnit {
    return { cardonlyid: OnlyID, belongtype: this._type, postype, fromonlyid: playerOnlyID };
  }
}

const mostOf = (type: number): number => CardFormatType.iLimit[type] ?? CardFormatType.MAX_NUM;

const isEverywhere = (kinds: ReadonlyMap<number, number>, { Sign }: Card): boolean =>
  (kinds.get(Sign) ?? 0) >= MOST_TEAMS;

/** Places name their line-up, too: saving writes it anew. */
function exchange<T>(kept: Record<number, T>, one: number, other: number): void {
  [kept[one], kept[other]] = [kept[other], kept[one]];
}
