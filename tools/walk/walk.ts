import { serveFiles } from '../../server/host/serveFiles';
import { launchChromium } from '../chromium';
import { buildControls, CONTROLS, visitControls } from './controls';
import type { Findings } from './Findings';
import { Game } from './Game';
import { inspectAgain, inspectPanels } from './inspectPanels';
import { emptyPictures } from './pictures';
import { playInContainer } from './playInContainer';
import { buildSite } from './site';
import { Visitor } from './Visitor';

/** The whole walk, as a check: in a browser and on a server of its own. */
export async function walk(): Promise<Pick<Findings, 'passed' | 'failed'>> {
  emptyPictures();
  const browser = await launchChromium();
  let game: Game | undefined;
  try {
    const site = await buildSite();
    game = await Game.open(browser, site);
    const { findings, server } = game;
    await buildControls();
    server.pages.push(serveFiles('/', CONTROLS));
    await enter(await Game.open(browser, site, true), findings);
    const controls = visitControls(browser, server.url, findings).catch((error) =>
      findings.add('controls', [String(error)]),
    );
    const onHosts = playInContainer(browser, site, findings).catch((error) => findings.add('hosts', [String(error)]));
    const first = await game.comeIn();
    const { visitor, doubts } = await inspectPanels(game, first, await first.call<string[]>('names'));
    await visitor.leave();
    await controls;
    await onHosts;
    await inspectAgain(game, doubts);
    findings.end();
    return findings;
  } finally {
    await browser.close();
    game?.close();
  }
}

/** The way of a new player, through the real screens. */
async function enter(game: Game, findings: Findings): Promise<void> {
  game.findings = findings;
  const visitor = await Visitor.come(game.browser, game.server.url, 'new');
  const report = async (name: string, faults: readonly string[] = []): Promise<void> => {
    await visitor.photograph(name);
    findings.add(name, [...faults, ...visitor.takeComplaints()]);
  };
  const steps = { agreement: 'newAgreeBoxBtnSure', login: 'btnEnterGame', role: 'btnCreate', city: 'btnBag' };
  for (const [name, button] of Object.entries(steps)) {
    await visitor.sees(button);
    await visitor.call('rest');
    if (name === 'city') break;
    await report(name);
    await visitor.click(button);
  }
  await visitor.traffic.stop();
  console.log(`From the address to the city: ${visitor.traffic.told}`);
  await report('city', visitor.traffic.faults);
  await visitor.leave();
  game.close();
}
