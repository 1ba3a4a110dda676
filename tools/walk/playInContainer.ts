import type { Browser } from 'playwright-core';
import { Container } from './container/Container';
import type { Findings } from './Findings';

/** The first battle, then lists and text fields. */
const PANELS = ['StoryField', 'BagManager', 'ChatManager', 'MailManager', 'RoleInfoManager', 'FriendAddPanel'];

/** A new player on a mini-game host: the way in, the first battle, panels, and what only such hosts have. */
export async function playInContainer(browser: Browser, findings: Findings): Promise<void> {
  const container = await Container.open(browser);
  const look = async (name: string, faults: readonly string[] = []): Promise<void> => {
    await container.photograph(name);
    findings.add(`host ${name}`, [...faults, ...container.complaints.splice(0)]);
  };
  const expects = (name: string, isSo: boolean): void => findings.add(`host ${name}`, isSo ? [] : ['does not happen']);
  try {
    // The player leaves the channel's login, and comes back.
    await container.sees('btnSure');
    await look('left');
    await container.tap('btnSure');
    const steps = { agreement: 'newAgreeBoxBtnSure', login: 'btnEnterGame', opening: 'btnSkip', role: 'btnCreate' };
    for (const [name, button] of Object.entries(steps)) {
      await container.sees(button);
      await container.wait(1000);
      await look(name);
      await container.leave(button);
    }
    await container.sees('btnBag');
    await container.wait(2000);
    await look('city');
    await container.call('calm');
    for (const name of PANELS) {
      const faults = await container.call<string[] | null>('show', name);
      await look(name, faults ?? ['has no panel']);
      if (name === 'FriendAddPanel') await type(container, expects);
      await container.call('hide');
    }
    expects(
      'sound',
      (await container.asked('play')).some((path) => path.includes('wxfile:')),
    );
    await container.call('share');
    expects(
      'share',
      (await container.asked('shareAppMessage')).some((card) => card.includes('masterId=')),
    );
    await container.call('pay');
    await container.wait(1000);
    expects('payment', (await container.asked('purchase')).length === 1);
    expects('video', await container.call<boolean>('watch'));
    await container.choose('video', false);
    expects('video left', !(await container.call<boolean>('watch')));
    await container.happens('onMemoryWarning', { level: 10 });
    await container.happens('onHide');
    await container.wait(3000);
    await container.happens('onShow', { scene: 1001 });
    await container.wait(1000);
    expects(
      'memory warning',
      (await container.asked('request')).some((report) => report.includes('内存警告')),
    );
    await look('back', await container.call<string[]>('show', 'BagManager'));
  } finally {
    await container.photograph('last');
    await container.close();
  }
}

async function type(container: Container, expects: (name: string, isSo: boolean) => void): Promise<void> {
  await container.tap('inputName');
  await container.wait(300);
  expects('keyboard', (await container.asked('showKeyboard')).length === 1);
  await container.happens('onKeyboardInput', { value: '雾里有人吗' });
  await container.call('rest');
  await container.photograph('typed');
}
