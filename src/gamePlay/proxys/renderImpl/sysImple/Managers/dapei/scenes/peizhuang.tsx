/*
 * Lays out the builds dialog and the cells of its lists. Parts marked with var are reached by
 * PeiZhuangManager, and parts marked with name by the class of their cell, so renaming one means
 * changing the code that reads it. Head and Level are shared by the player and the team row, which
 * lets showPlayer fill both.
 */
import { CardGrid, EditorImg, FriendsBox, ListSkillBox, TeamBox, ViewSwitcher } from '#classes';
import { Actions, Button, Caption, Dialog, ItemBox, Row, whole } from '#kit';

/**
 * Shared by both kinds of row and the list of players, so that rows fill the list from edge to
 * edge.
 */
const WIDTH = 470;

/**
 * Portrait and frame must stay inside boxHead: showPlayer looks for them there, and the click on
 * the portrait is bound to this box. The picture is inset by 8, so 64 fits the frame of 80.
 */
const Head = ({ x, y }: { x: number; y: number }) => (
  <box name="boxHead" x={x} y={y} width={80} height={80} mouseEnabled>
    <picture name="imgHead" x={8} y={8} width={64} height={64} />
    <picture name="imgBorder" skin="avatar-frame" {...whole} />
  </box>
);

/** The player's level, on the lower edge of their portrait. */
const Level = ({ x, y }: { x: number; y: number }) => (
  <Caption name="labLevel" x={x} y={y} width={60} height={26} size="note" />
);

/**
 * The medal and the number of the rank take the same place, as FriendsBox shows one or the other.
 * The level is 60 wide and starts 10 right of the portrait, which centres it under the 80 of the
 * frame.
 */
const player = (
  <FriendsBox width={WIDTH} height={104}>
    <picture skin="row" {...whole} />
    <EditorImg name="imgRank" x={14} y={28} width={48} height={48} />
    <label name="labRank" x={14} y={28} width={48} height={48} size="name" bold textAlign="center" />
    <Head x={66} y={10} />
    <Level x={76} y={72} />
    <label name="labName" x={156} y={14} width={210} height={38} size="name" bold />
    <label name="labScore" x={156} y={54} width={210} height={34} size="second" tone="soft" />
    <ItemBox name="boxCard" x={370} y={10} side={84} />
  </FriendsBox>
);

/**
 * The cell itself takes the mouse, since ListSkillBox listens for the click on the whole cell.
 * Four cells of 100 with three gaps of 6 need 418 and fit the list's width of 420.
 */
const skill = (
  <ListSkillBox width={100} height={150} mouseEnabled>
    <picture skin="cell-purple" x={10} y={0} width={80} height={80} />
    <EditorImg name="imgskill" x={18} y={8} width={64} height={64} />
    <label name="skillName" x={0} y={84} width={100} height={30} size="second" textAlign="center" />
    <label name="labelUse" x={0} y={114} width={100} height={32} bold tone="notice" textAlign="center" />
  </ListSkillBox>
);

/** Without the marks of own heroes. */
const member = (
  <CardGrid width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </CardGrid>
);

/**
 * The pictures of the battle arrays lie on top of each other and are named 1 to 5 from their
 * index. TeamBox picks one by that name, so their order in the array is the mapping: the third
 * kind, bell, belongs to 3.
 */
const team = (
  <TeamBox width={WIDTH} height={200}>
    <picture skin="row" {...whole} />
    <Head x={16} y={10} />
    <Level x={26} y={72} />
    <label name="labName" x={108} y={14} width={240} height={38} size="name" bold />
    <label name="labScore" x={108} y={54} width={240} height={34} size="second" tone="soft" />
    <box name="boxZhenfa" x={370} y={14} width={72} height={72}>
      <ViewSwitcher />
      {['feather', 'box', 'bell', 'flower', 'mirror'].map((kind, i) => (
        <EditorImg name={`${i + 1}`} resID={`${kind}_zhenfa${i + 1}.png`} width={72} height={72} />
      ))}
    </box>
    <list name="listTeam" x={14} y={100} width={442} height={86} scroll="horizontal" gapX={6} cell={member} />
  </TeamBox>
);

/**
 * The boxes boxFriends and boxTeam cover the same area, and the second starts hidden. The list of
 * players is 568 high, which is exactly five rows of 104 with four gaps of 12. The tip is placed
 * in boxFriends and therefore shows or hides with it. Both horizontal arrows use one picture,
 * mirrored by the negative scaleX for the left side.
 */
export default (
  <Dialog title="高手方案">
    <Row height={72}>
      <label var="Labletext" grow size="name" bold />
      <Button var="btnIntro" skin="btn-help" />
    </Row>
    <box height={740}>
      <box var="boxFriends" {...whole}>
        <list var="listSuperSkill" x={25} y={0} width={420} height={150} scroll="horizontal" gapX={6} cell={skill} />
        <picture var="imgUp" skin="btn-arrow" x={-22} y={20} width={40} height={40} scaleX={-1} anchorX={0.5} />
        <picture var="imgArrow" skin="btn-arrow" x={452} y={20} width={40} height={40} anchorX={0.5} />
        <list var="listFriends" x={0} y={164} width={WIDTH} height={568} scroll="vertical" gapY={12} cell={player} />
        <picture
          var="down"
          skin="btn-arrow"
          x={215}
          y={724}
          width={40}
          height={40}
          rotation={90}
          anchorX={0.5}
          anchorY={0.5}
        />
        <label var="labTips" left={0} right={0} y={340} height={60} tone="soft" textAlign="center" />
      </box>
      <box var="boxTeam" {...whole} visible={false}>
        <list var="listTeam" {...whole} scroll="vertical" gapY={12} cell={team} />
      </box>
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnComment" kind="mist" label="评论" />
    </Actions>
  </Dialog>
);
