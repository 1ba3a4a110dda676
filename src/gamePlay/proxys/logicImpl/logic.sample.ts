import { sample } from '#sample';

/** Keeps what the client wants to find again at its next login. */
export default sample((player) => {
  const saved = new Map<number, string>();
  return {
    login() {
      for (const [type, szdata] of saved) player.send('2.7', { type, szdata });
    },
    '2.7': ({ type, szdata }) => {
      saved.set(type, szdata);
    },
  };
});
