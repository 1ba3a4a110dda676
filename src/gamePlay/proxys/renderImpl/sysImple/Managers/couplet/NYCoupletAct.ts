import { ActivityType, BtnID, FloatingAct } from '#game';

/** Couplets on New Year's doors. */
export class NYCoupletAct extends FloatingAct {
  readonly MainID = [ActivityType.NYCOUPLET];
  readonly ButtonID = BtnID.NYCOUPLET;
  readonly RdType = 390;
}
