/*
 * Lets the player choose one of three difficulties and hands the choice to the expedition manager.
 * Ways count from 0 here, while the tables and the manager count difficulties from 1, so each
 * crossing adds one. Level limits, rewards and the foes' power are read from the expedition rows
 * of the way. A tap only marks a way; confirming closes the panel and sets out.
 */
import { Ease, Tween } from '#engine';
import { InsMonTpl, ItemTool, ManagerBase, MonsterTpl, MyLogicData, StrTools, SysRef, TplTable, UIStage } from '#game';
import { yuanzheng9UI } from '#views';
import { HExpdTpl } from './HExpdTpl';

const WAYS = [0, 1, 2] as const;
const UNLOCKS = 1388; // &0&级开放
/**
 * In ms, for growing and again for shrinking, so a choice is animated for 400 ms.
 */
const GROWTH = 200;
const LARGE = 1.1;
/** Both ends fit into a line. */
const ROUGHLY = 10_000;

/** How hard the way may be: who is strong enough for one only is sent on at once. */
export class HeroExpdLevPanel extends ManagerBase<yuanzheng9UI> {
  private _chosen = -1;
  private _isMoving = false;

  constructor() {
    super(yuanzheng9UI);
  }

  override beforeOpen(): boolean {
    const { heroExpdField, heroExpdManager } = SysRef;
    if (!SysRef.funcopenManager.panelCanOpen(heroExpdManager.FUN_ID) || heroExpdField.openByCombating()) return false;
    // The second way decides: below its level there is nothing to choose, so difficulty 1 begins
    // and this panel stays shut.
    if (this._isOpenTo(1)) return true;
    heroExpdManager.begin(1);
    return false;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnConfirm.on('click', this, this._confirm);
    for (const way of WAYS) _ui[`img${way}`].on('click', this, () => this._choose(way));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    this._chosen = -1;
    this._isMoving = false;
    _ui.btnConfirm.disabled = true;
    for (const way of WAYS) {
      const isOpen = this._isOpenTo(way);
      _ui[`img${way}`].gray = !isOpen;
      _ui[`imgSelect${way}`].visible = false;
      _ui[`imgOverlay${way}`].visible = true;
      _ui[`labLev${way}`].text = isOpen ? foesOf(way) : StrTools.getLocalText(UNLOCKS, [levelOf(way)]);
      // Rewards are taken from the first row that has any for common foes.
      _ui[`listRwd${way}`].array = ItemTool.splitAsItems(rowsOf(way).find(({ mobRwd }) => mobRwd)?.mobRwd ?? '');
    }
  }

  private _isOpenTo(way: number): boolean {
    return MyLogicData.getLevel() >= levelOf(way);
  }

  private _choose(way: 0 | 1 | 2): void {
    const { _chosen, _ui } = this;
    // Taps are ignored while an image still moves, so two animations can't overlap.
    if (this._isMoving || way === _chosen || !this._isOpenTo(way)) return;
    for (const each of WAYS) {
      _ui[`imgSelect${each}`].visible = each === way;
      _ui[`imgOverlay${each}`].visible = each !== way;
    }
    this._chosen = way;
    this._isMoving = true;
    const image = _ui[`img${way}`];
    const complete = (): void => {
      this._isMoving = false;
    };
    const shrink = (): void => void Tween.to(image, { scaleX: 1, scaleY: 1 }, GROWTH, { complete });
    Tween.to(image, { scaleX: LARGE, scaleY: LARGE }, GROWTH, { ease: Ease.quadOut, complete: shrink });
    _ui.btnConfirm.disabled = false;
  }

  private _confirm(): void {
    const model = this._chosen + 1;
    this.closeMe();
    SysRef.heroExpdManager.begin(model);
  }
}

/** The player's level that a way needs. */
const levelOf = (way: number): number => rowsOf(way)[0]?.heroLev ?? Number.POSITIVE_INFINITY;

/**
 * Way 0 is difficulty 1 in the table. A way without rows gets an infinite level limit from levelOf
 * and so stays locked.
 */
const rowsOf = (way: number): readonly HExpdTpl[] => HExpdTpl.queryByID(way + 1);

/** The power of the first who bars a way, and of the last. */
function foesOf(way: number): string {
  // Adds up the cp of the monsters of one level; an unknown instance or monster counts as 0.
  const powerOf = ({ insID }: HExpdTpl): number =>
    (InsMonTpl.queryByID(insID)?.monInfo ?? []).reduce(
      (sum, [id]) => sum + (TplTable.getTbl(MonsterTpl).getTplInfo(id)?.cp ?? 0),
      0,
    );
  const powers = rowsOf(way)
    .filter(({ mobRwd }) => mobRwd)
    .map(powerOf);
  // Rounds to the nearest ten thousand: 123,456 becomes 120,000. Without any rows both ends are 0.
  const roughly = (power = 0): string => StrTools.getCurrencyStr(Math.round(power / ROUGHLY) * ROUGHLY);
  return `战力${roughly(powers[0])}~${roughly(powers.at(-1))}`;
}
