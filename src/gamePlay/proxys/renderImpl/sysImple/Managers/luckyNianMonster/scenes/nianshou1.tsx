import { ModelBox } from '#classes';
import { Button, ModePlace, place, RedDot, RoundButton } from '#kit';

/** The fair on the morning after: a beast in the middle, and five ways around it. */
export default (
  <ModePlace title="福瑞年兽" picture="ui/beast/sugarFair.webp" help="">
    <picture skin="pill" {...place(250, 112, 250, 46)}>
      <picture skin="icon/hourglass_3.png" {...place(10, 7, 32, 32)} />
      <label {...place(50, 8, 56, 30)} size="note" tone="soft" text="剩余" />
    </picture>
    <label var="labTime" {...place(346, 120, 150, 30)} bold />
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={480} />
    <box var="boxModel" x={375} y={830} width={1} height={1} scaleX={2.5} scaleY={2.5}>
      <ModelBox flip />
    </box>
    <box left={0} right={0} bottom={0} height={330} mouseThrough>
      <RoundButton var="box1" picture="entry-funds" label="福瑞战令" dot="tip1" x={70} y={0} />
      <RoundButton var="box2" picture="entry-welfare" label="欢歌相送" dot="tip2" x={245} y={0} />
      <RoundButton var="box3" picture="entry-events" label="福瑞签到" dot="tip3" x={420} y={0} />
      <RoundButton var="box4" picture="nav-shop" label="福瑞铺" dot="tip4" x={595} y={0} />
      <Button var="box0" {...place(215, 170, 320, 96)} label="逗一逗它">
        <RedDot var="tip0" />
      </Button>
    </box>
  </ModePlace>
);
