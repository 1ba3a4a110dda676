/*
 * Lays out the arena's main view: a list of tiers as islands, a narrow bar of the same mode beside
 * it, and a sheet below with the player's tier, points, season and the doors to the other panels.
 * `island` and `step` are the cells that the two lists repeat. Cell classes reach their parts by
 * `name`, so a renamed part must be renamed there too.
 */
import { ModelBox, ZhuwangIslandBox, ZhuwangPBarCell } from '#classes';
import { Button, Door, FootSheet, ModePlace, place } from '#kit';

/**
 * The icon box ends at 400 and the picture begins at 430, so they don't overlap; 430 + 620 fills
 * the height of 1050. `boxModel` is just a point of 1 by 1 that places and shrinks the model.
 */
const island = (
  <ZhuwangIslandBox width={750} height={1050} mouseThrough>
    <picture name="imgIslandPic" {...place(36, 430, 678, 620)} mouseThrough>
      <Button name="imgRwd" skin="chest" {...place(381, 71, 80, 80)} />
      <box name="boxModel" x={403} y={308} width={1} height={1} scaleX={0.7} scaleY={0.7}>
        <ModelBox />
      </box>
    </picture>
    <box name="boxIcon" {...place(175, 0, 400, 400)} mouseThrough>
      <picture name="icon" {...place(110, 30, 180, 180)} />
      <picture name="imgRankName" {...place(80, 222, 240, 72)} />
      <picture skin="plate" {...place(80, 306, 240, 48)} />
      <label name="labRestrict" {...place(80, 306, 240, 48)} bold textAlign="center" ground="ink" />
    </box>
  </ZhuwangIslandBox>
);

/**
 * The halves, 22 high each, lie above and below the 52 of the button: 22 + 52 + 22 = 96, the
 * cell's height. Each fill comes after its ground and has the same size, so a `scaleY` of 1 covers
 * it. `imgAv` overlaps the icon and takes no mouse, which leaves the tap to `imgIcon`.
 */
const step = (
  <ZhuwangPBarCell width={64} height={96} mouseThrough>
    <label name="imgUpBg" bgColor="#101425" alpha={0.7} {...place(28, 0, 8, 22)} />
    <label name="imgDownBg" bgColor="#101425" alpha={0.7} {...place(28, 74, 8, 22)} />
    <label name="imgUpProg" bgColor="#FFD16D" {...place(28, 0, 8, 22)} />
    <label name="imgDownProg" bgColor="#FFD16D" {...place(28, 74, 8, 22)} />
    <picture skin="btn-round" {...place(6, 22, 52, 52)} />
    <picture name="imgIcon" {...place(12, 28, 40, 40)} mouseEnabled />
    <picture name="imgAv" skin="check-on" {...place(38, 52, 26, 26)} mouseEnabled={false} />
  </ZhuwangPBarCell>
);

/** Tiers as islands, from the lightest voice down to the deepest. */
export default (
  <ModePlace title="同律台" picture="ui/modes/tuneShaft.webp" scrolls>
    <list var="listIsland" cell={island} scroll="vertical" left={0} right={0} top={116} bottom={236} width={750} />
    <list var="listPBar" cell={step} scroll="vertical" x={8} top={150} bottom={250} width={64} />
    <FootSheet high={250}>
      <label var="labTier" {...place(44, 26, 160, 40)} size="head" brush />
      <label var="labPoints" {...place(206, 30, 250, 34)} bold />
      <label var="labSeason" {...place(456, 30, 250, 32)} size="second" tone="soft" textAlign="right" />
      <Door var="btnRank" mark="mark-rank" x={44} y={86} label="榜单" />
      <Door var="btnRecord" mark="mark-record" x={136} y={86} label="战报" />
      <Door var="btnTask" mark="entry-tasks" x={228} y={86} label="任务" dot="tipTask" />
      <Door var="btnTeam" mark="mark-defence" x={320} y={86} label="布阵" />
      <Button var="btnSeek" {...place(466, 86, 240, 80)} label="寻对手" />
      <label var="labTries" {...place(440, 174, 292, 28)} size="second" tone="soft" textAlign="center" />
    </FootSheet>
  </ModePlace>
);
