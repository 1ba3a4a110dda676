import type { Browser } from 'playwright-core';
import type { LocalServer } from '#server/host/LocalServer';
import { serveFiles } from '#server/host/serveFiles';
import { launchChromium } from '../chromium';
import { buildControls, CONTROLS, visitControls } from './controls';
import type { Findings } from './Findings';
import { Game } from './Game';
import { inspectAgain, inspectPanels } from './inspectPanels';
import { emptyPictures } from './pictures';
import { playInContainer } from './playInContainer';
import { buildSite } from './site';

/** The whole walk, as a check: in browsers and on servers of its own. */
export async function walk(): Promise<Pick<Findings, 'passed' | 'failed'>> {
  emptyPictures();
  const [browser, ...others] = await Promise.all([launchChromium(), launchChromium(), launchChromium()]);
  let game: Game | undefined;
  try {
    const site = await buildSite();
    game = await Game.open(others, site);
    const { findings, server } = game;
    const aside = (name: string, visit: Promise<void>): Promise<void> =>
      visit.catch((error) => findings.add(name, [String(error)]));
    const visits = [
      aside('hosts', playInContainer(browser, site, findings)),
      aside('way in', comeAnew(browser, site, findings)),
      aside('controls', seeControls(browser, server, findings)),
    ];
    const first = await game.comeIn();
    const { visitor, doubts } = await inspectPanels(game, first, await first.call<string[]>('names'));
    await visitor.leave();
    await Promise.all(visits);
    await inspectAgain(game, doubts);
    findings.end();
    return findings;
  } finally {
    await Promise.all([browser, ...others].map((each) => each.close()));
    game?.close();
  }
}

async function seeControls(browser: Browser, server: LocalServer, findings: Findings): Promise<void> {
  await buildControls();
  server.pages.push(serveFiles('/', CONTROLS));
  await visitControls(browser, server.url, findings);
}

async function comeAnew(browser: Browser, site: string, findings: Findings): Promise<void> {
  const game = await Game.open([browser], site, true);
  game.findings = findings;
  try {
    await enter(game, findings);
  } finally {
    // An open server would keep the walk from ending.
    game.close();
  }
}

/** The way of a new player, through the real screens. */
async function enter(game: Game, findings: Findings): Promise<void> {
  const visitor = await game.meetNewcomer();
  const { traffic } = visitor;
  const report = async (name: string, faults: readonly string[] = []): Promise<void> => {
    await visitor.photograph(name);
    findings.add(name, [...faults, ...visitor.takeComplaints()]);
  };
  const steps = { agreement: 'newAgreeBoxBtnSure', login: 'btnEnterGame', role: 'btnCreate', city: 'btnBag' };
  let end = 0;
  for (const [name, button] of Object.entries(steps)) {
    [end] = await Promise.all([visitor.call<number>('shownAt', button), visitor.sees(button)]);
    await visitor.call('rest');
    if (name === 'city') break;
    await report(name);
    await visitor.click(button);
  }
  await traffic!.stop(end);
  console.log(`From the address to the city: ${traffic!.told}`);
  await report('city', traffic!.faults);
  await visitor.leave();
}
