import { BeautyPlanBox, EditorImg } from '#classes';
import { FullList, place, whole } from '#kit';

const seat = (index: number) => (
  <box name={`seat${index}`} {...place(136 + index * 178, 18, 166, 148)} mouseEnabled>
    <picture skin="cell-empty" {...place(30, 0, 106, 106)} />
    <EditorImg name="icon" {...place(38, 8, 90, 90)} />
    <picture name="add" skin="btn-plus" {...place(57, 27, 52, 52)} />
    <label name="labName" {...place(0, 110, 166, 30)} size="second" bold textAlign="center" />
  </box>
);

const plan = (
  <BeautyPlanBox width={678} height={184}>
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
    <box left={0} right={0} top={120} bottom={0} mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" gap={16} left={36} right={36} top={30} bottom={30}>
        <label height={32} tone="soft" textAlign="center" text="从第二回合起，三位轮流出手" />
        <FullList var="listPlan" cell={plan} gapY={14} />
      </box>
    </box>
  </box>
);
