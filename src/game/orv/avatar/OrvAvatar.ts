import { Leader } from '#src/kelto/framework/Leader';
import { GamePlay } from '../../GamePlay';
import type { Bodies, Notice } from '../render/Notices';
import type { IAvatarProxy } from './IAvatarProxy';
import { OrvAvatarNotice } from './OrvAvatarNotice';

/** The first that is told once the player's role stands on a map. */
const BEGINNINGS: readonly string[] = [
  OrvAvatarNotice.AVATAR_CHANGE_MASTER_TEMP_ID,
  OrvAvatarNotice.LAYER_INITIALIZE,
  OrvAvatarNotice.AVATAR_CREATE_MASTER,
];

type Command = [cmd: string, body: unknown, type?: unknown];

/** In front of the actors, whose code comes when there is a map for them. */
export class OrvAvatar extends Leader<Bodies> {
  avatarProxy: IAvatarProxy | null = null;
  /** What was told while the code was on its way; null when nobody has asked for it. */
  private _waiting: Command[] | null = null;

  override getLeaderNoticeList(): string[] {
    return [OrvAvatarNotice.LAYER_INITIALIZE];
  }

  override execute(notice: Notice): void {
    this.handleLogicCommand(notice.name, notice.body);
  }

  handleLogicCommand(...command: Command): void {
    if (this.avatarProxy) this.avatarProxy.handleLogicCommand(...command);
    else if (this._waiting) this._waiting.push(command);
    else if (GamePlay.code?.loadAvatar && BEGINNINGS.includes(command[0])) {
      this._waiting = [command];
      GamePlay.code.loadAvatar().then(
        (AvatarProxy) => this._begin(new AvatarProxy(this, this.context)),
        (error) => {
          this._waiting = null;
          this.logger.error(`${error}`, this);
        },
      );
    }
  }

  override update(): void {
    this.avatarProxy?.update();
  }

  private _begin(proxy: IAvatarProxy): void {
    this.avatarProxy = proxy;
    for (const command of this._waiting ?? []) proxy.handleLogicCommand(...command);
    this._waiting = null;
  }
}
