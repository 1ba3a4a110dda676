/*
 * Lays out the page of plans, with the three beauties of the main line-up on top and the list of
 * plans below. Each of the three has a figure for nobody and a portrait at nearly the same spot,
 * with the portrait drawn above. The rows are filled by BeautyPlanBox, which finds their parts by
 * name.
 */
import { BeautyPlanBox, EditorImg } from '#classes';
import { FullList, place, whole } from '#kit';

/** The middles of the three who accompany the main line-up. */
const COURT = [375, 165, 585] as const;

/**
 * BeautyPlanBox takes seat0 to seat2 by name, and the index is the place in the plan. They start
 * at 136, 314 and 492, so the last ends at 658, inside the 678 of the card.
 */
const seat = (index: number) => (
  <box name={`seat${index}`} {...place(136 + index * 178, 14, 166, 148)} mouseEnabled>
    <picture skin="cell-empty" {...place(30, 0, 106, 106)} />
    <EditorImg name="icon" {...place(38, 8, 90, 90)} />
    <picture name="add" skin="btn-plus" {...place(57, 27, 52, 52)} />
    <label name="labName" {...place(0, 110, 166, 30)} size="second" bold textAlign="center" />
  </box>
);

const plan = (
  <BeautyPlanBox width={678} height={166}>
    <picture skin="card" {...whole} />
    <label name="labNum" {...place(20, 46, 110, 40)} size="name" bold textAlign="center" />
    <label name="labUsed" {...place(20, 88, 110, 28)} size="note" tone="soft" textAlign="center" />
    {[0, 1, 2].map(seat)}
  </BeautyPlanBox>
);

/** Plans of three beauties, for line-ups to name. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="paper">
    <picture skin="ui/beauty/flowerCourt.webp" x={0} y={0} width={750} height={1500} />
    {[1, 0, 2].map((i) => [
      <picture
        var={`imgNobody${i}`}
        skin="ui/beauty/unknownBeauty.webp"
        {...place(COURT[i] - 130, i ? 196 : 176, 260, 282)}
        alpha={0.8}
      />,
      <EditorImg var={`imgBeauty${i}`} {...place(COURT[i] - 150, i ? 156 : 126, 300, 420)} />,
    ])}
    <picture skin="sign" {...place(165, 392, 420, 48)} ground="ink">
      <label {...whole} bold textAlign="center" text="从第二回合起，三位轮流出手" />
    </picture>
    <box left={0} right={0} top={446} bottom={0} mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" gap={16} left={36} right={36} top={26} bottom={30}>
        <FullList var="listPlan" cell={plan} gapY={10} />
      </box>
    </box>
  </box>
);
