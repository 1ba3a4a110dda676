import { PageFrame, RDType } from '#game';
import { kuafubosszhuUI } from '#views';

const FUNCTION = 89;

/** The window around the bosses across servers and the old tomb. */
export class CSBossZhuManager extends PageFrame<kuafubosszhuUI> {
  protected override readonly bar = 'tabKuaFuBossZhu';

  constructor() {
    super(kuafubosszhuUI);
  }

  protected override get entryDot(): number {
    return RDType.KUNLUNSHENGXU_ZHU;
  }

  /** The red dot of a tab. */
  getRdTypeByTag(tag: number): number {
    return RDType.genType(FUNCTION, 0, tag);
  }
}
