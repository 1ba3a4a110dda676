import type { Bonus, Person, Player, Row } from '#sample';
import { artifactAttrs, ascensionGifts } from '#sample';
import { PLAIN_SKILL, SLOTS } from './pagodaRules';

/** A hero of the run, as its messages carry it. */
export interface RunHero {
  readonly onlyid: number;
  readonly baseid: number;
}

type Tier = Row<'mydb_bazhezhitahero_tbl'>;

export const formOf = (player: Player, { baseid }: Pick<RunHero, 'baseid'>) => player.row('mydb_cardobj_tbl', baseid);

const tierOf = (player: Player, star = 0): Tier | undefined =>
  player.table('mydb_bazhezhitahero_tbl').find((row) => row['英雄星级|d'] === star);

/** The levels of its skill slots; 0 is a locked one. */
const levelsOf = (tier: Tier): number[] =>
  Array.from({ length: SLOTS }, (_, i) => tier[`技能${i + 1}等级|d` as '技能1等级|d']);

/** What its slots hold: the skills given, or else what suits it. Locked ones hold nothing. */
export function skillsOf(player: Player, hero: RunHero, chosen: readonly number[] = []): number[] {
  const form = formOf(player, hero);
  const tier = tierOf(player, form?.['星级|d']);
  const suits = (form?.['推荐绝学|s'] ?? '').split('|').map(Number);
  return tier ? levelsOf(tier).map((level, i) => (level ? chosen[i] || suits[i] || PLAIN_SKILL : 0)) : [];
}

/** Whether players can choose a skill. */
export const canChoose = (player: Player, skill: number): boolean =>
  player.table('mydb_fuwenjineng_tbl').some((row) => row['技能ID|d'] === skill && row['自选技能|d'] === 1);

/** The treasure that is the hero's alone. */
function treasureAttrs(player: Player, sign: number, level: number): readonly string[] {
  const own = level ? player.table('mydb_yibao_tbl_utf8').find((row) => row['英雄绑定|d'] === sign) : undefined;
  const gear = own && player.row('mydb_item_equip_tbl', own['异宝ID|d']);
  if (!gear) return [];
  const raised = player.rowWith('mydb_yibaoqianghua_tbl_utf8', { '异宝ID|d': own['异宝ID|d'], '强化等级|d': level });
  return [gear['attrs|s'], raised?.['基础属性|s'] ?? ''];
}

/** As it fights: all that it has comes from its star. */
export function fighterOf(player: Player, hero: RunHero, postype: number, chosen: readonly number[]) {
  const form = formOf(player, hero);
  const tier = tierOf(player, form?.['星级|d']);
  if (!form || !tier) return [];
  const levels = levelsOf(tier);
  const skills = skillsOf(player, hero, chosen).flatMap((id, i) => (id ? [[id, levels[i]] as const] : []));
  const learned = new Map(skills.toSorted(([, a], [, b]) => a - b));
  const risen = ascensionGifts(player, { cardid: hero.baseid, task: 0 });
  const attrs = [
    risen.attrs,
    ...treasureAttrs(player, form['英雄标识|d'], tier['异宝等级|d']),
    ...artifactAttrs(player, hero.baseid, tier['仙器等级|d']),
    ...[...learned].map(
      ([id, level]) => player.rowWith('mydb_skillinfo_tbl', { 'id|d': id, 'level|d': level })?.['attrs|s'],
    ),
  ];
  const bonus: Bonus = { attrs: attrs.filter(Boolean).join('|'), skills: [...skills, ...(risen.skills ?? [])] };
  return [
    {
      cardid: hero.baseid,
      cardonlyid: hero.onlyid,
      lev: tier['英雄等级|d'],
      insqua: tier['英雄阶级|d'],
      postype,
      bonus,
    } satisfies Person['fighters'][number],
  ];
}

export const priceOf = (player: Player, hero: Pick<RunHero, 'baseid'>): number =>
  formOf(player, hero)?.['霸者之塔英雄币|d'] ?? 0;
