import type { CheckBox, Label, RadioGroup } from '#engine';
import { Card, Choice, FullPanel, Radios, Row, SubTabs, Tabs } from '#kit';

export default (
  <FullPanel
    title="选择"
    coins={[]}
    tabs={<Tabs var="tabs" items={['背包', '装备', { label: '宝石', dot: 'imgTipGem' }, '符文']} />}
  >
    <Card title="勾选">
      <Row justify="between">
        <Choice var="checkMusic" label="音乐" selected />
        <Choice label="音效" />
        <Choice label="震动" disabled />
        <Choice label="推送" selected disabled />
      </Row>
      <label var="labMusic" tone="soft" text="点一下音乐" />
    </Card>
    <Card title="单选">
      <Radios var="groupQuality" items={['流畅', '均衡', '精致']} />
      <label var="labQuality" tone="soft" text="选中：流畅" />
    </Card>
    <Card title="标签">
      <SubTabs items={['全部', '武将', '法师', '牧师']} />
    </Card>
    <label var="labTab" size="head" brush textAlign="center" text="背包" />
  </FullPanel>
);

interface View {
  checkMusic: CheckBox;
  labMusic: Label;
  groupQuality: RadioGroup;
  labQuality: Label;
  tabs: RadioGroup;
  labTab: Label;
}

export function run(view: View): void {
  const { checkMusic, groupQuality, tabs } = view;
  checkMusic.on('click', view, () => {
    view.labMusic.text = checkMusic.selected ? '音乐已开' : '音乐已关';
  });
  groupQuality.on('select', view, (index) => {
    view.labQuality.text = `选中：${['流畅', '均衡', '精致'][index]}`;
  });
  tabs.on('select', view, (index) => {
    view.labTab.text = tabs.items[index].label;
  });
}
