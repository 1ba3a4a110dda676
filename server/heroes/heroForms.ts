import type { Player, Row } from '../Player';

/** Signs from here on are beasts of festivals: they stand in the same table, and nobody has them. */
const BEASTS = 10_000;

/** All forms of the heroes that players can have, for robots and guests to choose from. */
export const heroForms = (player: Player): readonly Row<'mydb_cardobj_tbl'>[] =>
  player.known('hero forms', () => player.table('mydb_cardobj_tbl').filter((row) => row['英雄标识|d'] < BEASTS));
