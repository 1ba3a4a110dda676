import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { FeatureTool } from './FeatureTool';

/** Portraits of those who have chosen none. */
export class SexType {
  /** Address of the picture. The first two looks are a man's and a woman's. */
  static toPortrait(sex: number): string {
    return FeatureTool.getIcon(sex + 1);
  }

  static getMySexIcon(): string {
    return SexType.toPortrait(MyLogicData.sex);
  }

  static getMyIcon(): string {
    return FeatureTool.getIcon(SexType.myLook);
  }

  /** The row that the player's own portrait belongs to. */
  static get myLook(): number {
    return MyLogicData.role.feature.head || MyLogicData.sex + 1;
  }
}
