import { DisplayHBox, QueryTools, StrTools, Texts, TipsWrapper } from '#game';
import { DICE } from './adventureRules';

interface RollCost {
  readonly img: string;
  readonly cost: number;
  readonly isfree: boolean;
}

const COSTS = 357; // 消耗

/** What a roll takes. */
export class AdventureCostCell extends DisplayHBox {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.diceIcon.on('click', this, showDice);
  }

  show({ cost, img, isfree }: RollCost): void {
    const icon = this.nodes.diceIcon;
    const number = this.nodes.costNumber;
    icon.visible = number.visible = !isfree;
    icon.skin = img;
    number.text = `${QueryTools.getItemCountByID(DICE)}/${cost}`;
    this.nodes.txtStatic.text = StrTools.getLocalText(isfree ? Texts.FREE : COSTS);
  }
}

export const showDice = (): void =>
  TipsWrapper.getMe().showTips(QueryTools.readItemTemplate({ dwBaseId: DICE, dwCount: 1 }));
