import type { Int64 } from '#netData';
import { single } from '../../../../../../../kelto/framework/single';
import type { AttrEntry } from '../../../../../logicImpl/types/attr/AttrPair';
import { combineAttrs } from '../../../../../logicImpl/types/attr/attrLists';
import { SkillTpl } from '../../../../../logicImpl/types/tpl/SkillTpl';
import { CardTpl } from '../CardTpl';
import type { Card } from './Card';
import type { ShownHero } from './HeroBonuses';
import { HeroBonuses } from './HeroBonuses';
import { Heroes } from './Heroes';

type Ids = readonly Int64[];
type Provider<K extends keyof HeroBonuses> = HeroBonuses[K][number];

/** A hero as cells show one. */
export interface ShownCard {
  readonly Tpl: CardTpl | null;
  readonly Level: number;
}

/** Lookups among the player's heroes, and what features add to them. */
export class CardTool {
  /** One of the player's own. */
  static getCard(onlyId: number): Card | null {
    return single(Heroes).get(onlyId) ?? null;
  }

  static getCards(): readonly Card[] {
    return [...single(Heroes).values()];
  }

  /** A hero that the player doesn't have. */
  static genCard(id: number, lev = 1): ShownCard {
    return { Tpl: CardTpl.queryByID(id), Level: lev };
  }

  /** Heroes ascend from this star on: in battles they may become immortal. */
  static readonly riseStar = 13;

  static canRise({ star }: { readonly star: number }): boolean {
    return star >= CardTool.riseStar;
  }

  /** Whether a fighter has the energy of immortals. */
  static showEnergy(row: { readonly star: number }, _task: number): boolean {
    return CardTool.canRise(row);
  }

  /** Copies of a hero that may be used up. None so far, as nothing uses them up. */
  static getNumByCard(_id: number, _without: Ids = []): number {
    return 0;
  }

  static getNumByCamp(_star: number, _camp = -1, _noFight = false, _without: Ids = []): number {
    return 0;
  }

  /** Camps whose items may stand in for a hero of this one. */
  static getCampArr1(camp: number): readonly number[] {
    return [camp];
  }

  /** Camps whose heroes a cost of this one takes. */
  static getCampArr2(camp: number): readonly number[] {
    return [camp];
  }

  // --- What features add: attributes of own heroes, of shown ones, and skills that give combat power.
  static bindBounsAttrByID(provider: Provider<'attrsByID'>): void {
    single(HeroBonuses).attrsByID.push(provider);
  }
  static bindBounsAttr(provider: Provider<'attrs'>): void {
    single(HeroBonuses).attrs.push(provider);
  }
  static bindBonusCP(provider: Provider<'skills'>): void {
    single(HeroBonuses).skills.push(provider);
  }

  static getBounsAttrByID(onlyId: number): AttrEntry[] {
    return combineAttrs(
      [],
      single(HeroBonuses).attrsByID.flatMap((provider) => provider(onlyId)),
    );
  }

  static getBounsAttr(hero: ShownHero): AttrEntry[] {
    return combineAttrs(
      [],
      single(HeroBonuses).attrs.flatMap((provider) => provider(hero)),
    );
  }

  /** Each skill counts once, at its highest level. */
  static getBonusCP(hero: ShownHero): number {
    const levels = new Map<number, number>();
    for (const { dwBaseId, dwLevel } of single(HeroBonuses).skills.flatMap((provider) => provider(hero)))
      if (dwBaseId) levels.set(dwBaseId, Math.max(dwLevel, levels.get(dwBaseId) ?? 0));
    return [...levels].reduce((sum, [id, level]) => sum + (SkillTpl.queryByIDNLevel(id, level)?.bonusCP ?? 0), 0);
  }
}
