import type { loader } from '#engine';
import { single } from '#src/kelto/framework/single';
import { PfApi } from '#src/pf/PfApi';
import { LoginMessage } from '../orv/login/view/LoginMessage';
import { startText } from '../orv/render/sysTools/utils/startText';

type Fetcher = typeof loader.fetcher;

/** Files of finished builds: the lists of them, and each by its version. */
const BUILT = /\/[\da-f]{32}\/update\/|\/([^/-]+)-[^/]*\?v=\1$/;
/** Object stores refuse what they don't have. */
const GONE = ['status 403', 'status 404'];

/** After an update the files of the last builds stay for long, not for ever: whoever still plays one then needs the new version. */
export class OwnBuild {
  private _isGone = false;

  static getMe(): OwnBuild {
    return single(OwnBuild);
  }

  /** Loads as this one does, and notices when the server lacks a file of this build. */
  watched(fetcher: Fetcher): Fetcher {
    return (address, done, progress) =>
      fetcher(
        address,
        (bytes, fault) => {
          this._isGone ||= GONE.includes(`${fault}`) && BUILT.test(address);
          done(bytes, fault);
        },
        progress,
      );
  }

  /** Why something can't be had, for the player. */
  get fault(): string {
    return startText(this._isGone ? 497 /* 客户端版本过旧，请更新 */ : 512 /* 网络超时，请重试 */);
  }

  /** What helps: another try, or only a new start. */
  mend(retry: () => void): () => void {
    return this._isGone ? () => PfApi.getMe().reloadGame() : retry;
  }

  /** Lets the player load the new version now, or go on with what is there. False while another try may help. */
  offersNew(): boolean {
    if (this._isGone) LoginMessage.ask(this.fault, () => PfApi.getMe().reloadGame());
    return this._isGone;
  }
}
