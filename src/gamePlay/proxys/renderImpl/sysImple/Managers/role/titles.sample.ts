import type { Answers } from '#sample';
import { sample } from '#sample';
import { looksOf } from './OwnedLooks';

/**
 * Titles strengthen all heroes. Most looks come with deeds; features give the others: `player.did('title4')`, "frame7"
 * and "bubble5" are one of these.
 */
export default sample((player): Answers => {
  const kinds = looksOf(player);
  const { bubble: bubbles, frame: frames, title: titles } = kinds;
  let worn = 0;
  let isDue = false;

  const tell = (): void => {
    // Others see it, too, as long as it lasts.
    player.title = titles.has(worn) ? worn : 0;
    player.send('13.201', {
      titleid: worn,
      titles: [...titles.all],
      frames: [...frames.all],
      bubbles: [...bubbles.all],
    });
  };
  const turn = (): void => {
    isDue = false;
    const changes = Object.values(kinds).map((kind) => kind.turn());
    if (changes[0]) player.allStrengthChanged();
    if (changes.includes(true)) tell();
  };
  const give = (kind: keyof typeof kinds, id: number): void => {
    if (!kinds[kind].give(id)) return;
    if (kind === 'title') player.allStrengthChanged();
    tell();
  };

  return {
    login: () => {
      for (const kind of Object.values(kinds)) kind.turn();
      tell();
    },
    newDay: turn,
    passes: () => {
      if (isDue || Object.values(kinds).some(({ hasEnded }) => hasEnded)) turn();
    },
    did: (what) => {
      const [, kind, id] = /^(title|frame|bubble)(\d+)$/.exec(what) ?? [];
      if (kind) give(kind as keyof typeof kinds, Number(id));
      else isDue = true;
    },
    hasPlaceFor: (item) => !!player.row('mydb_title_tbl', item),
    keeps: (item) => give('title', item),
    adds: () => ({
      attrs: titles.all
        .map(({ id }) => player.row('mydb_title_tbl', id)!['attr|s'])
        .filter(Boolean)
        .join('|'),
    }),
    shows: () => ({ titles: titles.all.map(({ id }) => id) }),
    '13.2': ({ titleId }) => {
      if (titleId && !titles.has(titleId)) return;
      worn = titleId;
      tell();
    },
  };
});
