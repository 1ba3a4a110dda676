import type { Int64, pbAmuletInfo, pbBadgeInfo, stBaseItemInfo } from '#netData';
import type { AttrEntry, AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { combineAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { CardLibraTpl } from '../../cardLibrary/CardLibraTpl';
import { CardTpl } from '../tpl/CardTpl';
import type { CardExt, CardInfo } from './CardInfo';
import type { CretRow } from './CretRow';
import { getDisFmtInfo, SingleCardInfo2DisPlayFormationSingle } from './displayRecords';
import type { SkillEntry } from './HeroBonuses';
import { addedTo, currentOf, fullOf, getBonusCP, powerFrom, powerOf, unAddedOf } from './heroAttrs';
import { disOper, dutyFor } from './heroDuties';
import { modelOf, panelModelOf, pictureOf } from './heroLooks';
import type { HeroUse } from './heroUses';
import type { WornPet } from './neighbours';
import { neighbours } from './neighbours';
import { petPowerOf } from './petPower';

interface CardSkill {
  readonly tpl: SkillTpl | null;
  /** The hero's rank is high enough for it. */
  readonly act: boolean;
}
export interface ShownCardSkill extends SkillEntry {
  readonly act: boolean;
  readonly baseInfo: SkillTpl | null;
  readonly templateInfo: SkillTpl | null;
}
/** All that a card can stand for. */
export type AnyCard = Card<CretRow>;

export const FIRST_RISEN = 13;
const CORE = '2';

/**
 * A hero: what is known of it, and its row. It stands for the player's own heroes, for those of others, and for
 * heroes and monsters that are only shown. `Tpl` is missing for ids that the tables lack; all else copes with that.
 */
export class Card<Row extends CretRow = CardTpl> {
  /** How many were ever made. */
  static _alloc = 0;

  /** Who lends it: 0 is nobody, -1 a mode of the client. */
  playerOnlyID: Int64 = 0;
  /** What the mode on screen keeps of it. */
  ext: CardExt | null = null;
  locked = false;
  /** Its neighbours in the list on screen. */
  Prev: Card | null = null;
  Next: Card | null = null;
  pos = 0;
  /** Its deputies, by their own ids. */
  sisCards: readonly { readonly BagId: number; readonly Index: number }[] = [];

  protected _data: CardInfo;
  protected _tpl: Row | null;
  private _skills: CardSkill[] = [];
  private _shown: CardLibraTpl | null = null;
  private _unAdded: readonly AttrEntry[] | null = null;
  private _attrs: readonly AttrEntry[] | null = null;
  private _cp = Number.NaN;
  /** What features add, and the combat power of their skills: these stay while only the hero's level changes. */
  private _added: readonly AttrEntry[] | null = null;
  private _addedPower = Number.NaN;
  private _petAttrDic: Readonly<Record<number, number>> = {};

  static readonly getDisFmtInfo = getDisFmtInfo;
  static readonly SingleCardInfo2DisPlayFormationSingle = SingleCardInfo2DisPlayFormationSingle;

  constructor(info: CardInfo | null, template: Row | null = null) {
    Card._alloc++;
    this._data = info ?? { cardid: template?.id ?? 0 };
    this._tpl = template ?? (CretType.getTpl(this._data.cardid) as Row | null);
    this.init();
  }

  init(): void {
    const { _tpl } = this;
    this._shown = CardLibraTpl.getCardLibInfoBySign(_tpl?.sign ?? _tpl?.sceneModel ?? 0);
    this.sisCards = (this._data.sisterInfos ?? []).map(({ itemid, itemcount }) => ({
      Index: itemid,
      BagId: Number(itemcount),
    }));
    this.initSkill();
    this.initAttr();
  }

  initSkill(): void {
    this._skills = skillsIn(this._tpl?.skills).map(([id, level, rank]) => ({
      tpl: SkillTpl.queryByIDNLevel(id, level),
      act: this.Insqua >= rank,
    }));
  }

  /** Attributes and combat power are reckoned anew when they are next read. */
  initAttr(): void {
    this._unAdded = null;
    this._attrs = null;
    this._cp = Number.NaN;
    this._added = null;
    this._addedPower = Number.NaN;
  }

  /** The same hero as the server has it now. */
  refreshCardData(info: CardInfo): void {
    const { _added, _addedPower, _data: old } = this;
    if (info.cardid !== old.cardid) this._tpl = CretType.getTpl(info.cardid) as Row | null;
    this._data = info;
    this.init();
    if (!isLevelUp(old, info)) return;
    // A level changes nothing of what was added.
    this._added = _added;
    this._addedPower = _addedPower;
  }

  /** One of its runes is another now. */
  refreshRune(rune: pbAmuletInfo): void {
    const amulets = this._data.amulets?.map((old) => (`${old.onlyid}` === `${rune.onlyid}` ? rune : old));
    this.refreshCardData({ ...this._data, amulets });
  }

  // --- What it is
  get Tpl(): Row {
    return this._tpl as Row;
  }
  get Data(): CardInfo {
    return this._data;
  }
  get OnlyID(): number {
    return this._data.cardonlyid ?? 0;
  }
  get CardID(): number {
    return this._data.cardid;
  }
  /** The same for all stars of a hero. */
  get Sign(): number {
    return this._tpl?.sign ?? 0;
  }
  get Name(): string {
    return this._tpl?.name ?? '';
  }
  get Camp(): number {
    return this._tpl?.camp ?? -1;
  }
  get job(): number {
    return this._tpl?.job ?? -1;
  }
  /** The child of a camp's box that shows it. */
  get CampUIName(): string {
    if (this.spBaseSign) return 'sp';
    return this.isSupreme ? `${this.Camp}_1` : `${this.Camp}`;
  }
  /** Of the gallery. */
  get Quality(): string {
    return this._shown?.quality || '0';
  }
  get isSupreme(): boolean {
    return this._shown?.isSupreme === 1;
  }
  /** '1' and '2' are the popular ones. */
  get reDuType(): string | null {
    return this._shown?.reDuType ?? null;
  }
  /** The hero that this one is another form of; 0 for all others. */
  get spBaseSign(): number {
    return this._shown?.spBaseSign ?? 0;
  }
  /** Line-ups mark it. */
  isCore(): boolean {
    return this.reDuType === CORE;
  }

  // --- How it looks, in its skin if it wears one
  get picture(): string {
    return pictureOf(this);
  }
  get model(): number {
    return modelOf(this);
  }
  get panelModel(): number {
    return panelModelOf(this);
  }

  // --- How far it has come
  get Level(): number {
    return this._data.lev ?? 0;
  }
  get Star(): number {
    return this._tpl?.star ?? 0;
  }
  /** The same hero without the level and the star that features lend it. */
  get own(): Card {
    const { own } = this._data;
    return own ? new Card({ ...this._data, ...own, own: null }) : (this as unknown as Card);
  }
  /** The same hero at another level or star, with all that it wears, and the talent that ascension brings. */
  grown(change: Partial<Pick<CardInfo, 'cardid' | 'lev' | 'task'>>): Card {
    const card = new Card({ ...this._data, ...change });
    card._added = this.addedAttrs;
    if (!card.isRise || this.DaoyunSkillId) return card;
    const talent = neighbours.daoyunManager?.firstOf(this.job);
    if (!talent) return card;
    card._data = { ...card._data, daoyun: talent.worn };
    card._added = combineAttrs(this.addedAttrs, talent.attrs);
    return card;
  }
  /** Its rank. */
  get Insqua(): number {
    return this._data.insqua ?? 0;
  }
  /** Bit i: the star task at i is done. */
  get Task(): number {
    return this._data.task ?? 0;
  }
  get isRise(): boolean {
    return this.Star >= FIRST_RISEN;
  }
  get skills(): readonly CardSkill[] {
    return this._skills;
  }
  /** The fourth is its talent. */
  get showSkills(): readonly ShownCardSkill[] {
    return skillsIn(this._tpl?.showSkills).map(([dwBaseId, dwLevel, rank]) =>
      shownSkill(dwBaseId, Math.max(dwLevel, this._brokenLevel(dwBaseId)), this.Insqua >= rank),
    );
  }
  /** The level that breaking through has given a skill; 0 without that. */
  private _brokenLevel(skillId: number): number {
    const { breakskills = [], disInfo } = this._data;
    const broken = (disInfo?.breakskills ?? breakskills).find(({ itemid }) => itemid === skillId);
    return (broken && neighbours.breakCardSkill?.getTplByFloor(skillId, Number(broken.itemcount))?.lev) ?? 0;
  }
  /** Skills that it has learned, by place; id 0 is an empty one. */
  get tskill(): readonly { readonly skillid: number; readonly lev: number }[] {
    return (this._data.juexue ?? []).map(({ itemid, itemcount }) => ({ skillid: itemid, lev: Number(itemcount) }));
  }

  // --- What it wears
  /** The inscription page: 1 is the first, 0 none. */
  get graph(): number {
    return this._data.mingwen ?? 0;
  }
  get Fates(): readonly { readonly cellIndex: number; readonly baseId: number; readonly level: number }[] {
    return this._data.fates ?? [];
  }
  /** By no order: `pos` is the place. */
  get rune() {
    return (this._data.amulets ?? []).map(({ baseid, dattrs: [now], lev, pos }) => ({
      baseid,
      pos,
      data: { lev, attrs: now?.attrs ?? [], refine: now?.attrsPlus ?? [], skills: now?.skills ?? [] },
    }));
  }
  /** Pills that it has taken. */
  get Pellet(): readonly { readonly itemid: number; readonly itemcount: Int64 }[] {
    return this._data.danyao ?? [];
  }
  /** By place; those of empty places have no id. */
  get badges(): readonly pbBadgeInfo[] {
    return this._data.badges ?? [];
  }
  /** By place; those of empty places have no id. */
  get grimoires(): readonly stBaseItemInfo[] {
    return this._data.grimoires ?? [];
  }
  get wardrumLev(): number {
    return this._data.zhangulev ?? 0;
  }
  get wardrumType(): number {
    return this._data.zhangutype ?? 0;
  }
  get DaoyunSkill(): ShownCardSkill | null {
    const { daoyun, disInfo } = this._data;
    const { itemcount = 0, itemid = 0 } = disInfo?.daoyun ?? daoyun ?? {};
    return itemid ? shownSkill(itemid, Number(itemcount), true) : null;
  }
  get DaoyunSkillId(): number {
    return this.DaoyunSkill?.dwBaseId ?? 0;
  }
  get DaoyunSkillLev(): number {
    return this.DaoyunSkill?.dwLevel ?? 0;
  }

  // --- Its link: one hero lends another its star
  /** The hero that it is linked with; 0 is none. Both know who links and who is linked. */
  get linkOnlyId(): number {
    const { BeiLianJieOnlyid: linked = 0, LianJieOnlyid: linking = 0 } = this._data;
    return linking === this.OnlyID ? linked : linking;
  }
  get linkOther(): boolean {
    return this.linkOnlyId !== 0 && this.linkOnlyId !== this.OnlyID;
  }
  get linkLevel(): number {
    return this.Level;
  }
  /** Without a star that another hero lends it. */
  get ownStar(): number {
    const { own } = this._data;
    return (own && CardTpl.queryByID(own.cardid)?.star) || this._data.LianJieStarLev || this.Star;
  }
  /** Nobody takes a hero for the star that it has only been lent. */
  get hasOwnStar(): boolean {
    return this.ownStar === this.Star;
  }
  /** Its own form without the link. */
  get linkCardId(): number {
    const { ownStar } = this;
    const own = ownStar === this.Star ? null : CardTpl.queryBySign(this.Sign).find(({ star }) => star === ownStar);
    return own?.id ?? this.CardID;
  }
  /** The hero that it can be shown turned into; 0 is none. */
  get transCardId(): number {
    return neighbours.yyTransAct?.resultOf?.(this.OnlyID) ?? 0;
  }

  // --- What it can do
  /** Before percentages are added to what they are a part of. */
  get UnAddAttrs(): readonly AttrEntry[] {
    this._unAdded ??= unAddedOf(this);
    return this._unAdded;
  }
  get addedAttrs(): readonly AttrEntry[] {
    this._added ??= addedTo(this);
    return this._added;
  }
  get addedPower(): number {
    if (Number.isNaN(this._addedPower)) this._addedPower = getBonusCP(this._data.disInfo ?? this._data);
    return this._addedPower;
  }
  get starKingArr(): readonly AttrPair[] {
    return neighbours.starKingManager?.getAttrsByID?.(this.OnlyID) ?? [];
  }
  get Attrs(): readonly AttrPair[] {
    this._attrs ??= currentOf(this);
    return this._attrs;
  }
  /** With the percentages that are in them. */
  get AttrFull(): readonly AttrEntry[] {
    return fullOf(this);
  }
  get Cp(): number {
    if (Number.isNaN(this._cp)) this._cp = powerOf(this);
    return this._cp;
  }
  /** How much of that some of its attributes bring. */
  powerFrom(attrs: readonly AttrPair[]): number {
    return powerFrom(this, attrs);
  }
  /** What lists of materials sort by: the weakest first, then the lowest. */
  get CP2(): number {
    return this.Star * 1000 + this.Level;
  }

  /** What the pet adds to its combat power. */
  getPetCp(pet: WornPet, attrs?: readonly AttrPair[]): number {
    const { power, rates } = petPowerOf(pet, attrs ?? this.UnAddAttrs);
    this._petAttrDic = rates;
    return power;
  }
  /** Rates of its pet, by attribute, as they were last reckoned. */
  get petAttrDic(): Readonly<Record<number, number>> {
    return this._petAttrDic;
  }

  // --- What it is free for
  /**
   * Why it can't be used up or moved now; 0 when it can. The codes are those of `Duty`. With `tip` the player is
   * told, and offered what clears the way. `ignore` leaves out one check, or with 7 and 11 adds one; `exclusions`
   * are codes that don't count.
   */
  disOper(tip = false, ignore = 0, onConfirm: (() => void) | null = null, exclusions: readonly number[] = []): number {
    return disOper(this, ignore, exclusions, { tip, onConfirm });
  }

  /** The same for one of the uses that the game knows. */
  dutyFor(use: HeroUse, tip = false): number {
    return dutyFor(this, use, { tip });
  }

  canhavePet(tip = false): boolean {
    return this.OnlyID !== 0 && !this.dutyFor('havePet', tip);
  }
}

/** Nothing else about the hero is new. */
const isLevelUp = (old: CardInfo, now: CardInfo): boolean =>
  old !== now && old.lev !== now.lev && JSON.stringify({ ...old, lev: now.lev }) === JSON.stringify(now);

const skillsIn = (text = ''): [id: number, level: number, rank: number][] =>
  text
    ? text.split('|').map((entry) => {
        const [id, level = 1, rank = 0] = entry.split('_').map(Number);
        return [id, level, rank];
      })
    : [];

function shownSkill(dwBaseId: number, dwLevel: number, act: boolean): ShownCardSkill {
  const baseInfo = SkillTpl.queryByIDNLevel(dwBaseId, dwLevel);
  return { dwBaseId, dwLevel, act, baseInfo, templateInfo: baseInfo };
}
