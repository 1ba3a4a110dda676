import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { pbSetFomationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbSetFomationRet';
import { pbSetSpecialFormationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbSetSpecialFormationRet';
import { single } from '#src/kelto/framework/single';
import { CardTool } from '../card/cardBase/CardTool';
import { CardFormatType } from './CardFormatType';
import { FormationTpl } from './FormationTpl';
import { HiddenTeams } from './HiddenTeams';
import { OpenEditor } from './OpenEditor';
import type { DaoArts, FmtUnit, LineUpData, Places } from './StoredLineUps';
import { NO_ARTS, StoredLineUps, unitsOf } from './StoredLineUps';

const SINGLE = '7.3';
const GROUP = '7.21';
const { pbSetFomationRet_SUCC: SAVED, pbSetFomationRet_CardNum: NO_HERO } = pbSetFomationRet;
const { pbSetSpecialFormationRet_SAME: SAME } = pbSetSpecialFormationRet;
const EMPTY_TEAM = 19;
const TEAM_IS_EMPTY = 1225; // 第&0&队没有英雄，无法保存
/** No guild guardian. */
export const NO_GUARDIAN = -1;
const places = [0, 1, 2, 3, 4, 5];

/** A team as a group's save carries it. */
interface Team {
  readonly type: number;
  readonly places: Places;
  readonly ishide: boolean;
  readonly zhenfatype: number;
  readonly beautyplanId: number;
  readonly godweapons: DaoArts;
  readonly guardianspiritid: number;
}

/** Line-ups as the player is changing them, and how they are saved. All copies fall back to what is stored when that changes. */
export abstract class EditedLineUps extends StoredLineUps {
  /** The line-up that is being edited; of a group, the team shown. */
  protected _type = 0;
  protected _saveMulti: Record<number, Places> = {};
  protected _saveZhenfa: Record<number, number> = {};
  protected _saveBeauty: Record<number, number> = {};
  protected _daoFaClient: Record<number, DaoArts> = {};
  protected _guardianIdClient: Record<number, number> = {};
  /** Line-ups that lost something to another one: they are saved before it. */
  protected readonly arrNeedSaveForamtID = new Set<number>();
  /** What waits for an answer: it belongs to the editor that asked. */
  private _asked: string | null = null;
  /** Line-ups that were empty and began with others' heroes and array: who changes nothing of that has edited nothing. */
  private _proposed: Record<number, Pick<LineUpData, 'value' | 'zhenfatype'>> = {};
  /** The line-ups that the copies were made of, by type. */
  private _copied: ReadonlyMap<number, string> = new Map();
  private _sentTeams: readonly Team[] = [];

  protected override initManager(): void {
    super.initManager();
    SendMsgTools.addOperMsgHandler(SINGLE, (cmd, code, { nParam1 }) => {
      if (this._answers(`${SINGLE} ${nParam1}`)) this.handleFormat(cmd, code);
    });
    SendMsgTools.addOperMsgHandler(GROUP, (cmd, code) => {
      if (this._answers(GROUP)) this.handleFormatMul(cmd, code);
    });
  }

  get type_(): number {
    return this._type;
  }

  /** What the player chose for the edited line-up. */
  get zhenFa(): number {
    return this._saveZhenfa[this._type] ?? 0;
  }
  get beautys(): number {
    return this._saveBeauty[this._type] ?? 0;
  }

  protected get _saveData(): Places {
    return this._saveMulti[this._type] ?? {};
  }
  protected set _saveData(value: Places) {
    this._saveMulti[this._type] = value;
  }

  /** Whether the line-up is a team of a group. */
  protected get isGroup(): boolean {
    return CardFormatType.getMulti(this._type) !== null;
  }

  /** Powers change at any time, and other line-ups when those are saved: what is being edited stays. */
  protected override lineUpsStored(): void {
    const copied = new Map(Object.keys(this._data).map((type) => [Number(type), this._describe(Number(type))]));
    const changed = [...copied.keys()].filter((type) => copied.get(type) !== this._copied.get(type));
    this._copied = copied;
    if (!changed.length) return;
    if (!this.isOpen || changed.some((type) => this._edited.includes(type))) this.forgetEdits();
    else for (const type of changed) this._copy(type);
  }

  /** The line-up on the screen, with all of its group. */
  private get _edited(): readonly number[] {
    const types = this._isMulti(this._type);
    return types.length ? types : [this._type];
  }

  private _describe(type: number): string {
    const aids = [this._zhenfa, this._planObj, this._daoFaServer, this._guardianIdServer].map((kept) => kept[type]);
    return JSON.stringify([this._data[type], ...aids, this.isHide(type)]);
  }

  private _copy(type: number): void {
    delete this._proposed[type];
    this._saveMulti[type] = this._data[type];
    this._saveZhenfa[type] = this._zhenfa[type];
    this._saveBeauty[type] = this._planObj[type];
    this._daoFaClient[type] = this._daoFaServer[type];
    this._guardianIdClient[type] = this._guardianIdServer[type];
    single(HiddenTeams).edited[type] = this.isHide(type);
  }

  protected forgetEdits(): void {
    this._proposed = {};
    this._saveMulti = { ...this._data };
    this._saveZhenfa = { ...this._zhenfa };
    this._saveBeauty = { ...this._planObj };
    this._daoFaClient = { ...this._daoFaServer };
    this._guardianIdClient = { ...this._guardianIdServer };
    this.arrNeedSaveForamtID.clear();
    const hidden = single(HiddenTeams);
    // A closed editor leaves them to the one that is open.
    if (this.isOpen || !single(OpenEditor).manager) Object.assign(hidden.edited, hidden.stored);
  }

  /** Fills the edited line-up, though the player has chosen nothing yet. */
  protected beginWith(value: Places, zhenfatype: number): void {
    this._saveData = value;
    this._saveZhenfa[this._type] = zhenfatype;
    this._proposed[this._type] = { value, zhenfatype };
  }

  /** Saves what is being edited. */
  reqSave(): void {
    if (this.isGroup) this.reqMultiSave();
    else this.reqSingleSave();
  }

  protected reqSingleSave(): void {
    const type = this._type;
    const units = this._standing(this._saveData);
    if (!units.length && !FormationTpl.getEmptyById(type)) {
      this._tellNoHero();
      return;
    }
    // Guests that have gone home are taken out of what is stored.
    const isWhole = units.length === unitsOf(this._saveData).length;
    if (isWhole && !this._isChanged(type)) {
      this.handleFormat(SINGLE, SAVED);
      return;
    }
    for (const other of this.arrNeedSaveForamtID) this.saveDaoFaOnly(other);
    this.arrNeedSaveForamtID.clear();
    this._asked = `${SINGLE} ${type}`;
    this._send(type, units, this.zhenFa, this.beautys);
  }

  /** The heroes stay as they are stored. */
  protected saveDaoFaOnly(type: number): void {
    this._send(type, unitsOf(this._data[type]), this.getZhenfa(type), this.getBeauty(type));
  }

  protected reqMultiSave(): void {
    this._sendTeams(
      this._isMulti(this._type).map((type) => ({
        type,
        places: this._saveMulti[type] ?? {},
        ishide: single(HiddenTeams).edited[type] ?? false,
        zhenfatype: this._saveZhenfa[type] ?? 0,
        beautyplanId: this._saveBeauty[type] ?? 0,
        godweapons: this._daoFaClient[type] ?? NO_ARTS,
        guardianspiritid: this._guardianIdClient[type] ?? NO_GUARDIAN,
      })),
    );
  }

  protected handleFormat(_cmd: string, code: number): void {
    if (code !== SAVED) return;
    // The answer itself has no text: some line-ups are saved without the player's doing.
    SendMsgTools.msgByOper(GROUP, SAVED);
    this.saved();
  }

  protected handleFormatMul(_cmd: string, code: number): void {
    if (code === SAVED || code === SAME) this.saved();
    if (code !== EMPTY_TEAM) return;
    const empty = this._sentTeams.findIndex((team) => !this._standing(team.places).length);
    SendMsgTools.messageLocalText(TEAM_IS_EMPTY, [empty + 1]);
  }

  /** The server has what was edited. */
  protected abstract saved(): void;

  private _answers(asked: string): boolean {
    if (this._asked !== asked) return false;
    this._asked = null;
    return true;
  }

  private _standing(line: Places): FmtUnit[] {
    return unitsOf(line).filter(({ cardonlyid }) => this.getCard(cardonlyid));
  }

  private _tellNoHero(): void {
    SendMsgTools.msgByOper(SINGLE, NO_HERO);
  }

  /** The player has changed something of the edited line-up, or of its group, that isn't stored. */
  protected get isEdited(): boolean {
    return this._edited.some((type) => this._isChanged(type, this._proposed[type]));
  }

  /** The same, of arts and guardians alone. */
  protected get aidsChanged(): boolean {
    return this._edited.some((type) => this._hasOtherAids(type));
  }

  /** Whether it differs from what is stored, or its heroes and array from others. */
  private _isChanged(
    type: number,
    { value: before, zhenfatype } = { value: this._data[type] ?? {}, zhenfatype: this.getZhenfa(type) },
  ): boolean {
    const now = this._saveMulti[type] ?? {};
    const hidden = single(HiddenTeams).edited[type] ?? false;
    return (
      hidden !== this.isHide(type) ||
      places.some((pos) => before[pos]?.cardonlyid !== now[pos]?.cardonlyid) ||
      (this._saveZhenfa[type] ?? 0) !== zhenfatype ||
      (this._saveBeauty[type] ?? 0) !== this.getBeauty(type) ||
      this._hasOtherAids(type)
    );
  }

  /** Its arts or its guardian differ from what is stored. */
  private _hasOtherAids(type: number): boolean {
    const arts = this._daoFaClient[type] ?? NO_ARTS;
    const stored = this.getRelic(type);
    return (
      arts.pos1 !== stored.pos1 ||
      arts.pos2 !== stored.pos2 ||
      arts.pos3 !== stored.pos3 ||
      (this._guardianIdClient[type] ?? NO_GUARDIAN) !== (this._guardianIdServer[type] ?? NO_GUARDIAN)
    );
  }

  private _send(ftype: number, units: readonly FmtUnit[], zhenfatype: number, beautyplanid: number): void {
    this.sendRpcNotice('7.2', {
      ftype,
      cardids: units.map(toServer),
      zhenfatype,
      beautyplanid,
      godweaponindex: this._daoFaClient[ftype] ?? NO_ARTS,
      guardianspiritid: this._guardianIdClient[ftype] ?? NO_GUARDIAN,
    });
  }

  private _sendTeams(teams: readonly Team[]): void {
    const group = CardFormatType.getMulti(teams[0].type)!;
    if (teams.some((team) => !this._standing(team.places).length && !FormationTpl.getEmptyById(team.type))) {
      this._tellNoHero();
      return;
    }
    this._sentTeams = teams;
    this._asked = GROUP;
    this.sendRpcNotice('7.20', {
      specialtype: group.id,
      teams: teams.map(({ type, places: line, ...rest }) => ({
        ...rest,
        cardids: places.map((postype) => {
          const unit = line[postype];
          const stands = unit && this.getCard(unit.cardonlyid);
          return { ...(stands ? toServer(unit) : { cardonlyid: 0 }), belongtype: type, postype };
        }),
      })),
    });
  }
}

const toServer = ({ cardonlyid, ...unit }: FmtUnit) => ({ ...unit, cardonlyid: CardTool.getSrcOnlyID(cardonlyid) });
