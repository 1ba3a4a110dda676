import { comparePictures } from './comparePictures';
import type { Container } from './container/Container';
import type { Hosts } from './container/Hosts';
import type { Findings } from './Findings';

const HOST = 'wx';
const CHANNEL = 'DRAVIN_WX';
/** They look the same a moment later, and on every channel. */
const STEADY = ['BagManager', 'CardBagManager', 'RechargeManager', 'VipManager'];
/** The advertisement for a day's gift. */
const SIGN_AD = 'ad7';
const JADE = 701002;

/** A new player on a mini-game host: the way in, the first battle, what only such hosts have, and panels that look as on the page. */
export async function playOnHost(hosts: Hosts, findings: Findings): Promise<void> {
  const container = await hosts.come(HOST, CHANNEL, 'leaves');
  const look = async (name: string, faults: readonly string[] | null = []): Promise<Buffer> => {
    const picture = await container.photograph(name);
    findings.add(`${HOST} ${name}`, [...(faults ?? ['has no panel']), ...container.complaints.splice(0)]);
    return picture;
  };
  const expects = (name: string, isSo: boolean): void =>
    findings.add(`${HOST} ${name}`, isSo ? [] : ['does not happen']);
  const visit = async (name: string, use?: () => Promise<void>): Promise<Buffer> => {
    const picture = await look(name, await container.call<string[] | null>('show', name));
    await use?.();
    await container.call('hide');
    return picture;
  };
  try {
    await enter(container, look);
    const [role] = hosts.server.world.roles.filter(({ account }) => account === HOST);

    await container.go('boxSelfStage0', 'labContent', 'btnAutoHuting');
    await container.go('btnSpeed', 'labContent', 'btnChlg');
    await container.call('rest');
    await look('battle');
    await container.call('hurryTo', 'boxHuntInfo');
    await container.call('rest');
    await look('victory');
    expects('first battle', role.done('stagePass') === 1);
    await container.go('btnHome', 'btnClose');
    await container.tap('btnHome');
    await container.call('rest');
    await look('city');

    await visit('ChatManager');
    await visit('FriendAddPanel', async () => {
      expects('keyboard', !!(await container.asks('inputName', 'showKeyboard')));
      await container.happens('onKeyboardInput', { value: '雾里有人吗' });
      await container.call('rest');
      await look('typed');
    });
    expects(
      'sound',
      (await container.asked('play')).some((path) => path.includes('wxfile:')),
    );
    await visit('SignManager', async () => {
      // The day's gift, then the same again for a video: first left, then watched.
      for (const isWatched of [false, true]) {
        await container.choose('video', isWatched);
        const isPlayed = !!(await container.asks('dayText', 'video'));
        await container.wait(500);
        expects(isWatched ? 'video' : 'video left', isPlayed && role.done(SIGN_AD) === Number(isWatched));
      }
    });
    await visit('RechargeManager', async () => {
      const jade = role.count(JADE);
      const { data: order } = JSON.parse((await container.asks('btn', 'purchase')) ?? '{}');
      expects('payment', !!order?.price);
      // The channel has the money.
      hosts.server.services.cashier.settle(JSON.stringify(order ?? {}));
      expects('purchase', role.count(JADE) > jade);
    });
    await visit('WechatShareManager', async () => {
      expects('share', !!(await container.asks('go', 'shareAppMessage'))?.includes('masterId='));
      // The way to a friend and back; meanwhile the host cuts all connections.
      await container.happens('onHide');
      await container.wait(1500);
      await container.happens('onMemoryWarning', { level: 10 });
      await container.happens('onShow', { scene: 1001 });
      expects('return', await container.call<boolean>('hasInvited'));
    });
    expects(
      'memory warning',
      hosts.server.services.errors.some((report) => report.includes(encodeURIComponent('内存警告'))),
    );

    const pictures = new Map<string, Buffer>();
    for (const name of STEADY) pictures.set(name, await visit(name));
    await compare(hosts, findings, pictures);
  } catch (error) {
    await container.photograph('lost');
    findings.add(HOST, [error instanceof Error ? error.message : `${error}`]);
  } finally {
    await container.close();
  }
}

/** The player leaves the channel's login, comes back, and sees how it all began. */
async function enter(container: Container, look: (name: string) => Promise<unknown>): Promise<void> {
  await container.sees('btnSure');
  await container.wait(500);
  await look('left');
  await container.tap('btnSure');
  await container.sees('newAgreeBoxBtnSure');
  await container.wait(500);
  await look('agreement');
  await container.go('btnCreate', 'newAgreeBoxBtnSure', 'btnSkip', 'btnEnterGame');
  await look('role');
  await container.go('btnBag', 'btnCreate');
}

/** The same player, a moment later in a page. */
async function compare(hosts: Hosts, findings: Findings, pictures: ReadonlyMap<string, Buffer>): Promise<void> {
  const visitor = await hosts.comeByPage(HOST);
  await visitor.sees('btnBag');
  await visitor.hasWholeFaces();
  for (const [name, picture] of pictures) {
    await visitor.call('show', name);
    const other = await visitor.photograph(`page-${name}`);
    findings.add(`${HOST} ${name} as on the page`, await comparePictures(picture, other));
    await visitor.call('hide');
  }
  await visitor.leave();
}
