// The surf run without pictures: how far do a careless, an average and a good player come?
import { host } from '@engine/host';
import { seededRandom } from '@engine/testing';
import type { Tables } from '@/game/common/rows';
import type { LevelStage } from '@/models/events/activity-mingame-info';
import { LANES, type SurfLine, SurfLines } from '@/ui/surf/surf-lines';
import { mean, seeded, share } from './chance';

const HEIGHT = 1920;
/**
 * A surfer in the centre of one lane is 270 from the next centre and collides below 126, so
 * obstacles beside him don't touch him.
 */
const LANE = 270;
/**
 * At this speed a change of lane takes 0.45 seconds, or 27 frames of 10 each.
 */
const SIDE_SPEED = 600;
const FRAME = 1 / 60;
const STUN = 1;
const PROTECTED = 4;

// As drawn: the rectangles named `body`, counted from the point that stands on the lane
const SURFER = { y: HEIGHT - 590, left: 40, up: 40, down: 60 };
const OBSTACLE = { left: 86, up: 48, down: 28 };
const SHELL = { left: 70, up: 70, down: 70 };

/** How far a line moves while it is beside the surfer. */
const PASSING = OBSTACLE.up + OBSTACLE.down + SURFER.up + SURFER.down;
const laneX = (lane: number) => LANE * lane + LANE / 2;

interface Player {
  /** Lines that somebody looks ahead. */
  sees: number;
  /** Seconds by which somebody acts late. */
  delay: number;
  /** How often somebody misjudges a line. */
  slips: number;
  /** What a shell is worth to somebody. */
  greed: number;
}

export const players: Readonly<Record<'careless' | 'average' | 'good', Player>> = {
  careless: { sees: 1, delay: 0.6, slips: 0.6, greed: 3 },
  average: { sees: 2, delay: 0.42, slips: 0.25, greed: 1 },
  good: { sees: 3, delay: 0.26, slips: 0.05, greed: 1 },
};

/** Stages as their table has them. */
type Levels = readonly (readonly number[])[];

/**
 * The columns are taken by position, so their order here has to match the table.
 */
function stageOf(level: readonly number[]): LevelStage {
  const [time, baseSpeed, obstacleInterval, numberOfObstacle, minNumberOfItem, maxNumberOfItem] = level as Six;
  return { time, baseSpeed, obstacleInterval, numberOfObstacle, minNumberOfItem, maxNumberOfItem };
}

type Six = readonly [number, number, number, number, number, number];

/** A line on its way down the screen. */
interface Ahead extends SurfLine {
  y: number;
  /** Somebody takes the `wrong` lane for an open one. */
  slip: boolean;
  /**
   * Has no effect where the lane is open anyway.
   */
  wrong: number;
}

/** The game's own lines, one call a frame. */
function* lines(
  levels: Levels,
  seed: number,
): Generator<{ time: number; speed: number; line: SurfLine | null }, never> {
  const stages = levels.map(stageOf);
  const dealt = new SurfLines();
  const random = seededRandom(seed);
  for (let time = FRAME; ; time += FRAME) {
    // Takes the last stage that has begun, so the stages must be sorted by time. Before the first
    // begins, it applies all the same.
    const stage = stages.findLast((one) => one.time <= time) ?? stages[0]!;
    // While a line is dealt, host.random is the seeded source, so that a seed repeats its lines.
    // It is put back before the yield, because the caller's code runs while the generator is
    // paused.
    const { random: before } = host;
    host.random = random;
    const line = dealt.next(FRAME, stage);
    host.random = before;
    yield { time, speed: stage.baseSpeed, line };
  }
}

/** One run. Revived once when `revives`. */
export function run(stages: Levels, player: Player, seed: number, { revives = false, limit = 600 } = {}) {
  // Slips have a source of their own and leave the dealing alone: under one seed, all players meet
  // the same lines.
  const sight = seeded(seed + 77);
  const sea = lines(stages, seed);
  const ahead: Ahead[] = [];
  let [x, target, lives, shells, safeUntil, clock] = [laneX(1), 1, 3, 0, 0, 0];
  let [decideAt, hits] = [0, 0];
  // Without a revival it counts as used up, so the third hit ends the run; with one, the sixth
  // does.
  let revived = !revives;

  while (true) {
    const { time, speed, line } = sea.next().value;
    // The clock includes stuns, the time of the lines does not: after two hits it is two seconds
    // ahead. The limit and the result go by the time of the lines.
    clock += FRAME;
    if (time > limit) return { seconds: time, shells, hits };
    for (const one of ahead) one.y += speed * FRAME;
    // Added after the others have moved, so that it starts at exactly -HEIGHT. The lowest line
    // stays first, which the removal below and decide rely on.
    if (line) ahead.push({ ...line, y: -HEIGHT, slip: sight.random() < player.slips, wrong: sight.between(0, 3) });
    while (ahead[0] && ahead[0].y > HEIGHT) ahead.shift();

    if (clock >= decideAt) {
      const wish = decide(player, ahead, x, target, speed);
      // A wish two lanes away is approached lane by lane, with a new decision 0.12 seconds later.
      // Otherwise the next look comes after half the delay: 0.3 seconds for the careless player,
      // 0.13 for the good one.
      if (wish !== target) {
        target += Math.sign(wish - target);
        decideAt = clock + 0.12;
      } else decideAt = clock + player.delay / 2;
    }
    const way = laneX(target) - x;
    x += Math.sign(way) * Math.min(Math.abs(way), SIDE_SPEED * FRAME);

    for (const one of ahead) {
      if (touches(one.y, SHELL)) {
        // Shells closer than 110 are taken and leave the line, or the next frame beside it would
        // count them again.
        const left = one.shells.filter((lane) => Math.abs(laneX(lane) - x) >= SURFER.left + SHELL.left);
        shells += one.shells.length - left.length;
        one.shells = left;
      }
      const isHit =
        touches(one.y, OBSTACLE) &&
        one.obstacles.some((lane) => Math.abs(laneX(lane) - x) < SURFER.left + OBSTACLE.left);
      // This also covers the rest of the line that was just hit, which would otherwise take a life
      // in each frame.
      if (!isHit || clock < safeUntil) continue;
      lives--;
      hits++;
      // The stun passes in one jump, without a move of lines or surfer, and the protection is
      // counted from its end.
      clock += STUN;
      if (lives === 0) {
        if (revived) return { seconds: time, shells, hits };
        revived = true;
        lives = 3;
      }
      safeUntil = clock + PROTECTED;
    }
  }
}

/**
 * An obstacle touches while y is between 1262 and 1438, a span of 176 like PASSING.
 */
const touches = (y: number, { up, down }: typeof OBSTACLE) =>
  y + down > SURFER.y - SURFER.up && y - up < SURFER.y + SURFER.down;

/** The lane to be in for the next line: open, reachable, with a way on, and if possible with a shell. */
function decide(player: Player, ahead: readonly Ahead[], x: number, target: number, speed: number) {
  // Lines on the screen that are not yet past, nearest first: up to two for the careless player,
  // six for the good one. The limit also bounds the recursion below, which tries every lane for
  // each line.
  const near = ahead.filter(({ y }) => y > 0 && y - OBSTACLE.up < SURFER.y + SURFER.down).slice(0, 2 * player.sees);
  // Being within 100 of the centre is enough, so a neighbouring lane needs 170 / 600, about 0.28
  // seconds.
  const reach = (from: number, to: number, seconds: number) => Math.abs(laneX(to) - from) - 100 <= SIDE_SPEED * seconds;
  const isOpen = (line: Ahead, lane: number) => {
    if (line.slip && line.wrong === lane) return true;
    return !line.obstacles.includes(lane);
  };
  // Best value from this line on, for a surfer at `from` who is free to move at `time`, in seconds
  // from now. After the last line, nothing is left to gain.
  const worth = (index: number, from: number, time: number): { value: number; lane: number } => {
    const line = near[index];
    if (!line) return { value: 0, lane: target };
    const arrival = Math.max(0, (SURFER.y - SURFER.up - line.y - OBSTACLE.down) / speed);
    let best = { value: Number.NEGATIVE_INFINITY, lane: target };
    for (const lane of LANES) {
      const isReached = reach(from, lane, arrival - time - (index ? player.delay : 0));
      // A blocked or unreachable lane costs 20, far more than a shell brings. Without obstacles a
      // lane that is out of reach costs 3, which cancels even the careless player's greed.
      const danger = isOpen(line, lane) && isReached ? 0 : line.obstacles.length ? -20 : isReached ? 0 : -3;
      const gain = line.shells.includes(lane) ? player.greed : 0;
      const passed = line.obstacles.length ? PASSING / speed : 0;
      const later = worth(index + 1, laneX(lane), arrival + passed).value;
      // Later lines count a little less, and each lane of movement costs 0.04, so that nobody
      // moves without a gain.
      const value = danger + gain + 0.95 * later - (0.04 * Math.abs(laneX(lane) - from)) / LANE;
      if (value > best.value) best = { value, lane };
    }
    return best;
  };
  return worth(0, x, 0).lane;
}

/** Whether, from every gap of every line, the surfer comes to a gap of the next one in time. Returns the worst room left, in seconds. */
export function tightest(stages: Levels, seed: number, seconds = 300) {
  const sea = lines(stages, seed);
  const ahead: (SurfLine & { y: number })[] = [];
  // Stays infinite if fewer than two lines with obstacles arrive.
  let worst = { room: Number.POSITIVE_INFINITY, time: 0, from: 0, open: [] as number[] };
  let before: { time: number; line: SurfLine } | null = null;
  for (let now = sea.next().value; now.time < seconds; now = sea.next().value) {
    for (const one of ahead) one.y += now.speed * FRAME;
    if (now.line?.obstacles.length) ahead.push({ ...now.line, y: -HEIGHT });
    if (!ahead[0] || ahead[0].y + OBSTACLE.down <= SURFER.y - SURFER.up) continue;
    const line = ahead.shift()!;
    if (before) {
      // Seconds between the moment the former line has passed and the moment this one arrives.
      const free = now.time - before.time - PASSING / now.speed;
      const open = (one: SurfLine) => LANES.filter((lane) => !one.obstacles.includes(lane));
      // The surfer can stand 144 off the centre before he touches an obstacle in the next lane.
      const clear = LANE - SURFER.left - OBSTACLE.left;
      for (const from of open(before.line)) {
        // That margin counts at both ends: a neighbouring lane needs no time, and two lanes leave
        // 540 - 288 = 252, or 0.42 seconds. Without an open lane the way is infinite and the room
        // minus infinity.
        const way = Math.min(...open(line).map((to) => Math.max(0, Math.abs(to - from) * LANE - 2 * clear)));
        const room = free - way / SIDE_SPEED;
        if (room < worst.room) worst = { room, time: now.time, from, open: open(line) };
      }
    }
    before = { time: now.time, line };
  }
  return worst;
}

export function report(
  { LevelStages, DistanceBonus }: Pick<Tables['NewEventGame'], 'LevelStages' | 'DistanceBonus'>,
  runs = 400,
) {
  for (const [name, player] of Object.entries(players)) {
    const results = Array.from({ length: runs }, (_, seed) => run(LevelStages, player, seed + 1));
    const seconds = results.map((result) => result.seconds);
    const shells = results.map((result) => result.shells);
    const bonus = DistanceBonus.map(([, , , at]) =>
      Math.round((100 * seconds.filter((one) => one >= at).length) / runs),
    );
    const shellsOf = (one: (typeof results)[number]) =>
      one.shells +
      DistanceBonus.filter(([, item, , at]) => item === 2002 && at <= one.seconds).reduce(
        (all, [, , nums]) => all + nums,
        0,
      );
    // Each run is counted 15 seconds longer than it lasts: runs of 45 seconds with 30 shells give
    // 600 * 30 / 60 = 300.
    const tenMinutes = (600 * mean(results.map(shellsOf))) / (mean(seconds) + 15);
    console.log(
      `${name.padEnd(9)} ${share(seconds, 0.1).toFixed(0)} / ${share(seconds, 0.5).toFixed(0)} / ${share(seconds, 0.9).toFixed(0)} s (worst tenth, middle, best tenth), ` +
        `${mean(shells).toFixed(0)} shells, bonuses reached by ${bonus.join(' ')} %, ${tenMinutes.toFixed(0)} shells in ten minutes`,
    );
  }
  const tight = Array.from({ length: 60 }, (_, seed) => tightest(LevelStages, seed)).sort(
    (a, b) => a.room - b.room,
  )[0]!;
  console.log('least room between two lines:', tight.room.toFixed(2), 's at', tight.time.toFixed(0), 's');
}
