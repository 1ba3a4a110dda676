import { sample } from '#sample';

const NOT_DUE = 1;
/** Free draws of a day. */
const DRAWS = 2;
/** What each draw gives. */
const DRAW = '209101_1';

/** Each can be watched so often a day. What it brings is up to who offers it: `did` tells them. */
export default sample((player) => {
  const counts = new Map<number, number>();
  const tell = () => player.send('2.241', { counts: [...counts].map(([adid, count]) => ({ adid, count })) });
  /** Gifts for passed stages that were claimed, one after the other. */
  let gifts = 0;
  const tellGifts = () => player.send('28.115', { nVal: gifts });
  let draws = 0;
  const tellDraws = () => player.send('3.176', { daytimes: DRAWS - draws });
  return {
    login: () => {
      tell();
      tellGifts();
      tellDraws();
    },
    newDay: () => {
      counts.clear();
      draws = 0;
      tell();
      tellDraws();
    },
    '3.177': () => {
      if (draws >= DRAWS) return;
      draws++;
      player.award(DRAW);
      tellDraws();
    },
    '2.120': ({ index }) => {
      const row = player.table('mydb_maoxianguanggaojiangli_tbl')[gifts];
      if (index !== gifts + 1 || !row || player.done('stagePass') < row['需求关卡数|d']) {
        player.send('2.121', { thecode: NOT_DUE });
        return;
      }
      gifts++;
      player.award(row['奖励|s']);
      player.send('2.121', { thecode: 0 });
      tellGifts();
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
