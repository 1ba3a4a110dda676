import { sample } from '#sample';

/** Each can be watched so often a day. What it brings is up to who offers it: `did` tells them. */
export default sample((player) => {
  const counts = new Map<number, number>();
  const tell = () => player.send('2.241', { counts: [...counts].map(([adid, count]) => ({ adid, count })) });
  return {
    login: tell,
    newDay: () => {
      counts.clear();
      tell();
    },
    '2.240': ({ adid, subid }) => {
      const row = player.row('mydb_guanggao_tbl', adid);
      const count = counts.get(adid) ?? 0;
      if (!row || count >= row['领取最大次数|d']) return;
      counts.set(adid, count + 1);
      tell();
      player.did(`ad${adid}`, subid);
    },
  };
});
