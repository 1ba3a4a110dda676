import type { stAuctionPlayerInfo } from '#netData';
import type { Guild, Person, Player, Row } from '#sample';
import { asList, guildsOf, heraldOf, hostsOf, JADE, News, oneOf, sample, takeOne, toBytes } from '#sample';

/** Its row in the calendar of guilds. */
const MARKET = 206;
const Status = { CLOSED: 1, HELD: 2 } as const;
/** Global parameter: what the hosts share of the sales, in ten-thousandths. */
const RATE = 827; // 宗门拍卖分红的比例（万分比）
/** Global parameter: the most for each of them. */
const CAP = 828; // 宗门拍卖每人分红的上限
/** Global parameter: what comes on top of the sales. */
const BASE = 845; // 宗门拍卖分红的底数
const SERVER = { platID: 1, zoneID: 1 };
const OF_GUILD = 1;
const LOTS = 10;
/** How likely somebody else bids on an item within a second. */
const EAGER = 1 / 400;
/** How far they go at most. */
const LIMIT = 0.8;
const Ret = {
  eAuctionRet_SUCCESS: 0,
  eAuctionRet_NoSaleItem: 1,
  eAuctionRet_NoClan: 2,
  eAuctionRet_NotOpen: 3,
  eAuctionRet_Close: 4,
  eAuctionRet_CanNotBuyOtherClan: 5,
  eAuctionRet_CanNotReprice: 6,
  eAuctionRet_PriceOut: 7,
  eAuctionRet_NoRes: 8,
  eAuctionRet_OverMaxPrice: 9,
  eAuctionRet_IsSaled: 10,
};

interface Lot {
  readonly id: number;
  readonly row: Row<'mydb_paimaihangitem_tbl'>;
  price: number;
  bidder: Person | null;
  soldAt: number;
  isDropped: boolean;
}

/** What a guild has up for auction. */
interface Market {
  readonly guild: Guild;
  day: number;
  status: number;
  lots: Lot[];
  /** The second up to which others have bid. */
  seen: number;
  last: number;
}

const amountOf = (text: string): number => Number(text.split('_')[1]);
const isSame = (a: Person | null, b: Person): boolean => `${a?.id}` === `${b.id}`;
const nameOf = ({ id, name }: Person): stAuctionPlayerInfo => ({
  ...SERVER,
  playerID: id,
  nickName: toBytes(name),
});
const shown = ({ bidder, id, isDropped, price, row, soldAt }: Lot) => ({
  itemOnlyID: id,
  saleID: row['拍卖编号|d'],
  price,
  isSaled: soldAt > 0,
  saleTime: soldAt,
  isLose: isDropped,
  auctionPlayer: bidder && nameOf(bidder),
});

/** Holds an auction for each guild every evening, at which others bid as well. */
export default sample((player) => {
  const guilds = guildsOf(player);
  /** What players have won, until they are there to take it. */
  const won = player.shared<{ readonly id: string; readonly lot: Lot }[]>('auctioned', () => []);
  const [from, until] = player.row('mydb_guildhuodong_tbl', MARKET)!['活动时间|s'].split('|').map(Number);
  const marketOf = (guild: Guild): Market =>
    guild.state('market', () => ({ guild, day: 0, status: Status.CLOSED, lots: [], seen: 0, last: 0 }));
  /** Those that are held: who has bid and left the guild still gets what they won. */
  const held = player.shared('markets', () => new Set<Market>());
  const own = (): Market | undefined => {
    const guild = guilds.of(player);
    return guild && marketOf(guild);
  };
  const tell = (to: Player, { guild, status }: Market, lots: readonly Lot[], isWhole: boolean) =>
    to.send('6.142', {
      status,
      isStatusChange: isWhole,
      endTime: to.beginOf(to.today) + until,
      clanSaleItem: [{ ...SERVER, clanID: guild.id, saleItem: lots.map(shown) }],
    });
  const tellAll = (market: Market, lots: readonly Lot[], isWhole = false) => {
    for (const each of guilds.present(market.guild)) tell(each, market, lots, isWhole);
  };
  const sell = (lot: Lot, now: number) => {
    lot.soldAt = now;
    if (player.players.some((each) => isSame(lot.bidder, each))) won.push({ id: `${lot.bidder!.id}`, lot });
  };
  const raise = (market: Market, lot: Lot, bidder: Person, price: number) => {
    const loser = player.players.find((each) => isSame(lot.bidder, each));
    if (loser && !isSame(bidder, loser)) {
      const stake = `${lot.row['单次竞拍|s'].split('_')[0]}_${lot.price}`;
      if (loser.isOnline) {
        loser.gain(stake);
        loser.send('6.137', { saleID: lot.row['拍卖编号|d'], price, auctionType: OF_GUILD });
      } else guilds.reward(loser.id, stake, `你竞拍的${lot.row['物品名称|s']}被人超过了，出价随信退还。`);
    }
    Object.assign(lot, { bidder, price });
    if (price >= amountOf(lot.row['一口价|s'])) sell(lot, player.now);
    tellAll(market, [lot]);
  };
  const open = (market: Market) => {
    const left = player.table('mydb_paimaihangitem_tbl').filter((row) => row['开服天数|d'] <= player.serverDay);
    market.lots = Array.from({ length: Math.min(LOTS, left.length) }, () => {
      const row = takeOne(left);
      return { id: ++market.last, row, price: 0, bidder: null, soldAt: 0, isDropped: false };
    });
    Object.assign(market, { status: Status.HELD, day: player.today, seen: player.now });
    held.add(market);
  };
  const share = ({ day, guild, lots }: Market) => {
    const hosts = hostsOf(guild, day);
    const sales = lots.reduce((sum, { bidder, price }) => sum + (bidder ? price : 0), 0);
    const [rate, cap, base] = [RATE, CAP, BASE].map((id) => player.setting(id));
    const part = Math.floor(Math.min(cap, ((sales + base) * rate) / 10_000 / hosts.size));
    for (const id of hosts) guilds.reward(id, `${JADE}_${part}`, '拍卖落槌了，这是你的那份分红。');
  };
  const close = (market: Market) => {
    market.status = Status.CLOSED;
    held.delete(market);
    for (const lot of market.lots.filter(({ soldAt }) => !soldAt)) {
      if (lot.bidder) sell(lot, player.now);
      else lot.isDropped = true;
    }
    share(market);
  };
  const nextOf = ({ bidder, price, row }: Lot) =>
    bidder ? price + amountOf(row['单次竞拍|s']) : amountOf(row['起拍价|s']);
  /** Whoever comes first in a second moves the markets on for all. */
  const goOn = () => {
    const market = own();
    for (const each of new Set([...held, ...(market ? [market] : [])])) move(each);
  };
  const move = (market: Market) => {
    const second = player.now - player.beginOf(player.today);
    const isHeld = second >= from && second < until;
    // Nobody may have been there when it ended.
    const isOver = market.status === Status.HELD && (!isHeld || market.day !== player.today);
    if (isOver) close(market);
    const begins = isHeld && market.status !== Status.HELD;
    if (begins) {
      open(market);
      heraldOf(player).announce(News.MARKET_OPENS);
    }
    if (isOver || begins) tellAll(market, market.lots, true);
    const passed = Math.max(0, player.now - market.seen);
    market.seen = player.now;
    if (!isHeld) return;
    const rivals = [...market.guild.members.keys()].filter((id) => guilds.isRobot(id));
    for (const lot of market.lots) {
      const rival = guilds.person(oneOf(rivals));
      const isWorth = nextOf(lot) <= LIMIT * amountOf(lot.row['一口价|s']);
      if (rival && !lot.soldAt && isWorth && !isSame(lot.bidder, rival) && Math.random() < 1 - (1 - EAGER) ** passed)
        raise(market, lot, rival, nextOf(lot));
    }
  };
  const deliver = () => {
    for (const prize of won.filter(({ id }) => id === `${player.id}`)) {
      won.splice(won.indexOf(prize), 1);
      const items = prize.lot.row['拍卖物品|s'];
      player.gain(items);
      player.send('28.43', { infos: asList(items) });
      // Bids that were outdone have come back: only this one is spent.
      player.did('costYb', prize.lot.price);
    }
  };
  return {
    opensWith: 206, // 宗门拍卖
    login: () => {
      goOn();
      const market = own();
      if (market) tell(player, market, market.lots, true);
      deliver();
    },
    passes: () => {
      goOn();
      deliver();
    },
    '2.199': ({ open: isOpen }) => {
      const market = own();
      if (market && isOpen) tell(player, market, market.lots, true);
    },
    '6.138': () => {
      const market = own();
      if (!market) return;
      const clanSaleItem = { ...SERVER, clanID: market.guild.id, saleItem: market.lots.map(shown) };
      player.send('6.138', { clanSaleItem, endTime: player.beginOf(market.day) + until });
    },
    '6.143': ({ clanID, itemOnlyID, newPrice }) => {
      const market = own();
      const lot = market?.lots.find(({ id }) => `${id}` === `${itemOnlyID}`);
      const price = Number(newPrice);
      const coin = lot?.row['单次竞拍|s'].split('_')[0];
      const refusal = (): number => {
        if (!market) return Ret.eAuctionRet_NoClan;
        if (market.status !== Status.HELD) return Ret.eAuctionRet_NotOpen;
        if (Number(clanID) !== market.guild.id) return Ret.eAuctionRet_CanNotBuyOtherClan;
        if (!lot) return Ret.eAuctionRet_NoSaleItem;
        if (lot.soldAt) return Ret.eAuctionRet_IsSaled;
        const most = amountOf(lot.row['一口价|s']);
        if (price > most) return Ret.eAuctionRet_OverMaxPrice;
        if (isSame(lot.bidder, player) && price < most) return Ret.eAuctionRet_CanNotReprice;
        if (!Number.isInteger(price) || price < Math.min(most, nextOf(lot))) return Ret.eAuctionRet_PriceOut;
        // Whoever leads has paid a part already.
        const rest = price - (isSame(lot.bidder, player) ? lot.price : 0);
        return player.stake(`${coin}_${rest}`) ? Ret.eAuctionRet_SUCCESS : Ret.eAuctionRet_NoRes;
      };
      const ret = refusal();
      if (!ret) {
        raise(market!, lot!, player, price);
        player.did('auction');
      }
      player.send('6.144', { zoneID: SERVER.zoneID, playerID: player.id, price, ret });
      deliver();
    },
  };
});
