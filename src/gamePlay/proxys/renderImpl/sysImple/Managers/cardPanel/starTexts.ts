/*
 * Puts into words what changes between a hero's current form and the next star's: attribute gains
 * in percent, and the skill that rises. A missing form counts as one without attributes or skills,
 * which gives empty texts.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { CardTpl } from '../card/tpl/CardTpl';

const RISES = 947; // 提升
const SKILLS_RISE = 948; // 技能提升

export interface StarGain {
  readonly attr: string;
  readonly name: string;
}

/** What the next star adds to attributes. Several have their names in `attr` and their percentages in `name`. */
export function gainOf(now: CardTpl | null, next: CardTpl | null): StarGain {
  const after = AttrType.splitAsObj(next?.starFixed ?? '');
  const gains = AttrType.splitAsPair(now?.starFixed ?? '').flatMap(({ type, value }) => {
    // Going from 1000 to 1080 gives 0.08, then 80, then 8 percent. Rounding twice can lift a
    // value: 0.0849 becomes 85, then 8.5, then 9. An attribute that the next form lacks gives -1
    // and drops out.
    const more = (after[type] ?? 0) / value - 1;
    // The ratio counts to three decimals.
    return more > 0 ? [{ name: AttrType.toName(type, false), percent: Math.round(Math.round(more * 1000) / 10) }] : [];
  });
  const rises = StrTools.getLocalText(RISES);
  if (gains.length === 1) return { attr: `${gains[0].name}${rises}${gains[0].percent}%`, name: '' };
  if (!gains.length) return { attr: '', name: '' };
  return {
    attr: gains.map(({ name }) => name).join('/') + rises,
    name: gains.map(({ percent }) => `${percent}%`).join('/'),
  };
}

/** The skill that the next star raises. */
export function risingSkill(now: CardTpl | null, next: CardTpl | null): string {
  const before = AttrType.splitAsPair(now?.skills ?? '');
  const after = AttrType.splitAsObj(next?.skills ?? '');
  const rising = before.filter(({ type, value }) => (after[type] ?? 0) > value);
  if (rising.length > 1) return StrTools.getLocalText(SKILLS_RISE);
  const [skill] = rising;
  // The name is looked up at the level the hero has now, not at the raised one.
  return skill ? (SkillTpl.queryByIDNLevel(skill.type, skill.value)?.name ?? '') : '';
}

export const gainOfId = (cardId: number, nextId: number): StarGain =>
  gainOf(CardTpl.queryByID(cardId), CardTpl.queryByID(nextId));
