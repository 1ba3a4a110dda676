/*
 * Lays out a screen with a vertical list of stages, and a chapter sign between two buttons. Both
 * buttons share one arrow picture, turned by 180 degrees for `btnPrev`.
 */
import { BattleSwordStageBox } from '#classes';
import { Button, Caption, ModePlace, place, whole } from '#kit';

/**
 * The isle is taller than its cell: it reaches from -44 to 162 in a height of 150, so neighbouring
 * cells overlap although `gapY` is 0.
 */
const stage = (
  <BattleSwordStageBox width={540} height={150}>
    <picture name="step" skin="ui/mini/swordSteps.webp" {...place(273, 3, 90, 64)} anchorX={0.5} />
    <picture name="bg" skin="ui/mini/swordIsle.webp" {...place(75, -44, 156, 206)} mouseEnabled>
      <Caption name="level" {...place(0, 136, 156, 40)} size="head" />
      <picture name="fight" skin="nav-hunt" {...place(46, -30, 64, 64)} visible={false} />
    </picture>
  </BattleSwordStageBox>
);

/** The way through the sky from tower to tower. */
export default (
  <ModePlace title="借力塔" picture="ui/mini/swordDusk.webp" help="">
    <picture skin="sign" {...place(275, 118, 200, 52)}>
      <label var="labChapter" {...whole} ground="ink" textAlign="center" />
    </picture>
    <Button var="btnPrev" skin="btn-arrow" {...place(176, 108, 72, 72)} rotation={180} />
    <Button var="btnNext" skin="btn-arrow" {...place(502, 108, 72, 72)} />
    <list var="listStage" cell={stage} scroll="vertical" gapY={0} x={105} top={200} bottom={40} width={540} />
  </ModePlace>
);
