import { AdvFmtType, CardTool, MyLogicData, SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { FRiftBoxPanel } from './FRiftBoxPanel';
import { FRiftChlgPanel } from './FRiftChlgPanel';
import { FRiftExpelPanel } from './FRiftExpelPanel';
import { FRiftFloorRwdPanel } from './FRiftFloorRwdPanel';
import { FRiftGamePanel } from './FRiftGamePanel';
import { FRiftHealPanel } from './FRiftHealPanel';
import { FRiftKillingRwdPanel } from './FRiftKillingRwdPanel';
import { FRiftMerchantPanel } from './FRiftMerchantPanel';
import { FRiftMythEventPanel } from './FRiftMythEventPanel';
import { FRiftQuestPanel } from './FRiftQuestPanel';
import { FRiftRankPanel } from './FRiftRankPanel';

const FIRST = 66710001;
const GUARD = 66710001;
/** Four guards and the boss. */
const FOES = 5;
const crawl = () => SysRef.fRiftManager;

/** A team of six is on its way. */
async function setOut(): Promise<void> {
  if (crawl().hasTeam) {
    await opened(crawl());
    return;
  }
  // Some may be on guard for the guild, or hold a cell of the territory.
  const free = CardTool.getCards().filter((card) => !card.disOper() && !SysRef.domainManager.isFight(card.OnlyID));
  const kinds = new Map(free.map((card) => [card.Sign, card]));
  const heroes = [...kinds.values()].sort((a, b) => b.Cp - a.Cp).slice(0, 6);
  const setinfos = heroes.map(({ OnlyID: cardonlyid }, cardpos) => ({
    cardonlyid,
    cardpos,
    playeronlyid: MyLogicData.roleOnlyId,
  }));
  SysRef.advFmtManager.sendRpcNotice('7.4', { formationtype: AdvFmtType.GOD_RIFT, setinfos });
  await until(() => crawl().hasTeam);
  await opened(crawl());
}

const after = (open: () => unknown) => async () => {
  await setOut();
  await open();
};

/** Asks who fights the first foe that still stands, once the floor is known. */
async function challenge(): Promise<void> {
  let foe = 0;
  await until(() => {
    crawl().checkChlgFoe(foe++ % FOES);
    return FRiftChlgPanel.getMe().isOpen;
  });
}

/** One comes in a round: whom the player has met shows the same goods again. */
function meetMerchant(): void {
  const merchant = FRiftMerchantPanel.getMe();
  if (merchant.uiLoader?.view) merchant.openMe();
  else crawl().sendRpcNotice('9.30');
}

export default {
  FRiftManager: setOut,
  FRiftCombatField: () => standBattle(FIRST, SysRef.fRiftField),
  FRiftChlgPanel: after(challenge),
  FRiftHealPanel: after(() => FRiftHealPanel.getMe().openMe()),
  FRiftExpelPanel: after(() => FRiftExpelPanel.getMe().openMe()),
  FRiftKillingRwdPanel: after(() => FRiftKillingRwdPanel.getMe().openMe()),
  FRiftQuestPanel: after(() => FRiftQuestPanel.getMe().showQuest(GUARD, 0, 3)),
  FRiftMythEventPanel: after(() => FRiftMythEventPanel.getMe().showEvent(GUARD, 0, 2)),
  FRiftBoxPanel: after(() => FRiftBoxPanel.getMe().showBox(GUARD, 0)),
  FRiftGamePanel: after(() => FRiftGamePanel.getMe().showGame(GUARD, 0)),
  FRiftRankPanel: after(() => FRiftRankPanel.getMe().updateRankInfo({ info: [], tops: [] })),
  FRiftMerchantPanel: after(meetMerchant),
  FRiftShopPanel: after(() => crawl().sendRpcNotice('4.38', { nType: 1, nStype: 1 })),
  FRiftFloorRwdPanel: after(() =>
    FRiftFloorRwdPanel.getMe().showRwds({
      infos: [701001, 701013, 701002, 206071].map((itemid) => ({ itemid, itemcount: 9 })),
    }),
  ),
};
