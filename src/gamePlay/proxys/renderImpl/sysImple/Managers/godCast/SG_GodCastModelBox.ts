import { Box, Label } from '#engine';
import type { Foes, ItemEntry } from '#game';
import { ModelBox, SysRef } from '#game';
import { GodCastEnemyInfoTip } from './GodCastEnemyInfoTip';

/** A battle of the floor that the player stands on. */
export interface PillarBattle {
  readonly floor: number;
  readonly insid: number;
  readonly foes: Foes;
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
    this.getChildByName('chlg')!.on('click', this, () => SysRef.sg_godCastManager.challenge(this.dataSource!));
    this.getChildByName('btnLookRight')!.on('click', this, () => GodCastEnemyInfoTip.getMe().open(this.dataSource!));
  }

  override get dataSource(): PillarBattle | null {
    return super.dataSource;
  }
  override set dataSource(battle: PillarBattle | null) {
    super.dataSource = battle;
    if (!battle) return;
    const { foes, pass } = battle;
    this.getChildByName('chlg')!.visible = !pass;
    this.getChildByName('chlg2')!.visible = pass;
    this.getChildByName('name', Label)!.text = foes.first?.name ?? '';
    const figure = this.getChildByName('card')!;
    figure.gray = pass;
    figure.getComponent(ModelBox)!.show(foes.first?.sceneModel ?? '');
  }
}
