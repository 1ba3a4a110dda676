/*
 * Sets a hero's values before and after a star-up side by side, attributes matched by type and
 * skills by place.
 */
import type { AttrChange, AttrEntry, CardTpl, SkillChange } from '#game';

/** Of all attributes that either side has. */
export function attrChanges(before: readonly AttrEntry[], after: readonly AttrEntry[]): AttrChange[] {
  const valueIn = (list: readonly AttrEntry[], wanted: number): number =>
    Math.round(list.find(({ type }) => type === wanted)?.value ?? 0);
  // Old types keep their order and new ones follow; a type missing on one side counts as 0 there.
  const types = new Set([...before, ...after].map(({ type }) => type));
  return [...types].map((type) => ({ type, value: valueIn(before, type), value2: valueIn(after, type) }));
}

/**
 * Counted from 0, so the fourth skill.
 */
const TALENT = 3;

/** By their places. Only the talent, which comes with a star, counts as new. */
export function skillChanges(before: Pick<CardTpl, 'showSkills'>, after: Pick<CardTpl, 'showSkills'>): SkillChange[] {
  const old = skillsOf(before);
  return skillsOf(after).map(([id, val], place, all) => {
    // A place the old list lacks starts from 0.
    const preVal = old[place]?.[1] ?? 0;
    return { id, preVal, val, isNew: place === TALENT && all.length > old.length };
  });
}

/**
 * Reads "11_2|12_1" as [[11, 2], [12, 1]].
 */
const skillsOf = ({ showSkills }: Pick<CardTpl, 'showSkills'>): number[][] =>
  showSkills
    .split('|')
    .filter(Boolean)
    .map((skill) => skill.split('_').map(Number));
