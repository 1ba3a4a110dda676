import { CardStarList } from '#classes';
import type { Common } from '#kit';
import { whole } from '#kit';

const realms = ['凡蜕境', '化神境', '渡劫境', '飞升境'];

/** Stars, or the realm of an ascended hero. */
export const Stars = (props: Common) => (
  <CardStarList height={34} width={230} {...props}>
    <picture
      name="imgNameBox"
      skin="plate"
      centerX={0}
      centerY={0}
      width={160}
      height={48}
      ground="ink"
      visible={false}
    >
      {realms.map((realm, i) => (
        <label name={`${i}`} {...whole} bold textAlign="center" text={realm} />
      ))}
    </picture>
  </CardStarList>
);
