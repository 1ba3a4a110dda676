import { ColorFilter, Ease } from '#engine';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { ModelBox } from '#src/script/ModelBox';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import type { Fighter } from '../FightRecord';
import type { Stander } from './Troops';

/** Ms at which each thing is said, one at a time. */
const SHADOW = 250;
const NAME = 450;
const SEAL = 550;
const OVER = 1300;
const FADE = 150;
const RISE = 200;
/** Of the name: its letters, and all of it, as high as the head beside it. */
const LARGEST = 230;
const HIGH = 600;
const EDGE = 0.08;
/** How far the shadow comes up. */
const DEPTH = 180;
/** How near it comes when it is named, how far its feet sink into the mist, and how far it makes room for the name. */
const NEAR = 1.5;
const SUNK = 50;
const ASIDE = 26;
/** How dark its ground lies: at first, behind the shadow, behind the name. */
const NIGHTS = [0.9, 0.78, 0.7] as const;

/** The team stands in the same dark. */
const dim = new ColorFilter([0.4, 0, 0, 0, 4, 0, 0.42, 0, 0, 6, 0, 0, 0.5, 0, 18, 0, 0, 0, 1, 0]);
const dark = new ColorFilter([0, 0, 0, 0, 12, 0, 0, 0, 0, 18, 0, 0, 0, 0, 50, 0, 0, 0, 1, 0]);

/** Who the boss is: eyes in the dark of its ground, then a shadow, then the name alone. */
export class BossEntrance {
  constructor(private readonly _ui: zhandouUI) {}

  show({ cardid, feature }: Fighter, team: readonly Stander[]): void {
    const {
      boxBossEntry,
      boxBossName,
      boxBossShade,
      boxBossTeam,
      imgBossEyes,
      imgBossLight,
      imgBossSeal,
      labBossNight,
    } = this._ui;
    this.clean();
    this._write(CretType.getTpl(cardid)?.name ?? '');
    boxBossShade.getComponent(ModelBox).show(feature[0] ?? 0);
    boxBossShade.filters = [dark];
    boxBossEntry.visible = true;
    this._gather(team);
    CombatTween.to(boxBossTeam, { alpha: 0 }, FADE, { delay: NAME });
    for (const node of [boxBossEntry, imgBossEyes, labBossNight]) node.alpha = 1;
    // Once the night hides all, the old view can go: the ground of the battle shows through.
    CombatTween.from(boxBossEntry, { alpha: 0 }, FADE, { complete: () => OldView.getMe().drop() });
    for (const [i, alpha] of NIGHTS.entries())
      CombatTween.to(labBossNight, { alpha }, FADE, { delay: [FADE, SHADOW, NAME][i] });
    imgBossLight.alpha = 0;
    CombatTween.to(imgBossLight, { alpha: 1 }, RISE, { delay: SHADOW });
    CombatTween.from(imgBossEyes, { alpha: 0 }, SHADOW);
    CombatTween.to(imgBossEyes, { alpha: 0 }, FADE, { delay: SHADOW });
    Object.assign(boxBossShade, { alpha: 0, x: 0, y: DEPTH, scaleX: 1, scaleY: 1 });
    CombatTween.to(boxBossShade, { alpha: 1, y: 0 }, RISE, { delay: SHADOW, ease: Ease.quadOut });
    const light = (): void => {
      boxBossShade.filters = [];
    };
    const near = { scaleX: NEAR, scaleY: NEAR, x: ASIDE, y: SUNK };
    CombatTween.to(boxBossShade, near, FADE, { delay: NAME, ease: Ease.quadOut, complete: light });
    Object.assign(boxBossName, { alpha: 0, scaleX: 1.4, scaleY: 1.4 });
    CombatTween.to(boxBossName, { alpha: 1, scaleX: 1, scaleY: 1 }, FADE, { delay: NAME });
    imgBossSeal.alpha = 0;
    CombatTween.to(imgBossSeal, { alpha: 1 }, FADE, { delay: SEAL });
    CombatTween.to(boxBossEntry, { alpha: 0 }, FADE, { delay: OVER });
  }

  clean(): void {
    const { boxBossEntry, boxBossName, boxBossShade, boxBossTeam, imgBossEyes } = this._ui;
    const { imgBossLight, imgBossSeal, labBossNight } = this._ui;
    const moved = [boxBossEntry, boxBossName, boxBossShade, boxBossTeam, imgBossEyes];
    for (const node of [...moved, imgBossLight, imgBossSeal, labBossNight]) CombatTween.clearAll(node);
    boxBossEntry.visible = false;
  }

  /** The team waits where it will fight. */
  private _gather(team: readonly Stander[]): void {
    const { boxBossTeam } = this._ui;
    Object.assign(boxBossTeam, { alpha: 1, filters: [dim] });
    for (const [i, figure] of boxBossTeam.children.entries()) {
      figure.visible = i < team.length;
      if (!team[i]) continue;
      const { model, place } = team[i];
      const { x, y } = place.localToLocal(0, 0, boxBossTeam);
      Object.assign(figure, { x, y, scaleX: place.scaleX, scaleY: place.scaleY });
      figure.getComponent(ModelBox)?.show(model);
    }
  }

  /** One character a line, with the seal below. */
  private _write(name: string): void {
    const { boxBossName, imgBossSeal, labBossEntry } = this._ui;
    const fontSize = Math.min(LARGEST, HIGH / name.length);
    const width = fontSize * 1.4;
    const height = fontSize * name.length;
    Object.assign(labBossEntry, { text: name, fontSize, leading: 0, stroke: fontSize * EDGE });
    Object.assign(labBossEntry, { width, height, x: -width / 2 });
    imgBossSeal.y = boxBossName.y + height + 24;
  }
}
