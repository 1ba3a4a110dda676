import { sample } from '#sample';

/** Keeps which guides the player has seen. */
export default sample((player) => {
  const seen = new Set<number>();
  const tell = () => player.send('2.144', { guideids: [...seen] });
  return {
    // Who comes with a higher level has found the way alone.
    begin: (level) => {
      if (level > 1) for (const row of player.table('mydb_yindao_tbl')) seen.add(row['组ID|d']);
    },
    login: tell,
    '2.143': ({ guideid }) => {
      if (!player.row('mydb_yindao_tbl', guideid)) return;
      seen.add(guideid);
      tell();
    },
  };
});
