import type { Label, ProgressBar, Sprite } from '#engine';
import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';
import { CardTpl } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/tpl/CardTpl';
import { ViewSwitcher } from '#src/script/ViewSwitcher';

interface Fighter {
  unit: DollUnit;
  root: Sprite;
  life: ProgressBar[];
}

/** Puts a hero into its slot; `i` makes it differ from the others. */
export function place(slot: Sprite, id: number, i: number): Fighter {
  const root = slot.getChildByName('boxRoot')!;
  const hud = root.getChildByName('boxHud')!;
  const back = hud.getChildByName('imgHPBg')!;
  const bar = (name: string): ProgressBar => back.getChildByName(name) as ProgressBar;
  const unit = new DollUnit();
  unit.resID = `${id}`;
  unit.changeMotion('idle', true, true);
  root.getChildByName('boxModel')!.addChild(unit);
  const life = ['progHP1', 'progHP'].map(bar);
  for (const each of life) each.value = 1 - i * 0.13;
  bar('progEnergy').value = (i + 1) / 6;
  hud
    .getChildByName('boxCamp')!
    .getComponent(ViewSwitcher)!
    .changeView(`${CardTpl.queryByID(id * 100 + 5)?.camp ?? 0}`);
  (hud.getChildByName('labLev') as Label).text = `${80 + i}`;
  return { unit, root, life };
}
