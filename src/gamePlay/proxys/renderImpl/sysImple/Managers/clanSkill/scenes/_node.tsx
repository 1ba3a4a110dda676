import { ClanSkillNode } from '#classes';
import type { Common } from '#kit';

/** A skill in its round seat, with its name below. */
export const Node = ({ level = false, ...place }: Common & { level?: boolean }) => (
  <ClanSkillNode width={130} height={150} {...place}>
    <picture name="next" skin="burst" x={-15} y={-34} width={160} height={160} alpha={0.7} visible={false} />
    <picture skin="btn-round" x={21} y={2} width={88} height={88} />
    <picture name="icon" skin="icon/buff_leaf.png" x={35} y={16} width={60} height={60} />
    <label name="name" x={-10} y={94} width={150} height={28} size="second" bold textAlign="center" />
    {level && <label name="num" x={0} y={120} width={130} height={26} size="note" tone="notice" textAlign="center" />}
  </ClanSkillNode>
);
