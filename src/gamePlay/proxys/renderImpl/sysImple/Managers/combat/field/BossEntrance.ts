import { ColorFilter, Ease } from '#engine';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { ModelBox } from '#src/script/ModelBox';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import type { Fighter } from '../FightRecord';

/** Ms at which each thing is said, one at a time. */
const SHADOW = 300;
const NAME = 700;
const SEAL = 850;
const OVER = 1250;
const FADE = 150;
const RISE = 400;
/** Of the name: its letters, and all of it. */
const LARGEST = 130;
const HIGH = 480;
/** How far the shadow comes up. */
const DEPTH = 180;

const dark = new ColorFilter([0, 0, 0, 0, 12, 0, 0, 0, 0, 18, 0, 0, 0, 0, 50, 0, 0, 0, 1, 0]);

/** Who the boss is: eyes in the dark, then a shadow, then the name alone. */
export class BossEntrance {
  constructor(private readonly _ui: zhandouUI) {}

  show({ cardid, feature }: Fighter): void {
    const { boxBossEntry, boxBossName, boxBossShade, imgBossEyes, imgBossSeal, labBossEntry } = this._ui;
    this.clean();
    const name = CretType.getTpl(cardid)?.name ?? '';
    Object.assign(labBossEntry, { text: name, fontSize: Math.min(LARGEST, HIGH / name.length) });
    boxBossShade.getComponent(ModelBox).show(feature[0] ?? 0);
    boxBossShade.filters = [dark];
    boxBossEntry.visible = true;
    boxBossEntry.alpha = imgBossEyes.alpha = 1;
    CombatTween.from(boxBossEntry, { alpha: 0 }, FADE);
    CombatTween.from(imgBossEyes, { alpha: 0 }, SHADOW);
    CombatTween.to(imgBossEyes, { alpha: 0 }, FADE, { delay: SHADOW });
    Object.assign(boxBossShade, { alpha: 0, y: DEPTH });
    CombatTween.to(boxBossShade, { alpha: 1, y: 0 }, RISE, { delay: SHADOW, ease: Ease.quadOut });
    const light = (): void => {
      boxBossShade.filters = [];
    };
    Object.assign(boxBossName, { alpha: 0, scaleX: 1.4, scaleY: 1.4 });
    CombatTween.to(boxBossName, { alpha: 1, scaleX: 1, scaleY: 1 }, FADE, { delay: NAME, complete: light });
    imgBossSeal.alpha = 0;
    CombatTween.to(imgBossSeal, { alpha: 1 }, FADE, { delay: SEAL });
    CombatTween.to(boxBossEntry, { alpha: 0 }, FADE, { delay: OVER });
  }

  clean(): void {
    const { boxBossEntry, boxBossName, boxBossShade, imgBossEyes, imgBossSeal } = this._ui;
    for (const node of [boxBossEntry, boxBossName, boxBossShade, imgBossEyes, imgBossSeal]) CombatTween.clearAll(node);
    boxBossEntry.visible = false;
  }
}
