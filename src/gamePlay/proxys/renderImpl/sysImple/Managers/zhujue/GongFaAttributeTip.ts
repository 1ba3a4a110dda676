/*
 * Shows the summed bonuses of the techniques, as handed to showMe: the selected tab picks either
 * one job's battle attributes or the effects outside battles, and a change of tab draws the list
 * anew.
 */
import { AttrType, linesOf, SpAttrType, TipsBase } from '#game';
import { zhujuegongfa3UI } from '#views';
import type { TechniqueAttrs } from './Techniques';

const ATTRS = 0;
const EFFECTS = 4;

/** The sum of all techniques: for each job, and outside battles. */
export class GongFaAttributeTip extends TipsBase<zhujuegongfa3UI, TechniqueAttrs> {
  constructor() {
    super(zhujuegongfa3UI);
  }

  showMe(data: TechniqueAttrs): void {
    this.open(data);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.attrTabGF.on('select', this, this.renderInfo);
  }

  protected override renderInfo(): void {
    const { attrTabGF, listAttr } = this._ui;
    const { battle, spAttr } = this._info;
    // Tabs 0 to 3 index the battle sums by job. An index of -1, with no tab selected, counts as
    // tab 0.
    const tab = Math.max(ATTRS, attrTabGF.selectedIndex);
    listAttr.array =
      tab === EFFECTS
        ? spAttr.map(({ name, type, value }) => ({ key: type, name, value, words: SpAttrType.toStr(type, value) }))
        : linesOf(AttrType.getRoundAttrs(battle[tab]));
  }
}
