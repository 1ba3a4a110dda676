/*
 * Lays out the page of the demon: the scene with its model, level and countdown above, and a paper
 * sheet with skills, rewards, doors and the fight button below. The cells for skills and rewards
 * are built once as constants and repeated by the two lists. Elements with a var are the ones code
 * can reach, and several of those labels have no text here, so they stay blank until they are
 * filled.
 */
import { BossRwdCell, EditorImg, ModelBox, SkillIcon } from '#classes';
import { Button, Door, ItemBox, Overlay, place, Sight, whole } from '#kit';

/** Height of a page of the hall, and of the sheet below the demon. */
const PAGE = 1238;
/**
 * Used for the sight and for the box at the bottom alike, so that the scene ends where the paper
 * begins.
 */
const SHEET = 370;

/**
 * The icon leaves a margin of 5 on each side of its frame: 5 + 66 + 5 = 76. Four cells with gaps
 * of 10 take 334 of the list's 340.
 */
const skill = (
  <SkillIcon width={76} height={76} mouseEnabled>
    <picture skin="cell-purple" {...place(0, 0, 76, 76)} />
    <EditorImg name="icon" {...place(5, 5, 66, 66)} />
  </SkillIcon>
);

/**
 * Hidden from the start; BossRwdCell finds it by its name and shows it. Both tags take the same
 * corner, so a gift is expected to carry one of them.
 */
const tag = (name: string, text: string, bgColor: string) => (
  <label
    name={name}
    {...place(0, 0, 46, 24)}
    bgColor={bgColor}
    size="note"
    bold
    ground="ink"
    textAlign="center"
    text={text}
    visible={false}
  />
);
/**
 * The three names are those that BossRwdCell looks up, so they change together. Seven cells with
 * gaps of 8 take 594 of the list's 600; more of them scroll sideways.
 */
const gift = (
  <BossRwdCell width={78} height={78}>
    <ItemBox name="ctn" side={78} />
    {tag('imgRwd', '出战', '#0D6E61')}
    {tag('imgKillRwd', '击破', '#A12A2A')}
  </BossRwdCell>
);
const edge = { outline: 'dark', ground: 'ink' } as const;

/** The demon below the altar, what it can do, and what it brings. */
export default (
  <Overlay decoration="无" mouseThrough={false} mouseEnabled>
    <label bgColor="#0E1B24" {...whole} />
    <Sight sheet={SHEET} within={PAGE}>
      <picture skin="ui/common/summonAltar.webp" {...place(0, 0, 750, 1334)} />
      <box var="boxModel" x={375} y={756} width={1} height={1} scaleX={2.5} scaleY={2.5}>
        <ModelBox />
      </box>
      <picture skin="sign" {...place(255, 786, 240, 52)} ground="ink">
        <hBox centerX={0} centerY={0} height={36} space={6}>
          <label height={36} tone="title" text="坛下之影" />
          <label var="labLev" height={36} bold tone="notice" />
          <label height={36} tone="title" text="级" />
        </hBox>
      </picture>
      <picture var="labTimeBg" skin="plate" {...place(175, 160, 400, 48)} />
      <label var="labTimeType" {...place(185, 160, 190, 48)} textAlign="right" {...edge} />
      <label var="labTime" {...place(380, 160, 190, 48)} bold tone="notice" {...edge} />
      <label
        var="lblOneFight"
        {...place(125, 214, 500, 34)}
        size="second"
        textAlign="center"
        {...edge}
        text="上届武神会的至尊才能挑战"
      />
    </Sight>
    <box left={0} right={0} height={SHEET} bottom={0} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <label {...place(40, 26, 60, 34)} bold text="招式" />
      <list var="listSkill" cell={skill} columns={4} gapX={10} {...place(110, 20, 340, 76)} />
      <label {...place(40, 124, 60, 34)} bold text="奖励" />
      <list var="listRwd" cell={gift} columns={7} rows={1} gapX={8} scroll="horizontal" {...place(110, 110, 600, 88)} />
      <Door var="btnReport" mark="mark-record" x={50} y={230} label="战报" />
      <Door var="btnFormat" mark="mark-defence" x={150} y={230} label="布阵" />
      <Door var="btnIntro" mark="entry-tasks" x={250} y={230} label="规则" />
      <hBox {...place(460, 218, 250, 34)} space={4}>
        <label var="labCountType" height={34} tone="soft" />
        <label var="labCount" height={34} bold tone="notice" />
      </hBox>
      <Button var="btnChlg" {...place(460, 260, 240, 80)} label="挑战" dot="imgTip" />
    </box>
  </Overlay>
);
