/*
 * Lays out the arena's page as a column: the player's standing, the stakes of a fight, five
 * rivals, the chests over their bar, and a row of doors beside the fight button. The names given
 * by var are how the manager and the tests reach these parts, so renaming one here means renaming
 * it there. Numbers, rivals and rewards are filled in later; what stands here is just place and
 * look.
 */
import { ArenaRankBox, EditorImg, ViewSwitcher } from '#classes';
import { Button, Choice, Door, Duel, Help, Page, PreviewItem, RivalFace, Stakes } from '#kit';

/**
 * One chest on the bar. Its middle, 92 + 32 = 124, lies on the right edge of the cell, and so does
 * the middle of its count, 84 + 40. Five such cells fill the 620 of the bar, so the second chest
 * stands at 248, just where progressOf puts 2 / 5. Changing the width of the cell, the list or the
 * bar alone would part the chests from the filling. The hitArea reaches 8 beyond the box on three
 * sides and 24 below it, so that a tap on the upper part of the count works, too.
 */
const box = (
  <ArenaRankBox width={124} height={98}>
    <box name="btnRwd" x={92} y={0} width={64} height={64} hitArea={[-8, -8, 80, 96]} mouseEnabled>
      <ViewSwitcher />
      <picture name="open" skin="chest-open" width={60} height={60} />
      <EditorImg name="close" width={60} height={60} />
    </box>
    <picture name="imgTipRwd" skin="red-dot" x={140} y={-8} visible={false} />
    <label name="labCnt" x={84} y={73} width={80} height={24} size="note" tone="soft" textAlign="center" />
  </ArenaRankBox>
);

/**
 * Spread before a label's own attributes, which therefore win: labMyRank takes size head instead
 * of second. The const keeps the words as literal types, which attributes with a fixed choice of
 * words ask for.
 */
const edged = { height: 40, size: 'second', outline: 'dark' } as const;

/**
 * The preview of a chest ends at 16, above the chests that begin at 26, and stays hidden until it
 * is wanted. The ticket count and the help button stand free of the column, with a negative y that
 * lifts them over the page's upper edge.
 */
export default (
  <Page gap={14} height={994} spread>
    <Duel var="boxDuel">
      <hBox x={24} y={14} space={8}>
        <label {...edged} text="名次" />
        <label var="labMyRank" {...edged} size="head" bold tone="notice" />
        <label {...edged} text="· 积分" />
        <label var="labMyScore" {...edged} />
      </hBox>
    </Duel>
    <box height={72}>
      <label x={12} centerY={0} width={56} height={34} size="name" bold text="胜得" />
      <Stakes var="listWin" x={72} y={4} count={3} />
      <label x={312} centerY={0} width={56} height={34} size="name" tone="soft" text="负得" />
      <Stakes var="listLose" x={372} y={4} count={2} />
      <box right={0} width={156} height={72} mouseThrough>
        <Choice var="checkSkip" label="跳过战斗" width={156} />
      </box>
    </box>
    <picture skin="card" width={678} height={184}>
      <list var="listChaPlayer" x={14} y={14} width={560} height={164} columns={5} selectEnabled cell={<RivalFace />} />
      <Button var="btnRefresh" skin="btn-round" x={588} y={26} width={72} height={72}>
        <picture skin="mark-again" x={14} y={14} width={44} height={44} />
      </Button>
      <label var="labRefresh" x={574} y={122} width={100} height={28} size="note" textAlign="center" text="换一批" />
    </picture>
    <box height={124} mouseThrough>
      <label var="labProgress" x={12} y={0} width={200} height={26} size="second" bold />
      <label var="labDay" x={214} y={0} width={240} height={26} size="note" tone="soft" textAlign="center" />
      <label var="labTime" x={456} y={0} width={210} height={26} size="note" textAlign="right" />
      <progressBar var="proRwd" skin="progress-gold" x={12} y={80} width={620} height={20} value={0} />
      <list var="listRwd" x={12} y={26} width={620} height={98} columns={5} gapX={0} cell={box} />
      <picture var="imgPreviewBG" skin="card-parchment" x={0} y={-104} width={300} height={120} visible={false}>
        <list
          var="listPrivew"
          x={20}
          y={20}
          width={260}
          height={80}
          scroll="none"
          columns={4}
          gapX={24}
          cell={<PreviewItem />}
        />
      </picture>
    </box>
    <box height={106} mouseThrough>
      <Door var="btnRank" x={8} mark="mark-rank" label="榜单" />
      <Door var="btnWorship" x={96} mark="mark-worship" label="膜拜" dot="imgTipWorship" />
      <Door var="btnRecord" x={184} mark="mark-record" label="战报" dot="imgTipRecord" />
      <Door var="btnDef" x={272} mark="mark-defence" label="守阵" />
      <Door var="btnShop" x={360} mark="nav-shop" label="商店" />
      <label var="labFree" x={456} y={-8} width={222} height={28} size="second" tone="soft" textAlign="center" />
      <Button var="btnFight" x={460} y={22} width={214} label="论剑" />
    </box>
    <box free x={34} y={-86} width={214} height={48} ground="ink">
      <picture skin="pill" left={0} right={0} top={0} bottom={0} />
      <EditorImg var="imgIcon" x={4} y={4} width={40} height={40} mouseEnabled />
      <label var="labItemCnt" left={50} right={40} centerY={0} bold />
      <box var="btnGetItem" right={0} y={-12} width={72} height={72} mouseEnabled>
        <label right={12} width={24} centerY={-1} size="head" bold tone="gain" text="+" />
      </box>
    </box>
    <Help free var="btnIntro" x={624} y={-192} />
  </Page>
);
