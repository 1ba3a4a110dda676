/*
 * Lays out the three steps of a reveal on top of each other: the ringing bell under a coloured
 * sky, the cards of one or ten draws hanging on threads, and a single hero at full height. Each of
 * them is a box with its own `var`, and none is hidden here, so the code that opens the scene has
 * to decide which is seen. Quality picks sky, frame, glow and seal through switchers, whose
 * children are named by its number. Pictures that scale or turn are centred on their own middle.
 */
import { EditorImg, FlipCardBox, SkillGrid, StarRow, ViewSwitcher } from '#classes';
import { Button, Caption, Overlay, place, whole } from '#kit';
import { Bell } from './_bell';
import { Seal } from './_seal';

/**
 * The design area. With `centerY={0}` it keeps its height and sits in the middle of a taller
 * screen; with `top` and `bottom` at 0 it stretches to the full height instead.
 */
const stage = place(0, 0, 750, 1334);
/**
 * Makes scaling and turning work from the middle. `place` still takes the left and top edge: a
 * square of 1800 at -525 has its middle at 375, half of 750.
 */
const centred = { anchorX: 0.5, anchorY: 0.5 };

/**
 * The index is the quality, 0 to 5, and becomes the name of the view, so the order must not
 * change.
 */
const frames = ['cell-white', 'cell-green', 'cell-blue', 'cell-purple', 'cell-orange', 'cell-red'] as const;
/**
 * Has to stay as long as `frames`, by the same index. Qualities 0 to 2 share one sky, so the light
 * first tells a difference at 3.
 */
const skies = ['dawnJade', 'dawnJade', 'dawnJade', 'dawnViolet', 'dawnGold', 'dawnRed'] as const;

/** One of six, by quality. */
const Sky = ({ name }: { name: string }) => (
  <box var={name} {...place(-525, -440, 1800, 1800)} {...centred} mouseEnabled={false}>
    <ViewSwitcher />
    {skies.map((sky, quality) => (
      <picture name={`${quality}`} skin={`ui/zhaohuan/${sky}.webp`} {...whole} />
    ))}
  </box>
);

/**
 * Has the same square as `Sky`, so that both turn around one point, 375 across and 460 down.
 */
const Rays = ({ name }: { name: string }) => (
  <picture var={name} skin="ui/zhaohuan/revealRays.webp" {...place(-525, -440, 1800, 1800)} {...centred} />
);

/** The bell rings; its light tells the best that comes. */
const Ringing = () => (
  <box var="boxRing" {...stage} centerY={0} mouseThrough>
    <Sky name="boxOmen" />
    <Rays name="imgOmenRays" />
    <picture
      var="imgCome"
      skin="ui/zhaohuan/summonShade0.webp"
      {...place(255, 700, 240, 260)}
      anchorX={0.5}
      anchorY={1}
    />
    <Bell name="boxBell" />
    <picture
      var="imgFlash"
      skin="ui/zhaohuan/revealHalo.webp"
      {...place(-325, 60, 1400, 1400)}
      {...centred}
      alpha={0}
    />
    <box var="boxEff" {...place(0, 520, 750, 460)} mouseThrough />
  </box>
);

/**
 * Middle and top edge of each card, by the index in `boxCard0` to `boxCard9`. The inner columns
 * hold three cards, the outer ones two, set 125 lower. Within a column cards are 250 apart and 232
 * high, which leaves 18 between them.
 */
const spots = [
  [283, 310],
  [467, 310],
  [100, 435],
  [650, 435],
  [283, 560],
  [467, 560],
  [100, 685],
  [650, 685],
  [283, 810],
  [467, 810],
] as const;
/**
 * These must match the columns in `spots`, as the cards hang on them. A thread's box starts 15 to
 * the left and its line is 2 wide at 14, so the line runs through the middle of the cards.
 */
const threads = [100, 283, 467, 650] as const;

/**
 * `x` is the middle of the card but `y` its top edge, before scaling. Scaling works from the
 * middle: the single card at 560 with 1.8 has its centre at 676 and its top at about 467, over the
 * end of its thread at 520. The glow comes first and so lies behind the frame; it has views for 4
 * and 5 only. The card ignores the mouse, which leaves taps to the box around it.
 */
const Drawn = ({ name, x, y, scale = 1 }: { name: string; x: number; y: number; scale?: number }) => (
  <FlipCardBox
    var={name}
    {...place(x - 85, y, 170, 232)}
    {...centred}
    scaleX={scale}
    scaleY={scale}
    mouseEnabled={false}
  >
    <box name="eff" {...place(-165, -134, 500, 500)} {...centred}>
      <ViewSwitcher />
      <picture name="4" skin="ui/zhaohuan/revealHalo.webp" {...whole} alpha={0.35} />
      <box name="5" {...whole}>
        <picture skin="ui/zhaohuan/revealHalo.webp" {...whole} alpha={0.7} />
        <picture skin="burst" {...whole} />
      </box>
    </box>
    <box name="quality" {...whole}>
      <ViewSwitcher />
      {frames.map((frame, quality) => (
        <picture name={`${quality}`} skin={frame} {...whole} />
      ))}
    </box>
    <EditorImg name="imgCard" {...place(9, 9, 152, 213)} />
    <EditorImg name="imgItem" {...place(30, 44, 110, 110)} />
    <picture skin="shade-foot" {...place(8, 150, 154, 72)} />
    <Caption name="labName" {...place(4, 188, 162, 30)} />
    <box name="quality1" {...place(110, 28, 46, 78)} scaleX={0.62} scaleY={0.62}>
      <ViewSwitcher />
      <Seal name="4" words="仙品" x={0} y={0} />
      <Seal name="5" words="圣品" x={0} y={0} />
    </box>
  </FlipCardBox>
);

/**
 * `ten` and `one` fill the same stage, so just one of them should be visible. Threads 0 and 3 are
 * the outer ones, for which `i % 3` is 0: they are shorter, and their line ends at 926, just below
 * the last outer card at 917. The bell is drawn after the cards, and its picture reaches down to
 * 394, over the upper ends of the threads at 220. The cost stands above the button that offers ten
 * more.
 */
const Results = () => (
  <box var="boxFlip" {...stage} top={0} bottom={0} mouseEnabled>
    <picture skin="shield" {...whole} alpha={0.6} />
    <box {...stage} centerY={0} mouseThrough>
      <picture skin="ui/zhaohuan/summonCone.webp" {...place(0, 250, 750, 900)} />
      <box var="ten" {...stage} mouseThrough>
        {threads.map((x, i) => (
          <box {...place(x - 15, 220, 30, i % 3 ? 920 : 800)}>
            <label bgColor="#DEC580" {...place(14, 0, 2, i % 3 ? 832 : 706)} />
            <picture skin="ui/zhaohuan/summonTassel.png" x={0} bottom={0} width={30} height={90} />
          </box>
        ))}
        {spots.map(([x, y], i) => (
          <Drawn name={`boxCard${i}`} x={x} y={y} />
        ))}
      </box>
      <box var="one" {...stage} mouseThrough>
        <label bgColor="#DEC580" {...place(374, 220, 2, 300)} />
        <Drawn name="boxCard" x={375} y={560} scale={1.8} />
      </box>
      <picture skin="ui/zhaohuan/summonBell.webp" {...place(-43, -860, 836, 1254)} />
    </box>
    <box x={0} bottom={0} width={750} height={210} mouseThrough>
      <box var="costBox" {...place(394, 8, 290, 40)} mouseThrough>
        <picture skin="pill" {...place(45, 0, 200, 40)} />
        <EditorImg var="imgWealth10" {...place(50, 0, 40, 40)} />
        <label var="labWealth10" {...place(98, 5, 142, 30)} bold />
      </box>
      <Button var="btnAgain" kind="neutral" {...place(66, 56, 290, 80)} label="收下" />
      <Button var="btnSure" {...place(394, 56, 290, 80)} label="再鸣钟十次" />
    </box>
  </box>
);

/**
 * The icon is inset by 7 on each side, 84 less 14 making 70, and takes the mouse itself.
 */
const skill = (
  <SkillGrid width={84} height={84}>
    <picture skin="cell-purple" {...whole} />
    <picture name="icon" {...place(7, 7, 70, 70)} mouseEnabled />
  </SkillGrid>
);
/**
 * Each view is named by its index in two forms, camp-2 as "2|2_1", so one picture serves both.
 */
const camps = ['camp-0', 'camp-1', 'camp-2', 'camp-3', 'camp-4', 'camp-5', 'camp-6'] as const;
/**
 * The index is the name of the view here, too: a new job belongs at the end, or the others would
 * shift.
 */
const jobs = ['job-tank', 'job-war', 'job-mage', 'job-priest'] as const;

/** Who came: a hero as high as the screen, then the name, the seal and the skills. */
const Hero = () => (
  <box var="boxSuper" {...stage} top={0} bottom={0} mouseEnabled>
    <box var="effSuper" {...stage} centerY={0} mouseThrough>
      <Sky name="boxSky" />
      <Rays name="imgRays" />
    </box>
    <picture var="imgLeft" skin="ui/zhaohuan/revealCurtain.webp" {...place(0, 0, 260, 1756)} centerY={0} />
    <box {...place(490, 0, 260, 1756)} centerY={0}>
      <picture
        var="imgRight"
        skin="ui/zhaohuan/revealCurtain.webp"
        {...place(0, 0, 260, 1756)}
        anchorX={0.5}
        scaleX={-1}
      />
    </box>
    <box {...stage} centerY={0} mouseThrough>
      <picture var="imgRim" skin="ui/zhaohuan/revealRim.webp" {...place(-45, 10, 840, 840)} {...centred} />
      <box var="boxLight" {...place(0, 500, 750, 480)} mouseThrough />
      <box var="imgSuperHead" {...place(-45, 150, 840, 1120)} anchorX={0.5} anchorY={0.6}>
        <EditorImg var="imgHero" {...place(0, 0, 840, 1120)} />
      </box>
      <picture var="imgShards" skin="ui/zhaohuan/revealShards.webp" {...stage} {...centred} />
    </box>
    <box x={0} bottom={0} width={750} height={520} mouseThrough>
      <picture skin="ui/zhaohuan/revealMist.webp" {...whole} />
      <box var="boxAni" {...whole} mouseThrough>
        <label var="labSuperName" {...place(0, 122, 750, 176)} size="logo" brush outline="red" textAlign="center" />
        <StarRow var="listStar" centerX={0} y={310} height={44} />
        <box var="boxIcon" {...place(48, 372, 64, 64)}>
          <ViewSwitcher />
          {camps.map((camp, i) => (
            <picture name={`${i}|${i}_1`} skin={camp} {...whole} />
          ))}
        </box>
        <box var="imgJob" {...place(122, 380, 48, 48)}>
          <ViewSwitcher />
          {jobs.map((job, i) => (
            <picture name={`${i}`} skin={job} {...whole} />
          ))}
        </box>
        <label name="jobName" {...place(180, 374, 130, 30)} />
        <label var="labMet" {...place(180, 404, 140, 28)} size="second" tone="notice" />
        <list var="listSkill" cell={skill} {...place(318, 364, 290, 84)} columns={4} rows={1} gapX={12} />
        <box var="talentSkill" {...place(614, 364, 84, 84)} mouseEnabled>
          <picture skin="cell-red" {...whole} />
          <EditorImg var="imgTalentSkill" {...place(7, 7, 70, 70)} />
        </box>
        <label {...place(0, 470, 750, 28)} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
      </box>
      <box var="boxSeal" {...place(600, 128, 68, 116)}>
        <ViewSwitcher />
        <Seal name="3" words="灵品" x={0} y={0} />
        <Seal name="4" words="仙品" x={0} y={0} />
        <Seal name="5" words="圣品" x={0} y={0} />
      </box>
    </box>
  </box>
);

/**
 * The order is that of the steps, each drawn over the one before. The skip button comes last,
 * since `Results` and `Hero` take the mouse over the full height and would otherwise cover it.
 */
export default (
  <Overlay decoration="无" ground="ink">
    <picture var="imgShield" skin="shield" {...whole} mouseEnabled />
    <Ringing />
    <Results />
    <Hero />
    <Button var="btnSkip" kind="neutral" small x={574} y={40} label="跳过" />
  </Overlay>
);
