import type { Sprite, Texture } from '#engine';
import { globalOf, host } from '#engine';
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import { single } from '#src/kelto/framework/single';
import type { DisplayMaster } from '../../display/master/DisplayMaster';
import { LoaderTask } from '../../resource/loader/impl/LoaderTask';
import type { ResLoader } from '../../resource/loader/ResLoader';
import { whenDrawable } from '../login/view/whenDrawable';
import type { GameState, LoadingProgress, MapLoading } from '../render/CoreNotices';
import { BootView } from './BootView';
import type { OrvBootstrap } from './OrvBootstrap';
import { WideSides } from './WideSides';

/** Puts the boot view where it belongs. */
export class BootProxy {
  private _preloader: Sprite | null = null;
  private _alert: Sprite | null = null;
  private _loader: ResLoader | null = null;
  private _bootView: BootView | null = null;

  constructor(
    private readonly _leader: OrvBootstrap,
    private readonly _context: BundleContext,
  ) {}

  get bootView(): BootView {
    this._bootView ??= new BootView(this._alert!);
    return this._bootView;
  }

  init(): void {
    const display = this._context.getLeaderByTotem<DisplayMaster>('display');
    if (!display) return;
    const layers = display.getGameStage();
    this._preloader = layers.getPreloader();
    this._alert = layers.getAlert();
    this._loader = this._context.getLeaderByTotem<ResLoader>('resource');
  }

  /** Starts preloading, once. */
  preLoading({ showStory }: { readonly showStory: boolean }): void {
    if (this._preloader && this._loader) return;
    this.init();
    const { bootView } = this;
    bootView.showMatureTip(true);
    bootView.clearProgress();
    bootView.showStory(showStory);
    this._preloader?.addChild(bootView);
    this._leader.send('changeState', 'preloading');
    this._loader?.handleBootCommand('startPreLoading');
    // The host has shown a view of its own until now.
    globalOf<{ hideLoadingView(): void }>('loadingView')?.hideLoadingView();
    host.started();
  }

  mapLoading({ tip }: MapLoading): void {
    const { bootView } = this;
    bootView.showStory(false);
    this._preloader?.addChild(bootView);
    if (tip) bootView.showAsistTip(tip);
    else this._leader.logger.error('no notice info exist', this);
    bootView.showMatureTip(false);
    bootView.clearProgress();
  }

  handleGameStateChange(state: GameState): void {
    if (state === 'normal') this._bootView?.removeSelf();
  }

  /** The login's pictures can be loaded. Without them it shows all the same. */
  handleResVerOk(): void {
    const show = (): void => this.bootView.createLoadingView();
    const loadGround = (): void => LoaderTask.getTask('uiOvCode').run('login.webp', show, this, { error: show });
    whenDrawable(this, loadGround);
    whenDrawable(this, () => single(WideSides));
  }

  changeViewBg({ bgBmd }: { readonly bgBmd?: Texture | null }): void {
    if (bgBmd) this.bootView.changeViewBg(bgBmd);
  }

  showProgress(record: LoadingProgress): void {
    this.bootView.showProgress(record);
  }

  showProgressPic(on: boolean): void {
    this.bootView.showProgressPic(on);
  }

  hideAdd(): void {
    this.bootView.hideAdd();
  }
}
