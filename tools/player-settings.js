import { didYouMean } from './nearest.js';

/**
 * What `level=8 task=100 give=7.1001.2,1.2.500 opening=0` prepares a player with. Gifts are kind.id.n, as rewards in the tables; a staff
 * member of quality 2 is 7.1001.2. `opening` is the last step of the opening tutorial that is over; 0 for a newcomer.
 * @param {Record<string, string>} words
 */
export function readSettings({ level, task, give, opening, ...others }) {
  const [unknown] = Object.keys(others);
  if (unknown)
    throw new Error(`Nobody knows "${unknown}". ${didYouMean(unknown, ['level', 'task', 'give', 'opening'])}`);
  return {
    ...(level && { level: whole(level, 'level') }),
    ...(task && { task: whole(task, 'task') }),
    ...(give && { rewards: give.split(',').map(readGift) }),
    ...(opening && { guideStep: whole(opening, 'opening') }),
  };
}

function readGift(gift) {
  const parts = gift.split('.').map((part) => whole(part, 'give'));
  if (parts.length !== 3)
    throw new Error(`give=${gift}: a gift has three numbers, kind.id.n, such as 1.2.500 for 500 gems`);
  return parts;
}

function whole(text, name) {
  if (!/^\d+$/.test(text)) throw new Error(`${name}=${text}: "${text}" is no whole number`);
  return Number(text);
}
