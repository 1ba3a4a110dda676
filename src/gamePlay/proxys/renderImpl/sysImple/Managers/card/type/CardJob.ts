import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const icons = ['img_tan.png', 'img_zhan.png', 'img_fa.png', 'img_fu.png'];
const FIRST_NAME = 2477;

/** What heroes do in battle. */
export class CardJob {
  static readonly TANK = 0;
  static readonly WAR = 1;
  static readonly SOR = 2;
  static readonly PRIEST = 3;
  static readonly MAX_NUM = 4;
  /** In the order of tabs; the first shows all. */
  static readonly AllJob: readonly number[] = [-1, CardJob.WAR, CardJob.SOR, CardJob.TANK, CardJob.PRIEST];
  /** Where only some may fight, the first one missing of these is told. */
  static readonly FORMATSORT: readonly number[] = [CardJob.TANK, CardJob.SOR, CardJob.WAR, CardJob.PRIEST];

  static getIcon(job: number): string {
    return icons[job] ?? '';
  }

  static getName(job: number): string {
    return job in icons ? StrTools.getLocalText(FIRST_NAME + job) : '';
  }

  static isSorOrWar(job: number): boolean {
    return job === CardJob.SOR || job === CardJob.WAR;
  }
}
