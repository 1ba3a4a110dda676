import { RoleBox } from '#classes';
import { Button, Caption, ItemBox, ModePlace, place, RoundButton, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/** The foot of the endless stairs. */
export default (
  <ModePlace title="无尽试炼" picture="ui/modes/endlessStairs.webp">
    <Caption var="labBest" {...place(235, 100, 280, 30)} size="second" />
    <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={22} y={130} />
    <RoundButton var="btnRwd" picture="chest" label="奖励" dot="imgTipRwd" x={22} y={264} />
    <RoundButton var="btnFormat" picture="nav-hero" label="阵容" x={644} y={130} />
    <RoundButton var="btnSupport" picture="entry-friends" label="支援" x={644} y={264} />
    <box left={0} right={0} bottom={0} height={560} mouseThrough>
      <box var="boxMe" x={375} y={236} width={1} height={1} scaleX={1.1} scaleY={1.1}>
        <RoleBox />
      </box>
      <picture skin="sign" {...place(225, 262, 300, 56)}>
        <label var="labWave" {...whole} size="name" bold tone="notice" textAlign="center" />
      </picture>
      <label var="labNext" {...place(60, 336, 300, 30)} size="second" bold outline="dark" text="走到下一波，今日可得" />
      <list var="listRwd" cell={gift} columns={4} rows={1} gapX={10} {...place(60, 372, 340, 76)} />
      <label {...place(470, 350, 100, 28)} size="second" tone="soft" outline="dark" text="我方战力" />
      <label var="labPower" {...place(566, 346, 140, 34)} size="name" bold />
      <Button var="btnGo" {...place(452, 388, 240, 80)} label="出发" />
      <label
        {...place(60, 476, 630, 28)}
        size="second"
        tone="soft"
        textAlign="center"
        text="每日一程。伤不会自己好，祝福可以挑。"
      />
    </box>
  </ModePlace>
);
