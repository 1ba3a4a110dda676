import { reportTo, startEngine } from '#engine';
import { activators } from './game/activators';
import { GamePlay } from './game/GamePlay';
import { loadStartFonts } from './game/orv/bootstrap/loadStartFonts';
import { NetUtils } from './game/orv/render/sysTools/utils/NetUtils';
import { Time } from './game/orv/render/sysTools/utils/Time';
import { useStartScenes } from './game/useStartScenes';
import { Framework } from './kelto/framework/Framework';
import { WebGameRuntime } from './kelto/framework/WebGameRuntime';
import { GameArgs } from './kelto/tools/GameArgs';
import { Logger } from './kelto/tools/log/Logger';
import { adapterFor } from './pf/adapterFor';
import { PfApi } from './pf/PfApi';
import { SimAPI } from './simAPI/SimAPI';

/** The page's entry: nothing may import it, so that the gameplay code stays a chunk of its own. */
async function main(): Promise<void> {
  const logger = Logger.getMe();
  const framework = Framework.getMe(WebGameRuntime);
  framework.on('frameworkFailed', logger, failed);
  // Without its settings the game has no pictures, not even for a message.
  if (!('gameArgs' in globalThis)) throw new Error('launch.js has not loaded.');
  GameArgs.init();
  Time.SERVER_TIMEZONE = GameArgs.args.tz ?? Time.SERVER_TIMEZONE;
  if (!GameArgs.args.debug) logger.level = 'ERROR';
  reportFaults(logger);
  useStartScenes();
  GamePlay.load = async () => (await import('./gamePlay/index')).gamePlayCode;
  await PfApi.initPfInfo(adapterFor);
  await loadStartFonts();
  await startEngine(document.querySelector<HTMLElement>('#game') ?? document.body);
  framework.initializeFramework({ logger, activators });
}

/** What fails anywhere goes to the console and to the operators, once for each fault. */
function reportFaults(logger: Logger): void {
  const tell = (message: string, error?: unknown): void => {
    const text = `${message}\n${error instanceof Error ? error.stack : (error ?? '')}`;
    logger.error(text);
    NetUtils.submitErrorInfo(text);
  };
  reportTo(tell);
  SimAPI.reportFailure = (text) => NetUtils.submitErrorInfo(text);
  addEventListener('error', ({ message, error }) => tell(message, error));
  addEventListener('unhandledrejection', ({ reason }) => tell('A promise failed', reason));
}

/** Until the boot view stands, the page has words of its own for this, and a way to try again. */
function failed(reason: unknown): void {
  document.querySelector('#loading')?.classList.add('failed');
  NetUtils.submitErrorInfo(reason instanceof Error ? `${reason.stack}` : `${reason}`);
}

main().catch((error) => {
  Logger.getMe().fatal(error.stack);
  failed(error);
});
