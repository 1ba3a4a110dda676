import type { ManagerBase } from '#game';
import { SysRef, UtilTool } from '#game';
import { opened } from '#test/walk/opened';

/** The server welcomes only those who were away. */
const page = (find: () => ManagerBase, type: number) => async () => {
  const manager = find();
  const reddot = [1, 2, 3, 4].map((subid) => ({ subid, isopen: 1, hasdot: 1 }));
  UtilTool.fakeReceive('28.129', { isopen: true, reddot });
  await opened(SysRef.playerRegressionManager);
  await opened(manager);
  UtilTool.fakeReceive('28.130', { type, prizeone: 1, starttime: Math.floor(Date.now() / 1000), value: 340 });
  return manager;
};

export default {
  PlayerRegreHY: page(() => SysRef.playerRegreHY, 1),
  PlayerRegressionGift: page(() => SysRef.playerRegressionGift, 2),
  PlayerRegressionShop: page(() => SysRef.playerRegressionShop, 3),
  PlayerRegressionZL: page(() => SysRef.playerRegressionZL, 4),
};
