import { MyLogicData, SysRef, toBytes, UtilTool } from '#game';
import { MarketLogPanel } from './MarketLogPanel';

const seller = { platID: 1, zoneID: 1, clanID: 1 };

export default {
  /** An hour after the guilds' own auctions. */
  MarkCrossManager: () => {
    const lot = { price: 0, isSaled: false, saleTime: 0, auctionPlayer: null, isLose: false };
    const auctionPlayer = { platID: 1, zoneID: 1, playerID: 9, nickName: toBytes('柳伯安') };
    const saleItem = [
      { itemOnlyID: 1, saleID: 107, ...lot },
      { itemOnlyID: 2, saleID: 204, ...lot, price: 490, auctionPlayer },
      { itemOnlyID: 3, saleID: 303, ...lot },
    ];
    const endTime = MyLogicData.data.srvSysSec + 1800;
    UtilTool.fakeReceive('6.142', {
      status: 3,
      isStatusChange: true,
      endTime,
      clanSaleItem: [{ ...seller, saleItem }],
    });
    SysRef.markCrossManager.openMe();
  },
  MarketLogPanel: () => {
    const { srvSysSec: now } = MyLogicData.data;
    const auctionPlayer = { platID: 1, zoneID: 1, playerID: 9, nickName: toBytes('柳伯安') };
    const sold = { price: 920, isSaled: true, saleTime: now, auctionPlayer, isLose: false };
    const saleItem = [
      { itemOnlyID: 1, saleID: 107, ...sold },
      { itemOnlyID: 2, saleID: 204, ...sold, price: 830 },
      { itemOnlyID: 3, saleID: 303, ...sold, price: 0, isSaled: false, saleTime: 0, auctionPlayer: null, isLose: true },
    ];
    MarketLogPanel.getMe().openPanel({ clanSaleItem: { ...seller, saleItem }, endTime: now, status: 3 });
  },
};
