/*
 * Opens the New Year wishes and owns the manager of their panel, which gets this act as its
 * master.
 */
import { ActivityType, BtnID, FloatingAct } from '#game';
import { NYBarrageManager } from './NYBarrageManager';

const TAB = 112;

/** Wishes for the New Year. */
export class NYBarrageAct extends FloatingAct {
  readonly MainID = [ActivityType.NYBULLET];
  readonly ButtonID = BtnID.NYBARRAGE;
  readonly RdType = 0;
  readonly nyBarrage = new NYBarrageManager(ActivityType.NYBULLET, TAB, this);
}
