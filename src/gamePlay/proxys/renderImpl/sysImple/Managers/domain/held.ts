import { GamePlayTpl, MyLogicData } from '#game';

/** What the player has of the item that a global parameter names. */
export const held = (param: number): number =>
  MyLogicData.data.bag.getItemCountByBaseId(GamePlayTpl.queryValueByID(param));
