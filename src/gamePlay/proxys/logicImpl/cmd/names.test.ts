/*
 * Checks that the customizers of battles turn name bytes into text with a server mark and leave
 * the given message as it was.
 */
import { expect, test } from 'vitest';
import type { pbFightResult, pbWGFFightInfo } from '#netData';
import { pbFightResultCus } from './pbFightResultCus';
import { pbWGFFightInfoCus } from './pbWGFFightInfoCus';

const bytes = new TextEncoder().encode('守钟人');

test('names of battles can be read, and the message can be sent again', () => {
  // The id 3000007 yields the mark "s3."; a null name becomes an empty string, and `result` must
  // still hold the bytes.
  const result = { attackername: bytes, leftonlyid: 3_000_007, targetname: null, rightonlyid: 0 };
  const { attackername, targetname } = new pbFightResultCus().customizeBody(result as unknown as pbFightResult);
  expect([attackername, targetname, result.attackername]).toEqual(['s3.守钟人', '', bytes]);
  const fightinfos = [{ playerinfos: [{ playername: bytes, playeronlyid: '3000007' }] }] as unknown as pbWGFFightInfo[];
  const [fight] = new pbWGFFightInfoCus().customizeBody({ fightinfos }).fightinfos;
  expect(fight.playerinfos[0].playername).toBe('s3.守钟人');
});
