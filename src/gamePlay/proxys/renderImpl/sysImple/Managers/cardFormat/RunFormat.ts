import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardCamp } from '../card/type/CardCamp';
import { CardFormatManager } from './CardFormatManager';
import { lineBonuses } from './lineBonuses';

const FULL = 113; // 阵容已满，请先下阵一位英雄
const TOO_FEW = 114; // 需要上阵六位英雄
const SAME = 137; // 阵容没有变化
const NOBODY = 62518005; // 还没有可以上阵的英雄
const SIZE = 6;

/** The line-up of a run with heroes of its own: six of them, no fewer. */
export abstract class RunFormat extends CardFormatManager {
  /** As the server has it, by place. */
  protected _team: readonly (Card | null)[] = [];
  protected _array = 0;
  /** What the edited copy was made of. */
  private _copiedFrom = '';

  /** No line-up of the player's own heroes. */
  protected abstract get lineUp(): number;
  /** Who may come. */
  protected abstract get candidates(): readonly Card[];
  /** Six heroes, by place. */
  protected abstract send(heroes: readonly Card[]): void;

  protected override get followsMain(): boolean {
    return false;
  }

  /** The heroes that stand, in the order of their places. */
  getTeams(): readonly (Card | null)[] {
    return this._team;
  }
  isInOverlordTeam(onlyId: number): boolean {
    return this._team.some((card) => card?.OnlyID === onlyId);
  }

  /** What the place of a hero brings it. */
  bonusesAt(pos: number): readonly AttrPair[] {
    const card = this._team[pos];
    if (!card) return [];
    const heroes = this._team.flatMap((each) => each ?? []);
    return lineBonuses({ card, pos, heroes, array: this._array, arrayLevel: SysRef.cardFormatManager.zhenfaLev });
  }

  openOverLordFmt(): void {
    this._options = { candiArr: this.candidates };
    this.openID(this.lineUp, null, this._options);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { boxGuardian, boxGuardianAdd, tabTeams } = this._ui;
    for (const box of [boxGuardian, boxGuardianAdd, tabTeams]) box.visible = false;
  }

  protected override showDoors(): void {
    super.showDoors();
    this._ui.boxBeauty.visible = this._ui.boxDes.visible = false;
  }

  /** What the server has, to be compared. */
  protected get stored(): string {
    return [...this._team.map((card) => card?.OnlyID), this._array].join();
  }

  /** The server tells it with each login: what is being edited stays, unless this is another one. */
  protected told(): void {
    if (this.stored !== this._copiedFrom) this.forgetEdits();
  }

  protected override forgetEdits(): void {
    super.forgetEdits();
    this._copiedFrom = this.stored;
    const { lineUp: belongtype } = this;
    this._saveZhenfa[belongtype] = this._array;
    this._saveMulti[belongtype] = Object.fromEntries(
      this._team.flatMap((card, postype) =>
        card ? [[postype, { cardonlyid: card.OnlyID, belongtype, postype, fromonlyid: 0 }]] : [],
      ),
    );
  }

  /** Arts and guardians stay outside. */
  override refreshRelic(): void {
    this._ui.zhujue.visible = this._ui.listDaofa.visible = false;
  }
  override refreshGuardian(): void {}

  override getCard(onlyId: number): Card | null {
    return this.candidates.find(({ OnlyID }) => OnlyID === onlyId) ?? null;
  }

  protected override get listed(): readonly Card[] {
    const camp = CardCamp.campSortArr[this._ui.tabBelong.selectedIndex - 1];
    return this.candidates
      .filter(({ Camp }) => camp === undefined || Camp === camp)
      .toSorted((a, b) => b.Star - a.Star || b.CardID - a.CardID);
  }

  override autoFormat(): void {
    if (this.candidates.length) super.autoFormat();
    else SendMsgTools.messageLocalText(NOBODY);
  }

  override addCard(card: Card): boolean {
    if (this.nowHeroNum < SIZE) return super.addCard(card);
    SendMsgTools.messageLocalText(FULL);
    return false;
  }

  /** Nothing was changed. */
  protected get isSame(): boolean {
    const { _array, _team, zhenFa } = this;
    const places = Array.from({ length: SIZE }, (_, pos) => this.heroAt(pos)?.OnlyID);
    return _team.length > 0 && zhenFa === _array && places.every((id, pos) => id === _team[pos]?.OnlyID);
  }

  override reqSave(): void {
    const heroes = Array.from({ length: SIZE }, (_, pos) => this.heroAt(pos) ?? []).flat();
    if (this.isSame) SendMsgTools.messageLocalText(SAME);
    else if (heroes.length < SIZE) SendMsgTools.messageLocalText(TOO_FEW);
    else this.send(heroes);
  }
}
