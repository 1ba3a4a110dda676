/*
 * Shows a stage before it is played: its best score and stars, the gift for the first success, the
 * ranking, and the button that starts it. All values are left empty here and are filled in through
 * the `var` names. The chapter's number stands in an `hBox` between two fixed words, so these move
 * along with its width.
 */
import { MirrorRankBox } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * As wide as the list. With the gap a row takes 60, so 330 show five and a half, and the rest is
 * reached by scrolling.
 */
const rank = (
  <MirrorRankBox width={480} height={54}>
    <picture skin="row" {...whole} />
    <label name="labPlace" {...place(14, 9, 60, 36)} size="name" bold textAlign="center" />
    <label name="labName" {...place(90, 11, 230, 32)} />
    <label name="labScore" {...place(320, 11, 140, 32)} bold textAlign="right" />
  </MirrorRankBox>
);

/** A stage before it is played. */
export default (
  <PlacedDialog titleVar="labStageName" width={640} height={940}>
    <picture var="imgDesc" skin="ui/mirror/mirrorStage.webp" {...place(70, 96, 130, 130)} />
    <hBox {...place(230, 100, 330, 34)} space={0}>
      <label height={34} size="name" bold text="第" />
      <label var="labChapterName" height={34} size="name" bold />
      <label height={34} size="name" bold text="章" />
    </hBox>
    <label {...place(230, 146, 100, 32)} tone="soft" text="最高得分" />
    <label var="labPt" {...place(340, 146, 200, 32)} size="name" bold tone="notice" />
    <label {...place(230, 188, 100, 32)} tone="soft" text="已得星数" />
    <label var="labStep" {...place(340, 188, 50, 32)} size="name" bold tone="notice" />
    <picture skin="star" {...place(370, 184, 36, 36)} />
    <label {...place(80, 250, 480, 32)} bold text="首次照亮的谢礼" />
    <list var="listRwd" cell={rewardCell} columns={5} rows={1} gapX={12} {...place(80, 290, 488, 88)} />
    <label {...place(80, 398, 480, 32)} bold text="照得最亮的人" />
    <list var="listRank" cell={rank} gapY={6} scroll="vertical" {...place(80, 438, 480, 330)} />
    <Button var="btnCha" x={210} y={790} label="观镜" />
  </PlacedDialog>
);
