/*
 * Fills the small display at a fighter from its data. The constructor collects the parts that the
 * scene has, and every render method skips those that are missing. `renderFighter` sets what
 * depends on who the fighter is, while `renderLife` and `renderStates` can be called again
 * whenever values change. Nothing of the fighter is stored here, so each call needs the current
 * data.
 */
import type { Box, Holds, Label, List, Picture, ProgressBar, Scripted, Sprite } from '#engine';
import type { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import type { CretState } from '#src/gamePlay/proxys/logicImpl/materias/CretState';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import { CardTool } from '../card/cardBase/CardTool';
import { CardCamp } from '../card/type/CardCamp';
import { lifeShares } from './slotRules';
import { TweenProgBar } from './TweenProgBar';

/**
 * The fury that fills the bar: 2500 gives a share of 0.25.
 */
const FULL_ENERGY = 10_000;
/** Of a name above a fighter. */
const LINE = 44;
/** How far the states move up where no energy stands above them. */
const NO_ENERGY = 5;

type Bar = ProgressBar | null;
type StateCell = Box & Holds<{ readonly icon: EditorImg }>;

interface Parts {
  readonly imgHPBg?: Picture &
    Holds<Partial<Readonly<Record<'progHP' | 'progHP1' | 'progShield' | 'progEShield' | 'progEnergy', ProgressBar>>>>;
  readonly boxCamp?: Scripted<ViewSwitcher>;
  readonly labLev?: Label;
  readonly labHP?: Label;
  readonly labName?: Label;
  readonly listBuffs?: List<StateCell>;
}

/** What stands at a fighter's feet: life, shields, energy, level, camp and states. Scenes may leave parts out. */
export class SlotHud {
  private readonly _back: Picture | null;
  private readonly _life: readonly ProgressBar[];
  private readonly _shield: Bar;
  private readonly _eShield: Bar;
  private readonly _energy: Bar;
  private readonly _camp: ViewSwitcher | null;
  private readonly _level: Label | null;
  private readonly _hp: Label | null;
  private readonly _name: Label | null;
  private readonly _states: List<StateCell> | null;

  constructor(
    private readonly _hud: Sprite & Holds<Parts>,
    isHero: boolean,
  ) {
    const { boxCamp, imgHPBg: back = null, labHP = null, labLev = null, labName = null, listBuffs = null } = _hud.nodes;
    const { progEShield = null, progEnergy = null, progHP, progHP1, progShield = null } = back?.nodes ?? {};
    this._back = back;
    // Missing bars drop out, and those that remain all show the same share of life.
    this._life = [progHP, progHP1].flatMap((bar) => bar ?? []);
    this._shield = progShield;
    this._eShield = progEShield;
    this._energy = progEnergy;
    this._camp = boxCamp?.getComponent(ViewSwitcher) ?? null;
    this._level = labLev;
    this._hp = labHP;
    this._name = labName;
    this._states = listBuffs;
    this._states?.onRender(this, this._renderState);
    // The text is still kept up to date by `renderLife`, so showing the label is enough to use it.
    if (this._hp) this._hp.visible = false;
    if (back) back.visible = isHero;
  }

  set visible(value: boolean) {
    this._hud.visible = value;
  }

  /** Only few have theirs shown; '' hides it. Long ones that tell who and what somebody is are written in two lines. */
  showName(name: string, height = 0): void {
    const { _name: label } = this;
    if (!label) return;
    // Back to one line first, as an earlier name may have left two; the width is then measured on
    // the whole name.
    Object.assign(label, { text: name, height: LINE });
    const [who, ...what] = name.split('·');
    // A name 'A·B·C' that is too wide becomes 'A' above 'B·C'. Without a dot it stays on one line,
    // however wide.
    if (label.textWidth > label.width && what.length) {
      Object.assign(label, { text: `${who}\n${what.join('·')}`, height: 2 * LINE });
    }
    // Needs the final height, so that the label's bottom edge stays put: a height of 100 gives
    // -144 for one line and -188 for two.
    label.y = -height - label.height;
    label.visible = name !== '';
  }

  /** What stays while the fighter does. */
  renderFighter(cret: Cret): void {
    const row = cret.getTplInfo();
    // A pet is shown as CHAOS, even if its row names another camp.
    this._camp?.changeView(`${cret.isPet ? CardCamp.CHAOS : (row?.camp ?? '')}`);
    if (this._level) {
      this._level.visible = row?.camp !== undefined;
      this._level.text = `${cret.level}`;
    }
    // Frame, bar and the position of the states all follow this one value, so they must change
    // together.
    const showsEnergy = !!cret.insData && !!row && CardTool.showEnergy(row, cret.insData.task);
    const picture = `jindudi_blood${showsEnergy ? 2 : 1}.png`;
    if (this._back) this._back.skin = ResUrls.getMe().getFullResUrl('uiOvCode', picture) ?? '';
    if (this._energy) this._energy.visible = showsEnergy;
    if (this._states) this._states.pivotY = showsEnergy ? 0 : NO_ENERGY;
  }

  renderLife(cret: Cret, forbidTween: boolean): void {
    const { hp, shield, eShield } = lifeShares(cret);
    for (const bar of this._life) setBar(bar, hp, !forbidTween);
    const [first] = this._life;
    // The shields are laid end to end behind the life. With x 10, width 100 and a life share of
    // 0.6, the first shield starts at 70; if it is 100 wide with a share of 0.2, the next starts
    // at 90.
    let end = first ? first.x + first.width * hp : 0;
    for (const [bar, share] of [
      [this._shield, shield],
      [this._eShield, eShield],
    ] as const) {
      // A missing bar takes up no room, so the next one moves up.
      if (!bar) continue;
      setBar(bar, share, !forbidTween);
      bar.x = end;
      end += bar.width * share;
    }
    setBar(this._energy, cret.curFury / FULL_ENERGY, !forbidTween);
    if (this._hp) this._hp.text = `${cret.curHP}/${cret.maxHP}`;
  }

  /** There is room for few: those that keep somebody from acting come first, as they also fly up as words. */
  renderStates(states: readonly CretState[]): void {
    // 0 for states with a word, 1 for the others, so those with a word sort first.
    const weight = ({ templateInfo }: CretState): number => Number(!templateInfo?.toggleWord);
    if (!this._states) return;
    // Sorting makes a new array and keeps the order among equals. With room for 5 of 7 states, the
    // last two after sorting are left out.
    this._states.array = states.toSorted((a, b) => weight(a) - weight(b)).slice(0, this._states.repeatX);
  }

  private _renderState({ dataSource: state, nodes }: StateCell): void {
    // A cell may have no state, and a state may have no row; both end up without an icon.
    const icon = (state as CretState | null)?.templateInfo?.icon;
    nodes.icon.resID = icon ? `${icon}.png` : '';
  }
}

function setBar(bar: Bar, value: number, tween: boolean): void {
  if (!bar) return;
  // Set before the value, so that this very change already follows it. Other bars take the value
  // as it is.
  if (bar instanceof TweenProgBar) bar.tween = tween;
  bar.value = value;
}
