import type { Card } from '#game';
import { CardTool, ManagerBase, MyLogicData, SysRef } from '#game';
import type { Int64, pbFormation, pbFormationScores, pbFormationUnitDB, stFormationGodWeapon } from '#netData';
import { single } from '../../../../../../kelto/framework/single';
import { CardFormatType } from './CardFormatType';
import { HiddenTeams } from './HiddenTeams';

declare module '#game' {
  interface LocalNotices {
    /** The stored line-ups changed. */
    formatrefresh: null;
    /** Their combat powers changed. */
    formatCPFfresh: null;
    /** What heroes do may have changed. */
    updateCardState: null;
  }
}

/** A hero in a line-up. */
export interface FmtUnit extends Pick<pbFormationUnitDB, 'cardonlyid' | 'belongtype' | 'postype'> {
  /** The player who lends it; 0 for an own one. */
  readonly fromonlyid?: Int64;
}

/** Heroes by their places, 0 to 5: the first three stand in front. */
export type Places<U extends FmtUnit = FmtUnit> = Readonly<Record<number, U | undefined>>;

const NO_RELICS: stFormationGodWeapon = { pos1: 0, pos2: 0, pos3: 0 };
/** No guild guardian. */
export const NONE = -1;

/** The player's line-ups as the server has them, and what other features ask of them. Everything is kept by line-up type. */
export abstract class StoredLineUps extends ManagerBase {
  protected _data: Record<number, Places> = {};
  protected _cp: Record<number, number> = {};
  protected _zhenfa: Record<number, number> = {};
  protected _planObj: Record<number, number> = {};
  protected _daoFaServer: Record<number, stFormationGodWeapon> = {};
  protected _guardianIdServer: Record<number, number> = {};
  /** The battle arrays' level. */
  protected _zhenfaLev = 0;
  protected _init = false;
  /** The line-ups of each hero. */
  private readonly _typesOf = new Map<number, number[]>();

  protected override initManager(): void {
    this.follow({ '7.1': this.updateData, '2.60': this.updateAbi });
  }

  get Data(): Readonly<Record<number, Places>> {
    return this._data;
  }
  /** All heroes that stand in any line-up, each once. */
  get Teams(): readonly number[] {
    return [...this._typesOf.keys()];
  }
  get zhenfaLev(): number {
    return this._zhenfaLev;
  }

  isInTeam(onlyId: number): boolean {
    return this._typesOf.has(onlyId);
  }

  /** The types of all line-ups with this hero. */
  getFmtsByID(onlyId: number): readonly number[] {
    return this._typesOf.get(onlyId) ?? [];
  }

  /** In the order of their places; with `withPos` each at the index of its own, which leaves holes. */
  getCardsOfType(type: number, withPos = false): Card[] {
    const cards: Card[] = [];
    for (const [pos, card] of Object.entries(this.getCardsDicOfType(type))) cards[Number(pos)] = card;
    return withPos ? cards : cards.filter(() => true);
  }

  getCardsDicOfType(type: number): Record<number, Card> {
    const found = Object.entries(this._data[type] ?? {}).flatMap(([pos, unit]) => {
      const card = unit && this.getCard(unit.cardonlyid);
      return card ? [[pos, card] as const] : [];
    });
    return Object.fromEntries(found);
  }

  getCP(type: number): number {
    return this._cp[type] ?? 0;
  }

  getRelic(type: number): stFormationGodWeapon {
    return this._daoFaServer[type] ?? NO_RELICS;
  }

  /** The types of its group, in the order of the teams; none when it stands alone. */
  _isMulti(type: number): number[] {
    return [...(CardFormatType.getMulti(type)?.types ?? [])];
  }

  isHide(type: number): boolean {
    return single(HiddenTeams).stored[type] ?? false;
  }

  getCard(onlyId: number): Card | null {
    return CardTool.getCard(onlyId);
  }

  /** "7.1": all line-ups. */
  protected updateData({ teams, zhenfalev }: pbFormation): void {
    const hidden = single(HiddenTeams);
    this._zhenfaLev = zhenfalev;
    this._data = {};
    for (const [type, team] of teams.entries()) {
      hidden.stored[type] = hidden.edited[type] = team.ishide;
      this._data[type] = Object.fromEntries(team.infos.map((unit) => [unit.postype, { ...unit, belongtype: type }]));
      this._cp[type] = Number(team.fightscore);
      this._zhenfa[type] = team.zhenfatype;
      this._planObj[type] = team.beautyplan;
      this._daoFaServer[type] = { ...(team.godweapons ?? NO_RELICS) };
      this._guardianIdServer[type] = team.guardianspiritid;
    }
    this._init = true;
    this.indexHeroes();
    if (!this.isMain) return;
    this.tellPower(this.getCP(CardFormatType.HUNT));
    SysRef.sendCall('formatrefresh', null);
    this.tellScores();
    SysRef.sendCall('updateCardState', null);
  }

  /** "2.60" */
  protected updateAbi({ scores }: pbFormationScores): void {
    const before = this.getCP(CardFormatType.HUNT);
    for (const [type, score] of scores.entries()) this._cp[type] = Number(score);
    if (!this.isMain) return;
    const now = this.getCP(CardFormatType.HUNT);
    if (now !== before) this.tellPower(now);
    this.tellScores();
  }

  /** Modes have editors of their own, which keep the same line-ups: only one of all tells the others. */
  protected get isMain(): boolean {
    return SysRef.cardFormatManager === (this as unknown);
  }

  private indexHeroes(): void {
    this._typesOf.clear();
    for (const [type, places] of Object.entries(this._data))
      for (const unit of Object.values(places)) {
        if (!unit) continue;
        const types = this._typesOf.get(unit.cardonlyid);
        if (types) types.push(Number(type));
        else this._typesOf.set(unit.cardonlyid, [Number(type)]);
      }
  }

  private tellPower(FightScore: number): void {
    MyLogicData.Ability = { ...MyLogicData.Ability, FightScore };
    MyLogicData.role.sv('combatPower', FightScore);
    SysRef.sendCall('masterAbilityChange', { role: MyLogicData.role });
  }

  private tellScores(): void {
    const before = MyLogicData.maxCp;
    MyLogicData.maxCp = MyLogicData.getCP();
    SysRef.sendCall('formatCPFfresh', null);
    if (MyLogicData.maxCp !== before) SysRef.sendCall('funcConditionChange', null);
  }
}
