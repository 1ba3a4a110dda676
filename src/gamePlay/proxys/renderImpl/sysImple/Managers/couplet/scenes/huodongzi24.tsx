import { CoinIcon, NYCoupletCell } from '#classes';
import type { Common } from '#kit';
import { Button, Help, PlacedDialog, RoundButton, whole } from '#kit';

const PAPER = '#B8322A';
const GOLD = '#E4B85C';
const INK = '#FFF0C2';

/** Red paper with an edge of gold, written from top to bottom or across. */
const Paper = ({ name, ...props }: Common & { name: string; width: number; height: number }) => (
  <box {...props}>
    <label bgColor={GOLD} {...whole} text="" />
    <label bgColor={PAPER} left={4} right={4} top={4} bottom={4} text="" />
    <label
      var={name}
      centerX={0}
      centerY={0}
      width={props.width > props.height ? props.width - 20 : 44}
      height={props.height - 16}
      size="title"
      brush
      color={INK}
      textAlign="center"
      wrap
    />
  </box>
);

const option = (
  <NYCoupletCell width={570} height={72}>
    <Button name="btnAnswer" kind="neutral" width={570} label="" />
    <label name="labAnswer" {...whole} size="name" bold textAlign="center" mouseEnabled={false} />
    <picture name="imgCorrect" skin="btn-close" right={20} centerY={0} width={40} height={40} mouseEnabled={false} />
  </NYCoupletCell>
);

/** A door at New Year: its couplet lacks a line. */
export default (
  <PlacedDialog width={690} height={1200} title="满街对联" titleVar="labTitle">
    <Help var="btnIntro" left={4} top={10} />
    <box x={60} y={92} width={570} height={480}>
      <picture skin="ui/couplet/coupletDoor.webp" {...whole} />
      <Paper name="labHorizontal" x={170} y={80} width={230} height={58} />
      <Paper name="labLeft" x={12} y={84} width={68} height={354} />
      <Paper name="labRight" x={490} y={84} width={68} height={354} />
    </box>
    <list var="listAction" x={60} y={586} width={570} height={318} gapY={10} cell={option} />
    <hBox x={60} y={916} height={36} space={10}>
      <picture var="boxCost" skin="coin-jade" width={36} height={36}>
        <CoinIcon />
      </picture>
      <label var="labInk" height={36} size="name" bold tone="notice" text="0" />
      <label height={36} tone="soft" text="免费作答" />
      <label var="labFree" height={36} bold tone="gain" />
    </hBox>
    <hBox x={60} y={956} height={32} space={10}>
      <label height={32} tone="soft" text="已对" />
      <label var="labTimes" height={32} bold text="0" />
      <label height={32} tone="soft" text="副　剩余" />
      <label var="labTickAct" height={32} bold />
    </hBox>
    <Button var="btnNext" x={420} y={914} label="下一副" />
    <RoundButton var="btnRank" picture="mark-rank" label="榜单" x={96} y={1006} ground="ink" />
    <RoundButton var="btnRankRwd" picture="chest" label="排名奖励" x={303} y={1006} ground="ink" />
    <box var="boxShine" x={552} y={1070} width={1} height={1} scaleX={0.4} scaleY={0.16} />
    <RoundButton var="btnShop" picture="icon/chest_2004.png" label="礼包" x={510} y={1006} ground="ink" />
  </PlacedDialog>
);
