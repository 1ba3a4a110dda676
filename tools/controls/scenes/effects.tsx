import { EffBox, EffectComp, EffectPlayFromMiddle, ModelBox, RoleBox } from '#classes';
import type { Box, Button as ButtonControl } from '#engine';
import { Actions, Button, Card, FullPanel, Row } from '#kit';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { EffBox as EffBoxScript } from '#src/script/EffBox';
import { ModelBox as ModelBoxScript } from '#src/script/ModelBox';

const place = (i: number) => ({ x: 10 + i * 220, y: 0, width: 250, height: 250, scaleX: 0.6, scaleY: 0.6 });

export default (
  <FullPanel title="特效与人物" coins={[]}>
    <Card title="EffBox：循环、轮流、先开后循环">
      <box height={140}>
        <box {...place(0)}>
          <EffBox _effID="1032" />
        </box>
        <box var="boxTurns" {...place(1)}>
          <EffBox _effID="1042" _effMotion="open|loop" />
        </box>
        <box {...place(2)}>
          <EffBox _effID="1389" _openloopEff />
        </box>
      </box>
    </Card>
    <Card title="EffectComp：从头、从中间">
      <box height={140}>
        {[0, 300, 600].map((playStart, i) => (
          <EffectComp {...place(i)} effID="1052">
            {playStart > 0 && <EffectPlayFromMiddle playStart={playStart} />}
          </EffectComp>
        ))}
      </box>
    </Card>
    <Card title="单帧特效：playEffect">
      <box height={105}>
        {['boxHeal', 'boxBurst'].map((name, i) => (
          <box var={name} {...place(i)} y={-20} />
        ))}
      </box>
    </Card>
    <Card title="ModelBox、RoleBox">
      <Row height={260} justify="between">
        <box var="boxModel" width={200} height={260}>
          <box name="stand" x={100} y={250} width={1} height={1}>
            <ModelBox modelID="1001" />
          </box>
        </box>
        <box width={200} height={260}>
          <box x={100} y={250} width={1} height={1}>
            <ModelBox modelID="1001" flip />
          </box>
        </box>
        <box width={200} height={260}>
          <box x={100} y={250} width={1} height={1}>
            <RoleBox _modelID={1003} />
          </box>
        </box>
      </Row>
    </Card>
    <Actions>
      <Button var="btnModel" kind="neutral" label="换人" />
      <Button var="btnGo" label="播完就消失" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  boxHeal: Box;
  boxBurst: Box;
  boxTurns: Box;
  boxModel: Box;
  btnModel: ButtonControl;
  btnGo: ButtonControl;
}

export function run({ boxTurns, boxModel, btnModel, btnGo, boxHeal, boxBurst }: View): void {
  ResGetTools.playEffect(boxHeal, '900010', 'start', true);
  ResGetTools.playEffect(boxBurst, '40002', 'start', true);
  let model = 1003;
  btnModel.on('click', boxModel, () => {
    boxModel.getChildByName('stand')!.getComponent(ModelBoxScript)!.show(model++);
  });
  btnGo.on('click', boxTurns, () => {
    boxTurns.visible = true;
    boxTurns.getComponent(EffBoxScript)!.playAllThenDisappear();
  });
}
