/*
 * Lays out the lake: five stages, the chapter with its arrows, the stars and a row of chests at
 * the foot. Parts with a `var` are reached from the view itself, those with a `name` only within
 * their own cell or box. The stages climb by 140 each, from 760 down to 200 in y, which keeps the
 * last one below the sign.
 */
import { MirrorRwdBox, MirrorStageBox } from '#classes';
import { Button, Caption, LotteryStage, place, RedDot, whole } from '#kit';

/**
 * Three of 34 with two gaps of 4 fill the 110 of a stage's list.
 */
const star = (
  <box width={34} height={34}>
    <picture skin="star" {...whole} />
  </box>
);

/**
 * Six of 100 with five gaps of 8 fill the 640 of the list exactly.
 */
const chest = (
  <MirrorRwdBox width={100} height={140}>
    <picture name="btnRwd" skin="chest" {...place(5, 1, 90, 90)} anchorX={0.5} anchorY={1} mouseEnabled />
    <Caption name="labName" {...place(0, 100, 100, 30)} />
    <RedDot name="imgTipRwd" right={0} top={-4} />
  </MirrorRwdBox>
);

/** The lake with the stages of a chapter. */
export default (
  <LotteryStage
    art="ui/mirror/mirrorLake.webp"
    artAt={place(0, 0, 678, 1206)}
    living={[0, 1, 2, 3, 4].map((i) => (
      <MirrorStageBox var={`stage${i}`} {...place(120, 760 - i * 140, 130, 180)} mouseEnabled>
        <picture skin="ui/mirror/mirrorStage.webp" {...place(0, 0, 130, 130)} />
        <label name="name" {...place(15, 38, 100, 40)} size="name" bold ground="paper" textAlign="center" />
        <list name="stars" cell={star} columns={3} rows={1} gapX={4} {...place(10, 124, 110, 34)} />
      </MirrorStageBox>
    ))}
  >
    <picture skin="sign" {...place(239, 84, 200, 52)}>
      <label var="labChapter" {...whole} size="name" bold textAlign="center" />
    </picture>
    <Button var="btnPrev" skin="btn-arrow" {...place(212, 74, 72, 72)} rotation={180} />
    <Button var="btnNext" skin="btn-arrow" {...place(466, 74, 72, 72)} />
    <picture skin="pill" {...place(540, 15, 120, 44)}>
      <picture skin="star" {...place(8, 4, 36, 36)} />
      <label var="labStars" {...place(50, 7, 60, 30)} bold />
    </picture>
    <box left={0} right={0} bottom={0} height={150}>
      <picture skin="shade-foot" {...whole} />
      <list var="listChest" cell={chest} columns={6} rows={1} gapX={8} {...place(20, 6, 640, 140)} />
    </box>
  </LotteryStage>
);
