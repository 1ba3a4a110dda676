/*
 * Keeps the player's pets in step with the server, runs the pets' page and answers what other
 * systems ask about pets. Message 13.66 enters at _sync, which updates the Pets store, has the
 * heroes concerned counted again and sends petRefresh to other panels. The page hangs on
 * _selected: _renderList orders the pets, _select changes the choice and _render draws it. Hints
 * that something can be done are worked out in checkTips, which follows syncs, renders and changes
 * of bag or money.
 */
import { timer } from '#engine';
import type { AttrPair, PetAttrTpl } from '#game';
import {
  AttrType,
  afterTables,
  CardTool,
  IntroPanel,
  ManagerBase,
  ModelBox,
  MyLogicData,
  RDBinder,
  RDType,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import type { pbPetTalent } from '#netData';
import { zhanling7UI } from '#views';
import { neighbours } from './neighbours';
import { PetAttrTips } from './PetAttrTips';
import { PetChangePanel } from './PetChangePanel';
import type { OwnPet } from './Pets';
import { Pets } from './Pets';
import type { PetTpl } from './PetTpl';
import { PetUpStarManager } from './PetUpStarManager';
import { PetUpStarSucPanel } from './PetUpStarSucPanel';
import type { PetUpStarTpl } from './PetUpStarTpl';
import { petAttrValues } from './petAttrs';
import { petSkills } from './petSkills';

/** Of the city's way to pets and homeland. */
const ENTRY = 408;
/**
 * Must equal DOT in PetRelationManager, which sets the hint that initPanel binds to the bonds'
 * button.
 */
const BONDS = 416;
const RULES = 1222; // 1. 灵宠可以由一位英雄佩戴，提供属性和技能。 2. 收集碎片可以激活灵宠，也可…
const texts = {
  raise: 191, // 升星
  activate: 192, // 激活
  top: 210, // 已满星
  inactive: 198, // 请先激活这只灵宠
  talents: Texts.COMING_SOON,
  choose: 1925, // 选择英雄
  map: 1525, // 请先激活这只灵宠
} as const;
const BORED = 'bored';

/** The player's pets, and what they take over of their heroes. */
export class PetManager extends ManagerBase<zhanling7UI> {
  static override readonly FUN_ID = 123;
  /**
   * The store gets the bonds' additions through a callback, so SysRef.petRelation is looked up
   * when a rate is asked for and not while this manager is being built.
   */
  private readonly _pets = new Pets((type, sign) => this.getOtherRateAttrByType(type, sign));
  private _talents: readonly pbPetTalent[] = [];
  /** The sign of the pet that the page shows. */
  private _selected = 0;

  constructor() {
    super(zhanling7UI);
  }

  protected override initManager(): void {
    this.follow({
      '13.66': ({ infos, talentinfo }) => this._sync(infos, talentinfo),
      '2.47': this.checkTips,
      // Put off instead of run inside the notice, as the check may go through all the pets and
      // their costs.
      itemCmdUpdateBagItem: () => timer.callLater(this, this.checkTips),
      // Star maps cost money, too.
      updateBagWealth: () => timer.callLater(this, this.checkTips),
    });
    // Which functions are open decides whether the star map's button shows, so the page is drawn
    // again.
    this.followOpen({ funcConditionChange: this._render });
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
  getAttrTpl(type: number): PetAttrTpl | null {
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

  /** The one that the page shows. */
  get selectedPet(): PetTpl | null {
    return this._pets.viewOf(this._selected);
  }
  /** As heroes name the pet that is with them; -1 is none. */
  get selectedPetId(): number {
    // An empty choice turns from 0 into -1. PetChangeTips compares this with the petId of heroes,
    // and 0 would match one whose petId is 0.
    return this._selected || -1;
  }

  // --- What it has besides what it takes over
  getOtherAttrByType(type: number, sign: number): number {
    // Adds up three sources: the star map, its constellations and the weapon store. A neighbour
    // that isn't there counts as 0.
    const { petStarMapManager: map } = neighbours;
    const ofMap = map ? map.getAttrByPetSignAttType(type, sign) + map.getAttrPetConsstell(type, sign, true) : 0;
    return ofMap + sumOf(neighbours.weaponStoreMan?.getPetAttrByShenbing(), type);
  }
  /** Its own part of a percentage, in ten-thousandths. */
  getAttrPercent(percentType: number, sign: number): number {
    const { petStarMapManager: map } = neighbours;
    // For percentages the constellations are asked a second time, without the flag that
    // getOtherAttrByType passes, and that part comes on top. Other types get nothing here.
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
    // Pets with nobody have cardonlyid 0 and are skipped. PetRelationManager calls this after its
    // bonds have changed.
    for (const { cardonlyid } of Object.values(this.actPets)) if (cardonlyid) this._count(cardonlyid);
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    // The keys are names of the view's own parts, and satisfies makes the compiler reject one that
    // the view lacks. Object.entries loses those names, hence the cast in the loop.
    const leads = {
      btnUpStar: () => this.clickUpStar(),
      boxSetCard: () => this._chooseHero(),
      btnStarMap: () => this._openMap(),
      btnChange: () => PetChangePanel.getMe().openMe(),
      btnRelation: () => SysRef.petRelation.openMe(),
      btnTalent: () => SendMsgTools.messageLocalText(texts.talents),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      imgAttr: () => this._showAttrs(),
    } satisfies { [K in keyof zhanling7UI]?: () => unknown };
    for (const [name, lead] of Object.entries(leads)) _ui[name as keyof typeof leads].on('click', this, lead);
    _ui.boxPetModel.parent!.on('click', this, this._play);
    _ui.listPet.on('select', this, this._select);
    RDBinder.bindRD(_ui.imgTipRel, BONDS);
    RDBinder.bindRD(_ui.imgStarMapTip, RDType.PETSTARMAP_TIP);
  }

  protected override afterOpen(): void {
    this._renderList();
    this.onceClosed(() => this._watch());
  }

  clickUpStar(): void {
    if (this.selectedPet) PetUpStarManager.getMe().open(this.selectedPet);
  }

  /** Those of the player first. */
  private _renderList(): void {
    const { listPet } = this._ui;
    const all = this._pets.signs.map((sign) => this._pets.viewOf(sign)!);
    // The player's pets go by rising id; the others keep the order of the store's signs.
    const own = all.filter(({ unlock }) => unlock).sort((a, b) => a.id - b.id);
    const pets = [...own, ...all.filter(({ unlock }) => !unlock)];
    listPet.array = pets;
    // A selected pet keeps its place after reordering. At first _selected is 0 and findIndex gives
    // -1, so the first entry is taken; _select is what then writes its sign to _selected.
    listPet.selectedIndex = Math.max(
      0,
      pets.findIndex(({ sign }) => sign === this._selected),
    );
    // Needed even if the choice is the same: _select stops at an unchanged sign, though the pet's
    // star or hero may be new.
    this._render();
  }

  private _select(index: number): void {
    const pet = this._ui.listPet.array[index];
    if (!pet || pet.sign === this._selected) return;
    this._selected = pet.sign;
    this._render();
  }

  private _render(): void {
    const { _ui, selectedPet: pet } = this;
    if (!pet) return;
    const hero = CardTool.getCard(pet.cardOnlyid);
    _ui.boxCard.visible = !!hero;
    _ui.labWear.visible = !hero;
    if (hero) _ui.boxCard.dataSource = hero;
    _ui.btnStarMap.visible = neighbours.petConstellationManager?.isOpenFun(false) ?? false;
    // A missing pet can be activated. One that the player has can rise while there is a row for
    // its next star, and without such a row it is at the top.
    const label = !pet.unlock ? texts.activate : this.getUpStarTpl(pet.id) ? texts.raise : texts.top;
    _ui.btnUpStar.label = StrTools.getLocalText(label);
    _ui.boxPetModel.getComponent(ModelBox).show(pet.uiModel);
    _ui.labPetName.text = pet.name;
    _ui.listPetStar.visible = pet.unlock;
    _ui.listPetStar.Star = pet.star;
    _ui.labPetState.visible = !pet.unlock;
    _ui.listSkill.array = petSkills(pet);
    // The hints on the buttons belong to the selected pet, so they are worked out again with each
    // choice.
    this.checkTips();
  }

  private _chooseHero(): void {
    // Type 0 is Mode.HERO in PetChangeTips: it lists heroes for the selected pet.
    if (this.selectedPet?.unlock) SysRef.petChangeTips.open({ type: 0, title: StrTools.getLocalText(texts.choose) });
    else SendMsgTools.messageLocalText(texts.inactive);
  }

  private _openMap(): void {
    // The star map gets the server's record and not the shown row; a pet that the player lacks has
    // no such record.
    const actPet = this.actPets[this._selected];
    if (actPet) reach(neighbours.petStarMapManager)?.showPanel({ petSign: this._selected, actPet });
    else SendMsgTools.message(StrTools.toStr(texts.map));
  }

  private _showAttrs(): void {
    const { selectedPet: pet } = this;
    if (pet) PetAttrTips.getMe().open(petAttrValues(pet, CardTool.getCard(pet.cardOnlyid)));
  }

  private _play(): void {
    const model = this._ui.boxPetModel.getComponent(ModelBox);
    // Taps during the motion are ignored, so neither it nor its sound starts over.
    if (!this.selectedPet || model.motion === BORED) return;
    SysRef.soundCtrl.playEffectSound(this.selectedPet.sound2, true);
    model.act(BORED);
  }

  // --- Whether there is something to do
  checkTips(): void {
    this._lookForTips();
  }

  private readonly _lookForTips = afterTables((): void => {
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const waits = isOpen && this._pets.signs.some((sign) => this._canGrow(sign));
    RDBinder.invite(this, RDType.PETBTN_TIP, waits);
    // The entry also leads to the homeland, so a constellation hint lights it even when no pet
    // waits. While the function is closed, both hints stay off.
    RDBinder.invite(this, ENTRY, waits || (isOpen && (neighbours.petConstellationManager?.checkTip() ?? false)));
    if (this.isOpen) this._renderTips();
  });

  /** Whether a pet can come or rise, for its cell: those that nobody can have yet wait for nothing. */
  hasTip(pet: PetTpl): boolean {
    return (
      pet.putOut !== 0 &&
      (pet.unlock ? this._canRise(pet) || this._hasMapTip(pet.sign) : !MyLogicData.isNotEnough(pet.actItem))
    );
  }

  private _renderTips(): void {
    const { _ui, selectedPet: pet } = this;
    _ui.listPet.refresh();
    // Leaves out the star map, unlike hasTip: that has a hint of its own on its button, set below.
    _ui.imgUpStar.visible = !!pet && (pet.unlock ? this._canRise(pet) : !MyLogicData.isNotEnough(pet.actItem));
    RDBinder.invite(this, RDType.PETSTARMAP_TIP, !!pet?.unlock && this._hasMapTip(pet.sign));
  }

  private _canGrow(sign: number): boolean {
    const pet = this._pets.viewOf(sign)!;
    if (pet.unlock) return this._canRise(pet) || this._hasMapTip(sign);
    // For a missing pet the activation cost of each of its star rows is checked, and one that
    // can't be met rules the pet out.
    return Object.values(this.getPetTpl(sign)).every(({ actItem }) => !MyLogicData.isNotEnough(actItem));
  }

  private _canRise({ id }: PetTpl): boolean {
    // At the highest star there is no next row, so nothing can be paid for and the answer is
    // false.
    const next = this.getUpStarTpl(id);
    return !!next && !MyLogicData.isNotEnough(next.upStarCost);
  }

  private _hasMapTip(sign: number): boolean {
    return neighbours.petStarMapManager?.checkTip(sign) ?? false;
  }

  /** Only these items matter: what pets cost that are missing, and the next stars of the others. */
  private _watch(): void {
    // The inherited set is emptied and refilled in place. It depends on which pets are there and
    // at which star, so it must be rebuilt after a sync; an item that several pets need is held
    // once.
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
    // Taken before the sync, so heroes who lose a pet are counted again as well. If a pet goes
    // from hero 7 to hero 9, the set holds 7 from here and gains 9 below. The 0 of pets with
    // nobody is skipped in the last loop.
    const wearers = new Set(Object.values(this.actPets).map(({ cardonlyid }) => cardonlyid));
    // An empty list leaves the known constellations as they are.
    if (talents.length) this._talents = talents;
    // The store reports which pets have risen, and each of them gets its own call of the success
    // panel.
    for (const risen of this._pets.sync(infos)) PetUpStarSucPanel.getMe().showPanel(risen);
    this._watch();
    for (const { cardonlyid } of Object.values(this.actPets)) wearers.add(cardonlyid);
    for (const id of wearers) if (id) this._count(id);
    timer.callLater(this, this.checkTips);
    if (this.isOpen) this._renderList();
    // Sent after the store and the watched items are up to date, as listeners such as
    // PetChangeTips read the pets from here at once.
    this.sendNotice('petRefresh', null);
    this.sendNotice('updateCardState', null);
  }

  private _count(onlyId: number): void {
    CardTool.sendAttrChange(this, onlyId);
  }
}

/**
 * Entries of the same type add up: 30 and 20 of one type give 50. The default covers a missing
 * weapon store, whose optional call yields undefined.
 */
const sumOf = (attrs: readonly AttrPair[] = [], type: number): number =>
  attrs.reduce((sum, attr) => sum + (attr.type === type ? attr.value : 0), 0);
