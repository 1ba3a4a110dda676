import { GodCastStageCell } from '#classes';
import { ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';

const star = (
  <box width={34} height={34}>
    <picture skin="star-empty" {...whole} />
    <picture name="lit" skin="star" {...whole} />
  </box>
);

const stage = (
  <GodCastStageCell width={326} height={200} ground="ink" mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <label name="labName" {...place(20, 44, 286, 40)} size="head" bold textAlign="center" />
    <list name="listStar" cell={star} columns={3} rows={1} gapX={10} {...place(102, 112, 122, 34)} />
    <picture name="lock" skin="lock" {...place(276, 12, 36, 36)} />
  </GodCastStageCell>
);

/** The stages of a week at both pillars. */
export default (
  <ModePlace title="双柱" picture="ui/modes/pillarHall.webp" help="">
    <hBox centerX={0} y={104} height={40} space={14}>
      <label var="labDif" height={36} size="name" bold outline="dark" tone="notice" />
      <label height={36} size="second" outline="dark" text="距换守" />
      <label var="labTime" height={36} size="second" bold outline="dark" />
    </hBox>
    <list
      var="listStage"
      cell={stage}
      columns={2}
      gapX={18}
      gapY={18}
      scroll="vertical"
      x={40}
      top={166}
      bottom={170}
      width={670}
    />
    <ModeFoot>
      <RoundButton var="btnRwd" picture="chest" label="星礼" dot="imgTipRwd" x={40} y={24} />
      <RoundButton var="btnRank" picture="entry-rank" label="排行" x={150} y={24} />
      <picture skin="star" {...place(520, 54, 44, 44)} />
      <label var="labStar" {...place(576, 56, 140, 40)} size="head" bold tone="notice" />
    </ModeFoot>
  </ModePlace>
);
