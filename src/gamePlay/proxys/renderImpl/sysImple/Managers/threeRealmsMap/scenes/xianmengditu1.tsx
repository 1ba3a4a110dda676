/*
 * Describes the battlefield screen as one static tree: a large map sheet at the back, and over it
 * the title, buttons, notices and the row of own teams. Ground and forts share the coordinates of
 * imgMap, 5500 by 4500, while everything outside boxMap is placed on the screen itself. Nodes with
 * a var are the ones that code reaches as fields of the view, such as boxNotice, htmlNotice and
 * moreKillsList in WarNews; parts inside repeated templates have only names. Later siblings lie
 * above earlier ones, so the forts come after the tiles and the controls after the map.
 */
import { FortBox, MapSheet, ShareBar, TeamCell, ViewSwitcher } from '#classes';
import { Button, Caption, ItemBox, Overlay, place, RoundButton, TitlePlate, whole } from '#kit';
import { fortIds } from './_forts';

/**
 * Nine rows of eleven tiles make 5500 by 4500. imgMap and boxFort repeat these figures by hand, so
 * a change here has to be made there too.
 */
const TILE = 500;
const COLUMNS = 11;
/**
 * The letter gives the row and the number the column, counted from 1: map_c4 is row 2, column 3
 * and lies at 1500, 1000. The name of the node and the file follow the same pattern.
 */
const tiles = [...'abcdefghi'].flatMap((letter, row) =>
  Array.from({ length: COLUMNS }, (_, column) => (
    <picture
      name={`map_${letter}${column + 1}`}
      skin={`ui/common/map_${letter}${column + 1}_xianmeng.png`}
      {...place(column * TILE, row * TILE, TILE, TILE)}
    />
  )),
);

/** Flags of the marks that masters set. */
const marks = ['攻', '守', '集', '修'].map((word, i) => (
  <picture name={`${i + 1}`} skin="badge" width={64} height={64}>
    <label {...whole} size="head" brush ground="ink" outline="dark" textAlign="center" text={word} />
  </picture>
));

/**
 * Fits listTeam inside a fort: the same width of 150, and five rows of 26 fill its height of 130
 * since that list has no gap.
 */
const ownTeam = (
  <box width={150} height={26}>
    <Caption name="name" {...whole} size="second" tone="notice" />
  </box>
);

/**
 * One template for every id in fortIds, 77 boxes in all. The var carries the id, so each box has a
 * field of its own, while the children repeat the same names in every fort and have to be looked
 * up within their box. All boxes start at 0, 0, as this sheet knows no positions. What depends on
 * the state of the war, such as ward, guild name, progress, marks, clash and pennon, starts
 * hidden, so an untouched fort shows just its building and its name. The building takes the taps;
 * the plates and the empty parts of the box are meant to let them through.
 */
const fort = (id: number) => (
  <FortBox var={`fort${id}`} {...place(0, 0, 260, 250)} ground="ink" mouseThrough>
    <picture name="fortSelect" skin="place-lit" {...place(20, 140, 220, 90)} visible={false} />
    <picture name="bg" skin="ui/threeRealms/fort_1.png" {...place(30, 6, 200, 200)} mouseEnabled />
    <picture name="boxEff" skin="ui/threeRealms/fortWard.png" {...place(20, 0, 220, 220)} mouseThrough visible={false}>
      <Caption name="progVal" {...place(60, -18, 100, 32)} />
    </picture>
    <picture name="bg2" skin="plate" {...place(10, 186, 240, 40)} mouseThrough />
    <Caption name="fortName" {...place(10, 187, 240, 38)} size="head" />
    <picture name="clanNameBg" skin="plate" {...place(0, 226, 260, 34)} mouseThrough visible={false}>
      <label name="clanName" {...place(0, 0, 260, 34)} size="name" outline="dark" textAlign="center" />
    </picture>
    <progressBar name="progBar" skin="progress" {...place(50, 166, 160, 18)} visible={false} />
    <box name="markType" {...place(176, -8, 64, 64)} mouseThrough visible={false}>
      <ViewSwitcher />
      {marks}
    </box>
    <picture
      name="clash"
      skin="ui/threeRealms/warClash.png"
      {...place(85, -40, 90, 90)}
      anchorX={0.5}
      anchorY={0.5}
      visible={false}
    />
    <box name="pennon" {...place(22, 30, 60, 90)} mouseThrough visible={false}>
      <label bgColor="#5B3518" {...place(0, 0, 5, 90)} />
      <label bgColor="#101425" {...place(5, 2, 50, 34)} />
      <label name="cloth" bgColor="#2CB48B" {...place(5, 4, 48, 30)} />
    </box>
    <picture name="birthStronghold" skin="nav-home" {...place(12, 10, 56, 56)} mouseThrough visible={false} />
    <Caption name="seasonBoxShow" {...place(80, -24, 100, 32)} tone="lack" text="孤立" visible={false} />
    <list name="listTeam" cell={ownTeam} gapY={0} {...place(80, 114, 150, 130)} visible={false} />
  </FortBox>
);

/** Five of them stand side by side. */
const team = (
  <TeamCell width={136} height={156} ground="ink" mouseEnabled>
    <picture skin="card-dark" {...whole} />
    <ItemBox name="imgHero" side={66} x={12} y={14} />
    <label name="labTeam" {...place(80, 30, 50, 34)} size="second" bold />
    <label name="labState" {...place(4, 84, 128, 30)} size="second" bold tone="notice" textAlign="center" />
    <progressBar name="hp" skin="hp" {...place(12, 114, 112, 14)} value={1} />
    <progressBar name="stamina" skin="progress-gold" {...place(12, 130, 112, 12)} value={1} />
    <picture name="imgAlert" skin="red-dot" {...place(106, -6, 34, 34)} visible={false}>
      <label name="labAlert" {...whole} size="note" bold textAlign="center" />
    </picture>
  </TeamCell>
);

/**
 * A line of moreKillsList, as wide as the list. With rows of 32 and gaps of 2, four lines take 134
 * of its 140; a fifth would need 168. The own teams further down are reckoned the same way: five
 * cells of 136 with four gaps of 6 fill the 704 of their list exactly, so a wider cell or gap
 * calls for a wider list.
 */
const kill = (
  <box width={330} height={32}>
    <label name="text" {...whole} size="second" bold ground="ink" tone="notice" outline="dark" />
  </box>
);

/** The battlefield of the war between guilds. */
export default (
  <Overlay top={0} bottom={0} decoration="无" ground="ink">
    <MapSheet var="boxMap" {...whole} mouseEnabled>
      <box var="imgMap" {...place(0, 0, 5500, 4500)} mouseThrough>
        {tiles}
        <box var="boxFort" {...place(0, 0, 5500, 4500)} mouseThrough>
          {fortIds.map(fort)}
        </box>
      </box>
    </MapSheet>
    <picture skin="shade-top" left={0} right={0} top={0} height={180} mouseEnabled={false} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate {...place(235, 4, 280, 64)} var="bisSaiLab" />
    <hBox {...place(225, 68, 300, 34)} space={6}>
      <label var="labTimeDesc" height={34} bold outline="dark" />
      <label var="labTime" height={34} bold tone="notice" outline="dark" />
    </hBox>
    <ShareBar var="boxShare" {...place(36, 108, 678, 32)} mouseThrough>
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <Caption name={`share${i}`} {...place(0, 1, 100, 30)} size="second" />
      ))}
    </ShareBar>
    <picture var="imgRail" skin="card-dark" {...place(634, 166, 132, 636)} mouseEnabled />
    <box var="boxNotice" {...place(30, 150, 580, 40)} mouseThrough>
      <picture skin="plate" {...whole} />
      <box {...place(0, 0, 580, 40)} mouseThrough>
        <richText var="htmlNotice" {...place(580, 7, 1400, 30)} />
      </box>
    </box>
    <list var="moreKillsList" cell={kill} gapY={2} {...place(20, 196, 330, 140)} mouseThrough />
    <RoundButton var="btnMiniMap" picture="ui/threeRealms/warRound.png" label="全图" x={646} y={184}>
      <picture var="imgAlarm" skin="red-dot" x={64} y={-4} visible={false} />
    </RoundButton>
    <RoundButton var="btnRank" picture="mark-rank" label="榜单" x={646} y={306} />
    <RoundButton var="btnRecord" picture="mark-record" label="战报" x={646} y={428} />
    <RoundButton var="seasonBtn" picture="mark-war" label="赛季" x={646} y={794} />
    <RoundButton var="skillBtn" picture="mark-auction" label="宗主令" x={646} y={916} />
    <box var="boxMark" x={20} bottom={284} width={230} height={72} mouseThrough>
      <Button var="btnMark" skin="pill" width={230} height={60}>
        <label var="labMark" {...whole} width={230} height={60} bold tone="notice" textAlign="center" />
      </Button>
    </box>
    <Caption var="labChoose" left={75} right={75} bottom={236} height={44} size="head" tone="title" visible={false} />
    <box left={0} right={0} bottom={0} height={220} mouseThrough>
      <picture skin="shade-foot" left={0} right={0} bottom={0} height={220} mouseEnabled={false} />
      <list var="listTeam" cell={team} columns={5} gapX={6} {...place(23, 46, 704, 156)} centred selectEnabled />
    </box>
    <Button var="listMask" kind="neutral" small right={16} bottom={290} width={120} label="不派了" visible={false} />
    <RoundButton var="btnBirthStrongId" picture="nav-home" label="大营" x={646} y={550} />
    <RoundButton var="boxChat" picture="entry-chat" label="传音" x={646} y={672} />
  </Overlay>
);
