import { scenes } from '#engine';
import type { ManagerBase } from '../../ManagerBase';
import type { BottomViewInfo } from './BottomViewInfo';

/** Null when the scene is not there. */
function keeps({ uiClass }: ManagerBase): boolean | null {
  if (!uiClass) return true;
  const scene = scenes.get(uiClass.name.replace(/UI$/, ''));
  return scene && [undefined, '', '维持'].includes(scene.props.decoration as string | undefined);
}

/** Whether any panel of a frame needs the bars of the main screen. */
export const keepsBars = (infos: readonly BottomViewInfo[]): boolean =>
  infos.some(({ _isZeroActivity, _manager }) => !_isZeroActivity && keeps(_manager));

/** Panels that need the bars and others can't share a frame: what to tell who built them, or ''. */
export function mixedBars(iconId: number, infos: readonly BottomViewInfo[]): string {
  const panels = infos.filter(({ _isZeroActivity }) => !_isZeroActivity).map(({ _manager }) => _manager);
  const keeper = panels.findLast((panel) => keeps(panel));
  const others = panels.filter((panel) => keeps(panel) === false).map(({ uiClass }) => uiClass!.name);
  if (!keeper || !others.length) return '';
  return (
    `mydb_zhujiemiantubiao_tbl,id:${iconId}的数据里面含有不同天地栏的功能在一起，天地栏=(维持||空白) 的功能UI为：` +
    `${keeper.uiClass?.name ?? keeper.constructor.name},请检查${others.join('功能、')}功能的天地栏是否需要变成(维持||空白)。`
  );
}
