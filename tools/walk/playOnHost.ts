import { JADE } from '#src/gamePlay/proxys/logicImpl/types/coins';
import { beginGame } from './beginGame';
import { comparePictures } from './comparePictures';
import type { Hosts } from './container/Hosts';
import type { Player } from './container/Player';
import type { Findings } from './Findings';

const HOST = 'wx';
const CHANNEL = 'DRAVIN_WX';
/** The advertisement for a day's gift. */
const SIGN_AD = 'ad7';

/** A new player on a mini-game host: the way in as in a page, the first battle, and what only such hosts have. */
export async function playOnHost(hosts: Hosts, findings: Findings): Promise<void> {
  const inPage = beginInPage(hosts, findings);
  const player = await hosts.come(HOST, CHANNEL, 'leaves');
  const look = async (name: string, faults: readonly string[] | null = []): Promise<void> => {
    await player.photograph(name);
    findings.add(`${HOST} ${name}`, [...(faults ?? ['has no panel']), ...player.complaints.splice(0)]);
  };
  const expects = (name: string, isSo: boolean): void =>
    findings.add(`${HOST} ${name}`, isSo ? [] : ['does not happen']);
  const visit = async (name: string, use?: () => Promise<void>): Promise<void> => {
    await look(name, await player.call<string[] | null>('show', name));
    await use?.();
    await player.call('hide');
  };
  try {
    await player.sees('btnSure');
    await player.rest();
    await look('login left');
    await player.tap('btnSure');
    const pictures = await beginGame(player);
    const [role] = hosts.server.world.roles.filter(({ account }) => account === HOST);

    await player.call('hurryTo', 'boxHuntInfo');
    await player.rest();
    await look('victory');
    expects('first battle', role.done('stagePass') === 1);
    await player.go('btnHome', 'btnClose');
    await player.tap('btnHome');

    // The first tables, and the late ones.
    const answers = await player.asked('worker');
    expects('tables unpacked by a worker', answers.join() === '["unpacked"],["unpacked"]');
    await visit('ChatManager');
    expects(
      'sound',
      (await player.asked('play')).some((path) => path.includes('wxfile:')),
    );
    await visit('SignManager', async () => {
      // The day's gift, then the same again for a video: first left, then watched.
      for (const isWatched of [false, true]) {
        await player.choose('video', isWatched);
        const isPlayed = !!(await player.asks('day', 'video'));
        await player.wait(500);
        expects(isWatched ? 'video' : 'video left', isPlayed && role.done(SIGN_AD) === Number(isWatched));
      }
    });
    await visit('RechargeManager', async () => {
      const jade = role.count(JADE);
      // The panel asks whether vouchers pay: money does.
      const { data: order } = JSON.parse((await player.asks('btnCancel', 'purchase')) ?? '{}');
      expects('payment', !!order?.price);
      // The channel has the money.
      hosts.server.services.cashier.settle(JSON.stringify(order ?? {}));
      expects('purchase', role.count(JADE) > jade);
    });
    await subscribe(player, expects);
    await visitClub(player, expects);
    await visit('WechatShareManager', async () => {
      expects('share', !!(await player.asks('go', 'shareAppMessage'))?.includes('masterId='));
      // The way to a friend and back; meanwhile the host cuts all connections.
      await player.happens('onHide');
      await player.wait(1500);
      await player.happens('onMemoryWarning', { level: 10 });
      await player.happens('onShow', { scene: 1001 });
      expects('return', await player.call<boolean>('hasInvited'));
    });
    expects(
      'memory warning',
      hosts.server.services.errors.some((report) => report.includes(encodeURIComponent('内存警告'))),
    );
    await update(player, expects);

    const others = await inPage;
    for (const [name, picture] of pictures)
      findings.add(`${HOST} ${name} as in a page`, await comparePictures(picture, others.get(name)!));
  } catch (error) {
    await player.photograph('lost');
    findings.add(HOST, [error instanceof Error ? error.message : `${error}`]);
  } finally {
    await inPage.catch(() => {});
    await player.close();
  }
}

type Expects = (name: string, isSo: boolean) => void;

async function beginInPage(hosts: Hosts, findings: Findings): Promise<ReadonlyMap<string, Buffer>> {
  const player = await hosts.comeByPage(HOST, CHANNEL);
  try {
    return await beginGame(player);
  } finally {
    findings.add('the same in a page', player.complaints);
    await player.close();
  }
}

/** The host may remind the player, who refuses at first. */
async function subscribe(player: Player, expects: Expects): Promise<void> {
  await player.call('offers', 'SubscribeManager');
  await player.asks('subBtn', 'requestSubscribeMessage');
  await player.wait(200);
  expects('reminder refused', (await player.asked('openSetting')).length === 1);
  await player.choose('subscribes', true);
  await player.asks('subBtn', 'requestSubscribeMessage');
  expects('reminder', !!(await player.sees('cancelBtn')));
  await player.call('hide');
}

/** What players do there counts only if they let the game know of it. */
async function visitClub(player: Player, expects: Expects): Promise<void> {
  const buttons = () => player.asked('createGameClubButton');
  await player.call('offers', 'GameClubManager');
  await player.asks('item1', 'requirePrivacyAuthorize');
  expects('privacy refused', !!(await player.sees('boxShare')) && !(await player.asked('getGameClubData')).length);
  await player.choose('privacy', true);
  await player.asks('item1', 'getGameClubData');
  await player.photograph('GameClubManager');
  const shown = (await buttons()).length;
  await player.call('hide');
  expects('game club', shown > 0 && (await player.asked('destroyGameClubButton')).length === shown);
}

/** The host has loaded a new version of the package: the game begins again with it. */
async function update(player: Player, expects: Expects): Promise<void> {
  const { starts } = player;
  await player.happens('onCheckForUpdate', { hasUpdate: true });
  await player.happens('onUpdateReady');
  for (let waited = 0; waited < 3000 && player.starts === starts; waited += 100) await player.wait(100);
  expects('update', player.starts > starts);
}
