/*
 * Joins a hero and a pet: by its mode it lists heroes for the pet that the pets' page shows, or
 * pets for the current hero. _hero and _pet hide that difference, each reading either the list's
 * selection or the shared state, so both modes show and send a pair in the same way. The buttons
 * send notices to the server and close the panel; pets aren't changed here. PetManager's
 * petRefresh redraws an open panel after a sync.
 */
import { timer } from '#engine';
import type { Card } from '#game';
import { AttrType, CardTool, MessageBox, OpenGridTpl, SendMsgTools, StrTools, SysRef, TipsBase } from '#game';
import { zhanling7tipsUI } from '#views';
import type { PetTpl } from './PetTpl';
import { amountOf, rateText } from './petAttrs';
import { petSkills } from './petSkills';

/** Who chooses: the pet that the pets' page shows, or the hero of the hero panel. */
const Mode = { HERO: 0, PET: 1 } as const;
const texts = {
  noHero: 206, // 没有可以佩戴灵宠的英雄
  noPet: 207, // 还没有灵宠，先去激活一只吧
  choosePet: 208, // 请选择一只灵宠
  chooseHero: 209, // 请选择一位英雄
  worn: 199, // 这只灵宠正由其他英雄佩戴，是否先卸下？
} as const;
const NEEDS_STAR = 1541; // 拥有[0]英雄后才能佩戴灵宠
/**
 * The same number as PetManager.FUN_ID; the two have to agree.
 */
const FUNCTION = 123;
/** Between taking a pet off and putting one on. */
const FRAMES = 5;

interface Asked {
  readonly type: number;
  readonly title: string;
}

/** What a hero needs for a pet; nobody can have one without the row. */
const petPlace = (): OpenGridTpl | null => OpenGridTpl.queryByTypeNGridIndex(OpenGridTpl.TYPE.pet, 0);

/**
 * Both limits are inclusive: with a row of level 60 and star 5, a hero of exactly 60 and 5 passes.
 */
const mayHavePet = ({ Level, Star }: Card): boolean => {
  const place = petPlace();
  return !!place && Level >= place.lev && Star >= place.star;
};

/** Finds a hero for a pet, or a pet for a hero. */
export class PetChangeTips extends TipsBase<zhanling7tipsUI, Asked> {
  constructor() {
    super(zhanling7tipsUI);
  }

  protected override initManager(): void {
    this.followOpen({ petRefresh: this.refresh });
  }

  /**
   * Refuses to open onto an empty list and tells the player why: no pets in one mode, no hero who
   * meets petPlace in the other.
   */
  override beforeOpen(): boolean {
    if (!SysRef.funcopenManager.panelCanOpen(FUNCTION, true)) return false;
    if (this._info.type === Mode.PET) {
      if (!SysRef.pet.pets.length) SendMsgTools.messageLocalText(texts.noPet);
      return SysRef.pet.pets.length > 0;
    }
    if (this._heroes.length) return true;
    // Without a row, or with a row that asks for no stars, there is no star to name, so the
    // general message is used.
    const { star = 0 } = petPlace() ?? {};
    if (star) SendMsgTools.message(StrTools.toStr(NEEDS_STAR, [CardTool.starWords(star)]));
    else SendMsgTools.messageLocalText(texts.noHero);
    return false;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.listCard.on('select', this, this._heroChosen);
    _ui.listPet.on('select', this, this._petChosen);
    // Pets of other heroes are grey but can still be picked; _petChosen then offers to free them.
    _ui.listPet.onRender(this, (cell) => {
      cell.gray = this._isTaken(cell.dataSource);
    });
    _ui.btnOff.on('click', this, this._part);
    _ui.btnSure.on('click', this, this._putOn);
  }

  /**
   * Drops the choice of an earlier opening, which renderInfo would otherwise keep in preference to
   * the present wearer.
   */
  protected override begin(): void {
    this._ui.listCard.selectedIndex = this._ui.listPet.selectedIndex = -1;
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const isHero = _info.type === Mode.HERO;
    _ui.labTitle.text = _info.title;
    _ui.listCard.visible = isHero;
    _ui.listPet.visible = _ui.listSkill.visible = !isHero;
    const list = isHero ? _ui.listCard : _ui.listPet;
    // Has to be read before the array is replaced, as the index may mean another entry afterwards.
    const chosen = list.array[list.selectedIndex];
    list.selectedIndex = -1;
    // The pets are copied before sorting, since sort works in place and the array belongs to
    // PetManager. Higher quality comes first, then more stars.
    if (isHero) _ui.listCard.array = this._heroes;
    else _ui.listPet.array = [...SysRef.pet.pets].sort((a, b) => b.quality - a.quality || b.star - a.star);
    const worn = isHero
      ? _ui.listCard.array.findIndex((card) => (card as Card).Data.petId === SysRef.pet.selectedPetId)
      : _ui.listPet.array.findIndex(({ cardOnlyid }) => cardOnlyid === SysRef.cardMain.currID);
    // Heroes and pets stay the same objects.
    const kept = chosen ? (list.array as readonly unknown[]).indexOf(chosen) : -1;
    // The player's own choice outlasts a refresh; otherwise the present partner is selected, or
    // nothing (-1) if there is none. Scrolling is left to the second case, so that a refresh
    // doesn't move the list under a kept choice.
    list.selectedIndex = kept < 0 ? worn : kept;
    if (kept < 0 && worn >= 0) list.scrollTo(worn);
    this._showPair();
  }

  /** The strongest first. */
  private get _heroes(): Card[] {
    return CardTool.getSortCpCards(true).filter(mayHavePet);
  }
  private get _hero(): Card | null {
    if (this._info.type === Mode.PET) return SysRef.cardMain.card;
    const { array, selectedIndex } = this._ui.listCard;
    return (array[selectedIndex] as Card | undefined) ?? null;
  }
  private get _pet(): PetTpl | null {
    if (this._info.type === Mode.HERO) return SysRef.pet.selectedPet;
    const { array, selectedIndex } = this._ui.listPet;
    return array[selectedIndex] ?? null;
  }

  /** It is with another hero than the one who chooses. */
  private _isTaken(pet: PetTpl | null): boolean {
    return !!pet?.cardOnlyid && pet.cardOnlyid !== SysRef.cardMain.currID;
  }

  /**
   * The hero who already has this pet is accepted without a check. Another one who can't have a
   * pet is deselected again.
   */
  private _heroChosen(index: number): void {
    const { _hero: hero, _pet: pet } = this;
    const isOther = index >= 0 && hero?.Data.petId !== pet?.sign;
    if (isOther && hero && !hero.canhavePet(true)) this._ui.listCard.selectedIndex = -1;
    else this._showPair();
  }

  private _petChosen(): void {
    const { _pet: pet } = this;
    // The question is asked with this pet held in the callback, because the selection is cleared
    // right away. Agreeing frees the pet but doesn't choose it; the player picks it again.
    if (pet && this._isTaken(pet)) {
      MessageBox.showMsg(StrTools.getLocalText(texts.worn), () => this._free(pet));
      this._ui.listPet.selectedIndex = -1;
    } else if (pet && !mayChange(this._hero)) this._ui.listPet.selectedIndex = -1;
    else this._showPair();
  }

  /** What the chosen two come to. */
  private _showPair(): void {
    const { _hero: hero, _info, _pet: pet, _ui } = this;
    const isHero = _info.type === Mode.HERO;
    const isPair = hero !== null && pet !== null;
    _ui.labTip.visible = !isPair;
    _ui.labTip.text = StrTools.getLocalText(isHero ? texts.chooseHero : texts.choosePet);
    _ui.labName.text = isPair ? (isHero ? hero.Name : pet.name) : '';
    _ui.listAttr.array = isPair ? strengthWith(hero, pet) : [];
    _ui.listSkill.array = !isHero && pet ? petSkills(pet) : [];
    // With heroes listed, it depends on the pet being with anyone; with pets listed, on the hero
    // having one.
    _ui.btnOff.visible = isHero ? !!pet?.cardOnlyid : !!hero?.Data.petId;
    _ui.btnSure.disabled = !isPair;
  }

  /**
   * Asks the server to part the pet from the hero that it is with, so cardOnlyid must not be 0;
   * callers check that first.
   */
  private _free({ cardOnlyid: cardonlyid, sign: ntype }: PetTpl): void {
    this.sendRpcNotice('13.69', { ntype, cardonlyid });
  }

  private _part(): void {
    // The selection in the list plays no part: it is the shown pet that goes, or the one now with
    // the current hero.
    const worn = this._info.type === Mode.HERO ? this._pet : SysRef.pet.getPetByCard(SysRef.cardMain.currID);
    if (worn?.cardOnlyid) this._free(worn);
    this.closeMe();
  }

  /** Whatever was in its place goes first. */
  private _putOn(): void {
    const { _hero: hero, _pet: pet } = this;
    // It may have got something else to do since it was chosen.
    if (!hero || !pet || !mayChange(CardTool.getCard(hero.OnlyID))) return;
    this.closeMe();
    // With heroes listed, the chosen pet leaves its present hero; with pets listed, the hero's
    // present pet leaves.
    const before = this._info.type === Mode.HERO ? pet : SysRef.pet.getPetByCard(hero.OnlyID);
    if (before?.cardOnlyid) this._free(before);
    // Built before the wait, so the later notice doesn't depend on what is selected by then.
    const body = { ntype: pet.sign, cardonlyid: hero.OnlyID };
    timer.frameOnce(FRAMES, this, () => this.sendRpcNotice('13.68', body));
  }
}

/** Whoever has a pet can have another one; others say what keeps them from it. */
const mayChange = (hero: Card | null): boolean => !!hero && (!!hero.Data.petId || hero.canhavePet(true));

/** What a pet would have with a hero. */
function strengthWith(hero: Card, { attrs, sign }: PetTpl) {
  return hero.Attrs.flatMap(({ type, value }) => {
    const rate = attrs.find((attr) => attr.type === type)?.value;
    // An attribute without a share, or with a share of 0, gets no line, nor does one outside
    // BASE_ATTRS. The rest keep the hero's order.
    if (!rate || !AttrType.BASE_ATTRS.includes(type)) return [];
    const amount = amountOf(type, sign, value, rate);
    return [{ name: AttrType.toName(type, false), value: `${amount}`, percentag: `(${rateText(rate)})` }];
  });
}
