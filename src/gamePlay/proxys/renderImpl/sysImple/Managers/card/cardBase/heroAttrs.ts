import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import type { AttrEntry, AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { filterAttr } from '#src/gamePlay/proxys/logicImpl/types/attr/attrCamps';
import { addAttrs, combineAttrs, splitAsObj } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import { getCPByAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import { getCurrAttr, getCurrAttr2 } from '#src/gamePlay/proxys/logicImpl/types/attr/percentages';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { single } from '#src/kelto/framework/single';
import { CardAttrTpl } from '../tpl/CardAttrTpl';
import type { AnyCard } from './Card';
import type { CardInfo, ShownHero, Wearer } from './CardInfo';
import type { CretRow } from './CretRow';
import { HeroBonuses } from './HeroBonuses';
import { Heroes } from './Heroes';
import { neighbours } from './neighbours';
import { taskAttrs } from './starTasks';

const WHOLE = 10_000;
/** A rank adds a part of it all. */
const RANKS_TO_DOUBLE = 20;

type Growth = Pick<CardInfo, 'lev' | 'insqua'>;
type Row = CretRow & { readonly attrs?: string; readonly starFixed?: string };

/** What a hero has by itself. With its own id, or the bits of its star tasks, also what these gave it. */
export function getBaseAttr({ lev = 1, insqua = 0 }: Growth, tpl: Row | null, onlyId = 0, task = 0): AttrEntry[] {
  if (!tpl) return [];
  const base = splitAsObj(tpl.attrs ?? '');
  const growth = splitAsObj(CardAttrTpl.queryByID(tpl.sign ?? 0)?.attrs ?? '');
  const stars = splitAsObj(tpl.starFixed ?? '');
  const attrs = Object.keys(base).map((key) => {
    const type = Number(key);
    const grown = base[type] + (growth[type] ?? 0) * (lev - 1);
    const value = Math.round(((grown * (stars[type] ?? WHOLE)) / WHOLE) * (1 + insqua / RANKS_TO_DOUBLE));
    return { type, value };
  });
  const done = task || (single(Heroes).get(onlyId)?.Task ?? 0);
  if (done) for (const field of ['attr', 'fixAttr'] as const) addAttrs(attrs, taskAttrs(tpl.id, done, field));
  return attrs;
}

/** All that an own hero has, before percentages are added to what they are a part of. */
export function getInsAttrByID(onlyId: number, data?: CardInfo | null): AttrEntry[] {
  const card = single(Heroes).get(onlyId);
  if (!card) return [];
  if (!card.Tpl) reportHero(card);
  const attrs = getBaseAttr(data ?? card.Data, card.Tpl, onlyId);
  addAttrs(attrs, card.addedAttrs);
  return attrs;
}

/** The same of a hero that is only shown. `dis` tells what its owner has besides. */
export function getInsAttr(hero: ShownHero, dis: object | null = null): AttrEntry[] {
  const { cardid, cardlev: lev = 1, cardqualev: insqua = 0, startask } = hero;
  const tpl = CretType.getTpl(cardid);
  if (!tpl) {
    NetUtils.submitErrorInfo(`CardTool.getInsAttr fmt = ${JSON.stringify(hero)}`);
    return [];
  }
  const attrs = getBaseAttr({ lev, insqua }, tpl, 0, startask);
  // Its owner's server knows of all; what the client makes up has what its features say.
  addAttrs(attrs, hero.attrs?.length ? told(hero.attrs) : getBounsAttr(hero));
  if (dis) addAttrs(attrs, getDisSysAttr(dis, tpl));
  return attrs;
}

const told = (attrs: NonNullable<ShownHero['attrs']>): AttrEntry[] =>
  attrs.map(({ itemcount, itemid }) => ({ type: itemid, value: Number(itemcount) }));

// --- What features add
const sum = (lists: readonly (readonly AttrPair[])[]): AttrEntry[] => combineAttrs([], lists.flat());

export const getBounsAttrByID = (onlyId: number): AttrEntry[] =>
  sum(single(HeroBonuses).attrsByID.map((provider) => provider(onlyId)));

export const getBounsAttr = (hero: ShownHero): AttrEntry[] =>
  sum(single(HeroBonuses).attrs.map((provider) => provider(hero)));

export const getAttrByJob = (job: number): AttrEntry[] =>
  sum(single(HeroBonuses).attrsByJob.map((provider) => provider(job)));

/** What the owner of a shown hero has for all heroes. Nothing tells of it so far. */
export const getDisSysAttr = (_dis: object, _tpl: CretRow): AttrEntry[] => [];

/** Each skill counts once, at its highest level. */
export function getBonusCP(hero: ShownHero | CardInfo): number {
  const levels = new Map<number, number>();
  const wearer: Wearer = { ...hero, cardonlyid: hero.cardonlyid ?? 0 };
  for (const { dwBaseId, dwLevel } of single(HeroBonuses).skills.flatMap((provider) => provider(wearer)))
    if (dwBaseId) levels.set(dwBaseId, Math.max(dwLevel, levels.get(dwBaseId) ?? 0));
  return [...levels].reduce((power, [id, level]) => power + (SkillTpl.queryByIDNLevel(id, level)?.bonusCP ?? 0), 0);
}

/** What features add to an own hero. They aren't asked again when only its level changes. */
export const addedTo = ({ OnlyID, job }: AnyCard): AttrEntry[] =>
  combineAttrs(getBounsAttrByID(OnlyID), getAttrByJob(job));

// --- Of a card, whatever it stands for
export function unAddedOf(card: AnyCard): AttrEntry[] {
  const { CardID, Data, OnlyID, Task, Tpl } = card;
  if (Data.disInfo) return getInsAttr(Data.disInfo);
  const own = single(Heroes).get(OnlyID);
  if (own?.CardID === CardID) return getInsAttrByID(OnlyID, Data);
  const attrs = getBaseAttr(Data, Tpl, 0, Task);
  // The same hero with another star.
  if (own) addAttrs(attrs, card.addedAttrs);
  return attrs;
}

const ownOf = (card: AnyCard): AttrEntry[] => combineAttrs(card.UnAddAttrs, card.starKingArr);
export const currentOf = (card: AnyCard): AttrEntry[] => filterAttr(getCurrAttr(ownOf(card)), card);
export const fullOf = (card: AnyCard): AttrEntry[] => filterAttr(getCurrAttr2(ownOf(card)), card);

/** How much of its combat power some of its attributes bring. */
export function powerFrom(card: AnyCard, attrs: readonly AttrPair[]): number {
  const others = combineAttrs(
    ownOf(card),
    attrs.map(({ type, value }) => ({ type, value: -value })),
  );
  return getCPByAttrs(card.Attrs) - getCPByAttrs(filterAttr(getCurrAttr(others), card));
}

export function powerOf(card: AnyCard): number {
  const known = Number(card.Data.disInfo?.fightscore ?? 0);
  if (known) return known;
  const pet = neighbours.pet?.getPetByCard(card.OnlyID);
  const petPower = pet ? card.getPetCp(pet, ownOf(card)) : 0;
  return getCPByAttrs(card.Attrs) + card.addedPower + petPower;
}

function reportHero({ CardID, Level, OnlyID }: AnyCard): void {
  const lines = ['card.Tpl is null', `[card.CardId]${CardID}`, `[card.OnlyID]${OnlyID}`, `[card.Level]${Level}`];
  NetUtils.submitErrorInfo(['CardTool.getInsAttrByID 错误日志:', ...lines].join('\n'));
}
