import { ChlgBossCell, ModelBox } from '#classes';
import { Button, Caption, ItemBox, ModePlace, place, RoundButton, whole } from '#kit';

const boss = (
  <ChlgBossCell width={130} height={150} ground="ink" mouseEnabled>
    <ItemBox name="ctn" side={104} x={13} y={6} />
    <picture name="selectBox" skin="cell-selected" {...place(7, 0, 116, 116)} visible={false} />
    <picture name="imgPassed" skin="check-on" {...place(82, 78, 36, 36)} />
    <picture name="imgLock" skin="lock" {...place(44, 36, 42, 42)} />
    <Caption name="labStage" {...place(0, 114, 130, 30)} size="second" />
  </ChlgBossCell>
);

const prize = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

/** A pass with gate after gate: whoever stands in the next one must be beaten. */
export default (
  <ModePlace title="过关斩将" picture="ui/modes/passGate.webp" help="btnTip" fixed>
    <picture skin="sign" {...place(225, 104, 300, 52)}>
      <label var="labRound" {...whole} textAlign="center" />
    </picture>
    <label {...place(225, 162, 144, 34)} size="second" outline="dark" textAlign="right" text="本轮剩余" />
    <label var="labTime" {...place(379, 162, 146, 34)} size="name" bold outline="dark" />
    <RoundButton var="btnRecs" picture="entry-video" label="战录" x={644} y={130} />
    <box var="boxModel" x={375} y={936} width={1} height={1} scaleX={1.6} scaleY={1.6}>
      <ModelBox flip />
    </box>
    <picture skin="plate" {...place(225, 560, 300, 84)}>
      <label var="labName" {...place(0, 6, 300, 40)} size="name" bold tone="title" textAlign="center" />
      <label {...place(30, 46, 110, 30)} size="second" tone="soft" textAlign="right" text="推荐战力" />
      <label var="labCP" {...place(150, 46, 140, 30)} size="second" bold />
    </picture>
    <picture var="imgHidden" skin="ribbon" {...place(300, 510, 150, 44)}>
      <label {...whole} size="second" bold textAlign="center" text="隐藏关" />
    </picture>
    <box left={0} right={0} bottom={0} height={390} mouseThrough>
      <list
        var="listRwds"
        cell={prize}
        columns={5}
        rows={1}
        centred
        gapX={10}
        centerX={0}
        y={8}
        width={460}
        height={84}
      />
      <Button var="btnFmt" kind="neutral" {...place(66, 108, 290, 80)} label="守关阵容" />
      <Button var="btnChlg" {...place(394, 108, 290, 80)} label="挑战" />
      <picture skin="navbar" left={0} right={0} bottom={0} height={180} mouseEnabled />
      <list
        var="listItems"
        cell={boss}
        rows={1}
        gapX={0}
        scroll="horizontal"
        selectEnabled
        {...place(50, 222, 650, 150)}
      />
      <box var="boxArrow" {...place(0, 210, 750, 180)} mouseEnabled={false}>
        <picture var="imgPrev" skin="btn-arrow" {...place(48, 62, 40, 40)} scaleX={-1} />
        <picture var="imgNext" skin="btn-arrow" {...place(702, 62, 40, 40)} />
      </box>
    </box>
    <label var="imgMask" bgColor="#0B0714" {...whole} alpha={0} />
    <box var="boxEff" x={375} y={640} width={1} height={1} />
  </ModePlace>
);
