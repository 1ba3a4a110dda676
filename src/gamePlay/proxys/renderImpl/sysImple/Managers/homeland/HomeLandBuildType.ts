import { RDType } from '#game';

const HOMELAND = 215;

/** The buildings of the homeland, by the server's numbers. The altar (6) belongs to a feature of its own. */
export class HomeLandBuildType {
  /** Its level holds back those of the others. */
  static readonly MAIN_BUILD_TYPE = 0;
  static readonly XUEGONG = 1;
  /** Has beast eggs. */
  static readonly DANGHUNSHAN = 2;
  static readonly SENLIN = 3;
  static readonly SHILEYUAN = 4;
  static readonly GUANXINGLOU = 5;

  static getRedType(type: number): number {
    return RDType.genType(HOMELAND, 0, type + 1);
  }
}
