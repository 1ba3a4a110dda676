import { chancesIn, Events, sample, TaskLottery } from '#sample';

const INCENSE = 792; // 唤灵用的道具
const FREE = 67240001; // 唤灵每日免费次数
const PRICE = 67240002; // 唤灵一次用的鸣玉
const CAP = 67240003; // 每日最多用鸣玉唤灵的次数
const CYCLE = 67240004; // 唤灵这么多次，必有一次大份的灵宠碎片
const WINDOW = 54;
const DRAWS = 129;
const codes = { short: 5, capped: 7, full: 8 };

/** Incense in the hills: a spirit follows the smoke, at the latest after so many draws. */
export default sample((player) => {
  // Each run may have a spirit of its own.
  const run = Events.of(player).get(WINDOW, DRAWS);
  const chances = () => chancesIn(run.items[0]?.['文字2|s'] ?? '');
  const largest = () => {
    const spirit = chances().filter(({ item }) => item === Number(run.items[0]['文字1|s']));
    const most = Math.max(...spirit.map(({ count }) => count));
    return spirit.filter(({ count }) => count === most);
  };
  const shrine = new TaskLottery(player, {
    window: WINDOW,
    entries: [DRAWS, 130, 132],
    codes,
    item: player.setting(INCENSE),
    free: player.setting(FREE),
    jade: { price: player.setting(PRICE), most: player.setting(CAP) },
    chances,
    sure: () => ({ after: player.setting(CYCLE), prizes: largest() }),
    tasks: player.table('mydb_zhanlingrenwu_tbl').map((task) => ({
      id: task['序号|d'],
      kind: task['触发类型|s'],
      need: task['任务条件|d'],
      reward: task['奖励|s'],
    })),
  });
  const tell = (): void => player.send('28.164', { ...shrine.state, ybtimes: shrine.draws.jade });
  return {
    ...shrine.hears(tell),
    '28.163': (asked) => {
      const answer = shrine.act(asked);
      // First how things stand now, then what came of it.
      tell();
      player.send('28.163', answer);
    },
  };
});
