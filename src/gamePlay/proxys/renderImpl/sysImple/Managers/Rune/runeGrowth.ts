import type { AttrPair } from '#game';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import { toCP } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import type { SkillRoll } from './Rune';

/** Runes that breaking another one through uses up. */
export const BREAK_FOOD = 2;
/** A grade needs so many more levels than the one before. */
export const LEVELS_A_GRADE = 10;

/** What a kind of rune can have, a list for each of its lines. */
export interface Kind {
  readonly attrLines: readonly (readonly AttrPair[])[];
  /** Ids and levels. */
  readonly skillLines: readonly (readonly AttrPair[])[];
  /** What its grade adds to attributes, in ten-thousandths. */
  readonly addAttr: Readonly<Record<number, AttrPair>>;
  /** Its grade raises the first skill, and the second. */
  readonly upSkill1: number;
  readonly upSkill2: number;
}

const WHOLE = 10_000;

export const attrIn = ({ addAttr }: Pick<Kind, 'addAttr'>, { type, value }: AttrPair): AttrPair => ({
  type,
  value: Math.round(value * (1 + (addAttr[type]?.value ?? 0) / WHOLE)),
});

export const skillIn = (
  { upSkill1, upSkill2 }: Pick<Kind, 'upSkill1' | 'upSkill2'>,
  line: number,
  { type, value }: AttrPair,
): SkillRoll => ({ dwBaseId: type, dwLevel: value + ([upSkill1, upSkill2][line] ?? 0) });

// --- As another kind has the same
export const attrsAs = (kind: Kind, attrs: readonly AttrPair[]): AttrPair[] =>
  attrs.map((attr) => {
    const own = kind.attrLines.flat().find(({ type }) => type === attr.type);
    return own ? attrIn(kind, own) : attr;
  });

export const skillsAs = (kind: Kind, skills: readonly SkillRoll[]): SkillRoll[] =>
  skills.map((skill, line) => {
    const own = kind.skillLines[line]?.find(({ type }) => type === skill.dwBaseId);
    return own ? skillIn(kind, line, own) : skill;
  });

// --- Rolled

/** A super roll takes each line from the better half of what it can be. */
const halfOf = (line: readonly AttrPair[], worth: (pair: AttrPair) => number): readonly AttrPair[] =>
  [...line].sort((a, b) => worth(b) - worth(a)).slice(0, Math.ceil(line.length / 2));

export const rollAttrs = (kind: Kind, isSuper = false): AttrPair[] =>
  kind.attrLines
    .map((line) => (isSuper ? halfOf(line, ({ type, value }) => toCP(type, value)) : line))
    .map((line) => attrIn(kind, oneOf(line)));

/** Never the same twice. `worth` tells which are better. */
export function rollSkills(kind: Kind, isSuper = false, worth: (skill: AttrPair) => number = () => 0): SkillRoll[] {
  const skills: SkillRoll[] = [];
  for (const [i, line] of kind.skillLines.entries()) {
    const free = line.filter(({ type }) => skills.every(({ dwBaseId }) => dwBaseId !== type));
    skills.push(skillIn(kind, i, oneOf(isSuper ? halfOf(free, worth) : free)));
  }
  return skills;
}

/** As the server tells of them. */
export const asRoll = (attrs: readonly AttrPair[], skills: readonly SkillRoll[]) => ({
  attrs: attrs.map(({ type, value }) => ({ attrtype: type, attrvalue: value })),
  attrsPlus: [],
  skills: skills.map(({ dwBaseId, dwLevel }) => ({ itemid: dwBaseId, itemcount: dwLevel })),
});
