import { Leader } from '../../../kelto/framework/Leader';
import { GamePlay } from '../../GamePlay';
import type { Bodies, Notice } from '../render/Notices';
import type { IAvatarProxy } from './IAvatarProxy';

/** In front of the actors. */
export class OrvAvatar extends Leader<Bodies> {
  avatarProxy: IAvatarProxy | null = null;

  override getLeaderNoticeList(): string[] {
    return ['gamePlayLoaded', 'layerInitialize'];
  }

  override execute(notice: Notice): void {
    const { AvatarProxy } = GamePlay.code ?? {};
    if (notice.name === 'gamePlayLoaded') this.avatarProxy = AvatarProxy ? new AvatarProxy(this, this.context) : null;
    else this.handleLogicCommand(notice.name, notice.body);
  }

  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void {
    this.avatarProxy?.handleLogicCommand(cmd, body, type);
  }

  override update(): void {
    this.avatarProxy?.update();
  }
}
