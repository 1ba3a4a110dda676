import type { Label, TextInput } from '#engine';
import { Card, FullPanel } from '#kit';

export default (
  <FullPanel title="输入" coins={[]}>
    <Card title="一行">
      <textInput var="input" skin="field" height={72} prompt="请输入名字" maxChars={7} />
      <label var="labTyped" tone="soft" text="最多七个字" />
    </Card>
    <Card title="只要数字">
      <textInput skin="field" height={72} prompt="数量" restrict="0-9" maxChars={4} />
    </Card>
    <Card title="密码">
      <textInput skin="field" height={72} password text="secret" />
    </Card>
    <Card title="多行">
      <textInput skin="field" height={150} multiline wrap prompt="说点什么" />
    </Card>
    <Card title="禁用">
      <textInput skin="field" height={72} disabled text="不能改" />
    </Card>
  </FullPanel>
);

export function run(view: { input: TextInput; labTyped: Label }): void {
  view.input.on('change', view, () => {
    view.labTyped.text = `输入：${view.input.text}`;
  });
  view.input.on('enter', view, () => {
    view.labTyped.text = `确定：${view.input.text}`;
  });
}
