import { Events, event, placeOf, rankBy, sample, sendPrize } from '#sample';

const MOJIN = 39;
const QIANKUN = 41;
const ACROSS = 59;
/** Main types with their rankings. Two tell their counts by themselves. */
const EVENTS = [
  [MOJIN, 67402002],
  [QIANKUN, 31],
  [52, 67402003],
  [68, 67402005],
  [76, 67402007],
  [78, 59],
  [67, 67402013],
  [65, 67402014],
  [23, 67402010],
] as const;
/** Rankings across servers: for those whose server is younger than so many days. */
const SEASONS = [
  [140, 41, 30],
  [153, 44, 60],
  [160, 45, 120],
  [167, 46, Number.POSITIVE_INFINITY],
] as const;

/** Ranks players by what they do while an event runs, and gives the prize of their place when it ends. */
export default sample((player) => {
  const ranking = (type: number, subType: number, rankType: number, isOpen: (day: number) => boolean = () => true) => {
    const run = event(player, type, subType, {
      // Its first item only names the packs.
      need: (item) => item['关键字1|d'] || Number.POSITIVE_INFINITY,
      rank: () => placeOf(player, rankType),
      // Its points come from a draw that lets nobody go who has begun.
      isBegun: () => type === QIANKUN && run.items.some((item) => run.countOf(item) > 0),
      isOpen: () => isOpen(run.day),
      over: () => {
        if (isOpen(run.day)) sendPrize(player, rankType, run.name);
      },
    });
    rankBy(player, rankType, () => run.count, { isBetweenServers: type === ACROSS });
    return { type, rankType, run };
  };
  /** By the server's age when the ranking began, `day` days ago: it changes neither the list nor the prize in the middle. */
  const seasonOf = (day: number) => SEASONS.find(([, , days]) => player.serverDay - Math.max(0, day - 1) <= days);
  const rankings = [
    ...EVENTS.map(([type, rankType]) => ranking(type, 1, rankType)),
    ...SEASONS.map(([subType, rankType]) =>
      ranking(ACROSS, subType, rankType, (day) => seasonOf(day)?.[0] === subType),
    ),
  ];
  const tell = (): void => {
    const infos = rankings.map(({ rankType, run }) => ({ ranktype: rankType, val: run.count }));
    player.send('2.151', { infos });
    for (const { run, type } of rankings) {
      if (type === MOJIN) player.send('2.131', { count: run.count });
      if (type === QIANKUN) player.send('2.133', { count: run.count });
    }
  };
  const tellGoals = (): void => {
    const infos = rankings.flatMap(({ rankType, run }) =>
      run.items.filter((item) => run.claimed(item)).map((item) => ({ itemid: rankType, itemcount: item['关键字1|d'] })),
    );
    player.send('28.224', { infos });
  };
  const begin = (): void => {
    tell();
    tellGoals();
  };
  return {
    login: begin,
    newDay: begin,
    did: (what) => {
      if (rankings.some(({ run }) => run.items[0]?.['关键字4描述|s'] === what)) tell();
    },
    '28.225': ({ index, mainId, type }) => {
      const asked = rankings.find(({ rankType, run }) => rankType === type && run.id === mainId && mainId > 0);
      const item = index > 0 && asked?.run.items.find((each) => each['关键字1|d'] === index);
      if (!item) return;
      Events.of(player).claim(mainId, item['子条目|d'], 1);
      tellGoals();
    },
  };
});
