import type { Int64, pbFormation, pbFormationScores, pbFormationUnitDB, stFormationGodWeapon } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { single } from '#src/kelto/framework/single';
import type { yingxiongbuzhenUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import type { TeamType } from './CardFormatType';
import { CardFormatType } from './CardFormatType';
import { HiddenTeams } from './HiddenTeams';
import { HuntFigures } from './HuntFigures';

/** A hero in a line-up. */
export interface FmtUnit extends Pick<pbFormationUnitDB, 'cardonlyid' | 'belongtype' | 'postype'> {
  /** The player who lends it; 0 for an own one. */
  readonly fromonlyid?: Int64;
}

/** Heroes by their places, 0 to 5: the first three stand in front. */
export type Places = Readonly<Record<number, FmtUnit | undefined>>;

/** Signs of dao arts in their three slots; 0 is none. */
export type DaoArts = Readonly<stFormationGodWeapon>;
export const NO_ARTS: DaoArts = { pos1: 0, pos2: 0, pos3: 0 };

/** A line-up whose heroes keep their life, as its mode tells it. Scores are by type. */
interface FullLineUp {
  readonly belongtype: number;
  readonly infos: readonly pbFormationUnitDB[];
  readonly formationFightScore: readonly Int64[];
  readonly godweapons: DaoArts | null;
  readonly zhenfatype: number;
  readonly zhenfalev: number;
  readonly beautyplanid: number;
  readonly guardianspiritid: number;
}

export interface LineUpData {
  readonly type: number;
  readonly value: Places;
  /** Its battle array; 0 is none. */
  readonly zhenfatype: number;
}
type DataOf<T extends number> = number extends T
  ? LineUpData | readonly LineUpData[]
  : T extends TeamType
    ? readonly LineUpData[]
    : LineUpData;

export const unitsOf = (places: Places = {}): FmtUnit[] => Object.values(places).flatMap((unit) => unit ?? []);

/** The player's line-ups as the server has them, and what other features ask of them. Everything is kept by line-up type. */
export abstract class StoredLineUps extends ManagerBase<yingxiongbuzhenUI> {
  protected _data: Record<number, Places> = {};
  protected readonly _cp: Record<number, number> = {};
  /** Battle arrays; 0 is none. */
  protected readonly _zhenfa: Record<number, number> = {};
  /** Companion plans, counted from 0; -1 is none. */
  protected readonly _planObj: Record<number, number> = {};
  protected readonly _daoFaServer: Record<number, DaoArts> = {};
  /** Guild guardians; -1 is none. */
  protected readonly _guardianIdServer: Record<number, number> = {};
  /** The level of all battle arrays. */
  private _zhenfaLev = 0;
  private readonly _figures = new HuntFigures();
  /** The line-ups of each hero. */
  private readonly _typesOf = new Map<number, number[]>();

  protected override initManager(): void {
    this.hearLineUps();
  }

  /** How the server tells of them. */
  protected hearLineUps(): void {
    this.follow({
      '7.1': this.updateData,
      '2.60': this.updateAbi,
      '2.139': ({ thecode }) => this.isMain && SendMsgTools.msgByOper('2.139', thecode),
    });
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
    const found = unitsOf(this._data[type]).flatMap(({ cardonlyid, postype }) => {
      const card = this.getCard(cardonlyid);
      return card ? [[postype, card] as const] : [];
    });
    return Object.fromEntries(found);
  }

  /** A line-up, or all teams of its group; with `all` the places of every line-up. */
  getDataByType<T extends number>(type: T): DataOf<T>;
  getDataByType(type: number, all: true): Readonly<Record<number, Places>>;
  getDataByType(type: number, all = false): unknown {
    if (all) return this._data;
    const dataOf = (each: number): LineUpData => ({
      type: each,
      value: this._data[each] ?? {},
      zhenfatype: this.getZhenfa(each),
    });
    const types = this._isMulti(type);
    return types.length ? types.map(dataOf) : dataOf(type);
  }

  getCP(type: number): number {
    return this._cp[type] ?? 0;
  }

  /** Its dao arts, which stand where relics once did. */
  getRelic(type: number): DaoArts {
    return this._daoFaServer[type] ?? NO_ARTS;
  }

  getZhenfa(type: number): number {
    return this._zhenfa[type] ?? 0;
  }

  getBeauty(type: number): number {
    return this._planObj[type] ?? 0;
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
    for (const [i, team] of teams.entries()) {
      // Those of the map war have numbers far from their places.
      const type = team.infos[0]?.belongtype || i;
      hidden.stored[type] = team.ishide;
      this._data[type] = this.placesOf(team.infos, type);
      this._cp[type] = Number(team.fightscore);
      this._zhenfa[type] = team.zhenfatype;
      this._planObj[type] = team.beautyplan;
      this._daoFaServer[type] = { ...(team.godweapons ?? NO_ARTS) };
      this._guardianIdServer[type] = team.guardianspiritid;
    }
    this._indexHeroes();
    this.lineUpsStored();
    if (!this.isMain) return;
    this._figures.keep(this.getCardsOfType(CardFormatType.HUNT));
    this._tellPower(this.getCP(CardFormatType.HUNT));
    SysRef.sendCall('formatrefresh', null);
    this._tellScores();
    SysRef.sendCall('updateCardState', null);
  }

  /** "2.60" */
  protected updateAbi({ scores }: pbFormationScores): void {
    const before = this.getCP(CardFormatType.HUNT);
    for (const [type, score] of scores.entries()) this._cp[type] = Number(score);
    if (!this.isMain) return;
    const now = this.getCP(CardFormatType.HUNT);
    if (now !== before) this._tellPower(now);
    this._tellScores();
  }

  /** For modes whose line-ups come one by one. */
  protected updateDataOld(line: FullLineUp): void {
    const type = line.belongtype;
    this._zhenfaLev = line.zhenfalev;
    this._data[type] = this.placesOf(line.infos, type);
    for (const [each, score] of line.formationFightScore.entries()) this._cp[each] = Number(score);
    this._zhenfa[type] = line.zhenfatype;
    this._planObj[type] = line.beautyplanid;
    this._daoFaServer[type] = { ...(line.godweapons ?? NO_ARTS) };
    this._guardianIdServer[type] = line.guardianspiritid;
    this._indexHeroes();
    this.lineUpsStored();
    SysRef.sendCall('formatrefresh', null);
    SysRef.sendCall('formatCPFfresh', null);
  }

  /** The server has told of line-ups; nobody else knows yet. */
  protected lineUpsStored(): void {}

  /** Borrowed heroes have ids of their own here, as their owner's may be the player's, too. */
  protected placesOf(units: readonly pbFormationUnitDB[], type: number): Places {
    return Object.fromEntries(
      units.map((unit) => {
        const { fromonlyid, postype } = unit;
        const cardonlyid = Number(fromonlyid) ? CardTool.getHireOnlyID(unit.cardonlyid, fromonlyid) : unit.cardonlyid;
        return [postype, { cardonlyid, belongtype: type, postype, fromonlyid }];
      }),
    );
  }

  /** Modes have editors of their own, which keep the same line-ups: only one of all tells the others. */
  protected get isMain(): boolean {
    return SysRef.cardFormatManager === (this as unknown);
  }

  private _indexHeroes(): void {
    this._typesOf.clear();
    for (const { belongtype, cardonlyid } of Object.values(this._data).flatMap(unitsOf)) {
      const types = this._typesOf.get(cardonlyid);
      if (types) types.push(belongtype);
      else this._typesOf.set(cardonlyid, [belongtype]);
    }
  }

  private _tellPower(FightScore: number): void {
    MyLogicData.Ability = { ...MyLogicData.Ability, FightScore };
    MyLogicData.role.sv('combatPower', FightScore);
    SysRef.sendCall('masterAbilityChange', { role: MyLogicData.role });
  }

  private _tellScores(): void {
    const before = MyLogicData.maxCp;
    MyLogicData.maxCp = MyLogicData.getCP();
    SysRef.sendCall('formatCPFfresh', null);
    if (MyLogicData.maxCp !== before) SysRef.sendCall('funcConditionChange', null);
  }
}
