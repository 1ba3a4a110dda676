/*
 * Plays the server's side of the reminders, with the set of subscriptions kept in memory for each
 * player.
 */
import { sample } from '#sample';
import { SubscribeAsk } from './SubscribeAsk';

const UNKNOWN = 1;

export default sample((player) => {
  const subs = new Set<number>();
  const tell = () => player.send('2.205', { subs: [...subs] });
  return {
    login: tell,
    '2.205': ({ operate, subs: asked }) => {
      const known = player.table('mydb_dingyuexitong_tbl').map((row) => row['类型|d']);
      // One unknown type refuses the whole request before anything is changed.
      if (!Object.values<number>(SubscribeAsk).includes(operate) || !asked.every((type) => known.includes(type))) {
        player.send('2.205', { errcode: UNKNOWN });
        return;
      }
      for (const type of asked) operate === SubscribeAsk.SUBSCRIBE ? subs.add(type) : subs.delete(type);
      // Answers with the full set, as the client replaces its own by it.
      tell();
    },
  };
});
