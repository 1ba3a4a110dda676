import { postOf, sample } from '#sample';

const Result = { DONE: 0, CLAIMED: 2, TOO_EARLY: 3, FULL: 4 } as const;

/** Counts how long a player is there on a day. */
export default sample((player) => {
  const claimed = new Set<number>();
  /** Seconds of today's earlier visits; this one counts from `since`. */
  let before = 0;
  let since = player.now;
  let seen = player.now;
  const seconds = () => before + player.now - since;
  const tell = () => {
    const prizegotdata = [...claimed].reduce((bits, id) => bits | (1 << id), 0);
    player.send('28.44', { onlinesec: seconds(), prizegotdata });
  };
  const claim = (id: number): number => {
    const row = player.row('mydb_zaixianjiangli_tbl', id);
    if (!row || seconds() < row['在线时间(秒)|d']) return Result.TOO_EARLY;
    if (claimed.has(id)) return Result.CLAIMED;
    const [item, count] = row['奖励|s'].split('_').map(Number);
    if (!player.hasRoom(item, count)) return Result.FULL;
    claimed.add(id);
    player.award(row['奖励|s']);
    return Result.DONE;
  };
  return {
    login: () => {
      before += seen - since;
      since = seen = player.now;
      tell();
    },
    // What was earned and not claimed isn't lost.
    dayEnds: () => {
      const due = player
        .table('mydb_zaixianjiangli_tbl')
        .filter((row) => row['在线时间(秒)|d'] <= before + seen - since && !claimed.has(row['序号|d']));
      postOf(player).gatherUnclaimed(player, '潮信', due.map((row) => row['奖励|s']).join('|'));
    },
    passes: () => {
      seen = player.now;
    },
    newDay: () => {
      before = 0;
      since = seen = player.now;
      claimed.clear();
      tell();
    },
    '28.45': ({ prizeindex }) => {
      const code = claim(prizeindex);
      if (code === Result.DONE) player.send('28.45', { prizeindex });
      player.result('28.45', code);
    },
  };
});
