import { Joystick } from '#classes';
import { Button, ModePlace, place, whole } from '#kit';

/** Knives turn around everybody here; a finger anywhere leads the player. */
export default (
  <ModePlace title="绕身刀" picture="ui/common/knifeMeadow.webp" help="">
    <box var="boxView" {...whole} mouseEnabled>
      <box var="boxMap" {...place(0, 0, 1, 1)} mouseEnabled={false}>
        <box var="boxGround" {...place(0, 0, 1, 1)} />
        <box var="boxItems" {...place(0, 0, 1, 1)} />
        <box var="boxCharas" {...place(0, 0, 1, 1)} />
        <box var="boxFlying" {...place(0, 0, 1, 1)} />
      </box>
      <Joystick var="joystick" width={190} height={190} anchorX={0.5} anchorY={0.5} alpha={0.5}>
        <picture name="bg" skin="btn-round" {...place(0, 0, 190, 190)} alpha={0.6} />
        <picture name="stick" skin="btn-round" {...place(51, 51, 88, 88)} />
      </Joystick>
    </box>
    <picture var="imgWay" skin="btn-round" {...place(0, 0, 76, 76)} anchorX={0.5} anchorY={0.5} mouseEnabled={false}>
      <picture skin="arrow-up" {...place(18, 20, 40, 36)} />
    </picture>
    <box var="boxPaused" {...whole} mouseEnabled visible={false}>
      <label bgColor="#101425" alpha={0.55} {...whole} />
      <label
        left={0}
        right={0}
        centerY={-40}
        size="title"
        brush
        tone="title"
        textAlign="center"
        text="刀都停着，不急"
      />
      <label left={0} right={0} centerY={24} tone="title" textAlign="center" text="点一下接着走" />
    </box>
    <box var="boxTop" {...place(0, 0, 750, 170)} mouseThrough>
      <picture skin="sign" {...place(120, 112, 210, 48)}>
        <label var="labPass" {...whole} ground="ink" textAlign="center" />
      </picture>
      <picture skin="sign" {...place(344, 112, 290, 48)}>
        <label var="labCount" {...whole} ground="ink" textAlign="center" />
      </picture>
      <Button var="btnPause" skin="btn-round" {...place(652, 96, 80, 80)}>
        <label bgColor="#F6E9C4" {...place(28, 26, 8, 28)} />
        <label bgColor="#F6E9C4" {...place(44, 26, 8, 28)} />
      </Button>
      <Button var="btnresume" skin="btn-arrow" {...place(656, 100, 72, 72)} />
    </box>
    <Button var="btnLine" small kind="neutral" {...place(20, 176, 150, 72)} label="辅助线" />
    <box var="boxDebug" {...place(0, 256, 750, 420)} mouseThrough visible={false}>
      {['labPassId', 'time', 'killFightNpc', 'labPoint'].map((name, i) => (
        <label var={name} {...place(20, i * 30, 710, 28)} size="second" ground="ink" outline="dark" />
      ))}
      <label var="labdebugInfo" {...place(20, 120, 710, 60)} size="second" ground="ink" outline="dark" wrap />
      <Button var="btnAddKnife" small kind="neutral" {...place(20, 190, 150, 72)} label="加百刀" />
      <textInput var="inText1" skin="field" {...place(200, 194, 100, 64)} textAlign="center" />
      <Button var="btnBackWay" small kind="neutral" {...place(306, 190, 150, 72)} label="击退" />
      <textInput var="intext2" skin="field" {...place(476, 194, 100, 64)} textAlign="center" />
      <Button var="btnDelayF" small kind="neutral" {...place(582, 190, 150, 72)} label="间隔" />
    </box>
  </ModePlace>
);
