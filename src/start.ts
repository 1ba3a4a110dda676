import type { Host } from '#engine';
import { enterHost, faultText, globalOf, loader, report, reportTo, startEngine } from '#engine';
import { activators } from './game/activators';
import type { GamePlayCode } from './game/GamePlay';
import { GamePlay } from './game/GamePlay';
import { NetUtils } from './game/orv/render/sysTools/utils/NetUtils';
import { Time } from './game/orv/render/sysTools/utils/Time';
import { OwnBuild } from './game/resource/OwnBuild';
import { useStartScenes } from './game/useStartScenes';
import { Framework } from './kelto/framework/Framework';
import { WebGameRuntime } from './kelto/framework/WebGameRuntime';
import { GameArgs } from './kelto/tools/GameArgs';
import { Logger } from './kelto/tools/log/Logger';
import { adapterFor } from './pf/adapterFor';
import { PfApi } from './pf/PfApi';
import { SimAPI } from './simAPI/SimAPI';

/** What each kind of package brings along in its own way. */
interface Package {
  readonly host: Host;
  /** Name, whether it is bold, and address. They have the letters of the first screens only: the whole faces come with the resources. */
  readonly startFonts: readonly (readonly [name: string, isBold: boolean, url: string])[];
  loadGamePlay(): Promise<GamePlayCode>;
}

/** Starts the game. */
export async function start({ host, startFonts, loadGamePlay }: Package): Promise<void> {
  const logger = Logger.getMe();
  /** Whoever waits for the game is told. */
  const failed = (reason: unknown): void => {
    host.failed();
    NetUtils.submitErrorInfo(faultText(reason));
  };
  try {
    enterHost(host);
    loader.fetcher = OwnBuild.getMe().watched(loader.fetcher);
    const framework = Framework.getMe(WebGameRuntime);
    framework.on('frameworkFailed', logger, failed);
    // Without its settings the game has no pictures, not even for a message.
    if (!globalOf('gameArgs')) throw new Error('launch.js has not loaded.');
    GameArgs.init();
    Time.SERVER_TIMEZONE = GameArgs.args.tz ?? Time.SERVER_TIMEZONE;
    if (!GameArgs.args.debug) logger.level = 'ERROR';
    reportFaults(host, logger);
    useStartScenes();
    GamePlay.load = loadGamePlay;
    await PfApi.initPfInfo(adapterFor);
    // No text shows before the letters are there.
    const letters = Promise.all(startFonts.map((font) => host.loadFont(...font))).catch((error) =>
      report('The first letters are missing', error),
    );
    await Promise.all([letters, startEngine()]);
    framework.initializeFramework({ logger, activators });
  } catch (error) {
    logger.fatal(faultText(error));
    failed(error);
  }
}

/** What fails anywhere goes to the console and to the operators, once for each fault. */
function reportFaults(host: Host, logger: Logger): void {
  const tell = (message: string, error?: unknown): void => {
    const text = `${message}\n${faultText(error)}`;
    logger.error(text);
    NetUtils.submitErrorInfo(text);
  };
  reportTo(tell);
  SimAPI.reportFailure = (text) => NetUtils.submitErrorInfo(text);
  host.onFault(tell);
}
