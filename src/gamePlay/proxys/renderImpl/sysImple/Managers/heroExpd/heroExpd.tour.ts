/*
 * Opens each panel of the march for a walk through the screens. Panels that belong to a running
 * march are wrapped in `after`, which sets out first; the choice of the way and the battlefield
 * open without it. Several get made-up data, handed straight to the client's handlers.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { HExpdBuffPanel } from './HExpdBuffPanel';
import { HExpdRelivePanel } from './HExpdRelivePanel';
import { HExpdRestorePanel } from './HExpdRestorePanel';
import { HExpdShopPanel } from './HExpdShopPanel';
import { HeroExpdLevPanel } from './HeroExpdLevPanel';
import { HeroListPanel } from './HeroListPanel';

const FIRST = 66704002;
const march = () => SysRef.heroExpdManager;

/**
 * Chooses a way only if none is under way, so it can be repeated. A level above 0 shows that the
 * state has arrived.
 */
async function setOut(): Promise<void> {
  if (!march().leftToday) march().begin(1);
  await opened(march());
  await until(() => march().curLev > 0);
}

const after = (open: () => void) => async () => {
  await setOut();
  open();
};

/**
 * Ids run from 1 to 4 and the second counts as bought, so both states can be seen.
 */
const goods = [3001, 3002, 3004, 3006].map((nIndex, i) => ({ nIndex, i64Id: i + 1, bBuy: i === 1 }));
const guest = (cardonlyid: number, cardid: number) => ({
  nId: 7,
  info: { cardonlyid, cardid, cardlev: 60, cardqualev: 3 } as never,
});

export default {
  HeroExpdLevPanel: () => HeroExpdLevPanel.getMe().openMe(),
  HeroExpdManager: setOut,
  HExpdField: () => standBattle(FIRST, SysRef.heroExpdField),
  HExpdStagePanel: after(() => march().sendRpcNotice('2.36', { subID: 2, pos: 0 })),
  HeroListPanel: after(() => HeroListPanel.getMe().showHeros(march().heroList)),
  HExpdRelivePanel: after(() => HExpdRelivePanel.getMe().openMe()),
  HExpdRestorePanel: after(() => HExpdRestorePanel.getMe().showRestore(7, 0, false)),
  HExpdBuffPanel: after(() => HExpdBuffPanel.getMe().openMe()),
  HExpdBuffSelector: after(() => march().handleBuffUpdate({ allItems: [], waitGetItems: [12, 21, 33] })),
  HExpdShopPanel: after(() => HExpdShopPanel.getMe().checkShowGoods({ subID: 4, pos: 1, goods })),
  HExpdTavernPanel: after(() =>
    march().handleTavernUpdate({ subId: 3, onlyid: 0, infos: [guest(1, 100108), guest(2, 200208), guest(3, 200108)] }),
  ),
};
