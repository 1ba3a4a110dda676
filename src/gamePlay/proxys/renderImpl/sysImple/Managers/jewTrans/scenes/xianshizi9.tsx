import { Exchange } from '#kit';
import { change } from './_change';

/** The level of one treasure for another. */
export default (
  <Exchange from="旧异宝" to="新异宝" words="旧异宝的等级全部传给新的一件，自己从头来过。">
    {change('传功', '选异宝')}
    <label var="labCopies" x={420} y={-82} width={258} height={30} size="second" textAlign="center" />
  </Exchange>
);
