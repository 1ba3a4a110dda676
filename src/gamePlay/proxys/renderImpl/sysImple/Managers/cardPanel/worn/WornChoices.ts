import type { Box, Button, Label, Sprite } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import type { IconGrid } from '../../grid/IconGrid';
import { GetWayTip } from '../../tips/GetWayTip';
import type { Step, Wearable } from './Wearable';
import type { Choice } from './WornRow';
import { showName } from './WornRow';

/** What `<WornList>` brings into a view. */
export interface ChoicesView {
  readonly boxWorn: Sprite;
  readonly icnWorn: IconGrid;
  readonly labWorn: Label;
  readonly labWornAttr: Label;
  readonly btnOff: Button;
  readonly btnStep: Button;
  readonly imgTipStep: Sprite;
  readonly boxChoices: Box;
  /** Tells where such things come from. */
  readonly btnSource: Button;
  /** Why there is nothing to choose. */
  readonly labClosed: Label;
  readonly listChoice: { array: readonly Choice[]; scrollTo(index: number): void };
}

/** A seat, and what could be there. */
export interface Offer<W extends Wearable> {
  readonly worn: W | null;
  /** The strongest first; the one to take comes before them. */
  readonly choices: readonly W[];
  /** By how much each changes the hero's combat power; without a hero it is what the things differ by. */
  readonly gainOf?: (thing: W) => number;
  /** The one to take; if it isn't told, the strongest that is stronger than what is worn. */
  readonly best?: W | null;
  /** How the worn thing grows. */
  readonly step?: Step | null;
  /** What opens the place. */
  readonly closed?: string;
  /** Why there is nothing to choose. */
  readonly note?: string;
  /** An item whose ways are told while there is nothing to choose. */
  readonly source?: number;
  /** Leads to where one can be made right now, instead of these ways, or to what the note asks for. */
  readonly lead?: Step | null;
}

/** The one that brings most, if any makes the hero stronger. */
const bestOf = <W extends Wearable>(gains: ReadonlyMap<W, number>): W | null => {
  const most = Math.max(0, ...gains.values());
  return most > 0 ? ([...gains].find(([, gain]) => gain === most)?.[0] ?? null) : null;
};

const GAP = 12;
/** Where the button stands that takes a thing off, from the right: beside another one. */
const BESIDE_STEP = 176;
/** The same when it stands alone. */
const EDGE = 26;
const TOLD = 2;
/** Where the button that leads elsewhere stands. */
const FOOT = 8;
const BELOW_NOTE = 110;

/** What is worn in a seat, how to take it off or raise it, and what else could be there: one tap swaps it. */
export class WornChoices<W extends Wearable> {
  private _step: Step | null = null;
  private _toSource: () => void = () => {};

  constructor(
    private readonly _ui: ChoicesView,
    /** Null takes it off. */
    private readonly _put: (thing: W | null) => void,
  ) {
    _ui.btnOff.on('click', this, () => this._put(null));
    _ui.btnStep.on('click', this, () => this._step?.go());
    _ui.btnSource.on('click', this, () => this._toSource());
  }

  show(offer: Offer<W>): void {
    const { _ui } = this;
    const { best: told, choices, closed = '', lead = null, note = '', source = 0, step = null, worn } = offer;
    const { gainOf = (thing) => thing.power - (worn?.power ?? 0) } = offer;
    this._toSource = lead?.go ?? (() => GetWayTip.getMe().openID(source));
    _ui.btnSource.visible = !choices.length && (note ? lead !== null : source > 0 && !closed);
    _ui.btnSource.bottom = note ? _ui.btnSource.parent!.height / 2 - BELOW_NOTE : FOOT;
    _ui.btnSource.label = lead?.label ?? `${_ui.btnSource.ui.label}`;
    this._step = step;
    _ui.labClosed.text = note || (closed && StrTools.getLocalText(Texts.OPENS_AT_HERO, [closed]));
    _ui.boxChoices.visible = !closed && !note;
    _ui.boxWorn.visible = worn !== null;
    if (worn) this._showWorn(worn);
    _ui.btnOff.visible = !worn?.stays;
    _ui.btnStep.visible = step !== null;
    _ui.btnOff.right = step ? BESIDE_STEP : EDGE;
    _ui.btnStep.label = step?.label ?? '';
    _ui.imgTipStep.visible = step?.dot ?? false;
    _ui.boxChoices.top = worn ? _ui.boxWorn.height + GAP : 0;
    _ui.boxChoices.bottom = _ui.btnSource.visible ? _ui.btnSource.height + GAP : 0;
    const gains = new Map(choices.map((thing) => [thing, gainOf(thing)]));
    const best = told === undefined ? bestOf(gains) : told;
    const others = choices.filter((thing) => thing !== best);
    _ui.listChoice.array = (best ? [best, ...others] : others).map((thing) => ({
      thing,
      worn,
      more: gains.get(thing) ?? 0,
      isBest: thing === best,
      put: () => this._put(thing),
    }));
  }

  private _showWorn(worn: W): void {
    const { icnWorn, labWorn, labWornAttr } = this._ui;
    icnWorn.dataSource = worn.item;
    icnWorn.isFun = worn.explain !== undefined;
    icnWorn.clickFunc(() => worn.explain?.());
    showName(labWorn, worn);
    const attrs = AttrType.filterAttrName(AttrType.sortAttrsByRank(AttrType.combineAttrs([], worn.attrs)));
    const words = attrs
      .slice(0, TOLD)
      .map(({ type, value }) => `${AttrType.toName(type, false)} ${AttrType.toStr(type, value)}`);
    labWornAttr.text = words.join('  ') || (worn.note ?? '');
  }
}
