/*
 * Shows a pet before and after it gained a star. `showPanel` keeps the two table rows and opens
 * the panel; `showRise` then fills in models and names and returns the stars, shares and skills.
 * It relies on `_info` being set first and gives null without it.
 */
import type { SkillChange } from '#game';
import { CardTool, ModelBox, RisenPanel } from '#game';
import { zhanlingshengxingUI } from '#views';
import { sharesAt } from './PetRaise';
import type { PetTpl } from './PetTpl';

const PERCENT = 100;
/** The only place that a star can fill anew. */
const ASSIST = 3;

interface RisenPet {
  readonly tplOld: PetTpl;
  readonly tplNew: PetTpl;
}

/** A pet has another star. */
export class PetUpStarSucPanel extends RisenPanel<zhanlingshengxingUI> {
  private _info: RisenPet | null = null;

  constructor() {
    super(zhanlingshengxingUI);
  }

  showPanel(info: RisenPet): void {
    this._info = info;
    this.openMe();
  }

  protected showRise() {
    const { _info, _ui } = this;
    if (!_info) return null;
    const { tplNew, tplOld } = _info;
    _ui.modelOld.getComponent(ModelBox).show(tplOld.uiModel);
    _ui.modelNew.getComponent(ModelBox).show(tplNew.uiModel);
    _ui.starsOld.Star = tplOld.star;
    _ui.labName.text = tplNew.name;
    _ui.oldStar.text = CardTool.getStarStr(tplOld.star) || '0';
    _ui.newStar.text = CardTool.getStarStr(tplNew.star) || '0';
    // Shares are matched by type, not by position, and one that the new star lacks counts as 0. A
    // value of 850 reads as 8.5%.
    const after = new Map(sharesAt(tplNew).map(({ type, value }) => [type, value]));
    const attrs = sharesAt(tplOld).map(({ type, value }) => ({
      type,
      value: value / PERCENT,
      value2: (after.get(type) ?? 0) / PERCENT,
      unit: '%',
    }));
    return { stars: tplNew.star, attrs, skills: risenSkills(tplOld, tplNew) };
  }
}

/** By place, with what each was before. */
export function risenSkills(before: Pick<PetTpl, 'skillSlots'>, after: Pick<PetTpl, 'skillSlots'>): SkillChange[] {
  return after.skillSlots.flatMap((skill, place) => {
    if (!skill) return [];
    const [id, val] = skill.split('_').map(Number);
    // An empty slot has no second part, so '' before and '4_1' after give 0 and 1, which is new at
    // place 3. `before` needs a slot, even an empty one, wherever `after` has a skill.
    const preVal = Number(before.skillSlots[place].split('_')[1] ?? 0);
    return [{ id, val, preVal, isNew: place === ASSIST && preVal === 0 }];
  });
}
