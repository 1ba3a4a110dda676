/*
 * Fills one window with what a building makes: its lines, bonuses, special finds and egg chances.
 * The caller hands over a BuildingTip with the parts that apply, and renderInfo turns each missing
 * list into an empty one.
 */
import { TipsBase, UITools } from '#game';
import { jiayuantipsUI } from '#views';
import type { EggChance } from './HomeLandPetEggOutputBox';
import type { TipLine } from './HomeLandTipsLine';

export interface BuildingTip {
  /** The building. */
  readonly type: number;
  readonly title?: string;
  readonly cardList?: readonly TipLine[];
  /** Rich texts. */
  readonly buffList?: readonly string[];
  /** What it may find, and from which level on. */
  readonly specialListArr?: readonly { readonly item: object; readonly lab: string }[];
  readonly petEggListArr?: readonly EggChance[];
}

/** Explains what a building makes. */
export class HomeLandTips extends TipsBase<jiayuantipsUI, BuildingTip> {
  constructor() {
    super(jiayuantipsUI);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { buffList = [], cardList = [], petEggListArr = [], specialListArr = [], title, type } = _info;
    UITools.showViewSwitcherByName(_ui.buildImgBox, `${type}`);
    if (title) _ui.title.text = title;
    // The lists are copied, as the given ones are readonly, and an empty one clears rows drawn
    // before.
    _ui.cardList.array = [...cardList];
    _ui.buffList.array = buffList.map((text) => ({ text }));
    _ui.specialList.array = [...specialListArr];
    _ui.petEggList.array = [...petEggListArr];
    // Sections without rows are hidden with their boxes; `cardList` has no such switch.
    _ui.buff.visible = buffList.length > 0;
    _ui.specialBox.visible = specialListArr.length > 0;
    _ui.petEggBox.visible = petEggListArr.length > 0;
    // Fitting comes last, when the rows are in place.
    this.fit(_ui.cardList);
    this.fit(_ui.buffList);
    this.fit(_ui.specialList);
    this.fit(_ui.petEggList);
  }
}
