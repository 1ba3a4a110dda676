/*
 * Lays out the main view of the march as a list within a list: a vertical list of levels, each
 * holding a row of up to three stages. The scrolling part lies between the floor and reset time
 * above and the row of round buttons below. Parts of the repeated cells go by name, while the
 * parts that exist once go by var.
 */
import { HExpdLevelCell, HExpdStageCell } from '#classes';
import { Button, ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';

/**
 * The tick and the player's marker start hidden, so a stage shows neither until its cell turns
 * them on. The marker takes no taps, which leaves them to the stage beneath it.
 */
const stage = (
  <HExpdStageCell width={230} height={286} mouseEnabled>
    <picture name="imgIsle" {...place(0, 0, 230, 250)} />
    <picture skin="sign" {...place(40, 176, 150, 40)} />
    <label name="labName" {...place(40, 176, 150, 40)} ground="ink" size="second" bold textAlign="center" />
    <picture name="imgDone" skin="check-on" {...place(164, 160, 36, 36)} visible={false} />
    <box name="boxMe" {...place(80, 0, 70, 92)} visible={false} mouseEnabled={false}>
      <picture skin="ring-orange" {...place(0, 0, 70, 70)} />
      <picture name="imgHead" {...place(5, 5, 60, 60)} />
      <picture skin="arrow-down" {...place(17, 60, 36, 36)} />
    </box>
  </HExpdStageCell>
);

/**
 * Three stages of 230 with two gaps of 8 make the 706 of the list. The rope runs from 196 to 346,
 * 46 beyond the level's own 300, so it reaches into the next row; that works because the outer
 * list has no gap. It comes before the stages, so they are drawn over it.
 */
const level = (
  <HExpdLevelCell width={750} height={300}>
    <picture name="imgRope" skin="ui/modes/marchRope.webp" {...place(355, 196, 40, 150)} />
    <list name="listStages" cell={stage} columns={3} rows={1} gapX={8} centerX={0} y={10} width={706} height={286} />
  </HExpdLevelCell>
);

/** The way of the expedition: one floor of it, from the foot to the last level. */
export default (
  <ModePlace title="英雄远行" picture="ui/modes/marchDusk.webp" scrolls>
    <box var="boxStages" left={0} right={0} top={160} bottom={150} mouseThrough>
      <list var="listStages" cell={level} scroll="vertical" gapY={0} {...whole} />
    </box>
    <picture skin="pill" {...place(14, 108, 170, 44)} ground="ink">
      <label var="labFloor" {...whole} size="name" bold tone="notice" textAlign="center" />
    </picture>
    <picture skin="pill" {...place(446, 108, 290, 44)} ground="ink">
      <richText var="labResetCD" {...place(10, 8, 270, 30)} textAlign="center" />
    </picture>
    <Button var="btnWipe" kind="mist" small {...place(194, 100, 118, 60)} label="扫荡" />
    <Button var="btn_limited" kind="gold" small {...place(320, 100, 118, 60)} label="特惠" dot="imgTipLimited" />
    <ModeFoot>
      <RoundButton var="btnHeroList" picture="nav-hero" label="远行者" x={46} y={24} />
      <RoundButton var="btnFmt" picture="entry-lineup" label="布阵" x={190} y={24} />
      <RoundButton var="btnSkills" picture="icon/talisman_66704001.png" label="锦囊" x={333} y={24}>
        <picture skin="pill" {...place(50, -8, 46, 34)}>
          <label var="labSkillNum" {...whole} size="note" bold ground="ink" textAlign="center" text="0" />
        </picture>
      </RoundButton>
      <RoundButton var="btnRevive" picture="icon/pill_207001.png" label="复苏" x={476} y={24} />
      <RoundButton var="btnShop" picture="nav-shop" label="远行商店" x={620} y={24} />
    </ModeFoot>
  </ModePlace>
);
