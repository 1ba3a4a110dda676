import { Box } from '#engine';
import type { Foes, ItemEntry } from '#game';
import { ModelBox, SysRef } from '#game';
import { GodCastEnemyInfoTip } from './GodCastEnemyInfoTip';

/** A battle of the floor that the player stands on. */
export interface PillarBattle {
  readonly floor: number;
  readonly insid: number;
  readonly foes: Foes;
  /** Who stands for them: no two of a floor look alike. */
  guard?: Foes['first'];
  readonly rwd: readonly ItemEntry[];
  readonly wipeRwd: readonly ItemEntry[];
  pass: boolean;
  /** The buffs to choose one of. */
  RandomBuff: readonly string[];
}

/** Who stands before the pillar, and bars the way. */
export class SG_GodCastModelBox extends Box<PillarBattle> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.chlg.on('click', this, () => SysRef.sg_godCastManager.challenge(this.dataSource!));
    this.nodes.btnLookRight.on('click', this, () => GodCastEnemyInfoTip.getMe().open(this.dataSource!));
  }

  override get dataSource(): PillarBattle | null {
    return super.dataSource;
  }
  override set dataSource(battle: PillarBattle | null) {
    super.dataSource = battle;
    if (!battle) return;
    const { foes, guard = foes.first, pass } = battle;
    this.nodes.chlg.visible = !pass;
    this.nodes.chlg2.visible = pass;
    this.nodes.name.text = guard?.name ?? '';
    const figure = this.nodes.card;
    figure.gray = pass;
    figure.getComponent(ModelBox).show(guard?.sceneModel ?? '');
  }
}
