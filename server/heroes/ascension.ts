import type { stSingleCardInfo } from '#netData';
import type { Bonus } from '../battleTypes';
import type { Player, Row } from '../Player';

type Risen = Pick<stSingleCardInfo, 'cardid' | 'task'>;

const FIRST_REALM = 13;

/** The steps of a form's realm: they are its star tasks. */
export const stepsOf = (player: Player, cardid: number): Row<'mydb_shengxingrenwu_tbl'>[] =>
  (player.row('mydb_yingxiongshengxing_tbl', cardid)?.['挂接升星任务|s'] ?? '')
    .split('|')
    .flatMap((id) => player.row('mydb_shengxingrenwu_tbl', Number(id)) ?? []);

/** The steps that an ascended hero has done: those of the realms below, and of its own. */
function stepsDone(player: Player, { cardid, task }: Risen) {
  const form = player.row('mydb_cardobj_tbl', cardid);
  if (!form || form['星级|d'] < FIRST_REALM) return { before: [], here: [] };
  const lower = player
    .table('mydb_cardobj_tbl')
    .filter((row) => row['英雄标识|d'] === form['英雄标识|d'])
    .filter((row) => row['星级|d'] >= FIRST_REALM && row['星级|d'] < form['星级|d']);
  return {
    before: lower.flatMap((row) => stepsOf(player, row['英雄ID|d'])),
    here: stepsOf(player, cardid).filter((_, i) => (task >> i) & 1),
  };
}

/** The art of its immortal self, and its level. */
export function ascensionArt(player: Player, hero: Risen): readonly [art: number, level: number] | null {
  const { before, here } = stepsDone(player, hero);
  const [art, level] = ([...before, ...here].at(-1)?.['仙术技能|s'] ?? '').split('_').map(Number);
  return art ? [art, level] : null;
}

/** What ascension has given it. */
export function ascensionGifts(player: Player, hero: Risen): Bonus {
  const { before, here } = stepsDone(player, hero);
  const gifts = before.flatMap((row) => [row['任务属性|s'], row['任务固定属性|s'], row['仙术属性|s']]);
  const art = ascensionArt(player, hero);
  return {
    attrs: [...gifts, ...here.map((row) => row['仙术属性|s'])].filter(Boolean).join('|'),
    ...(art && { skills: [art] }),
  };
}
