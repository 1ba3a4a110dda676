import type { Button as ButtonControl } from '#engine';
import { Actions, Button, Card, FullPanel, Row } from '#kit';

export default (
  <FullPanel title="按钮" coins={[]}>
    <Card title="五种">
      <Row justify="between">
        <Button kind="confirm" small label="领取" width={112} />
        <Button kind="neutral" small label="取消" width={112} />
        <Button kind="mist" small label="前往" width={112} />
        <Button kind="gold" small label="购买" width={112} />
        <Button kind="negative" small label="退出" width={112} />
      </Row>
    </Card>
    <Card title="状态">
      <Row justify="between">
        <Button small label="平常" width={140} />
        <Button small label="红点" width={140} dot="imgTip" />
        <Button small label="灰色" width={140} gray />
        <Button small label="禁用" width={140} disabled />
      </Row>
    </Card>
    <Card title="图片">
      <Row gap={24}>
        <Button skin="btn-minus" />
        <Button skin="btn-plus" />
        <Button skin="btn-arrow" />
        <Button skin="btn-help" />
        <Button skin="btn-close" />
      </Row>
    </Card>
    <Actions>
      <Button var="btnOther" kind="neutral" label="禁用右边" />
      <Button var="btnMain" label="点我" />
    </Actions>
  </FullPanel>
);

export function run(view: { btnMain: ButtonControl; btnOther: ButtonControl; imgTip: { visible: boolean } }): void {
  const { btnMain, btnOther, imgTip } = view;
  let taps = 0;
  imgTip.visible = true;
  btnMain.on('click', view, () => {
    btnMain.label = `点了 ${++taps} 次`;
  });
  btnOther.on('click', view, () => {
    btnMain.disabled = !btnMain.disabled;
    btnOther.label = btnMain.disabled ? '启用右边' : '禁用右边';
  });
}
