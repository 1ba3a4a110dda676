/*
 * Builds an overlay with the stage's name at the top and entries to other features down both
 * sides. boxErrands spans the whole overlay but lets taps through, so only what lies in it catches
 * them, and hiding it hides all errands at once. boxStageRwd and boxStageNoobRwd have the same
 * place and size; with both visible, the second covers the first. btnGetNoobRwd starts hidden, as
 * it reaches from x 316 to 436 and would lie over the description, which ends at 434.
 */
import type { Common } from '#kit';
import { Button, Caption, ItemBox, Overlay, Progress, RedDot, whole } from '#kit';
import type { Skin } from '#skins';

/**
 * Takes the usual layout properties besides its own, so a caller places it with left, right and
 * top.
 */
interface Entry extends Common {
  /**
   * Becomes the var of the button, by which code reaches it.
   */
  name: string;
  skin: Skin;
  label: string;
  /**
   * The var of the red dot, apart from that of the button, so that each can be shown or hidden
   * alone.
   */
  dot: string;
}

/**
 * What is left in place is spread after the width and height, so a caller's own size would win
 * over 80 by 80. The caption is wider than the button and starts at -15 to stay centred: -15 + 110
 * / 2 = 40, half of 80. Children come before the dot, which therefore lies above them.
 */
const Entry = ({ name, skin, label, dot, children, ...place }: Entry) => (
  <Button var={name} skin={skin} width={80} height={80} {...place}>
    <Caption x={-15} y={66} width={110} height={30} size="second" text={label} />
    {children}
    <RedDot var={dot} />
  </Button>
);

/** What the hunt leads to: the stage, its rewards and the day's errands. */
export default (
  <Overlay decoration="维持" ground="ink">
    <picture var="imgShade" skin="shade-top" left={0} right={0} top={0} height={150} />
    <picture var="imgMap" skin="sign" centerX={0} top={22} width={320} height={52} mouseEnabled>
      <label var="labStage" {...whole} bold textAlign="center" />
    </picture>
    <Button
      var="btnMini"
      skin="btn-round"
      right={14}
      top={14}
      width={72}
      height={72}
      label="地图"
      labelSize="second"
      labelTone="gilt"
    />
    <box var="boxErrands" {...whole} mouseThrough>
      {/* One goal: the next gift for newcomers, later the one for stages. */}
      <box var="boxStageRwd" centerX={0} top={88} width={450} height={108} mouseEnabled>
        <picture skin="card-dark" {...whole} />
        <box var="imgStageRwdBg" x={14} y={12} width={84} height={84} />
        <label var="labStageRwd" x={116} y={18} width={310} height={34} size="name" bold />
        <label
          var="imgTipNext"
          x={116}
          y={58}
          width={310}
          height={30}
          size="second"
          tone="notice"
          text="下一份关卡礼"
        />
      </box>
      <box var="boxStageNoobRwd" centerX={0} top={88} width={450} height={108} mouseEnabled>
        <picture skin="card-dark" {...whole} />
        <ItemBox var="boxNoobItem" x={14} y={12} side={84} />
        <richText var="labNoobDesc" x={112} y={10} width={322} height={54} size="second" />
        <box var="boxNoobProg" x={112} y={68} width={322} height={30}>
          <Progress var="progNoobRwd" text="labProg" left={0} right={0} top={3} height={24} />
        </box>
        <Button
          var="btnGetNoobRwd"
          kind="gold"
          small
          label="领取"
          right={14}
          centerY={0}
          width={120}
          height={48}
          visible={false}
        />
      </box>
      <Entry name="btnStageRwd" skin="entry-welfare" label="关卡礼" dot="imgTipStageRwd" left={14} top={100} />
      <Entry name="btnDailyTask" skin="entry-tasks" label="课业" dot="imgTipDailyTask" left={14} top={216} />
      <Entry name="btnOrder" skin="entry-events" label="跑商" dot="imgTipOrder" right={14} top={100}>
        <Caption var="labEnergy" x={0} y={28} width={80} height={26} size="note" />
      </Entry>
      <Entry name="btnQuanMin" skin="entry-funds" label="战令" dot="imgTipQuanMin" right={14} top={216} />
      <box var="boxOnline" right={14} top={332} width={80} height={110} mouseEnabled>
        <ItemBox var="imgIcon" x={0} y={0} side={80} />
        <Caption var="labState" x={-15} y={82} width={110} height={28} size="note" />
        <RedDot var="imgTipRwd" />
      </box>
    </box>
  </Overlay>
);
