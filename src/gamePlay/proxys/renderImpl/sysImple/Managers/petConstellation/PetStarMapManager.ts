/*
 * Keeps the star maps of the pets: their levels, open boxes, worn constellations and the
 * attributes that follow from them. Questions are answered from the server's pet data, found by
 * pet sign, and from two tables read on first use. The window draws one chosen pet from the same
 * answers that decide the red dots, so both follow the same rules. Requests go out as '13.71';
 * their answers start messages and effects here, while petRefresh redraws the window.
 */
import { timer } from '#engine';
import type { AttrPair } from '#game';
import {
  AttrType,
  IntroPanel,
  ManagerBase,
  ModelBox,
  RDBinder,
  RDType,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { pbPetInfo, pbPetStarMap } from '#netData';
import { xingtuUI } from '#views';
import type { StarMapAttr } from './cells/StarMapAttrCell';
import type { Constellation } from './consTypes';
import { PetConsUseType } from './consTypes';
import { isEnough } from './isEnough';
import { PetConstellationUpStar } from './PetConstellationUpStar';
import { PetStarMapAttrPanel } from './PetStarMapAttrPanel';
import { PetStarMapEffect } from './PetStarMapEffect';
import { PetStarMapOverview } from './PetStarMapOverview';
import { belongsTo, MapOper, PetMapCondEnum, unmetOf } from './starMapRules';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';
import { PetGeZiTpl } from './tpl/PetGeZiTpl';
import { PetStarMapTpl } from './tpl/PetStarMapTpl';

/**
 * Ids of message texts; [0] is the place of the first value passed along, such as the star a pet
 * needs.
 */
const texts = {
  star: 1523, // 灵宠需要达到[0]星
  level: 1524, // 星图需要达到[0]级
  risen: 1531, // 星图升级成功
  rolled: 1547, // 洗出了新的属性
  kept: 1548, // 新的属性已留下
} as const;
const RULES = 66136001; // 1. 每只灵宠都有自己的星图，提升星图、打开星宫，都能增强灵宠。 2. 打开的星…
const RISE = '1116';
const MAP_TAB = 0;
/**
 * Keyed by the quality numbers in a box's wearType; a new quality needs a name here to show up in
 * labFits.
 */
const QUALITIES: Readonly<Record<number, string>> = { 2: '珍品', 3: '灵品', 4: '仙品' };

/** What the server adds to the sums; `types` in ten-thousandths, too. */
type Sums = Readonly<Record<number, number>>;

/** Each pet's map of stars: it rises, its boxes open, and constellations stand in them. */
export class PetStarMapManager extends ManagerBase<xingtuUI> {
  /**
   * Boxes by pet sign, and below them the map rows by level, which all pets share. Both stay empty
   * until _load, so readers call that first.
   */
  private _geziTpl: ReadonlyMap<number, readonly PetGeZiTpl[]> = new Map();
  private _shengjiTpl: ReadonlyMap<number, PetStarMapTpl> = new Map();
  /**
   * The pet the window shows; 0 while none has been chosen.
   */
  private _petSign = 0;

  constructor() {
    super(xingtuUI);
  }

  protected override initManager(): void {
    // A change in bag or wealth can make a cost payable or not, so the red dots are worked out
    // again, for the chosen pet here and for the pets as a whole a little later.
    const paid = (): void => {
      if (this._petSign) this.checkTip(this._petSign);
      timer.callLater(SysRef.pet, SysRef.pet.checkTips);
    };
    this.follow({
      '13.71': this._answered,
      petRefresh: () => this.refresh(this._petSign),
      itemCmdUpdateBagItem: paid,
      updateBagWealth: paid,
    });
  }

  get petSign(): number {
    return this._petSign;
  }

  showPanel({ petSign }: { readonly petSign: number }): void {
    // Set before opening, because afterOpen keeps a sign that isn't 0. An open window is turned to
    // the map by the next line; preOpen does it for a closed one.
    this._petSign = petSign;
    if (this.isOpen) this._ui.tabXingtu.selectedIndex = MAP_TAB;
    this.openMe();
  }

  // --- Boxes
  boxesOf(petSign: number): readonly PetGeZiTpl[] {
    this._load();
    return this._geziTpl.get(petSign) ?? [];
  }
  /**
   * Text of an unmet condition, or '' when nothing is unmet. A pet the player doesn't have also
   * gives '', so callers that take '' as met must know the pet exists.
   */
  getUnlockStrByType(cond: PetGeZiTpl['unlockCond'], petSign: number): string {
    const pet = petOf(petSign);
    const [type, value] = (pet && unmetOf(cond, pet)) ?? [];
    return type ? StrTools.toStr(type === PetMapCondEnum.PETSTAR ? texts.star : texts.level, [value]) : '';
  }
  /** The map doesn't rise before this one is open. */
  isMustUnlockBox(petSign: number): PetGeZiTpl | null {
    const pet = petOf(petSign);
    if (!pet) return null;
    // Due means that the condition belongs to the map's present level and the box is still closed;
    // the first such box in table order wins.
    const due = ({ id, unlockCond }: PetGeZiTpl): boolean =>
      belongsTo(unlockCond, pet.level) && !this.isUnlockBox(id, petSign);
    return this.boxesOf(petSign).find(due) ?? null;
  }
  /**
   * First closed box at any level, so it may lie further ahead than the one isMustUnlockBox finds.
   */
  private _nextBoxOf(petSign: number): PetGeZiTpl | undefined {
    return this.boxesOf(petSign).find(({ id }) => !this.isUnlockBox(id, petSign));
  }
  /**
   * In the pet's box entries itemid is the box and itemcount the sign of the constellation in it.
   * An entry is enough to count as open, even with nothing worn.
   */
  isUnlockBox(id: number, petSign: number): boolean {
    return petOf(petSign)?.box.some(({ itemid }) => itemid === id) ?? false;
  }
  isCurrGezi(id: number, petSign: number): boolean {
    return this.isMustUnlockBox(petSign)?.id === id;
  }
  getWearByBoxId(id: number, petSign: number): Constellation | null {
    // No entry and an empty box both end as 0, and so as null.
    const sign = Number(petOf(petSign)?.box.find(({ itemid }) => itemid === id)?.itemcount ?? 0);
    const { petConstellationManager: cons } = SysRef;
    return sign ? cons.getTplStrucData(sign, cons.getLvById(sign), PetConsUseType.NOTGRAY_CHANGE) : null;
  }
  isWearConstell(sign: number, petSign: number): boolean {
    return petOf(petSign)?.box.some(({ itemcount }) => Number(itemcount) === sign) ?? false;
  }
  /** The box is free, and so is something that fits. */
  isCanWearCons(boxID: number, petSign: number): boolean {
    if (!this.isUnlockBox(boxID, petSign) || this.getWearByBoxId(boxID, petSign)) return false;
    const { petConstellationManager: cons } = SysRef;
    // A box without a row accepts no quality, so the answer becomes false.
    const { wearType = [] } = PetGeZiTpl.getFirstByIdPetId(boxID, petSign) ?? {};
    return cons.pettalentinfo.some(({ lv, talentid }) => {
      // A constellation already standing in this map gives false here and is passed over, whatever
      // room it has left.
      const row = !this.isWearConstell(talentid, petSign) && PetConstellationTpl.getlistByLvSign(lv, talentid);
      // wearMax counts the pets that may wear it: with wearMax 2 and two wearers, 2 < 2 fails and
      // it no longer fits.
      return !!row && wearType.includes(row.quality) && cons.getWearNumBySignId(talentid) < row.wearMax;
    });
  }

  // --- What the map gives its pet
  getAttrByPetSignAttType(attrType: number, petSign: number): number {
    // Level and open boxes alone; what constellations add comes from getAttrPetConsstell.
    return sumOf(this._ofMap(petSign), attrType);
  }
  getAttrPetConsstell(attrType: number, petSign: number, isExcludePre = false): number {
    if (isExcludePre && AttrType.isPrecent(attrType)) return 0;
    return this.getAttrPetCons(petSign)[attrType] ?? 0;
  }
  /**
   * Adds up the refined lines of the worn constellations by type: 30 from one and 20 from another
   * give 50.
   */
  getAttrPetCons(petSign: number): Sums {
    const all: Record<number, number> = {};
    for (const { itemcount } of petOf(petSign)?.box ?? [])
      for (const { val2, val3 } of SysRef.petConstellationManager.getRefineInfoBySign(Number(itemcount)))
        all[val2] = (all[val2] ?? 0) + val3;
    return all;
  }
  /**
   * In ten-thousandths, like addCp itself; an empty box adds 0. Boxes with 250 and 300 give 550.
   */
  getAddCpCons(petSign: number): number {
    return (petOf(petSign)?.box ?? []).reduce((sum, { itemid }) => {
      return sum + (this.getWearByBoxId(itemid, petSign)?.addCp ?? 0);
    }, 0);
  }
  getAttrByPetSign(petSign: number, isAddCons = true): AttrPair[] {
    const own = this._ofMap(petSign);
    // Without a row for its level the map gives nothing, and worn constellations aren't counted
    // either.
    if (!own.length && !this._levelOf(petSign)) return [];
    const worn = isAddCons ? this.getAttrPetCons(petSign) : {};
    return AttrType.combineAttrs(
      own,
      Object.entries(worn).map(([type, value]) => ({ type: Number(type), value })),
    );
  }
  /** Of its level and its open boxes. */
  private _ofMap(petSign: number): readonly AttrPair[] {
    // The boxes depend on the level row: without one their attributes are left out too. The lists
    // are only joined, so a type can occur more than once.
    const level = this._levelOf(petSign);
    return level ? [...level.attr, ...this._ofBoxes(petSign)] : [];
  }
  private _ofBoxes(petSign: number): readonly AttrPair[] {
    return this.boxesOf(petSign).flatMap(({ id, unlockAttr }) => (this.isUnlockBox(id, petSign) ? unlockAttr : []));
  }
  /**
   * Undefined for a pet the player doesn't have and for a level without a row.
   */
  private _levelOf(petSign: number): PetStarMapTpl | undefined {
    const pet = petOf(petSign);
    this._load();
    return pet && this._shengjiTpl.get(pet.level);
  }

  // --- The window
  protected override initPanel(): void {
    const { _ui } = this;
    const { manHuangZhiDiManager } = SysRef;
    if (manHuangZhiDiManager) UIStage.getMe().setFriend(this, manHuangZhiDiManager);
    _ui.tabXingtu.on('select', this, this._turn);
    _ui.btnUp.on('click', this, () => {
      // The check itself tells the player which star is missing; the request goes out only when it
      // passes.
      if (this.isUpMapLvByCond(this._petSign, true))
        this.sendRpcNotice('13.71', { operate: MapOper.LEVEL, pettype: this._petSign });
    });
    _ui.btnUnlock.on('click', this, this._unlock);
    _ui.btnXingxOverview.on('click', this, () => PetStarMapOverview.getMe().open({ petSign: this._petSign }));
    // Worked out at the tap, so the panel shows the numbers of that moment and of the chosen pet.
    _ui.imgAttrTip.on('click', this, () =>
      PetStarMapAttrPanel.getMe().open({
        attr: this.getAttrByPetSign(this._petSign),
        petCp: SysRef.pet.pets.find(({ sign }) => sign === this._petSign)?.cp ?? 0,
        addCpCons: this.getAddCpCons(this._petSign),
      }),
    );
    _ui.btnIntro2.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    RDBinder.bindRD(_ui.imgUpTip, RDType.PETSTARMAPUPLV_TIP);
    RDBinder.bindRD(_ui.imgUnlockTip, RDType.PETSTARMAPUNLOCK_TIP);
    RDBinder.bindRD(_ui.imgMapTip, RDType.PETSTARMAP1_TIP);
    RDBinder.bindRD(_ui.imgConsTip, RDType.PETCONS_TIP);
  }

  protected override boxFor() {
    return this._ui.x_panel;
  }

  protected override afterOpen(): void {
    // Keeps the pet given to showPanel, else takes the first active one. With no active pet it
    // stays 0, and refresh then draws nothing.
    this._petSign ||= Number(Object.keys(SysRef.pet.actPets)[0] ?? 0);
    // Called directly so that the right half shows even if setting the tab raised no select event.
    this._turn();
    this.refresh(this._petSign);
  }

  /** The map shows first; who asks for constellations turns to them then. */
  protected override preOpen(): void {
    this._ui.tabXingtu.selectedIndex = MAP_TAB;
  }

  private _turn(): void {
    const { boxMap, tabXingtu, x_panel } = this._ui;
    boxMap.visible = tabXingtu.selectedIndex === MAP_TAB;
    x_panel.visible = !boxMap.visible;
  }

  private _unlock(): void {
    // Asked again at the tap, so the request names the box that is due now and not the one last
    // drawn.
    const box = this.isMustUnlockBox(this._petSign);
    if (!box) return;
    // An unmet condition is told as text and ends there, without a request.
    const unmet = this.getUnlockStrByType(box.unlockCond, this._petSign);
    if (unmet) SendMsgTools.message(unmet);
    else this.sendRpcNotice('13.71', { operate: MapOper.BOX, pettype: this._petSign, boxid: box.id });
  }

  /**
   * Does nothing while the window is closed or without a pet, so events may call it at any time.
   * The red dots are checked last, after the drawing.
   */
  refresh(petSign: number): void {
    if (!this.isOpen || !petSign) return;
    const { labXingtuLv, labXingtuName } = this._ui;
    labXingtuName.text = Object.values(SysRef.pet.getPetTpl(petSign))[0]?.name ?? '';
    labXingtuLv.text = `星图${petOf(petSign)?.level ?? 0}级`;
    this._refreshXingtuUi(petSign);
    this._refreshCost(petSign);
    this._refreshAttrNotAddShow(petSign);
    this.checkTip(petSign);
  }

  private _refreshXingtuUi(petSign: number): void {
    const { boxSky, labLit } = this._ui;
    const boxes = this.boxesOf(petSign);
    const reached = boxes.filter(({ id }) => this.isUnlockBox(id, petSign)).length;
    // The seats are laid out in the view and found by name: the child named "3" belongs to box 3.
    // Seats without a box for this pet are hidden.
    for (const star of boxSky.nodes.seats.children) {
      const tpl = boxes.find(({ id }) => `${id}` === star.name);
      star.visible = !!tpl;
      if (tpl) star.dataSource = this.boxData(tpl);
    }
    const [pet] = Object.values(SysRef.pet.getPetTpl(petSign));
    // Cuts the icon name down to its base: "pet_fox_12_a" becomes "starry_fox_12". A name that
    // doesn't fit the pattern passes unchanged.
    const figure = pet?.headIcon.replace(/^pet_([a-z]+_[\d-]+).*/, 'starry_$1') ?? '';
    boxSky.dataSource = { figure, reached, seats: boxes.map(({ seat }) => seat) };
    labLit.text = `已亮${reached}/${boxes.length}`;
    if (pet) this._ui.boxPet.getComponent(ModelBox).show(pet.uiModel);
  }
  boxData(tpl: PetGeZiTpl) {
    const { id, petSign, unlockCond } = tpl;
    const isUnlock = this.isUnlockBox(id, petSign);
    // What one seat needs to draw itself. isNext marks the first closed box even if its condition
    // isn't met yet.
    return {
      tpl,
      isUnlock,
      unlockStr: isUnlock ? '' : this.getUnlockStrByType(unlockCond, petSign),
      wearConst: this.getWearByBoxId(id, petSign),
      isCanWearCons: this.isCanWearCons(id, petSign),
      isNext: this._nextBoxOf(petSign)?.id === id,
    };
  }

  private _refreshCost(petSign: number): void {
    const { _ui } = this;
    const box = this.isMustUnlockBox(petSign);
    const next = this._nextOf(petSign);
    // A due box comes before the next level, so the window is in one of three states: open a box,
    // rise, or complete. Rising splits again into allowed and short of stars, and btnUp and the
    // condition text take turns.
    const rises = !!next && !box;
    const isShort = rises && !this.isUpMapLvByCond(petSign);
    _ui.btnUnlock.visible = !!box;
    _ui.btnUp.visible = rises && !isShort;
    _ui.imgMax.visible = !next && !box;
    _ui.hboxCondTxt.visible = isShort;
    if (isShort) _ui.labCondV.text = `${next.upCond}星`;
    _ui.labGoal.text = box
      ? `第${StrTools.toChineseNumber(box.id)}宫`
      : next
        ? `星图${StrTools.toChineseNumber(next.lv)}级`
        : '星图圆满';
    // Looks past the present level. If a box is due and nothing is unmet, the label says it can be
    // lit; otherwise it names what the first closed box still needs, or stays empty.
    const ahead = this._nextBoxOf(petSign);
    const unmet = ahead && this.getUnlockStrByType(ahead.unlockCond, petSign);
    _ui.labNeed.text = box && !unmet ? '这颗星可以点亮了' : unmet ? `下一颗星：${unmet}` : '';
    _ui.listCost.visible = !!box || (rises && !isShort);
    // A due box shows its own cost, even when that is empty; the cost of the next level is used
    // only without one.
    _ui.listCost.array = box?.cost ?? next?.upCost ?? [];
    // A star that costs nothing leaves the room for what it is good for.
    _ui.boxFits.visible = !!box && !box.cost.length;
    // Qualities 2 and 3 become "珍品、灵品星宿".
    _ui.labFits.text = box ? `${box.wearType.map((quality) => QUALITIES[quality]).join('、')}星宿` : '';
  }

  private _refreshAttrNotAddShow(petSign: number): void {
    const box = this.isMustUnlockBox(petSign);
    const boxes = this._ofBoxes(petSign);
    const now = AttrType.combineAttrs(this._levelOf(petSign)?.attr ?? [], boxes);
    const next = this._nextOf(petSign);
    // Shows what the next step brings: a due box lists just its own attributes, otherwise the next
    // level is joined with the open boxes. At the top level this equals now, and the gains become
    // 0.
    const then = box?.unlockAttr ?? (next ? AttrType.combineAttrs(next.attr, boxes) : now);
    this._ui.listAttr.array = then.map(({ type, value }): StarMapAttr => {
      const current = now.find((attr) => attr.type === type)?.value;
      // A box's value is itself the gain, while a level row holds totals: 100 now and 130 at the
      // next level give 30, but a box worth 20 gives 20.
      const gain = box ? value : value - (current ?? 0);
      return {
        type,
        value: (current ?? 0) + this.getAttrPetConsstell(type, petSign),
        nextVal: gain,
        isMaxLv: !next,
        isCurrGezi: !!box,
      };
    });
  }

  private _nextOf(petSign: number): PetStarMapTpl | undefined {
    this._load();
    // A pet that isn't there counts as level 0 and so gets the row of level 1; callers to whom
    // that matters check the pet first. Undefined after the last level.
    return this._shengjiTpl.get((petOf(petSign)?.level ?? 0) + 1);
  }

  /** The pet has the star that the next level needs. */
  isUpMapLvByCond(petSign: number, showTip = false): boolean {
    // Without a next level the need is 0 and the answer true, so callers must check for themselves
    // that there is one.
    const needed = Number(this._nextOf(petSign)?.upCond ?? 0);
    const isMet = (petOf(petSign)?.nstar ?? 0) >= needed;
    if (!isMet && showTip) SendMsgTools.msgByID(texts.star, [needed]);
    return isMet;
  }

  /** Each answer is told, also when the window is closed. */
  private _answered(answer: pbPetStarMap): void {
    const { operate, ret } = answer;
    SendMsgTools.msgByOper('13.71', ret);
    const { petConstellationManager: cons } = SysRef;
    // Any ret but 0 is a failure: the noted constellation is cleared and no effect or success text
    // follows.
    if (ret) {
      cons.lights = 0;
      return;
    }
    if (operate === MapOper.BOX) PetStarMapEffect.getMe().openMe();
    else if (operate === MapOper.RAISE) {
      // Handed over before the panel is shown. Lighting and raising share this operation, so both
      // come through here.
      cons.actInfo = answer;
      cons.showConsPanel();
      PetConstellationUpStar.getMe().playUpStarEff();
    } else if (operate === MapOper.LEVEL) {
      SendMsgTools.msgByID(texts.risen);
      // The effect plays inside this window, so it needs the window open; the message doesn't.
      if (this.isOpen) ResGetTools.playSkEffect(this._ui.boxUpLvEff, RISE);
    } else if (operate === MapOper.ROLL) SendMsgTools.msgByID(texts.rolled);
    else if (operate === MapOper.KEEP) SendMsgTools.msgByID(texts.kept);
  }

  // --- Whether something can be done here
  checkTip(petSign: number): boolean {
    if (!SysRef.petConstellationManager.isOpenFun(false)) return false;
    const box = this.isMustUnlockBox(petSign);
    // The pet is checked first because _nextOf would offer level 1 even to one the player doesn't
    // have.
    const next = petOf(petSign) && this._nextOf(petSign);
    const wears = this.boxesOf(petSign).some(({ id }) => this.isCanWearCons(id, petSign));
    // A due box holds the level back, so rises and opens can't both be true. Unlike
    // isUpMapLvByCond alone, this also asks whether the cost can be paid.
    const rises = !box && !!next && this.isUpMapLvByCond(petSign) && isEnough(next.upCost);
    const opens = !!box && !this.getUnlockStrByType(box.unlockCond, petSign) && isEnough(box.cost);
    // The dots belong to the chosen pet. Asking about another one returns the answer without
    // touching them.
    if (petSign === this._petSign) {
      RDBinder.invite(this, RDType.PETSTARMAPUPLV_TIP, rises);
      RDBinder.invite(this, RDType.PETSTARMAPUNLOCK_TIP, opens);
      RDBinder.invite(this, RDType.PETSTARMAP1_TIP, wears || rises || opens);
    }
    return wears || rises || opens;
  }

  /** Reads the tables once, and hears of all that they cost from then on. */
  private _load(): void {
    // The level rows serve as the mark that the tables are read; while there are none, the next
    // call tries again.
    if (this._shengjiTpl.size) return;
    const levels = PetStarMapTpl.getDataByPetSign();
    this._shengjiTpl = new Map(levels.map((row) => [row.lv, row]));
    const signs = Object.keys(SysRef.pet.petsDicBySing).map(Number);
    this._geziTpl = new Map(signs.map((sign) => [sign, PetGeZiTpl.getlistByPetId(sign)]));
    const costs = [
      ...levels.map(({ upCost }) => upCost),
      ...[...this._geziTpl.values()].flat().map(({ cost }) => cost),
    ];
    // Cleared and filled anew with the items that levels and boxes cost, so no id from before
    // stays behind.
    this.notice_items.clear();
    for (const { dwBaseId } of costs.flat()) this.notice_items.add(dwBaseId);
  }
}

/**
 * Undefined for a pet that isn't active, which is why callers use ?. and a fallback.
 */
const petOf = (petSign: number): Readonly<pbPetInfo> | undefined => SysRef.pet.actPets[petSign];

/**
 * Sums instead of taking the first match, since a type may come from the level and several boxes:
 * 100, 20 and 30 give 150.
 */
const sumOf = (attrs: readonly AttrPair[], type: number): number =>
  attrs.reduce((sum, attr) => sum + (attr.type === type ? attr.value : 0), 0);
