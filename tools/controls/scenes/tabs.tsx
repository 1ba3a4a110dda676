import { PanelTab, ViewSwitcher } from '#classes';
import type { Box, Button as ButtonControl, TabBar } from '#engine';
import { Actions, Button, Card, FullPanel, SubTabs, Tabs } from '#kit';
import type { TabNav } from '#src/game/orv/render/sysTools/comp/TabNav';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';

const camps = ['camp-0', 'camp-1', 'camp-2', 'camp-3'] as const;

export default (
  <FullPanel title="标签与切换" coins={[]} tabs={<Tabs var="tabFoot" items={['英雄', '装备', '宝石', '符文']} />}>
    <Card title="比面板长就能滚动：PanelTab">
      <box name="strip" width={482} height={64}>
        <panel name="panel" x={0} y={0} width={500} height={64} scroll="horizontal">
          <PanelTab />
          <box name="tabs" x={0} y={0} height={64} width={1040}>
            <SubTabs
              var="tabLong"
              space={8}
              x={0}
              y={0}
              items={'子丑寅卯辰巳午未'.split('').map((label, tag) => ({ label, tag }))}
            />
          </box>
        </panel>
      </box>
    </Card>
    <Card title="只显示其中一个：ViewSwitcher">
      <box height={130}>
        <box var="boxCamp" centerX={0} y={0} width={120} height={120}>
          <ViewSwitcher />
          {camps.map((skin, i) => (
            <picture name={`${i}`} skin={skin} width={120} height={120} />
          ))}
        </box>
      </box>
    </Card>
    <Actions>
      <Button var="btnHide" kind="neutral" label="隐藏第二个标签" />
      <Button var="btnCamp" label="下一个阵营" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  tabFoot: TabNav & TabBar;
  boxCamp: Box;
  btnHide: ButtonControl;
  btnCamp: ButtonControl;
}

export function run(view: View): void {
  const { tabFoot, boxCamp } = view;
  let camp = 0;
  boxCamp.once('display', view, () => UITools.showViewSwitcherByName(boxCamp, camp));
  view.btnCamp.on('click', view, () => UITools.showViewSwitcherByName(boxCamp, ++camp % camps.length));
  view.btnHide.on('click', view, () => {
    const [, second] = tabFoot.items;
    second.visible = !second.visible;
    tabFoot.refreshLabel();
  });
}
