import { host } from '#engine';
import { Leader } from '#src/kelto/framework/Leader';
import { PfApi } from '#src/pf/PfApi';
import { LoginMessage } from '../../orv/login/view/LoginMessage';
import type { Bodies } from '../../orv/render/Notices';
import { startText } from '../../orv/render/sysTools/utils/startText';
import { OwnBuild } from '../OwnBuild';
import { BlackScreen } from './BlackScreen';
import { LoaderTask } from './impl/LoaderTask';
import { LoadQueue } from './impl/LoadQueue';
import { loadRes } from './impl/loadRes';
import type { ListDone, ListProgress, ResEntry } from './loadResList';
import { loadResList } from './loadResList';
import { Preloading } from './Preloading';
import { ResType } from './ResType';
import { ResUrls } from './ResUrls';

/** Loads what the client needs to start, and anything else by its kind and id. */
export class ResLoader extends Leader<Bodies> {
  static readonly loadRes = loadRes;
  private _hideRests = (): void => {};

  static getFullResUrl(type: ResType, id: string | number, clip?: string, miniGameSign?: string): string | null {
    return ResUrls.getMe().getFullResUrl(type, id, clip, miniGameSign);
  }

  /** The picture that covers the screen while something loads; without one it goes away. */
  static showBlackScreenBg(bgRes?: string): void {
    BlackScreen.getMe().show(bgRes);
  }

  override initializeLeader(): void {
    for (const type of Object.keys(ResType) as ResType[]) {
      const pattern = this.context.getProperty(ResUrls.propertyOf(type));
      if (typeof pattern === 'string') ResUrls.getMe().setPattern(type, pattern);
    }
  }

  override getLeaderNoticeList(): string[] {
    return ['2.47'];
  }

  /** The player is in, perhaps after a time without network. */
  override execute(): void {
    LoadQueue.getMe().forgiveFailures();
  }

  /** The boot view stands: loading can begin. */
  handleBootCommand(cmd: string): void {
    if (cmd !== 'startPreLoading') return;
    PfApi.tell((channel) => channel.beginPreload());
    void new Preloading(this).run();
  }

  /** Another map has come: pictures of the old one are no longer needed. */
  handleLogicCommand(cmd: string): void {
    if (cmd === 'abandonLoadingTask') LoaderTask.abandon('map');
  }

  /** The player can only begin again. */
  preLoadingFailed(): void {
    // Half a file may be what it failed for.
    const again = (): void => void host.renewFiles().then(() => PfApi.getMe().reloadGame());
    LoginMessage.show(OwnBuild.getMe().fault, again);
  }

  /** Nothing has come for a while: the player can begin again, or wait on. */
  preLoadingRests(isLate: boolean): void {
    if (isLate)
      this._hideRests = LoginMessage.ask(startText(512 /* 网络超时，请重试 */), () => PfApi.getMe().reloadGame());
    else this._hideRests();
  }

  loadResList<C extends object>(
    list: readonly ResEntry[],
    caller: C,
    completeCB: ListDone<C>,
    progressCB?: ListProgress<C> | null,
  ): void {
    this.send('throwStatistics', { event: 26 });
    const complete: ListDone<C> = (...counts) => {
      completeCB.apply(caller, counts);
      this.send('throwStatistics', { event: 27 });
    };
    loadResList(list, caller, complete, progressCB);
  }
}
