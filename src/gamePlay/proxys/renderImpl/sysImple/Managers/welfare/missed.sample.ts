import { asList, JADE, sample } from '#sample';

const Result = { DONE: 0, NOTHING: 1, TOO_DEAR: 2 } as const;
/** What the hunt brings in a minute, by the item that is worth it. */
const YIELDS = { 701001: '挂机金币结算|d', 701013: '挂机英雄经验结算|d' } as const;

/** What a player didn't do yesterday can be taken back today. Rewards count minutes of their hunt. */
export default sample((player) => {
  const rows = player.table('mydb_ziyuanzhaohui_tbl');
  const stages = player.table('mydb_maoxianfuben_tbl');
  const missed = new Map<number, { total: number; num: number; item: string }>();
  const done = new Map<string, number>();
  /** The one of which `done` tells. */
  let day = player.today;
  const worth = (minutes: string): string => {
    const stage = stages[Math.min(player.done('stagePass'), stages.length - 1)];
    const items = asList(minutes).map(({ itemid, itemcount }) => {
      const column = YIELDS[itemid as keyof typeof YIELDS];
      return `${itemid}_${stage[column] * Number(itemcount)}`;
    });
    return items.join('|');
  };
  const tell = () => player.send('50.33', { infos: [...missed].map(([type, info]) => ({ type, ...info })) });
  return {
    login: tell,
    newDay: () => {
      missed.clear();
      // Who was away yesterday did nothing then, whatever they did on the day before.
      if (player.today - day > 1) done.clear();
      day = player.today;
      for (const row of rows) {
        const total = row['每日次数|d'] - (done.get(row['行为|s']) ?? 0);
        if (total > 0 && player.level >= row['需求等级|d'])
          missed.set(row['找回类型|d'], { total, num: 0, item: worth(row['找回奖励|s']) });
      }
      done.clear();
      tell();
    },
    did: (what, count) => {
      done.set(what, (done.get(what) ?? 0) + count);
    },
    '50.32': ({ isyb, type }) => {
      const info = missed.get(type);
      const row = rows.find((each) => each['找回类型|d'] === type);
      if (!info || !row || info.num >= info.total) return player.result('50.32', Result.NOTHING);
      if (isyb && !player.pay(`${JADE}_${row['元宝消耗|d']}`)) return player.result('50.32', Result.TOO_DEAR);
      info.num++;
      const items = asList(info.item).map(
        ({ itemid, itemcount }) => `${itemid}_${isyb ? itemcount : Math.floor(Number(itemcount) / 2)}`,
      );
      player.award(items.join('|'));
      player.result('50.32', Result.DONE);
      tell();
    },
  };
});
