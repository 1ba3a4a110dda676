import { Notice } from '../../Notice';
import type { Result } from '../main';
import { Phone } from './Phone';

const VISITS = 3;
/** The battlefield of guilds, on the largest map. */
const WAR = 'ThreeRealmsMap';
/** What players open most, and a few of each other kind. */
const PANELS = [
  'BagManager',
  'CardBagManager',
  'CardLibraryManager',
  'CardUpStarManager',
  'MailManager',
  'FriendManager',
  'ChatManager',
  'ArenaManager',
  'LadderManager',
  'KingsRoadManager',
  'ChapionShipManager',
  'CrossServerManager',
  'DailyInsManager',
  'EndlessManager',
  'ChlgBookManager',
  'LianyuPagodaManager',
  'BossCaveManager',
  'AbysmManager',
  'DomainManager',
  'EscortManager',
  'FarmManager',
  'HomeLandManager',
  'VaultManager',
  'MarketManager',
  'LimitShopManager',
  'FashionShopManager',
  'FundManager',
  'InvestManager',
  'BeStrongManager',
  'BadgeLibraryManager',
  'FateBagTips',
  'RuneForgePanel',
  'GemChapterPanel',
  'CurioTreaManager',
  'GodCastStage',
  'JueweiManager',
  'CardConvertManager',
  'GoldEggManager',
  'StageRwdManager',
  'QuickHuntManager',
];

/** Ms for which a phone hears no tap, and nothing moves: the longest task of each step that players take. */
export default async function benchTasks(): Promise<Result[]> {
  const phone = await Phone.start();
  try {
    const logins: number[] = [];
    const cities: number[] = [];
    const wars: number[] = [];
    for (let visit = 0; visit < VISITS; visit++) {
      await phone.pickUp();
      logins.push(await phone.longestTask(() => phone.reachLogin()));
      cities.push(await phone.longestTask(() => phone.reachCity()));
      await phone.call('settleDown');
      wars.push(await look(phone, WAR));
    }
    const firsts = await lookAtAll(phone);
    const seconds = await lookAtAll(phone);
    const steps = {
      'the address to the login': [logins, 200],
      '进入雾泽 to the city': [cities, 300],
      "the war's map": [wars, 300],
      [`a panel's first opening (one in ten ${rare(firsts)})`]: [firsts, 100],
      [`its second one (one in ten ${rare(seconds)})`]: [seconds, 50],
    } as const;
    return Object.entries(steps).map(([step, [times, goal]]) => ({
      name: `Ms of a phone's longest task, ${step}`,
      ratio: typical(times),
      goal,
    }));
  } finally {
    await phone.close();
  }
}

async function lookAtAll(phone: Phone): Promise<number[]> {
  const times: number[] = [];
  for (const name of PANELS) times.push(await look(phone, name));
  return times;
}

async function look(phone: Phone, name: string): Promise<number> {
  const time = await phone.longestTask(async () => {
    if (!(await phone.call('look', name))) throw new Notice(`${name} doesn't open`);
  });
  await phone.call('leave');
  return time;
}

const at = (times: readonly number[], share: number): number =>
  Math.round([...times].sort((a, b) => a - b)[Math.floor(times.length * share)]);
const typical = (times: readonly number[]): number => at(times, 0.5);
const rare = (times: readonly number[]): number => at(times, 0.9);
