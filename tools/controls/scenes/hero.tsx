import type { Label, Sprite } from '#engine';
import { Overlay } from '#kit';
import type { yingxiongxinxiUI } from '#views';
import { SkillTpl } from '../../../src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { ViewSwitcher } from '../../../src/script/ViewSwitcher';
import { openScene } from '../openScene';

export default <Overlay />;
export const opens = ['yingxiongxinxi'];

const texts: Readonly<Record<string, string>> = {
  labJob: '仙族 · 灵医',
  labCP: '126,480',
  labName: '绛晚',
  labLevel: '86',
  labMaxLevel: '/120',
  labExp: '6 / 20',
  labAttack: '12,860',
  labAttackUp: '+240',
  labLife: '186,420',
  labLifeUp: '+3,100',
  labDefence: '4,215',
  labDefenceUp: '+62',
  labSpeed: '318',
  labSpeedUp: '+2',
  boxCost1: '3,580',
  boxCost2: '2,860',
  labSum1: '1.9万',
  labSum2: '1.5万',
};
const skills = [10011, 10012, 10013, 10014];
const gear = [638009, 189022, 637801, 185009];

export function run(view: Sprite): void {
  const panel = openScene<yingxiongxinxiUI>('yingxiongxinxi', view);
  const fields = panel as unknown as Record<string, Label>;
  for (const [name, text] of Object.entries(texts)) fields[name].text = text;
  panel.boxCamp.getComponent(ViewSwitcher)!.changeView('0');
  panel.imgHero.resID = 'card_1001.png';
  panel.barExp.value = 0.3;
  panel.listStar.render(5, { width: 36, height: 36, space: 0 });
  skills.forEach((id, i) => {
    const baseInfo = SkillTpl.queryByIDNLevel(id, 1)!;
    panel[`boxSkill${i}` as 'boxSkill0'].dataSource = { baseInfo, act: i < 3 };
  });
  gear.forEach((dwBaseId, slot) => {
    panel[`boxEquip${slot}` as 'boxEquip0'].dataSource = { dwBaseId, dwCount: 1 };
  });
}
