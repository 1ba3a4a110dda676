import { timer } from '#engine';
import type { AttrNameTpl, AttrPair } from '#game';
import { AttrType, CardTool, ManagerBase, RDBinder, RDType, SysRef, tellClosed } from '#game';
import type { pbPetTalent } from '#netData';
import { neighbours } from './neighbours';
import type { OwnPet } from './Pets';
import { Pets } from './Pets';
import type { PetTpl } from './PetTpl';
import type { PetUpStarTpl } from './PetUpStarTpl';
import { canPay } from './petRules';

/** Of the city's way to pets and homeland. */
const ENTRY = 408;

/** The player's pets, and what they take over of their heroes. */
export class PetManager extends ManagerBase {
  static override readonly FUN_ID = 123;
  private readonly _pets = new Pets((type, sign) => this.getOtherRateAttrByType(type, sign));
  private _talents: readonly pbPetTalent[] = [];

  protected override initManager(): void {
    this.follow({
      '13.66': ({ infos, talentinfo }) => this._sync(infos, talentinfo),
      '2.47': this.checkTips,
      itemCmdUpdateBagItem: () => timer.callLater(this, this.checkTips),
    });
  }

  override openMe(): boolean {
    tellClosed();
    return false;
  }

  // --- What others ask
  /** Those that the player has, by sign, as the server tells of them. */
  get actPets(): Readonly<Record<number, OwnPet>> {
    return this._pets.owned;
  }
  /** The same as they are shown. */
  get pets(): readonly PetTpl[] {
    return this._pets.views;
  }
  /** The player's constellations, with their levels. */
  get pettalentinfo(): readonly pbPetTalent[] {
    return this._talents;
  }
  /** The rows of every pet, by sign and star. */
  get petsDicBySing(): Readonly<Record<number, Readonly<Record<number, PetTpl>>>> {
    return this._pets.bySign;
  }
  getPetTpl(sign: number): Readonly<Record<number, PetTpl>> {
    return this._pets.bySign[sign] ?? {};
  }
  getPetById(id: number): PetTpl | null {
    return this._pets.byId(id);
  }
  getUpStarTpl(id: number): PetUpStarTpl | null {
    return this._pets.upStarOf(id);
  }
  getAttrTpl(type: number): AttrNameTpl | null {
    return this._pets.attrOf(type);
  }
  /** 0 when the player lacks it. */
  getCurStar(sign: number): number {
    return this.actPets[sign]?.nstar ?? 0;
  }
  /** Whether a pet is with nobody. */
  getCanEquipPet(): boolean {
    return Object.values(this.actPets).some(({ cardonlyid }) => !cardonlyid);
  }
  getPetByCard(onlyId: number): PetTpl | null {
    return this._pets.wornBy(onlyId);
  }

  // --- What it has besides what it takes over
  getOtherAttrByType(type: number, sign: number): number {
    const { petStarMapManager: map } = neighbours;
    const ofMap = map ? map.getAttrByPetSignAttType(type, sign) + map.getAttrPetConsstell(type, sign, true) : 0;
    return ofMap + sumOf(neighbours.weaponStoreMan?.getPetAttrByShenbing(), type);
  }
  /** Its own part of a percentage, in ten-thousandths. */
  getAttrPercent(percentType: number, sign: number): number {
    const { petStarMapManager: map } = neighbours;
    const refined = map && AttrType.isPrecent(percentType) ? map.getAttrPetConsstell(percentType, sign) : 0;
    return this.getOtherAttrByType(percentType, sign) + refined;
  }
  /** Added to the share that it takes over, in ten-thousandths. */
  getOtherRateAttrByType(type: number, sign: number): number {
    return SysRef.petRelation.rateOf(type, sign);
  }
  /** Added to the part of its strength that counts, in ten-thousandths. */
  getAddCp(sign: number): number {
    return SysRef.petRelation.powerOf(sign) + (neighbours.petStarMapManager?.getAddCpCons(sign) ?? 0);
  }

  /** Something adds more to pets than before: heroes who have one with them are stronger. */
  strengthChanged(): void {
    for (const { cardonlyid } of Object.values(this.actPets)) if (cardonlyid) this._count(cardonlyid);
  }

  // --- Whether there is something to do
  checkTips(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const waits = isOpen && this._pets.signs.some((sign) => this._canGrow(sign));
    RDBinder.sendTip(this, RDType.PETBTN_TIP, waits);
    RDBinder.sendTip(this, ENTRY, waits || (isOpen && (neighbours.petConstellationManager?.checkTip() ?? false)));
  }

  private _canGrow(sign: number): boolean {
    const pet = this._pets.viewOf(sign)!;
    if (!pet.unlock) return Object.values(this.getPetTpl(sign)).every(({ actItem }) => canPay(actItem));
    const next = this.getUpStarTpl(pet.id);
    return (!!next && canPay(next.upStarCost)) || (neighbours.petStarMapManager?.checkTip(sign) ?? false);
  }

  /** Only these items matter: what pets cost that are missing, and the next stars of the others. */
  private _watch(): void {
    const watched = this.notice_items;
    watched.clear();
    for (const sign of this._pets.signs) {
      const pet = this._pets.viewOf(sign)!;
      const costs = pet.unlock
        ? (this.getUpStarTpl(pet.id)?.upStarCost ?? [])
        : Object.values(this.getPetTpl(sign)).flatMap(({ actItem }) => actItem);
      for (const { dwBaseId } of costs) watched.add(dwBaseId);
    }
  }

  private _sync(infos: readonly OwnPet[], talents: readonly pbPetTalent[]): void {
    const wearers = new Set(Object.values(this.actPets).map(({ cardonlyid }) => cardonlyid));
    if (talents.length) this._talents = talents;
    this._pets.sync(infos);
    this._watch();
    for (const { cardonlyid } of Object.values(this.actPets)) wearers.add(cardonlyid);
    for (const id of wearers) if (id) this._count(id);
    timer.callLater(this, this.checkTips);
    this.sendNotice('petRefresh', null);
    SysRef.cardMain.renderEquipPet();
    this.sendNotice('updateCardState', null);
  }

  private _count(onlyId: number): void {
    CardTool.sendAttrChange(this, onlyId);
  }
}

const sumOf = (attrs: readonly AttrPair[] = [], type: number): number =>
  attrs.reduce((sum, attr) => sum + (attr.type === type ? attr.value : 0), 0);
