import type { Picture } from '#engine';
import { ColorFilter, create } from '#engine';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { FeatureTpl } from './FeatureTpl';
import { PortBorderTpl } from './PortBorderTpl';
import { UIModel } from './UIModel';

/** What roles look like. */
export class FeatureTool {
  /** The frame around the player's own portrait. */
  private static _myBorder = 0;

  static getUIModel(modelID: string | number): UIModel {
    return create(UIModel, { resID: `${modelID}` });
  }

  /** The player's own figure. */
  static getMyUIModel(): UIModel {
    return FeatureTool.getUIModel(FeatureTool.myModelID);
  }

  static get myModelID(): number {
    return FeatureTpl.queryByID(MyLogicData.role.feature.model ?? 0)?.uiModel ?? 0;
  }

  /** Address of the portrait that belongs to a look. */
  static getIcon(headId: number): string {
    return iconUrl(FeatureTpl.queryByID(headId)?.head);
  }

  static getMyCosBorderID(): number {
    return FeatureTool._myBorder;
  }

  static setMyCosBorderID(id: number): void {
    FeatureTool._myBorder = id;
  }

  /** Colours a bubble as its owner has chosen. */
  static tintBubble(bubble: Picture, id: number): void {
    bubble.filters = tints[id] ? [tints[id]] : [];
  }

  /** Somebody's face in its frame; with `mine` the player's own frame. */
  static setPortrait(face: Picture, border: Picture, look: number, frameId: number, mine = false): void {
    face.skin = FeatureTool.getIcon(look);
    FeatureTool.setCosPortBorder(border, frameId, mine);
  }

  /** Puts a frame around a portrait, with `mine` the player's own. */
  static setCosPortBorder(image: Picture, frameId: number, mine = false): void {
    const frames = TplTable.getTbl(PortBorderTpl);
    const frame = frames.getTplInfo(mine ? FeatureTool._myBorder : frameId) ?? frames.getTplInfo(1);
    image.skin = iconUrl(frame?.pic);
  }
}

/** What a bubble adds to red, green and blue. */
const tints: Readonly<Record<number, ColorFilter>> = {
  2: new ColorFilter().add(-40, 0, -30),
  3: new ColorFilter().add(0, -50, -60),
  4: new ColorFilter().add(0, -8, -70),
  5: new ColorFilter().add(-50, -24, 0),
  6: new ColorFilter().add(0, -44, -14),
};

const iconUrl = (name?: string): string => (name && ResLoader.getFullResUrl('icon', `${name}.png`)) || '';
