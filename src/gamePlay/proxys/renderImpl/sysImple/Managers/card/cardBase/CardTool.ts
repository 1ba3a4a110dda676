import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { single } from '#src/kelto/framework/single';
import { CardLibraTpl } from '../../cardLibrary/CardLibraTpl';
import { FairyIntenTpl } from '../../fairy/FairyIntenTpl';
import { PetTpl } from '../../pet/PetTpl';
import { CardRiseTpl } from '../../rise/CardRiseTpl';
import { FeatureTpl } from '../../role/FeatureTpl';
import { CardLevTpl } from '../tpl/CardLevTpl';
import { CardTpl } from '../tpl/CardTpl';
import { CardJob } from '../type/CardJob';
import type { AnyCard } from './Card';
import { Card, FIRST_RISEN } from './Card';
import type { CardInfo } from './CardInfo';
import type { CretRow } from './CretRow';
import * as camps from './campMatching';
import * as fateSlots from './fateSlots';
import * as given from './givenBack';
import { HeroBonuses } from './HeroBonuses';
import { Heroes } from './Heroes';
import * as attrs from './heroAttrs';
import * as heroes from './heroLookups';
import { setTip } from './heroTips';
import * as lent from './lentHeroes';
import * as tips from './localTips';
import { MonsCard } from './MonsCard';
import { neighbours } from './neighbours';
import { doneTasks, taskLevels } from './starTasks';
import { wornPage } from './wornPage';

type Provider<K extends keyof HeroBonuses> = HeroBonuses[K][number];

/** A hero as cells show one. */
export interface ShownCard {
  readonly Tpl: (CretRow & { readonly actID?: string }) | null;
  readonly Level: number;
  /** Heroes of others may have the same as one of the player's own. */
  readonly OnlyID?: number;
  /** The server says so of heroes of others, too. */
  readonly Data?: { readonly iscrystalslothero?: boolean };
}

const REALM = 1112;
const NOT_TO_SEE = 1120; // 玩家信息暂时无法查看

/** The player's heroes, and rules that all features of heroes share. */
export class CardTool {
  /** The first star of ascended heroes. */
  static riseStar = FIRST_RISEN;
  /** Tips of runes are without buttons. */
  static hideBtn = false;

  // --- The player's heroes
  static readonly getCard = heroes.getCard;
  static readonly getCardsById = heroes.getCardsById;
  static readonly getCardsBySign = heroes.getCardsBySign;
  static readonly getCardsByCamp = heroes.getCardsByCamp;
  static readonly getCardsByCamp2 = heroes.getCardsByCamp2;
  static readonly getNumByCard = heroes.getNumByCard;
  static readonly getNumByCamp = heroes.getNumByCamp;

  static getCards(): readonly Card[] {
    return single(Heroes).all;
  }

  static getSortCpCards(desc = false, list: readonly Card[] = single(Heroes).all): Card[] {
    return [...list].sort((a, b) => (desc ? b.Cp - a.Cp : a.Cp - b.Cp));
  }

  // --- Heroes that are only shown
  /** A monster, with `isMonster`. */
  static getNewCard(id: number, isMonster: true): MonsCard;
  static getNewCard(id: number, isMonster?: false): Card;
  static getNewCard(id: number, isMonster = false): Card | MonsCard {
    if (isMonster) return new MonsCard(CardTool.newInsData(id), TplTable.getTbl(MonsterTpl).getTplInfo(id));
    return new Card<CardTpl>(CardTool.newInsData(id));
  }

  static newInsData(cardid: number): CardInfo {
    return { cardid, lev: 1, insqua: 0, task: 0 };
  }

  /** With `pet` the id is a pet's. Pets and monsters have their stars as rank. */
  static genCard(id: number, lev = 1, pet = false): AnyCard {
    const row = pet ? PetTpl.queryByID(id) : CretType.getTpl(id);
    const level = row instanceof MonsterTpl ? row.level : lev;
    return new Card<CretRow>({ cardid: id, lev: level, insqua: row?.star ?? 0 }, row);
  }

  // --- Camps of costs
  static readonly getCampArr1 = camps.getCampArr1;
  static readonly getCampArr2 = camps.getCampArr2;
  static readonly isSameByCamp = camps.isSameByCamp;

  // --- Line-ups
  static readonly isInTeam = heroes.isInTeam;

  static getFormatCP(type: number): number {
    return neighbours.cardFormatManager?.getCP?.(type) ?? 0;
  }

  /** Whether a hero may join the line-up that is edited; `addFunc` is what its editor asks besides. */
  static checkCanFmt(card: Card, tip = false, addFunc: ((card: Card) => boolean) | false | null = null): boolean {
    if (card.dutyFor('fight', tip)) return false;
    return !addFunc || addFunc(card);
  }

  /** False when the hero that it is linked with was chosen already. */
  static linkCardCanFmt(card: Card, listCard: readonly Card[], fightCardOnlyIDs: readonly number[] = []): boolean {
    const partner = CardTool.getCard(card.linkOnlyId);
    return (
      !partner || fightCardOnlyIDs.includes(partner.OnlyID) || !listCard.some(({ OnlyID }) => OnlyID === partner.OnlyID)
    );
  }

  /** The jobs that a mode allows, in words. */
  static getLimitJob(jobs: readonly number[]): string {
    return jobs.map(CardJob.getName).join('、');
  }

  // --- Heroes of other players
  static readonly getHireArr = lent.getHireArr;
  static readonly getHireOnlyID = lent.getHireOnlyID;
  static readonly getSrcOnlyID = lent.getSrcOnlyID;

  static getRobot(id: number): object | null {
    const robot = id > 0 ? neighbours.overlordPagodaMan?.getTpl(id) : neighbours.arenaManager?.getTpl(id);
    if (robot) return robot;
    const lines = [`[id\t]${id}`, `[isOpen\t]${neighbours.trugaChapion?.isOpen ?? false}`];
    NetUtils.submitErrorInfo(['CardTool-getRobot 错误日志:', ...lines].join('\n'));
    SendMsgTools.messageLocalText(NOT_TO_SEE);
    return null;
  }

  /** The picture of a robot: of the first in its line-up. */
  static setCardSkin({ card, fmt1 }: { readonly card?: string; readonly fmt1?: string }): string | null {
    const [[id = 0] = []] = splitAsInts(card || fmt1 || '');
    const uiModel = CretType.getTpl(id)?.uiModel;
    const look = uiModel ? TplTable.getTbl(FeatureTpl).getFirstTplInfo({ uiModel }) : null;
    return look && (ResUrls.getMe().getFullResUrl('icon', `${look.bust}.png`) ?? null);
  }

  // --- What features add to heroes: each registers once
  static bindBounsAttrByID(provider: Provider<'attrsByID'>, owner?: object): void {
    single(HeroBonuses).attrsByID.push(provider.bind(owner));
  }
  static bindBounsAttr(provider: Provider<'attrs'>): void {
    single(HeroBonuses).attrs.push(provider);
  }
  static bindBonusCP(provider: Provider<'skills'>, owner?: object): void {
    single(HeroBonuses).skills.push(provider.bind(owner));
  }
  static bindSkillAttr(provider: Provider<'skillAttrs'>): void {
    single(HeroBonuses).skillAttrs.push(provider);
  }
  static bindReturns(provider: Provider<'returns'>, isOwn = false): void {
    single(HeroBonuses).returns.push(provider);
    if (isOwn) single(HeroBonuses).ownReturns.push(provider);
  }
  static bindAttrByJob(provider: Provider<'attrsByJob'>, owner?: object): void {
    single(HeroBonuses).attrsByJob.push(provider.bind(owner));
  }

  static readonly getBaseAttr = attrs.getBaseAttr;
  static readonly getInsAttrByID = attrs.getInsAttrByID;
  static readonly getInsAttr = attrs.getInsAttr;
  static readonly getBounsAttrByID = attrs.getBounsAttrByID;
  static readonly getBounsAttr = attrs.getBounsAttr;
  static readonly getAttrByJob = attrs.getAttrByJob;
  static readonly getDisSysAttr = attrs.getDisSysAttr;
  static readonly wornPage = wornPage;
  static readonly getBonusCP = attrs.getBonusCP;

  /** What a feature adds to a hero has changed. */
  static sendAttrChange(_manager: object, onlyId: number): void {
    CardTool.getCard(onlyId)?.initAttr();
    SysRef.sendCall('cardAttrChange', { onlyid: onlyId });
  }
  /** Whatever makes all of them stronger has changed. */
  static allAttrsChanged(): void {
    for (const card of CardTool.getCards()) card.initAttr();
    SysRef.sendCall('heroChanged', null);
  }

  // --- Growth
  static getCardTask(cardId: number, task: number): number[] {
    return doneTasks(cardId, task);
  }

  /** Levels that its star tasks add to its cap. */
  static getStarTaskLev(card: Card, bundle: { readonly task: readonly number[] } | null): number {
    return bundle ? taskLevels(bundle.task, card.Task) : 0;
  }

  /** The highest level for a rank and a star. */
  static getMaxLev(insqua: number, star: number): number {
    const rows = TplTable.getTbl(CardLevTpl).getFlattenList();
    return rows.findLast((row) => row.insqua <= insqua && row.star <= star)?.id ?? 1;
  }

  static getQuaLev(level: number): number {
    return CardLevTpl.queryByID(level)?.insqua ?? 0;
  }

  static getStarStr(star: number): string {
    return star >= CardTool.riseStar ? CardTool.getRiseTxt(star) : `${star}`;
  }

  /** The same in words: "7星". */
  static starWords(star: number): string {
    return star >= CardTool.riseStar ? CardTool.getRiseTxt(star) : StrTools.getLocalText(Texts.STARS, [star]);
  }

  static getRiseTxt(star: number): string {
    return StrTools.getLocalText(REALM + star - CardTool.riseStar);
  }

  /** An ascended fighter. */
  static canRise(tpl: Pick<CretRow, 'star'> | null): boolean {
    return (tpl?.star ?? 0) >= CardTool.riseStar;
  }

  /** Ascended fighters gather energy from their first step on. */
  static showEnergy(tpl: Pick<CretRow, 'star'> | null, task: number): boolean {
    return tpl !== null && CardTool.canRise(tpl) && (tpl.star > CardTool.riseStar || task !== 0);
  }

  static getBreakSkillBySkillId(skillId: number, { Data }: Card) {
    return Data.breakskills?.find(({ itemid }) => itemid === skillId) ?? null;
  }

  // --- What heroes wear
  /** Slots 0 to 3 are gear, 4 is the treasure. */
  static getEquip(onlyId: number, slot: number) {
    return neighbours.cardEquipManager?.getEquip(onlyId, slot) ?? null;
  }

  static hasEcho(onlyId: number): boolean {
    return neighbours.cardEquipManager?.hasEcho?.(onlyId) ?? false;
  }

  /** Adds points to a sum by resonance. */
  static toEchoDictionary(entries: readonly AttrPair[], sums: Record<number, number> = {}): Record<number, number> {
    for (const { type, value } of entries) sums[type] = (sums[type] ?? 0) + value;
    return sums;
  }

  static getAwakeEchoDictionary(onlyId: number, sums: Record<number, number> = {}): Record<number, number> {
    return CardTool.toEchoDictionary(neighbours.cardEquipManager?.getAwakeEcho?.(onlyId) ?? [], sums);
  }

  static readonly getFateGrid = fateSlots.getFateGrid;
  static readonly getFairyFateGrid = fateSlots.getFairyFateGrid;

  /** The best artifact that strengthens the hero's own ascension; 0 is none. */
  static getCardFairy({ CardID }: Card): number {
    const skill = CardRiseTpl.queryFirstByCard(CardID)?.buffID;
    const fairies = skill ? FairyIntenTpl.queryByCon(skill) : [];
    return fairies.reduce((best, row) => (row.cp > best.cp ? row : best), { id: 0, cp: -1 }).id;
  }

  /** Whether the hero that the player looks at is their own. */
  static openCardCanOper(): boolean {
    const { cardMain } = neighbours;
    return !!cardMain?.isOpen && heroes.getCard(cardMain.card?.OnlyID ?? 0) === cardMain.card;
  }

  // --- What heroes give back
  static readonly getReturns = given.getReturns;
  static readonly getOwnReturns = given.getOwnReturns;
  static readonly getBackItems = given.getBackItems;
  static readonly getCardItem = given.getCardItem;
  static readonly addItem = given.addItem;
  static readonly addItemObj = given.addItemObj;

  /** Whether it may be given for another one. */
  static canConvert(onlyId: number): boolean {
    return CardTool.getCard(onlyId)?.dutyFor('exchange') === 0;
  }

  static checkGray(card: Card): boolean {
    return card.disOper() !== 0;
  }

  // --- Pictures
  static getCardBustByID(cardId: number): string {
    return CardTool.getCardBustBySign(CardTpl.queryByID(cardId)?.sign ?? 0);
  }

  /** Heroes go by the number of their model. */
  static getCardBustBySign(model: number): string {
    return CardLibraTpl.getCardLibInfoBySign(model)?.bust ?? '';
  }

  // --- Hints
  static readonly getLocalTip = tips.getLocalTip;
  static readonly saveLocalTip = tips.saveLocalTip;
  static readonly setTip = setTip;

  /** Of a table, in its order. */
  static getTpls(table: string): readonly object[] {
    return TplTable.getTbl(table)?.getFlattenList() ?? [];
  }
}
