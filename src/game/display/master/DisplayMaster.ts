import { stage } from '#engine';
import { Leader } from '#src/kelto/framework/Leader';
import type { Bodies, Notice } from '../../orv/render/Notices';
import { GameStage } from './impl/GameStage';

/** Shows the layers that the game's state asks for. */
export class DisplayMaster extends Leader<Bodies> {
  private readonly _gameStage = new GameStage(stage);

  getGameStage(): GameStage {
    return this._gameStage;
  }

  override getLeaderNoticeList(): string[] {
    return ['changeState', 'debugInfo'];
  }

  override execute(notice: Notice): void {
    if (notice.name === 'changeState') this._gameStage.setState(notice.body);
    if (notice.name === 'debugInfo') this._gameStage.addDebugTxt(notice.body);
  }
}
