import type { GridItem, Offer } from '#game';
import { bestFirst, CardTool, ChoicePanel, MyLogicData, SysRef } from '#game';
import { baoshixuanzeUI } from '#views';
import type { GemChoice } from './CardGem';
import { choiceOf } from './CardGem';
import { gemsFor, inlaidIn } from './gemSockets';

/** Chooses the gem of a piece of gear, in the bag or on a hero. */
export class GemBagDerive extends ChoicePanel<GridItem, GemChoice, baoshixuanzeUI> {
  constructor() {
    super(baoshixuanzeUI);
  }

  protected override initManager(): void {
    super.initManager();
    // The gear is another record now, so its tip goes, too.
    const done = (): void => {
      this.closeMe();
      SysRef.equipTip.closeMe();
    };
    this.followOpen({
      '2.6': ({ dwRet, szCmdID }) => !dwRet && (szCmdID === '3.90' || szCmdID === '3.91') && done(),
    });
  }

  showMe(gear: GridItem): void {
    this.open(gear);
  }

  protected get title(): string {
    return '镶嵌宝石';
  }

  protected get offer(): Offer<GemChoice> {
    const gem = inlaidIn(this._info);
    const choices = gemsFor(this._info.equipInfo?.index ?? 0).map(({ data, tpl }) => choiceOf(tpl, data));
    const worn = gem && choiceOf(gem, { dwBaseId: gem.dwBaseId, dwCount: 1 });
    const wearer = SysRef.cardEquipManager.getOnlyidByEquipId(this._info.i64ItemID || this._info.i64Id);
    return {
      worn,
      choices: bestFirst(choices),
      gainOf: SysRef.cardGem.gainsFor(CardTool.getCard(wearer), worn),
    };
  }

  protected put(choice: GemChoice | null): void {
    const id = this._info.i64ItemID || this._info.i64Id;
    const wearer = MyLogicData.data.bag.items[`${id}`]
      ? 0
      : Math.max(0, SysRef.cardEquipManager.getOnlyidByEquipId(id));
    if (choice) SysRef.gemManager.sendREQ_INLAY(choice.item.dwBaseId, id, wearer);
    else SysRef.gemManager.sendREQ_OUTLAY(id, wearer);
  }
}
