/*
 * Lays out the friends panel as four tabs over four pages stacked in one box, where the friends
 * page alone starts visible. Each page pairs a count label with a list, and the list repeats one
 * of the cells built here from Person. A cell's own nodes carry `name`, because a row occurs many
 * times, while nodes that occur once in the panel carry `var`.
 */
import { FriendAppCell, FriendBlockCell, FriendCell, FriendGiftCell } from '#classes';
import type { Common } from '#kit';
import { Button, FullList, FullPanel, Row, Space, Tabs } from '#kit';
import { Person } from './_person';

/**
 * The buttons and the sent label share one 128 by 72 box, so the row keeps its width whichever of
 * them shows. Just btnPart starts hidden; the rest start on top of each other and need a choice
 * per row.
 */
const friend = (
  <Person as={FriendCell} note="labOffT">
    <box width={128} height={72}>
      <Button name="btnTake" kind="gold" small width={128} label="收礼" />
      <Button name="btnGive" kind="neutral" small width={128} label="送礼" />
      <Button name="btnPart" kind="negative" small width={128} label="作别" visible={false} />
      <label name="labSent" left={0} right={0} top={0} bottom={0} tone="off" textAlign="center" text="已送" />
    </box>
  </Person>
);
/**
 * Two buttons of 116 stand side by side here, so Person's growing text column is narrower than in
 * the other lists.
 */
const applicant = (
  <Person as={FriendAppCell}>
    <Button name="btnReject" kind="neutral" small width={116} label="婉拒" />
    <Button name="btnAgree" kind="gold" small width={116} label="请进" />
  </Person>
);
const giver = (
  <Person as={FriendGiftCell} note="labOffT">
    <Button name="btnOper" kind="gold" small width={128} label="收礼" />
  </Person>
);
/**
 * Without a note, Person leaves out the third line.
 */
const avoided = (
  <Person as={FriendBlockCell}>
    <Button name="btnDel" kind="neutral" small width={128} label="和好" />
  </Person>
);

/**
 * All four edges are 0, so sibling pages cover each other: showing one means hiding the one before
 * it.
 */
const Page = ({ name, children, visible }: { name: string; children: Common['children']; visible?: boolean }) => (
  <box var={name} flow="column" gap={14} left={0} right={0} top={0} bottom={0} visible={visible}>
    {children}
  </box>
);

/** How many friendship points there are. */
const Points = ({ label }: { label: string }) => (
  <box width={156} height={48} ground="ink">
    <picture skin="pill" left={0} right={0} top={0} bottom={0} />
    <picture skin="paper-crane" x={6} y={4} width={40} height={40} />
    <label var={label} left={50} right={12} centerY={0} bold />
  </box>
);

/**
 * Dots pair with labels by index, so i = 1 joins 申请 to imgTipApp. A new order must also be
 * followed by the pages and by the `tab` numbers given to Count.
 */
const tabs = ['道友', '申请', '礼物', '避开'].map((label, i) => ({
  label,
  dot: ['', 'imgTipApp', 'imgTipGift', ''][i],
}));
/**
 * Four tabs of 169.5 make the row width of 678, and x is the right end of the tab's share: tab 1
 * gives 339, tab 2 gives 508.5. Another number of tabs needs another factor.
 */
const Count = ({ name, tab }: { name: string; tab: number }) => (
  <label
    var={name}
    x={(tab + 1) * 169.5}
    y={22}
    width={28}
    height={28}
    size="note"
    bold
    ground="ink"
    textAlign="center"
  />
);

/**
 * The points stand on two pages under different vars, labFriendPoint and labFriendPoint1, so both
 * need setting. The cranes step by 38, half their width; the ninth ends at 304 + 76 = 380, inside
 * the box of 400.
 */
export default (
  <FullPanel
    title="道友"
    coins={[]}
    tabs={
      <box left={0} right={0} bottom={0} height={114}>
        <Tabs var="tabFriendFunc" items={tabs} />
        <Count name="labAppNum1" tab={1} />
        <Count name="labGiftNum1" tab={2} />
      </box>
    }
  >
    <box grow>
      <Page name="boxFriends">
        <Row height={72} gap={12}>
          <label var="labFriendNum" grow />
          <Points label="labFriendPoint" />
          <Button var="btnDelFriend" kind="neutral" small width={118} label="整理" />
          <Button var="btnAddFriend" kind="neutral" small width={118} label="结识" />
        </Row>
        <FullList
          var="listFriends"
          cell={friend}
          gapY={10}
          empty="茶泡了两杯，还差一位道友。"
          ink="tea"
          way={{ var: 'btnMeet', label: '去结识' }}
        />
        <picture var="boxSend" skin="card-parchment" width={678} height={154}>
          <box var="boxCranes" x={12} y={10} width={400} height={90}>
            {[0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => (
              <picture
                skin={i % 3 === 1 ? 'paper-crane-jade' : 'paper-crane'}
                x={i * 38}
                y={[12, 0, 8][i % 3]}
                width={76}
                height={76}
              />
            ))}
          </box>
          <label var="labCranes" x={24} y={106} width={370} size="second" tone="soft" />
          <Button var="btnSendAllGift" x={418} y={37} width={240} label="全部送出" />
        </picture>
      </Page>
      <Page name="boxApplicants" visible={false}>
        <label var="labAppNum" height={40} />
        <FullList var="listApp" cell={applicant} gapY={10} empty="暂时没有人来敲门" ink="tea" />
        <Row gap={30}>
          <Space />
          <Button var="btnRefuse" kind="neutral" label="全部婉拒" />
          <Button var="btnAgree" label="全部请进" />
          <Space />
        </Row>
      </Page>
      <Page name="boxGiftList" visible={false}>
        <Row height={48}>
          <label var="labGiftNum" grow />
          <Points label="labFriendPoint1" />
        </Row>
        <FullList var="listGifts" cell={giver} gapY={10} empty="礼物都收下了" />
        <Row>
          <Space />
          <Button var="btnGetAllGift" label="全部收下" />
          <Space />
        </Row>
      </Page>
      <Page name="boxBlocked" visible={false}>
        <label var="labBlockNum" height={40} />
        <FullList var="listBlocked" cell={avoided} gapY={10} empty="没有想避开的人" ink="tea" />
      </Page>
    </box>
  </FullPanel>
);
