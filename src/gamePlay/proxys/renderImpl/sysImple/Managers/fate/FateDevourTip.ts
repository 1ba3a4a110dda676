/*
 * Lets the player choose charms from the bag for another one to eat, previews what becomes of it
 * and sends the meal as '3.72'. `openCharm` sets the eater, `_show` gathers the food into piles,
 * and `_preview` draws what depends on the choice. Taps on piles and check boxes both change
 * `_chosen`, and `_picked` turns its ids back into charms. When the bag or the pets change,
 * `refresh` reads the eater from the store again.
 */
import {
  askBeforeWaste,
  linesOf,
  ManagerBase,
  MessageBox,
  PickPiles,
  QualityType,
  risePairs,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { yunshitips1UI } from '#views';
import type { Charm } from './Charm';
import { attrsOf, byWorth, choiceOf, powerOf, qualityOf, wordsOf } from './Charm';
import { FuseTpl } from './divine/divineFuse/FuseTpl';
import { FateTpl } from './tpl/FateTpl';

const ASK = 1984; // 要吞噬&1&运势，确定吗？
/** By check box: all, those that only feed, then qualities. */
const QUA = [-2, -1, 0, 1, 2, 3] as const;
/**
 * Below 0, so neither this nor `FOOD` can be mistaken for a quality. Both are below `RARE` too, so
 * their boxes turn on without a question; `_devour` still asks if something rare is among the
 * food.
 */
const ALL = -2;
const FOOD = -1;
/** From this quality on the player is asked. */
const RARE = 2;
/** Charms of this quality are never eaten. */
const KEPT = 4;

/** Experience of a charm for the one that eats it. */
const expOf = ({ expVal, row }: Charm): number => expVal + row.exp;

/** What its highest level takes, or that of something that it can still become: its experience goes along. */
function topExpOf(kind: number): number {
  const levels = FateTpl.levelsOf(kind);
  const fused = TplTable.getTbl(FuseTpl)
    .getFlattenList()
    .flatMap(({ fateID_1, fateID_2, fuseID }) => (fateID_1 === kind || fateID_2 === kind ? fuseID : []));
  // Kinds that it turns into by upgrade or by fusion, each followed further in turn. The tables
  // must not lead in a circle, or this would not end.
  const next = [...levels.flatMap(({ canUp, upId }) => (canUp ? upId : [])), ...fused];
  // If its own levels take up to 500 and a kind it can become takes 900, the result is 900. The 0
  // stands in for a kind without rows.
  return Math.max(0, ...levels.map(({ upExp }) => upExp), ...next.map(topExpOf));
}

/** Feeds charms to another one. */
export class FateDevourTip extends ManagerBase<yunshitips1UI> {
  private _charm: Charm | null = null;
  private _food: readonly Charm[] = [];
  /**
   * Ids as text and not the charms themselves, so that the choice outlasts new charm objects from
   * the store.
   */
  private _chosen = new Set<string>();
  private readonly _piles = new PickPiles<Charm>();
  /** Check boxes that are on; they stay so until the client ends. */
  private readonly _ticked = new Set<number>();

  constructor() {
    super(yunshitips1UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.size > 0;
  }

  /**
   * One that is ready for an upgrade doesn't eat, nor does one that is food itself, nor one that
   * has no row for a next level.
   */
  static canEat({ baseId, level, row }: Charm): boolean {
    return !row.canUp && !row.isExpProp && FateTpl.of(baseId, level + 1) !== null;
  }

  openCharm(charm: Charm): void {
    this._charm = charm;
    // Another eater starts with nothing chosen; boxes that are still ticked choose for it in
    // `afterOpen`.
    this._chosen = new Set();
    this.openMe();
  }

  /** Charms came or went. One that can't eat any more closes the panel. */
  refresh(): void {
    const now = this._charm && SysRef.fateManager.store.find(this._charm.onlyId);
    if (!now || !FateDevourTip.canEat(now)) {
      this.closeMe();
      return;
    }
    // Taken anew for its present level and experience, from which `_preview` counts.
    this._charm = now;
    this._show();
  }

  protected override initManager(): void {
    this.followOpen({ fateBagRefresh: this.refresh, petRefresh: this.refresh });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.listFood.on('select', this, (index: number) => {
      _ui.listFood.selectedIndex = -1;
      if (index < 0) return;
      // What `tapped` returns replaces the whole choice, not just the part from that pile.
      this._chosen = new Set(this._piles.tapped(index, this._picked).map(({ onlyId }) => `${onlyId}`));
      this._preview();
    });
    // The cast serves the type checker; the names used are `radio0` to `radio5`, in the order of
    // `QUA`.
    for (const i of QUA.keys()) _ui[`radio${i as 0}`].on('click', this, () => this._tick(i));
    _ui.btnDevour.on('click', this, this._devour);
  }

  protected override afterOpen(): void {
    this._show();
    // After `_show`, because `_choose` looks through `_food`, which is filled there. The choice
    // has changed since, so the preview is drawn once more.
    for (const i of this._ticked) this._choose(i, true);
    this._preview();
  }

  private _show(): void {
    const { _charm: charm, _ui } = this;
    if (!charm) return;
    _ui.icnCharm.canOperate = false;
    _ui.icnCharm.dataSource = charm;
    const { bag } = SysRef.fateManager.store;
    // The eater can't be its own food.
    const food = bag.filter((each) => `${each.onlyId}` !== `${charm.onlyId}` && qualityOf(each) < KEPT);
    // Food proper first, then by worth. `filter` has made a new array, so sorting in place doesn't
    // touch the bag.
    this._food = food.sort((a, b) => b.row.isExpProp - a.row.isExpProp || byWorth(a, b));
    // Charms of the same kind, level and experience feed alike and share a pile.
    this._piles.lay(this._food, ({ baseId, expVal, level }) => `${baseId} ${level} ${expVal}`);
    const ids = new Set(this._food.map(({ onlyId }) => `${onlyId}`));
    // Forgets charms that have left the bag. Otherwise the button would stay enabled for food that
    // is gone.
    this._chosen = new Set([...this._chosen].filter((id) => ids.has(id)));
    this._preview();
  }

  /** What the choice makes of it. */
  private _preview(): void {
    const { _charm: charm, _chosen: chosen, _ui } = this;
    if (!charm) return;
    for (const i of QUA.keys()) _ui[`radio${i as 0}`].selected = this._ticked.has(i);
    _ui.listFood.array = this._piles.cells(this._picked);
    const more = this._picked.reduce((sum, each) => sum + expOf(each), 0);
    const reached = FateTpl.levelAt(charm.baseId, charm.expVal + more) ?? charm.row;
    const next = FateTpl.of(charm.baseId, charm.level + 1);
    // Experience is a total, not a count within the level: with 120 held, 50 chosen and 200
    // needed, the text is 120+50/200 and the second bar stands at 0.85. Without a next level the
    // charm's own experience is the measure.
    const needed = next?.upExp ?? charm.expVal;
    _ui.labName.text = wordsOf(charm);
    _ui.labLev2.text = reached.level > charm.level ? `${reached.level}级` : '';
    _ui.imgTo.visible = reached.level > charm.level;
    _ui.barVal.value = charm.expVal / needed;
    _ui.barVal2.value = Math.min(1, (charm.expVal + more) / needed);
    _ui.labVal.text = `${charm.expVal}${more ? `+${more}` : ''}/${needed}`;
    // A copy with the row of the level it reaches; power and attributes are read from the row
    // alone. As a new object it also gets its own entry in `choiceOf`.
    const gain = this._gain({ ...charm, row: reached });
    _ui.labGain.text = gain > 0 ? `战力 +${groupDigits(gain)}` : '';
    // What is chosen may not be enough yet: then it shows what the next level gives.
    const shown = reached.level > charm.level ? reached : (next ?? reached);
    _ui.listPairs.array = risePairs(linesOf(attrsOf(charm)), linesOf(attrsOf({ row: shown }))).slice(0, 2);
    _ui.btnDevour.disabled = !chosen.size;
  }

  /** Of power, for whoever wears it. */
  private _gain(grown: Charm): number {
    const { fateManager } = SysRef;
    const wearer = fateManager.store.wearerOf(grown.onlyId);
    const gainOf = fateManager.gainsFor(wearer, choiceOf(this._charm!));
    // If `gainsFor` has no answer, the charm's own power counts: 340 after 300 is a gain of 40.
    // The subtraction comes before `??`, so it belongs to the fallback alone.
    return Math.round(gainOf?.(choiceOf(grown)) ?? powerOf(grown) - powerOf(this._charm!));
  }

  private get _picked(): Charm[] {
    return this._food.filter(({ onlyId }) => this._chosen.has(`${onlyId}`));
  }

  /** The first box stands for all others. */
  private _tick(index: number): void {
    // Settled at the tap, since `turn` may run later, after a question.
    const on = !this._ticked.has(index);
    const turn = (): void => {
      // The other boxes go off but their charms stay chosen, as the first box is about to choose
      // everything.
      if (on && index === 0) for (const each of [...this._ticked]) this._ticked.delete(each);
      // Here the charms go as well: the first box had chosen them all, and what remains should be
      // those of the box ticked now.
      if (on && index !== 0 && this._ticked.delete(0)) this._choose(0, false);
      if (on) this._ticked.add(index);
      else this._ticked.delete(index);
      this._choose(index, on);
      this._preview();
    };
    // Draws the boxes by `_ticked` again, so that this one shows as on only after `turn` has run,
    // and not while the question is open.
    this._preview();
    if (on && QUA[index] >= RARE) this._ask(QUA[index], turn);
    else turn();
  }

  private _choose(index: number, on: boolean): void {
    const filter = QUA[index];
    // A charm that only feeds answers to its own box and to the first, not to that of its quality.
    // If its quality is 2, the box for 2 passes it over.
    const fits = (charm: Charm): boolean =>
      filter === ALL ||
      (filter === FOOD ? charm.row.isExpProp !== 0 : !charm.row.isExpProp && qualityOf(charm) === filter);
    for (const { onlyId } of this._food.filter(fits))
      if (on) this._chosen.add(`${onlyId}`);
      else this._chosen.delete(`${onlyId}`);
  }

  private _ask(quality: number, sure: () => void): void {
    const params = [QualityType.getDeepColor(quality), QualityType.getName2(quality)];
    MessageBox.showMsg(StrTools.getLocalText(ASK, params), sure);
  }

  private _devour(): void {
    // Both are held from here on, so what is sent is what the player was asked about, even if the
    // choice changes meanwhile.
    const { _charm: charm, _picked: picked } = this;
    if (!charm || !picked.length) return;
    // A charm that no hero wears is sent with 0 as its wearer.
    const send = (): void =>
      this.sendRpcNotice('3.72', {
        tItem64Id: charm.onlyId,
        fItem64Ids: picked.map(({ onlyId }) => onlyId),
        cardonlyid: SysRef.fateManager.store.wearerOf(charm.onlyId)?.OnlyID ?? 0,
      });
    // Charms that only feed count as 0, whatever their quality, and don't raise the question. The
    // list can't be empty here, so there is a highest one.
    const rarest = Math.max(...picked.map((each) => (each.row.isExpProp ? 0 : qualityOf(each))));
    // The check for waste gets the experience of each piece and what the eater can still use: 900
    // at the top and 850 held leave 50. The question about rare charms waits for its callback, and
    // the sending for both.
    askBeforeWaste(picked.map(expOf), topExpOf(charm.baseId) - charm.expVal, () =>
      rarest >= RARE ? this._ask(rarest, send) : send(),
    );
  }
}
