import { serveFiles } from '../../server/host/serveFiles';
import { launchChromium } from '../chromium';
import { buildControls, CONTROLS, visitControls } from './controls';
import type { Findings } from './Findings';
import { Game } from './Game';
import { inspectAgain, inspectPanels } from './inspectPanels';
import { emptyPictures } from './pictures';
import { buildSite } from './site';
import { Visitor } from './Visitor';

/** The whole walk, as a check: in a browser and on a server of its own. */
export async function walk(): Promise<Pick<Findings, 'passed' | 'failed'>> {
  emptyPictures();
  const browser = await launchChromium();
  let game: Game | undefined;
  try {
    game = await Game.open(browser, await buildSite());
    const { findings, server } = game;
    await buildControls();
    server.pages.push(serveFiles('/', CONTROLS));
    const first = await enter(game);
    const controls = visitControls(browser, server.url, findings).catch((error) =>
      findings.add('controls', [String(error)]),
    );
    const { visitor, doubts } = await inspectPanels(game, first, await first.call<string[]>('names'));
    await visitor.leave();
    await controls;
    await inspectAgain(game, doubts);
    findings.end();
    return findings;
  } finally {
    await browser.close();
    game?.close();
  }
}

/** The way of a new player, through the real screens. */
async function enter({ browser, findings, server }: Game): Promise<Visitor> {
  const visitor = await Visitor.come(browser, server.url, 'new');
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
  return visitor;
}
