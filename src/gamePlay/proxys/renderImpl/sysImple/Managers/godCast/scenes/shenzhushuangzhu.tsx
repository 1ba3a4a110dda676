/*
 * Lays out the page of a week's stages: difficulty and time left on top, a vertical list of stages
 * in the middle, and rewards, ranking and the star total at the foot. In a stage the layers count:
 * the shade lies over the backdrop but under the models, name and stars, and the rim comes last.
 * The backdrop's panel takes no mouse input, which is left to the cell itself.
 */
import { GodCastStageCell, ModelBox } from '#classes';
import { Caption, Lead, ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';

/**
 * Hiding `lit` uncovers the empty star below it. Three stars and two gaps of 10 make 122, the
 * width of `listStar`.
 */
const star = (
  <box width={34} height={34}>
    <picture skin="star-empty" {...whole} />
    <picture name="lit" skin="star" {...whole} />
  </box>
);

/**
 * The name does two jobs: it is how the model is found in the cell, and 'right' also turns it
 * round.
 */
const holder = (name: string, x: number) => (
  <box name={name} x={x} bottom={46} width={1} height={1} scaleX={0.95} scaleY={0.95}>
    <ModelBox flip={name === 'right'} />
  </box>
);

/** The present one is three times as high as the others. */
const stage = (
  <GodCastStageCell width={670} height={360} ground="ink" mouseEnabled>
    <panel {...whole} mouseEnabled={false}>
      <picture skin="ui/modes/pillarPair.webp" left={0} right={0} centerY={0} height={411} />
    </panel>
    <label name="shade" {...whole} bgColor="#101425" alpha={0.5} text="" />
    {holder('left', 150)}
    {holder('right', 520)}
    <Caption name="labName" centerX={0} top={14} width={260} height={40} size="head" />
    <list name="listStar" cell={star} columns={3} rows={1} gapX={10} centerX={0} bottom={14} width={122} height={34} />
    <picture name="lock" skin="lock" right={28} centerY={0} width={40} height={40} />
    <picture name="rim" skin="frame-ink" {...whole} mouseThrough />
  </GodCastStageCell>
);

/** The stages of a week at both pillars. */
export default (
  <ModePlace title="双柱" picture="ui/modes/pillarHall.webp" help="">
    <hBox centerX={0} y={104} height={40} space={14}>
      <label var="labDif" height={36} size="name" bold outline="dark" tone="notice" />
      <Lead height={36} size="second" outline="dark" text="距换守" />
      <label var="labTime" height={36} size="second" bold outline="dark" />
    </hBox>
    <list
      var="listStage"
      cell={stage}
      columns={1}
      gapY={14}
      scroll="vertical"
      x={40}
      top={166}
      bottom={170}
      width={670}
    />
    <ModeFoot>
      <RoundButton var="btnRwd" picture="chest" label="星礼" dot="imgTipRwd" x={40} y={24} />
      <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={150} y={24} />
      <picture skin="star" {...place(520, 54, 44, 44)} />
      <label var="labStar" {...place(576, 56, 140, 40)} size="head" bold tone="notice" />
    </ModeFoot>
  </ModePlace>
);
