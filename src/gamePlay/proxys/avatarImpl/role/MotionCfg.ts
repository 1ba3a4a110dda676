const INTERRUPTIBLE: readonly string[] = ['run', 'idle', 'beaten', 'hold'];
const WALKING: readonly string[] = ['run', 'xuanzhuan'];

/** Motions of figures. */
export class MotionCfg {
  static readonly RUN = 'run';
  static readonly IDLE = 'idle';
  static readonly BEATEN = 'beaten';
  static readonly DIE = 'die';
  static readonly TIAO_YUE = 'tiaoyue';
  static readonly FAN_GUN = 'fangun';
  static readonly XUAN_ZHUAN = 'xuanzhuan';
  static readonly COMBAT = 'hold';
  static readonly EFF = 'texiao';
  static readonly ATTACK = 'attack';
  static readonly BORED = 'bored';

  /** All others run to their end. */
  static checkCanChangeMotion(motion: string): boolean {
    return INTERRUPTIBLE.includes(motion);
  }

  /** Its figure gets on with its way meanwhile. */
  static checkCanMove(motion: string): boolean {
    return WALKING.includes(motion);
  }
}
