import { Component, List } from '#engine';
import { sceneName } from './sceneName';

/** For components that do something whenever their list gets another array. */
export class OnListArrayChange extends Component<List> {
  protected override onAwake(): void {
    const { owner } = this;
    if (!(owner instanceof List)) throw new Error(`${sceneName(owner)} 里面的List是不是挂错脚本了`);
    owner.on('change', this, () => this.onListArrayChange(owner, owner.array));
  }

  protected onListArrayChange(list: List, array: readonly unknown[]): void {}
}
