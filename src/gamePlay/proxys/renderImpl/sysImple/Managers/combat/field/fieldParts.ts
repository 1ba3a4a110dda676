/*
 * Builds one set of helpers for a field and its screen. Those that follow the course of the battle
 * get the field, those that only draw get the screen alone, and most get both. Each call makes new
 * helpers, so whoever calls must keep the set to reach the same ones again.
 */
import type { zhandouUI } from '#views';
import { BattleGround } from './BattleGround';
import { BattleRounds } from './BattleRounds';
import { BossEntrance } from './BossEntrance';
import type { CombatFieldBase } from './CombatFieldBase';
import { FieldLoading } from './FieldLoading';
import { FlyNumbers } from './FlyNumbers';
import { InfoBar } from './InfoBar';
import { LifeShow } from './LifeShow';
import { RelicEnergy } from './RelicEnergy';
import { RobotSpeech } from './RobotSpeech';
import { SkillBanners } from './SkillBanners';
import { SkillDamage } from './SkillDamage';
import { Troops } from './Troops';
import { Versus } from './Versus';

/** The helpers of a field, from when its screen is built. */
export const partsOf = (field: CombatFieldBase, ui: zhandouUI) => ({
  ground: new BattleGround(ui),
  loading: new FieldLoading(field, ui),
  troops: new Troops(field, ui),
  versus: new Versus(field, ui),
  boss: new BossEntrance(ui),
  speech: new RobotSpeech(field, ui),
  rounds: new BattleRounds(field, ui),
  life: new LifeShow(field),
  numbers: new FlyNumbers(field, ui),
  banners: new SkillBanners(field, ui),
  damage: new SkillDamage(ui),
  bar: new InfoBar(field, ui),
  energy: new RelicEnergy(ui),
});

/**
 * Follows from `partsOf`: a helper added there is known here at once.
 */
export type FieldParts = ReturnType<typeof partsOf>;
