import { StoryPictures } from './_story';

/** The night when the bell broke. */
export default (
  <StoryPictures
    name="night"
    lines={[
      ['雾泽终年有雾，九座山浮在雾上。', '钟一响，雾就退一步。'],
      ['那一夜，钟只响了半声。', '有一片，落在你的船上。'],
      ['别的碎片沉进泽里。', '雾从水底下漫了上来。'],
      ['人在雾里走，先忘了歌，', '再忘了自己的声音。'],
      ['堤上有人点灯，等后半声。', '雾里也有人在等。'],
    ]}
  />
);
