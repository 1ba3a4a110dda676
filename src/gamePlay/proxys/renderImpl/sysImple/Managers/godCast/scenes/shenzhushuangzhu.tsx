import { GodCastStageCell, ModelBox } from '#classes';
import { Lead, ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';

const star = (
  <box width={34} height={34}>
    <picture skin="star-empty" {...whole} />
    <picture name="lit" skin="star" {...whole} />
  </box>
);

const holder = (name: string, x: number) => (
  <box name={name} x={x} y={160} width={1} height={1} scaleX={0.5} scaleY={0.5}>
    <ModelBox flip={name === 'right'} />
  </box>
);

const stage = (
  <GodCastStageCell width={326} height={200} ground="ink" mouseEnabled>
    <picture skin="ui/modes/pillarPair.webp" {...whole} />
    {holder('left', 72)}
    {holder('right', 254)}
    <label name="labName" {...place(88, 10, 150, 36)} size="name" bold outline="dark" textAlign="center" />
    <list name="listStar" cell={star} columns={3} rows={1} gapX={10} {...place(102, 158, 122, 34)} />
    <box name="lock" {...whole}>
      <label {...whole} bgColor="#101425" alpha={0.55} />
      <picture skin="lock" {...place(139, 76, 48, 48)} />
    </box>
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
      <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={150} y={24} />
      <picture skin="star" {...place(520, 54, 44, 44)} />
      <label var="labStar" {...place(576, 56, 140, 40)} size="head" bold tone="notice" />
    </ModeFoot>
  </ModePlace>
);
