import { sample } from '#sample';
import { AuctionEvening } from './auction/AuctionEvening';
import { Auctions, Status } from './auction/Auctions';
import { bid } from './auction/bid';
import { SERVER } from './auction/Lot';
import { RestSale } from './auction/RestSale';

/** Holds an auction for each guild every evening, at which others bid as well. What is left is for everybody then. */
export default sample((player) => {
  const auctions = new Auctions(player);
  const evening = new AuctionEvening(player, auctions);
  const rest = new RestSale(player, auctions);
  const tell = () => {
    const { own } = auctions;
    if (rest.isHeld) rest.tell(player);
    else auctions.tell(player, own?.status ?? Status.CLOSED, own ? [own] : []);
  };
  const goOn = () => {
    evening.goOn();
    rest.goOn();
  };
  return {
    opensWith: 206, // 宗门拍卖
    login: () => {
      goOn();
      tell();
      auctions.deliver();
    },
    passes: () => {
      goOn();
      auctions.deliver();
    },
    '2.199': ({ open }) => {
      if (open) tell();
    },
    '6.138': () => {
      const { hours, own } = auctions;
      if (!own) return;
      const clanSaleItem = { ...SERVER, clanID: own.guild.id, saleItem: own.lots.map(({ info }) => info) };
      player.send('6.138', { clanSaleItem, endTime: player.beginOf(own.day) + hours[1] });
    },
    '6.143': (asked) => {
      const ret = bid(player, auctions, rest, asked);
      player.send('6.144', { zoneID: SERVER.zoneID, playerID: player.id, price: Number(asked.newPrice), ret });
      auctions.deliver();
    },
  };
});
