import { chancesIn, Events, knownSkins, sample, TaskLottery } from '#sample';
import { dustChances, INSTEAD } from './dustChances';

const FEATHER = 67242001; // 拂尘用的道具
const FREE = 67242002; // 拂尘每日免费次数
const CYCLE = 67242003; // 拂尘这么多次，必得新貌
const WINDOW = 51;
const DRAWS = 124;
const Ret = { SHORT: 7, FULL: 10 } as const;

/** Dust comes off an old relic: it brings what relics grow by, and once a new look. */
export default sample((player) => {
  // Each run may have a look of its own.
  const run = Events.of(player).get(WINDOW, DRAWS);
  const prize = (): number => Number(run.items[0]?.['文字1|s'] ?? 0);
  const hasLook = (): boolean => {
    const skin = player.table('mydb_shenqipifu_tbl').find((each) => each['激活道具|s'] === `${prize()}_1`);
    return player.count(prize()) > 0 || knownSkins(player, 'relics').some(({ nId }) => nId === skin?.['皮肤ID|d']);
  };
  const chances = () => dustChances(chancesIn(run.items[0]?.['文字2|s'] ?? ''), prize(), hasLook());
  const workshop = new TaskLottery(player, {
    window: WINDOW,
    entries: [DRAWS, 125, 127],
    codes: { short: Ret.SHORT, capped: Ret.SHORT, full: Ret.FULL },
    item: player.setting(FEATHER),
    free: player.setting(FREE),
    chances,
    sure: () => ({
      after: player.setting(CYCLE),
      prizes: chances().filter(({ item }) => item === (hasLook() ? INSTEAD : prize())),
    }),
    tasks: player.table('mydb_fuchenrenwu_tbl').map((task) => ({
      id: task['序号|d'],
      kind: task['触发类型|s'],
      need: task['任务条件|d'],
      reward: task['奖励|s'],
    })),
  });
  const tell = (): void => player.send('28.156', workshop.state);
  return {
    ...workshop.hears(tell),
    '28.155': (asked) => {
      const answer = workshop.act(asked);
      // First how things stand now, then what came of it.
      tell();
      player.send('28.155', answer);
    },
  };
});
