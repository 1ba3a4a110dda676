import { ColorfulLab, GoalProgressComp, TickHtml, YYTweenBeat, YYTweenComp } from '#classes';
import type { Box, Button as ButtonControl, Label, Sprite } from '#engine';
import { Actions, Button, Card, FullPanel, Row } from '#kit';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { TickHtml as TickHtmlScript } from '#src/script/TickHtml';
import { YYTweenBeat as YYTweenBeatScript } from '#src/script/YYTweenBeat';

const story =
  '云海之上，<span style="color:#E37B00;bold:true">玄灵阁</span>的钟声每百年响一次。<br/>' +
  '你来得<span style="color:#1C8A6A">正是时候</span>。';

export default (
  <FullPanel title="会动的字" coins={[]}>
    <Card title="TickHtml">
      <richText wrap var="htmlStory" height={70}>
        <TickHtml />
      </richText>
    </Card>
    <Card title="GoalProgressComp">
      <Row var="boxGoal" height={30}>
        <GoalProgressComp />
        <label name="labCurrent" width={60} textAlign="right" bold />
        <label width={20} text="/" textAlign="center" />
        <label name="labGoal" width={60} bold />
      </Row>
    </Card>
    <Card title="ColorfulLab">
      <Row height={30} gap={40}>
        <ColorfulLab var="labChange" width={100} bold color1="#147558" color2="#C42424" />
        <label tone="soft" text="大于 0 是绿色" />
      </Row>
    </Card>
    <Card title="YYTweenBeat、YYTweenComp">
      <box height={130}>
        <picture var="imgBeat" skin="chest" x={80} y={20} width={90} height={90}>
          <YYTweenBeat _delaytime={1000} _duration={800} />
        </picture>
        <picture skin="arrow-down" x={300} y={40}>
          <YYTweenComp _offsetY={-20} />
        </picture>
        <picture skin="lamp-hot" x={480} y={20}>
          <YYTweenComp _alpha={0.3} _duration={800} />
        </picture>
      </box>
    </Card>
    <Actions>
      <Button var="btnTick" kind="neutral" label="再说一遍" />
      <Button var="btnMore" label="又进一步" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  htmlStory: Sprite;
  boxGoal: Sprite;
  labChange: Label;
  imgBeat: Sprite;
  btnTick: ButtonControl;
  btnMore: ButtonControl;
}

export function run(view: View): void {
  let steps = 2;
  const show = (): void => {
    UITools.setGoalProgress(view.boxGoal, steps, 5);
    view.labChange.text = `${steps - 4}`;
  };
  const tell = (): void => view.htmlStory.getComponent(TickHtmlScript)!.tickHtml(story);
  view.btnTick.on('click', view, tell);
  view.btnMore.on('click', view, () => {
    steps++;
    show();
  });
  view.imgBeat.getComponent(YYTweenBeatScript)!.exe(true);
  tell();
  show();
}
