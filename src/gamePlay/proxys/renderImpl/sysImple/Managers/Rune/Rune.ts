import type { AttrPair, GridItem, ResultLine } from '#game';
import { AttrType, linesOf, QueryTools, SkillTips, SkillTpl, StrTools, Texts } from '#game';
import type { Int64, pbAmuletInfo, pbAttrValue } from '#netData';
import { RuneAttrTpl } from './RuneAttrTpl';
import { RuneIntenTpl } from './RuneIntenTpl';

export interface SkillRoll {
  readonly dwBaseId: number;
  readonly dwLevel: number;
}

/** What was rolled for a rune at one time. */
export interface Roll {
  readonly attrs: readonly AttrPair[];
  readonly refine: readonly AttrPair[];
  readonly skills: readonly SkillRoll[];
}

/** A rune with all that the tables know of it. */
export type Rune = GridItem &
  Roll & {
    /** 0 is nobody's: one that is only shown. */
    readonly onlyid: Int64;
    readonly exp: number;
    readonly lev: number;
    /** The place where a hero wears it. */
    readonly pos: number;
    readonly tpl: RuneAttrTpl;
    readonly isRune: true;
    /** What the last reroll gave, until the player saves it. */
    readonly tmpattrs: readonly AttrPair[];
    readonly tmprefine: readonly AttrPair[];
    readonly tmpskills: readonly SkillRoll[];
  };

const pairsIn = (values: readonly pbAttrValue[] = []): AttrPair[] =>
  values.map(({ attrtype, attrvalue }) => ({ type: attrtype, value: Number(attrvalue) })).filter(({ value }) => value);

const rollOf = ({ attrs, attrsPlus, skills }: pbAmuletInfo['dattrs'][number]): Roll => ({
  attrs: pairsIn(attrs),
  refine: pairsIn(attrsPlus),
  skills: skills
    .map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwLevel: Number(itemcount) }))
    .filter(({ dwLevel }) => dwLevel),
});

const nothing: Roll = { attrs: [], refine: [], skills: [] };

/** Null for one that the tables lack. */
export function readRune(record: pbAmuletInfo): Rune | null {
  const { baseid, dattrs = [], exp, lev, onlyid, pos } = record;
  const tpl = RuneAttrTpl.queryByID(baseid);
  if (!tpl) return null;
  const [now = nothing, ...later] = dattrs.map(rollOf);
  const item = QueryTools.readItemTemplate({ dwBaseId: tpl.dwBaseId, dwCount: 1 });
  return Object.assign(item, {
    i64Id: onlyid,
    onlyid,
    exp,
    lev,
    pos,
    tpl,
    isRune: true as const,
    dwGrade: lev,
    ...now,
    tmpattrs: later.flatMap(({ attrs }) => attrs),
    tmprefine: later.flatMap(({ refine }) => refine),
    tmpskills: later.flatMap(({ skills }) => skills),
  });
}

/** One that is only an item so far. */
export const plainRune = (id: number): Rune | null =>
  readRune({ onlyid: 0, baseid: id, exp: 0, lev: 0, pos: 0, dattrs: [] });

/** What its level adds to the attributes that it has. */
export const gainsOf = ({ attrs, lev }: Pick<Rune, 'attrs' | 'lev'>): readonly AttrPair[] =>
  RuneIntenTpl.queryByID(lev)?.addedTo(attrs) ?? [];

/** All that it gives, a line for each attribute. */
export const attrsOf = (rune: Pick<Rune, 'attrs' | 'lev' | 'refine'>): AttrPair[] =>
  AttrType.combineAttrs([], [...rune.attrs, ...rune.refine, ...gainsOf(rune)]);

export const skillRow = ({ dwBaseId, dwLevel }: SkillRoll): SkillTpl | null =>
  SkillTpl.queryByIDNLevel(dwBaseId, dwLevel);

/** What so many attributes and skills add to a hero's combat power. */
export const worthOf = (attrs: readonly AttrPair[], skills: readonly SkillRoll[]): number =>
  AttrType.getCPByAttrs(attrs) + skills.reduce((sum, skill) => sum + (skillRow(skill)?.bonusCP ?? 0), 0);

export const powerOf = (rune: Rune): number => worthOf(attrsOf(rune), rune.skills);

/** Skills are told from attributes by this. */
const SKILLS = 1_000_000;

/** Attributes, then skills, as lines to compare. */
export const linesOfRoll = (attrs: readonly AttrPair[], skills: readonly SkillRoll[]): ResultLine[] => [
  ...linesOf(attrs),
  ...skills.map((skill) => ({
    key: SKILLS + skill.dwBaseId,
    name: skillRow(skill)?.name ?? '',
    value: skill.dwLevel,
    words: StrTools.getLocalText(Texts.LEVEL, [skill.dwLevel]),
    explain: () => SkillTips.getMe().open({ baseInfo: skillRow(skill), act: true }),
  })),
];

/** "250 (60%)": a refinement also tells how good it is. */
export const refinedWords = (tpl: RuneAttrTpl, attr: AttrPair): string =>
  [AttrType.toStr(attr.type, attr.value), tpl.refinementOf(attr)?.per].filter(Boolean).join(' ');

export const linesOfRefine = ({ refine, tpl }: Pick<Rune, 'refine' | 'tpl'>): ResultLine[] =>
  linesOf(refine).map((line) => ({ ...line, words: refinedWords(tpl, { type: line.key, value: line.value }) }));

/** "破纸 5级、重墨 5级" */
export const skillNames = (skills: readonly SkillRoll[]): string =>
  skills
    .flatMap((skill) => {
      const name = skillRow(skill)?.name;
      return name ? `${name} ${StrTools.getLocalText(Texts.LEVEL, [skill.dwLevel])}` : [];
    })
    .join('、');
