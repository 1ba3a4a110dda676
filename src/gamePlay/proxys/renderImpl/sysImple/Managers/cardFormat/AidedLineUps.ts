import type { Int64 } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { single } from '#src/kelto/framework/single';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import { ZhuJueDaofaTpl } from '../zhujue/ZhuJueDaofaTpl';
import { CardFormatType } from './CardFormatType';
import { CarriedRelics } from './CarriedRelics';
import { EditedLineUps, NO_GUARDIAN } from './EditedLineUps';
import { neighbours } from './neighbours';
import type { DaoArts } from './StoredLineUps';
import { NO_ARTS } from './StoredLineUps';

const ARTS = 33;
const GUARDIANS = 205;
const GUARDIAN_CLOSED = 1469; // 激活宗门守护灵后开放
const slots = ['pos1', 'pos2', 'pos3'] as const;
/** Line-ups that share guardians though each is saved alone. */
const ABYSS: readonly number[] = [CardFormatType.CARD_FT_ABYSS_1, CardFormatType.CARD_FT_ABYSS_2];

/** The two teams of the divine pillar see what the other one carries. */
const PILLARS: readonly number[] = [CardFormatType.GODCAST_LEFT, CardFormatType.GODCAST_RIGHT];

/** Why an art can't be chosen: another team wears it, or the mode forbids it. */
interface CardDaofaStatus {
  readonly id: number;
  readonly teamId: number;
  readonly state: 3 | 4;
  readonly reson: string;
}

export interface ArtSlot {
  readonly tpl: ZhuJueDaofaTpl | null;
  readonly isLock: boolean;
}

/** What goes into battle with the heroes: three of the main character's arts and a guild guardian. */
export abstract class AidedLineUps extends EditedLineUps {
  protected _daofaArr: readonly ArtSlot[] = [];
  /** Arts that the mode forbids. */
  protected readonly arrUnDaofa: readonly { readonly id: number; readonly reson: string }[] = [];

  // --- Arts
  protected get _arts(): DaoArts {
    return this._daoFaClient[this._type] ?? NO_ARTS;
  }

  protected artsOf(type: number): ZhuJueDaofaTpl[] {
    return slots.flatMap((slot) => artOf(this._daoFaClient[type]?.[slot] ?? 0) ?? []);
  }

  /** Reads the three slots of the edited line-up anew. */
  refreshRelic(): void {
    const loadout = neighbours.zhujueBuzhen;
    this._daofaArr = slots.map((slot) => {
      const lock = loadout?._lockCondition[slot];
      if (!lock) loadout?.resetLockCondition();
      if (this.isJinDaofa(this._arts[slot])) this._setArt(slot, 0);
      return { tpl: artOf(this._arts[slot]), isLock: lock?.isLock ?? false };
    });
    const { listDaofa, zhujue } = this._ui;
    listDaofa.array = this._daofaArr;
    zhujue.visible = listDaofa.visible = !!loadout && SysRef.funcopenManager.sysAvailable(ARTS);
  }

  /** Those that may still come into the edited line-up. */
  getBagFreeDaoFa(): ZhuJueDaofaTpl[] {
    const taken = this.getSaveDaoFa();
    return Object.values(neighbours.zhujue?._daofaInfo ?? {})
      .filter(({ act, tpl }) => act && !this.getIsAdd(tpl.sign) && !taken.some(({ id }) => id === tpl.sign))
      .map(({ tpl }) => tpl);
  }

  /** Fills the free slots with the best arts. */
  autoDaoFaFormat(): void {
    const free = this.sortCanWearDaoFa(this.getBagFreeDaoFa());
    for (const [i, { isLock, tpl }] of this._daofaArr.entries()) {
      const next = !isLock && !tpl && free.shift();
      if (next) this._setArt(slots[i], next.sign);
    }
    this.refreshRelic();
  }

  /** Puts an art into a slot, counted from 0; none empties it. */
  freshSaveDaoFa(info: { readonly id?: number } | null, i: number): void {
    this._setArt(slots[i], info?.id ?? 0);
    if (this.isOpen) this.refreshRelic();
  }

  /** Takes an art off. */
  set delDaofa(sign: number) {
    for (const slot of slots) if (this._arts[slot] === sign) this._setArt(slot, 0);
    if (this.isOpen) this.refreshRelic();
  }

  /** Another team of the group loses an art that this one wants. */
  takeDaofa(sign: number): void {
    for (const type of this._isMulti(this._type)) {
      const arts = this._daoFaClient[type];
      const slot = type !== this._type && slots.find((each) => arts?.[each] === sign);
      if (slot) this._daoFaClient[type] = { ...arts, [slot]: 0 };
    }
  }

  getIsAdd(sign: number): boolean {
    return slots.some((slot) => this._arts[slot] === sign);
  }

  isJinDaofa(sign: number): boolean {
    return this.arrUnDaofa.some(({ id }) => id === sign);
  }

  /** Who wears which art, in all teams of a group. */
  getMultiMap(type: number): CardDaofaStatus[] {
    const types = this._isMulti(type);
    return (types.length ? types : [type]).flatMap((each, i) =>
      slots.flatMap((slot) => {
        const id = this._daoFaClient[each]?.[slot];
        return id ? [{ id, teamId: i + 1, state: 4 as const, reson: '' }] : [];
      }),
    );
  }

  getSaveDaoFa(): CardDaofaStatus[] {
    const banned = this.arrUnDaofa.map((art) => ({ ...art, teamId: -1, state: 3 as const }));
    return [...(this.isGroup ? this.getMultiMap(this._type) : []), ...banned];
  }

  /** The arts as line-ups that keep their life are saved: at places before the first. */
  getDaoFaBackParmByType(type: number): { playeronlyid: Int64; cardonlyid: number; cardpos: number }[] {
    return slots.flatMap((slot, i) => {
      const cardonlyid = this._daoFaClient[type]?.[slot];
      return cardonlyid ? [{ playeronlyid: MyLogicData.roleOnlyId, cardonlyid, cardpos: i - slots.length }] : [];
    });
  }

  openDaofa(): void {
    reach(neighbours.zhujueBuzhen)?.openWithInfo(this, this._arts);
  }

  /** Best first. */
  protected sortCanWearDaoFa(arts: readonly ZhuJueDaofaTpl[]): ZhuJueDaofaTpl[] {
    return arts.toSorted((a, b) => b.quality - a.quality || a.sign - b.sign);
  }

  /** An art could still come along. */
  protected get hasFreeArtSlot(): boolean {
    return this._daofaArr.some(({ isLock, tpl }) => !isLock && !tpl) && this.getBagFreeDaoFa().length > 0;
  }

  // --- Relics
  /** The relic of each line-up. */
  get Relic1(): Readonly<Record<number, number>> {
    return single(CarriedRelics).of;
  }
  /** That of the main line-up, the strongest if none was chosen; 0 is none. */
  get StageRelic(): number {
    return this.Relic1[CardFormatType.HUNT] || neighbours.relicManager?.strongest || 0;
  }

  /** Only teams of a group choose relics; without a type for the edited one. */
  openRelicPanel(type = -1): void {
    if (!this.isGroup) return;
    const fmtType = type < 0 ? this._type : type;
    reach(neighbours.relicOperPanel)?.open({
      man: this,
      fmtType,
      index: this.Relic1[fmtType] ?? 0,
      saveRelic: this.Relic1,
      types: this._isMulti(this._type),
      isSpe: type < 0 && PILLARS.includes(fmtType),
    });
  }

  /** Gives a relic to a line-up; the team that had it, counted from 1, loses it. */
  takeRelic(type: number, relic: number, team = 0): void {
    const relics = single(CarriedRelics).of;
    const owner = this._isMulti(type)[team - 1];
    if (owner !== undefined) relics[owner] = 0;
    relics[type] = relic;
  }

  // --- Guardians
  /** -1 is none. */
  get guardianId(): number {
    return this._guardianIdClient[this._type] ?? NO_GUARDIAN;
  }
  /** Other teams of the group lose it. */
  set guardianId(id: number) {
    if (id !== NO_GUARDIAN) this.setMultiGuardianClient(id);
    this._guardianIdClient[this._type] = id;
    if (this.isOpen) this.refreshGuardian();
  }

  refreshGuardian(): void {
    const { boxGuardian, boxGuardianAdd, imgGuardian } = this._ui;
    const { selectGuardianTip: picker } = neighbours;
    const isOpen = !!picker && SysRef.funcopenManager.sysAvailable(GUARDIANS);
    const guardian = neighbours.clanGuardian?.getGuardianSpiritDataById(this.guardianId) ?? null;
    boxGuardian.visible = isOpen && guardian !== null;
    boxGuardianAdd.visible = isOpen && guardian === null;
    if (!guardian || !picker) return;
    boxGuardian.dataSource = picker.getGuardianShowData(guardian);
    // While it sleeps, it stays at home.
    imgGuardian.gray = !picker.isActGuardianByInfo(guardian);
  }

  /** Moves a guardian to this line-up from the one that has it. */
  setMultiGuardianClient(guardianId: number, type = this._type): void {
    const owner = this.getMultiByGuardian(type).find((each) => this._guardianIdClient[each] === guardianId);
    if (owner === undefined) return;
    this._guardianIdClient[owner] = NO_GUARDIAN;
    this._guardianIdClient[type] = guardianId;
    if (owner !== type && ABYSS.includes(owner)) this.arrNeedSaveForamtID.add(owner);
    if (this.isOpen) this.refreshGuardian();
  }

  getMultiGuardian(type = this._type) {
    const types = this.getMultiByGuardian(type);
    return (types.length ? types : [type]).map((each, i) => ({
      guardianId: this._guardianIdClient[each] ?? NO_GUARDIAN,
      teamId: i + 1,
      isSelfType: each === type,
      getJinGuardianIds: this.getJinGuardianIds(),
    }));
  }

  /** Line-ups that share guardians with this one. */
  getMultiByGuardian(type: number): readonly number[] {
    return ABYSS.includes(type) ? ABYSS : this._isMulti(type);
  }

  /** Guardians that the mode forbids. */
  getJinGuardianIds(): readonly number[] {
    return [];
  }

  protected openGuardians(): void {
    const picker = neighbours.selectGuardianTip;
    if (picker?.isActGuardian()) picker.open({ man: this, fmtType: this._type });
    else SendMsgTools.msgByID(GUARDIAN_CLOSED);
  }

  private _setArt(slot: keyof DaoArts, sign: number): void {
    this._daoFaClient[this._type] = { ...this._arts, [slot]: sign };
  }
}

const artOf = (sign: number): ZhuJueDaofaTpl | null =>
  sign ? TplTable.getTbl(ZhuJueDaofaTpl).getFirstTplInfo({ sign }) : null;
