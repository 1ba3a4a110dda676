import { Component } from '#engine';
import { FeatureTool } from '../gamePlay/proxys/renderImpl/sysImple/Managers/role/FeatureTool';

/** A role that stands on its node. */
export class RoleBox extends Component {
  /** 0 is none. */
  _modelID = 0;
  _loop = true;
  _direct = false;
  defaultAction = 'idle';
  private _motion = '';
  private _role: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  set setModelId(value: number) {
    this._modelID = value;
    this._play();
  }

  get getModelId(): number {
    return this._modelID;
  }

  get getMotion(): string {
    return this._motion || this.defaultAction;
  }

  get getLoop(): boolean {
    return this._loop;
  }

  get getDirect(): boolean {
    return this._direct;
  }

  changeMotion(motion: string, loop = true, direct = false): void {
    this._motion = motion;
    this._loop = loop;
    this._direct = direct;
    this._role?.gotoAndPlay(loop, motion, direct);
  }

  protected override onAwake(): void {
    this._play();
  }

  protected override onDestroy(): void {
    this._role?.destroy();
  }

  private _play(): void {
    const id = this._modelID;
    if (this._role?.data.arModels[0] !== `${id}`) {
      this._role?.destroy();
      this._role = id ? this.owner.addChild(FeatureTool.getUIModel(id)) : null;
    }
    this._role?.gotoAndPlay(this._loop, this.getMotion, this._direct);
  }
}
