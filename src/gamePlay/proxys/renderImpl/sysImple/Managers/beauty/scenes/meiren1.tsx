/*
 * Lays out the page of one beauty: her figure and name above, and a sheet at the foot with the row
 * of faces and what can be done for her. In the sheet boxGrow and boxTasks take nearly the same
 * room, so just one of them can be in view at a time. Track builds its var names from its name:
 * Skill gives labSkillLev, labSkillExp, barSkill, costSkill and btnSkill, so another name changes
 * all of them together. Parts of the page are reached by var, while those inside the repeated
 * cells have a name.
 */
import { BeautyFaceCell, BeautyTaskBox, EditorImg } from '#classes';
import { Button, Caption, Cost, FootSheet, ItemBox, Progress, place, RedDot, WordButton, whole } from '#kit';

/**
 * Height of the sheet. The figure stands 492 - 96 = 396 above the bottom, so the sheet, drawn
 * later, covers its lowest 96.
 */
const SHEET = 492;

/**
 * Six in a row take 6 * 106 + 5 * 8 = 676 of the 678 in listBeauty. The frame of the selected one
 * starts hidden and juts out by 6 on each side.
 */
const face = (
  <BeautyFaceCell width={106} height={132} mouseEnabled>
    <picture skin="cell-empty" {...place(0, 0, 106, 106)} />
    <EditorImg name="icon" {...place(8, 8, 90, 90)} />
    <picture name="lock" skin="lock" {...place(34, 32, 38, 38)} />
    <Caption name="labLev" {...place(4, 76, 96, 26)} size="second" textAlign="right" />
    <label name="labName" {...place(-4, 106, 114, 26)} size="second" bold textAlign="center" />
    <picture name="selectBox" skin="cell-selected" {...place(-6, -6, 118, 118)} visible={false} />
    <RedDot name="tip" />
  </BeautyFaceCell>
);

/**
 * BeautyTaskBox looks up ctn, labDesc, btnOper and the tip within the button by these names. Three
 * rows of 84 with gaps of 10 make 272, which fits the 276 of listTask.
 */
const task = (
  <BeautyTaskBox width={678} height={84}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" side={68} x={14} y={8} />
    <label name="labDesc" {...place(96, 22, 424, 40)} size="second" />
    <Button name="btnOper" kind="mist" small label="前往" {...place(528, 9, 138, 66)}>
      <RedDot name="tip" />
    </Button>
  </BeautyTaskBox>
);

/** A track with what its next step costs. */
const Track = ({ name, title, x }: { name: string; title: string; x: number }) => (
  <picture skin="card" {...place(x, 74, 333, 188)}>
    <label {...place(20, 14, 70, 32)} size="name" bold text={title} />
    <label var={`lab${name}Lev`} {...place(92, 14, 90, 32)} bold tone="soft" />
    <label var={`lab${name}`} {...place(180, 14, 134, 32)} bold tone="gain" textAlign="right" />
    <Progress var={`bar${name}`} text={`lab${name}Exp`} x={20} y={56} width={293} />
    <Cost var={`cost${name}`} x={20} y={108} width={140} />
    <label var={`labNeeds${name}`} {...place(20, 150, 170, 28)} size="note" tone="lack" />
    <Button var={`btn${name}`} small label="提升" {...place(184, 100, 132, 72)} />
  </picture>
);

/** A beauty in her court, with what wins her. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="ink" mouseThrough>
    <picture skin="ui/beauty/flowerCourt.webp" x={0} y={0} width={750} height={1500} />
    <EditorImg var="imgFigure" x={117} bottom={SHEET - 96} width={516} height={686} />
    <label
      var="labName"
      {...place(24, 140, 84, 330)}
      size="ribbon"
      brush
      outline="dark"
      tone="title"
      wrap
      textAlign="center"
    />
    <box var="boxSkill" {...place(636, 136, 100, 130)} mouseThrough>
      <Button var="btnInfo" skin="btn-round" {...place(8, 0, 84, 84)}>
        <EditorImg var="imgSkill" {...place(12, 12, 60, 60)} />
      </Button>
      <Caption var="labArt" {...place(-14, 86, 128, 30)} size="second" />
    </box>
    <WordButton var="btnSpot" label="出游" x={644} y={270} width={84} height={84} labelSize="second" />
    <FootSheet high={SHEET}>
      <list var="listBeauty" cell={face} {...place(36, 30, 678, 132)} columns={6} rows={1} gapX={8} selectEnabled />
      <box var="boxGrow" {...place(36, 186, 678, 270)} mouseThrough>
        <picture skin="mark-heart" {...place(0, 12, 40, 40)} />
        <label var="labFavour" {...place(48, 14, 130, 36)} size="name" bold />
        <Progress var="barFavour" text="labFavourExp" x={180} y={20} width={330} />
        <Button var="btnGift" kind="gold" small label="送礼" {...place(528, -2, 150, 68)} />
        <Track name="Skill" title="默契" x={0} />
        <Track name="Bonus" title="心得" x={345} />
      </box>
      <box var="boxTasks" {...place(36, 180, 678, 280)} mouseThrough>
        <list var="listTask" cell={task} {...place(0, 0, 678, 276)} gapY={10} />
      </box>
    </FootSheet>
  </box>
);
