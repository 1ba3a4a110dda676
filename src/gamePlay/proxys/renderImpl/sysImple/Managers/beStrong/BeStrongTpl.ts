import type { Card } from '#game';
import { GameAction, HeroPage, record } from '#game';

/** Leads into the hero panel. */
const HERO = 143;

/** Advice on growing stronger. */
export class BeStrongTpl extends record('mydb_woyaobianqiang_tbl', {
  index: '序号|d',
  /** 1 is an area of a hero, 2 a way to grow, 3 a word of advice. */
  type: '页签|d',
  /** Set for a category: its place among these. */
  masterId: '母类排序|d',
  /** The category that it belongs to. */
  master: '所属母类ID|d',
  sub: '子类排序|d',
  icon: 'icon|s',
  typeName: '条目名称|s',
  typeText: '条目简介|s',
  /** The area whose score it shows. */
  score: '评分|d',
  actionId: '途径|d',
  /** Where the hero panel opens. */
  strId: '问题详情|d',
}) {
  get isOfHero(): boolean {
    return this.actionId === HERO;
  }
  /** The tab of the hero panel. */
  get heroTab(): number {
    return Math.max(0, this.strId - 1);
  }
  /** The page there, unless the panel has it by itself. */
  get page(): HeroPage | undefined {
    return this.isOfHero ? HeroPage.all().find(({ tab: { tag } }) => tag === `node${this.heroTab}`) : undefined;
  }

  /** Whether the hero can grow in this area by now. */
  isOpenTo(card: Card): boolean {
    return this.isOfHero ? (this.page?.fits(card) ?? true) : !GameAction.closedBy(this.actionId);
  }
}
