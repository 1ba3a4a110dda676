/*
 * Builds the hall, with one page for people to ask and one for invitations that have come in. Rows
 * of both pages draw the person through one helper and differ in their buttons and in the room
 * these leave for the name. The pages share the same place below the tabs, and the second starts
 * invisible, so they must be switched together.
 */
import { TeamArenaHallInviteBox, TeamArenaHallTeamBox } from '#classes';
import type { SceneElement } from '#kit';
import { Button, FullList, PlacedDialog, Row, SubTabs, whole } from '#kit';

/**
 * Takes the width of the name as room, because the buttons beside it differ. The other labels keep
 * their widths.
 */
const who = (room: number): SceneElement[] => [
  <picture skin="row" {...whole} />,
  <picture name="imgHead" x={20} y={20} width={72} height={72} />,
  <picture name="imgBorder" skin="avatar-frame" x={11} y={11} width={90} height={90} />,
  <label name="labName" x={112} y={12} width={room} height={34} size="name" bold />,
  <label name="labPoint" x={112} y={48} width={120} height={28} size="second" tone="soft" />,
  <label name="labRank" x={236} y={48} width={110} height={28} size="second" tone="soft" />,
  <label name="labCP" x={112} y={76} width={230} height={28} size="second" tone="notice" />,
];
/**
 * The button starts at 540 - 14 - 140 = 386, and a name of 268 ends at 112 + 268 = 380.
 */
const team = (
  <TeamArenaHallTeamBox width={540} height={112}>
    {who(268)}
    <Button name="btnInvite" kind="neutral" small right={14} y={20} width={140} label="邀请" />
  </TeamArenaHallTeamBox>
);
/**
 * Two buttons leave less room: the left one starts at 540 - 110 - 88 = 342, and the name ends at
 * 112 + 226 = 338.
 */
const invitation = (
  <TeamArenaHallInviteBox width={540} height={112}>
    {who(226)}
    <Button name="btnRefuse" kind="neutral" small right={110} y={22} width={88} label="婉拒" />
    <Button name="btnArgee" kind="neutral" small right={12} y={22} width={92} label="同行" />
  </TeamArenaHallInviteBox>
);

export default (
  <PlacedDialog width={660} height={1060} title="同行大厅">
    <box x={60} y={88} width={540} height={72} mouseThrough>
      <SubTabs var="tabType" items={['推荐', { label: '邀请', dot: 'imgTipInvite' }]} />
    </box>
    <box var="boxTeam" flow="column" gap={12} x={60} top={172} bottom={76} width={540}>
      <Row height={76} gap={12}>
        <textInput var="inputName" skin="field" grow height={72} prompt="按名字找人" />
        <Button var="btnAdd" kind="mist" small label="查找" />
      </Row>
      <FullList var="listTeam" cell={team} gapY={10} empty="附近没有合适的人" ink="tea" />
      <Row height={76} justify="center">
        <Button var="btnRefresh" kind="neutral" small label="换一批" />
      </Row>
    </box>
    <box var="boxInvite" flow="column" gap={12} x={60} top={172} bottom={76} width={540} visible={false}>
      <FullList var="listInvite" cell={invitation} gapY={10} empty="还没有人来邀" ink="tea" />
      <Row height={76} justify="center">
        <Button var="btnRefuseAll" kind="neutral" small label="全部婉拒" />
      </Row>
    </box>
  </PlacedDialog>
);
