import type { Chance } from '#sample';
import { chancesIn, event, Lottery, Retold, sample, Winners } from '#sample';
import { FruiMachineType } from './FruiMachineType';
import { SluiceSeat } from './SluiceSeat';

const { MASONRY, ORDINARY, queryData, queryLog, queryOnce, queryPrize, queryTen } = FruiMachineType;
const FEST = 11;
const MILL = 136;
const CYCLE = 851; // 听潮多少次必得大奖
const FREE = 853; // 听潮每日免费次数
const ITEM = 854; // 听潮用的道具
const STATE = 0;
const REFUSED = 1;
const DRAWN = 5;
/** Why no prizes come. */
const refusals = { full: 1, short: 2, capped: 2, over: 3 } as const;
const NONE_WAIT = 4;

/** The mill by the tide. What was drawn belongs to the player at once; the client asks for it when its wheels rest. */
export default sample((player) => {
  const groups = player.table('mydb_ouhuangzhengba_tbl');
  const prizesOf = (tier: number): Chance[] =>
    groups.filter((row) => row['类型|d'] === tier).flatMap((row) => chancesIn(row['抽奖物品|s']));
  const chances = groups.flatMap((row) => chancesIn(row['抽奖物品|s']));
  const lottery = new Lottery(player, {
    item: player.setting(ITEM),
    free: player.setting(FREE),
    chances: () => chances,
    sure: () => ({ after: player.setting(CYCLE), prizes: prizesOf(MASONRY) }),
  });
  const winners = new Winners(player, 'mill', () => chances);
  const mill = event(player, FEST, MILL, {
    waits: () => lottery.hasFree,
    invites: () => player.count(player.setting(ITEM)) >= 10,
    over: () => {
      lottery.over();
      winners.over();
    },
  });
  let waiting: readonly Chance[] | null = null;
  const results = new Retold(player);

  /** Who holds the seat, as the player knows. */
  let holder = '';
  const tell = (retcode: number, gradeInfo = 0): void => {
    const seat = SluiceSeat.of(player).stateFor(player);
    holder = seat.onPlacePlayerName;
    player.send('28.179', { retcode, gradeInfo, guarantCount: lottery.since, freeCount: lottery.free, ...seat });
  };
  const tellState = (): void => {
    if (mill.id) tell(STATE);
  };
  const tierOf = (prize: Chance): number =>
    [MASONRY, ORDINARY - 1].find((tier) =>
      prizesOf(tier).some(({ item, count }) => item === prize.item && count === prize.count),
    ) ?? ORDINARY;
  const draw = (draws: number): void => {
    const { prizes, refused } = mill.id ? lottery.draw(draws) : { prizes: [], refused: 'over' as const };
    if (refused) {
      tell(REFUSED);
      player.send('28.184', { errcode: refusals[refused] });
      return;
    }
    waiting = prizes;
    winners.add(prizes);
    const best = Math.min(...prizes.map(tierOf));
    if (best === MASONRY) SluiceSeat.of(player).take(player);
    tell(DRAWN, best);
  };
  const showPrizes = (): void => {
    if (!waiting) {
      player.send('28.184', { errcode: NONE_WAIT });
      return;
    }
    const info = waiting.map(({ count, item }) => ({ itemid: item, itemcount: count }));
    waiting = null;
    results.tell((number) => player.send('28.184', { info, number }));
  };

  return {
    opensWith: mill,
    login: () => {
      tellState();
      // The wheels that were to ask for them stand still.
      if (waiting) showPrizes();
      else results.tellAgain();
    },
    newDay: () => {
      lottery.newDay();
      tellState();
    },
    // Whoever leaves the seat is paid for it, whether somebody looks or not.
    passes: () => {
      if (SluiceSeat.of(player).stateFor(player).onPlacePlayerName !== holder) tellState();
    },
    '28.178': ({ queryType }) => {
      if (queryType === queryData) tell(STATE);
      else if (queryType === queryOnce) draw(1);
      else if (queryType === queryTen) draw(10);
      else if (queryType === queryPrize) showPrizes();
      else if (queryType === queryLog)
        player.send('28.183', {
          playerPrize: winners.own.map(({ itemid, num }) => ({ itemid, itemcount: num })),
          prizeInfo: winners.others.map(({ itemid, name, num }) => ({
            playerName: name,
            prize: { itemid, itemcount: num },
          })),
        });
    },
  };
});
