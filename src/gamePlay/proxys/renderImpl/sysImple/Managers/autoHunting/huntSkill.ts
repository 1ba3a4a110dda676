import type { CardTpl } from '#game';
import { SkillTpl } from '#game';

/** What a skin changes. */
export interface Skin {
  readonly modelScene: number;
  /** Stands before the number of each skill. */
  readonly skillIDOff?: number;
}

/** What a hero attacks with while hunting: the first of its skills, as its skin has it. */
export function huntSkillOf({ skills }: Pick<CardTpl, 'skills'>, skin: Skin | null): SkillTpl | null {
  const [id, level] = skills.split('|')[0].split('_').map(Number);
  const own = SkillTpl.queryByIDNLevel(id, level);
  return (skin?.skillIDOff && SkillTpl.queryByIDNLevel(Number(`${skin.skillIDOff}${id}`), level)) || own;
}

/** A hit, so many ms after the first could come. */
interface Hit {
  readonly delay: number;
  /** What is left of the life then. */
  readonly life: number;
}

/** Takes all of the life, in as many hits as the skill has. */
export function hitsOf({ dmgDelay, dotDmgs }: Pick<SkillTpl, 'dmgDelay' | 'dotDmgs'>, life: number): readonly Hit[] {
  const delays = dmgDelay.split('|').map(Number);
  const shares = dotDmgs.split('|').map(Number);
  let left = life;
  return delays.map((delay, i) => {
    left -= Math.ceil((life * (shares[i] || 0)) / 10_000);
    return { delay, life: i === delays.length - 1 ? 0 : Math.max(0, left) };
  });
}
