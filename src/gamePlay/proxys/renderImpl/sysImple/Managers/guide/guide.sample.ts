import { sample } from '#sample';

/** The player has found the way alone. */
const KNOWS_ALL = 'knowsAllGuides';
const deedOf = (guide: number): string => `guide${guide}`;

/** Keeps which guides the player has seen, as deeds: these last when the samples are loaded anew. */
export default sample((player) => {
  const guides = new Set(player.table('mydb_yindao_tbl').map((row) => row['组ID|d']));
  const isSeen = (guide: number): boolean => player.done(KNOWS_ALL) + player.done(deedOf(guide)) > 0;
  const tell = () => player.send('2.144', { guideids: [...guides].filter(isSeen) });
  return {
    // As does who comes with a higher level.
    begin: (level) => {
      if (level > 1) player.did(KNOWS_ALL);
    },
    login: tell,
    '2.143': ({ guideid }) => {
      if (!guides.has(guideid)) return;
      player.did(deedOf(guideid));
      tell();
    },
  };
});
