import type { Box, Button, Label, RichText, Sprite, View } from '#engine';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import type { CostHtml } from '#src/script/CostHtml';
import type { GridEntry } from '../../grid/GridItem';
import type { IconGrid } from '../../grid/IconGrid';
import type { Obstacle } from '../../Others/mayBuy';
import { mayBuy } from '../../Others/mayBuy';
import { TipsBase } from '../../tips/TipsBase';
import type { ResultLine, ResultPair } from './ResultRow';
import { risePairs } from './ResultRow';

/** A thing that can be raised by a step, as its panel shows it. */
export interface Raise {
  readonly thing: GridEntry;
  /** "3级"; the next one is missing at the top. */
  readonly level: string;
  readonly next?: string;
  readonly attrs: readonly AttrPair[];
  readonly nextAttrs?: readonly AttrPair[];
  /** What else it gives, and will give. */
  readonly lines?: readonly ResultLine[];
  readonly nextLines?: readonly ResultLine[];
  /** When what this step leaves as it is grows again: "17级再涨". */
  readonly later?: string;
  /** What else the step brings, as markup. */
  readonly note?: string;
  readonly costs?: readonly ItemEntry[];
  /** Why it can't be done yet, whatever it costs. */
  readonly obstacle?: Obstacle | false;
}

/** What `<RaiseSheet>` brings into a view. */
export type RaiseView = View & {
  readonly icnThing: IconGrid;
  readonly boxShine: Sprite;
  readonly labThing: Label;
  readonly labLevel: Label;
  readonly imgTo: Sprite;
  readonly labNextLevel: Label;
  readonly listPairs: { array: readonly ResultPair[] };
  readonly htmlNote: RichText;
  readonly boxCosts: Box;
  readonly cost0: CostHtml;
  readonly cost1: CostHtml;
  readonly cost2: CostHtml;
  readonly boxActions: Box;
  /** In their place at the highest level. */
  readonly labMost: Label;
  readonly btnRaise: Button;
};

const SHINE = '1116';
/** So many materials have room for their names, side by side. */
const NAMES = 2;

/** Attributes as lines to compare. */
export const linesOf = (attrs: readonly AttrPair[]): ResultLine[] =>
  AttrType.filterAttrName(AttrType.sortAttrsByRank(AttrType.combineAttrs([], attrs))).map(({ type, value }) => ({
    key: type,
    name: AttrType.toName(type, false),
    value,
    words: AttrType.toStr(type, value),
  }));

/** Raises a thing: what it gives now and after the next step, what that costs. Nothing changes before the server agrees. */
export abstract class RaisePanel<Info, V extends RaiseView = RaiseView> extends TipsBase<V, Info> {
  /** Null closes the panel: the thing is gone. */
  protected abstract get raise(): Raise | null;
  /** Asks the server for a step. The costs are there. */
  protected abstract ask(): void;

  /** The server has agreed. */
  protected shine(): void {
    if (this.isOpen) ResGetTools.playSkEffect(this._ui.boxShine, SHINE);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnRaise.on('click', this, this.step);
  }

  protected override renderInfo(): void {
    const { _ui, raise } = this;
    if (!raise) {
      this.closeMe();
      return;
    }
    const { attrs, costs = [], later, level, lines = [], next, nextAttrs, nextLines = [], note = '', thing } = raise;
    _ui.icnThing.canOperate = false;
    _ui.icnThing.dataSource = thing;
    _ui.labThing.text = (thing.baseInfo ?? readItemTemplate({ ...thing }).baseInfo)?.name ?? '';
    _ui.labLevel.text = level;
    _ui.labNextLevel.text = next ?? '';
    _ui.imgTo.visible = _ui.boxActions.visible = next !== undefined;
    _ui.labMost.visible = next === undefined;
    const pairs = risePairs([...linesOf(attrs), ...lines], nextAttrs ? [...linesOf(nextAttrs), ...nextLines] : null);
    _ui.listPairs.array = pairs.map(({ now, old }) => ({
      old,
      now: later && now && now.value === old?.value ? { ...now, words: later } : now,
    }));
    _ui.htmlNote.innerHTML = formatHTML(note, '#242424', 20);
    _ui.htmlNote.visible = note !== '';
    _ui.boxCosts.visible = costs.length > 0;
    for (const i of [0, 1, 2] as const) {
      const box = _ui[`cost${i}`];
      box.visible = i < costs.length;
      box._isNamed = costs.length <= NAMES;
      if (costs[i]) box.setItem(costs[i]);
    }
  }

  /** Its button was tapped. */
  protected step(): void {
    // A tap can meet it while it closes: the thing is gone.
    if (!this.isOpen) return;
    const { costs = [], next, obstacle } = this.raise ?? {};
    if (next !== undefined && mayBuy(obstacle, costs)) this.ask();
  }
}
