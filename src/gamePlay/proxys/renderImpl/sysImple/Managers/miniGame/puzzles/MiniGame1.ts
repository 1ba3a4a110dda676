import type { PointerInput } from '#engine';
import { EditorImg, oneOf, SendMsgTools } from '#game';
import { mini1UI } from '#views';
import { MiniGamePar } from './MiniGamePar';
import { MiniGameTpl } from './MiniGameTpl';

/** The frame shows a part of the ground, which is as wide as the stage. */
const GROUND = { width: 750, height: 1334 };
/** Other things that lie around. */
const OTHERS = 34;
/** How near they come. */
const APART = 44;
const MISSED = ['不在这儿', '再往边上看看', '那是片叶子'];

/** Something lies among many other things: the tap that finds it wins. */
export class MiniGame1 extends MiniGamePar<mini1UI> {
  private _misses = 0;

  constructor() {
    super(mini1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.boxBg.on('click', this, this._look);
  }

  protected initData({ bgRes, pos: [x, y, radius], res }: MiniGameTpl): void {
    const { boxBg, imgBg, imgRes } = this._ui;
    this._misses = 0;
    imgBg.skin = `ui/common/${bgRes}.webp`;
    imgBg.width = GROUND.width;
    imgBg.height = GROUND.height;
    // It lies in the frame where it lies on the ground: each time somewhere else.
    imgBg.x = (x * (boxBg.width - GROUND.width)) / GROUND.width;
    imgBg.y = (y * (boxBg.height - GROUND.height)) / GROUND.height;
    imgRes.resID = `${res[0]}.png`;
    Object.assign(imgRes, { width: radius, height: radius, x: imgBg.x + x - radius / 2, y: imgBg.y + y - radius / 2 });
    this._scatter(res[0]);
  }

  /** Whatever other riddles ask for lies here, too, but nothing that could be taken for it. */
  private _scatter(wanted: string): void {
    const { boxClutter, imgRes } = this._ui;
    for (const thing of [...boxClutter.children]) thing.destroy();
    const names = MiniGameTpl.getAll()
      .flatMap(({ options }) => options)
      .filter((name) => kindOf(name) !== kindOf(wanted));
    const { width: side } = imgRes;
    for (let i = 0; i < OTHERS; i++) {
      const x = Math.random() * (boxClutter.width - side);
      const y = Math.random() * (boxClutter.height - side);
      if (Math.hypot(x - imgRes.x, y - imgRes.y) < APART) continue;
      const thing = new EditorImg(`${oneOf(names)}.png`);
      boxClutter.addChild(Object.assign(thing, { x, y, width: side, height: side }));
    }
  }

  private _look({ stageX, stageY }: PointerInput): void {
    const { boxBg, imgRes } = this._ui;
    const at = boxBg.globalToLocal(stageX, stageY);
    const [, , radius = 0] = this._tpl?.pos ?? [];
    if (Math.hypot(at.x - imgRes.x - radius / 2, at.y - imgRes.y - radius / 2) <= radius) this.chaSuc();
    else SendMsgTools.message(MISSED[this._misses++ % MISSED.length]);
  }
}

const kindOf = (picture: string): string => picture.split('_')[0];
