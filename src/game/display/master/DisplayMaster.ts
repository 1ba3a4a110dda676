import type { Sprite, Stage } from '#engine';
import { Leader } from '../../../kelto/framework/Leader';
import type { Bodies, Notice } from '../../orv/render/Notices';

/** The layers of the stage, from bottom to top. */
export interface GameStage {
  getStage(): Stage;
  getMap(): Sprite;
  getModule(): Sprite;
  getSky(): Sprite;
  getMain(): Sprite;
  getFloat(): Sprite;
  getTips(): Sprite;
  getMainMask(): Sprite;
  getBoot(): Sprite;
  getMaploader(): Sprite;
  getPreloader(): Sprite;
  getAlert(): Sprite;
  getDebug(): Sprite;
}

/** Shows the layers that the game's state asks for. */
export declare class DisplayMaster extends Leader<Bodies> {
  getGameStage(): GameStage;
  override execute(notice: Notice): void;
}
