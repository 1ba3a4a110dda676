import { sample } from '#sample';

/** Effects and music. */
const SOUNDS = 0b110000;
const CARD = '209005_1';

/** The first new name is free, each later one takes a card. */
export default sample((player) => {
  const looks = { headId: player.look, bodyId: player.look, headframeid: 1, chatframeid: 1 };
  let config = { ...looks, dwUserConfig: SOUNDS, dwTalkConfig: 0, autosellconfig: 0 };
  const tell = () => player.send('2.27', config);
  const rename = (name: string): number => {
    const { length } = [...name];
    if (length < 2 || length > 12) return 1;
    if (name === player.name) return 5;
    if (player.renames && !player.count(209005)) return 3;
    if (!player.rename(name)) return 4;
    if (player.renames > 1) player.pay(CARD);
    return 0;
  };
  return {
    login: tell,
    '2.27': (asked) => {
      config = asked;
      player.look = asked.headId;
      tell();
    },
    '2.55': ({ newname }) => player.send('2.56', { thecode: rename(newname), newname }),
  };
});
