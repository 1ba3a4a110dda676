/*
 * Draws one floor of the corridor's list: its guardian, the foes beaten and the stars. The entry
 * brings its numbers ready-made together with two actions, and a click on the button runs go and
 * then close, so the choice is made before the list disappears.
 */
import type { Label } from '#engine';
import { Box, ColorFilter } from '#engine';
import { ModelBox, StrTools, setVisible, showStep, Texts } from '#game';

/** A floor in the list of the corridor. */
export interface AbysmFloor {
  readonly floor: number;
  /** The model of its guardian. */
  readonly boss: number;
  readonly canCha: boolean;
  /** Foes beside its boss. */
  readonly clear: number;
  readonly total: number;
  readonly bossstar: number;
  readonly isBossClear: boolean;
  go(): void;
  close(): void;
}

const DONE = '#147558';
const OPEN = '#242424';
const SHUT = '#7A766C';

/** Who waits on a floor that is still shut is a shape in the dark. */
const SHADE = new ColorFilter([0, 0, 0, 0, 58, 0, 0, 0, 0, 70, 0, 0, 0, 0, 84, 0, 0, 0, 1, 0]);

export class AbysmStageCell extends Box<AbysmFloor> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.go.on('click', this, () => {
      this.dataSource?.go();
      this.dataSource?.close();
    });
  }

  override set dataSource(entry: AbysmFloor) {
    super.dataSource = entry;
    if (!entry) return;
    const { boss, bossstar, canCha, clear, floor, isBossClear, total } = entry;
    const write = (label: Label, text: string, isDone: boolean): void => {
      label.text = text;
      label.color = isDone ? DONE : OPEN;
    };
    // A floor is done when the foes beside the way and the boss are all beaten; eight of eight
    // with the boss standing is still the next one.
    const isDone = clear >= total && isBossClear;
    const guardian = this.nodes.boss;
    guardian.getComponent(ModelBox).show(boss);
    // Both cases are written, so a cell that gets another floor doesn't keep the shade of the
    // last.
    guardian.filters = canCha ? [] : [SHADE];
    guardian.alpha = canCha ? 1 : 0.6;
    this.nodes.go.disabled = !canCha;
    setVisible(this.nodes, {
      go: canCha,
      txtMon: canCha,
      proMon: canCha,
      labPro: canCha,
      txtBoss: canCha,
      labProBoss: canCha,
      labLock: !canCha,
      backHere: canCha && !isDone,
    });
    showStep(this, isDone ? 'done' : canCha ? 'next' : 'ahead');
    // Names the floor before: floor 3 asks for floor 2. The label is visible just while the floor
    // is shut.
    this.nodes.labLock.text = `走通第${floor - 1}层后开启`;
    this.nodes.floor.color = canCha ? OPEN : SHUT;
    this.nodes.floor.text = StrTools.getLocalText(Texts.FLOOR, [floor]);
    this.nodes.proMon.value = clear / total;
    write(this.nodes.txtMon, '廊中', clear >= total);
    write(this.nodes.labPro, `${clear}/${total}`, clear >= total);
    write(this.nodes.txtBoss, '尽头', isBossClear);
    write(this.nodes.labProBoss, isBossClear ? '1/1' : '0/1', isBossClear);
    // The values don't matter, only the length does: one element for each star.
    this.nodes.star.array = Array.from({ length: bossstar }, (_, i) => i);
  }
}
