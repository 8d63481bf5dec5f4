import { hiss, later, run, slide, sound } from './score';

const bell = { wave: 'sine', volume: 0.28, ring: 0.6 } as const;
const pluck = { wave: 'triangle', volume: 0.3, ring: 0.16 } as const;
const brass = { wave: 'triangle', volume: 0.41, ring: 0.34 } as const;

/** Little bells that run upwards: something good has come. */
const sparkle = (notes: string) => run(notes, 0.06, { wave: 'sine', volume: 0.16, ring: 0.35 });
const merge = (notes: string) => sound(slide(300, 620, 0.09, { volume: 0.25 }), later(run(notes, 0.07, bell), 0.07));
const steps = (count: number, every: number, from: number, to: number, volume = 0.2) =>
  Array.from({ length: count }, (_, index) => hiss(from, to, every * 0.8, volume, index * every));

/** Short sounds, by the names that the game calls them by. */
export default {
  // Screens
  dianji: sound(slide(720, 980, 0.06, { volume: 0.55 })),
  dianji_2: sound(run('E6 G6', 0.05, pluck)),
  'Page@Turning': sound(hiss(1800, 4200, 0.12, 0.4), slide(560, 700, 0.06, { volume: 0.3 })),
  'Page@Supply': sound(hiss(900, 2400, 0.16, 0.16), later(run('C5 G5', 0.08, pluck), 0.06)),
  'Shop@Welcome': sound(run('G5 E5 C6', 0.16, bell)),
  'Character@Dialogue_2': sound(slide(520, 640, 0.07, { volume: 0.16 })),
  'Prompt@Paper': sound(hiss(2400, 5200, 0.26, 0.2)),
  'Trvel@Write': sound(steps(5, 0.12, 3800, 5200, 0.14)),
  'Trvel@Write_2': sound(steps(7, 0.1, 3200, 4600, 0.13)),
  Stamp: sound(slide(190, 70, 0.12, { volume: 0.5 }), hiss(900, 300, 0.08, 0.25)),

  // Rewards and growth
  'Item@Get': sound(run('C5 E5 G5 C6', 0.08, bell), later(sparkle('E6 G6 C7'), 0.3)),
  'Revelopment@Success': sound(run('G4+C5 C5+E5 E5+G5 - G5+C6', 0.12, brass), later(sparkle('C6 E6 G6 C7'), 0.5)),
  'Restaurant@UP': sound(run('C5 C5 C5 F5+A5 - G5+B5 - C6+E6', 0.13, brass), later(sparkle('G6 C7 E7'), 0.95)),
  'Employee@Levelup': sound(run('E5 G5 B5 E6', 0.07, bell)),
  'Clothes@Exchange': sound(hiss(1500, 3800, 0.2, 0.2), later(run('A5 E6', 0.08, bell), 0.14)),
  'Buy@Furniture': sound(slide(240, 110, 0.1, { volume: 0.45 }), later(run('C5 G5', 0.09, pluck), 0.1)),
  'Prompt@Buff': sound(run('C5 E5 G5 E5 G5 C6', 0.07, brass)),
  jibishouji: sound(run('B5 E6', 0.07, { wave: 'square', volume: 0.175, ring: 0.28 })),
  bell_2: sound(run('E6 E6', 0.22, { ...bell, ring: 0.9 })),
  'Special@Customer': sound(run('D5 G5 B5 D6', 0.1, brass)),

  // Animals and service
  'Cat@cat': sound(slide(620, 880, 0.14, { wave: 'triangle' }), slide(880, 520, 0.3, { wave: 'triangle' }, 0.13)),
  'Dog@dog': sound(
    slide(430, 230, 0.11, { wave: 'triangle', volume: 0.42 }),
    slide(470, 250, 0.13, { wave: 'triangle', volume: 0.42 }, 0.18),
  ),
  'Rabbit@rabbit': sound(slide(1080, 1340, 0.06, { volume: 0.2 }), slide(1340, 1120, 0.08, { volume: 0.2 }, 0.09)),
  dasao: sound(steps(3, 0.22, 1400, 2600)),
  yanfajiemian: sound(slide(220, 440, 0.4, { wave: 'triangle', volume: 0.2 }), later(sparkle('C6 F6 A6'), 0.32)),

  // Merge game
  'Cheer@delete': sound(slide(520, 160, 0.2, { wave: 'triangle' })),
  'chses@tap': sound(slide(200, 320, 0.08, { volume: 0.4 }), later(run('G5', 0.1, pluck), 0.08)),
  'Merge@fly': sound(slide(500, 900, 0.14, { volume: 0.18 })),
  'Fly@star': sound(sparkle('G5 C6 E6 G6 C7')),
  'Touch@merge_1': merge('C5 E5'),
  'Touch@merge_2': merge('D5 F#5'),
  'Touch@merge_3': merge('E5 G#5 B5'),
  'Touch@merge_4': merge('F5 A5 C6'),
  'Touch@merge_5': merge('G5 B5 D6 G6'),

  // Wheels and machines
  'Dial@run': sound(
    Array.from({ length: 14 }, (_, index) => slide(900, 700, 0.03, { volume: 0.2 }, 0.008 * index ** 2 + 0.05 * index)),
  ),
  'BlindBox@Marquee': sound(run('C6 E6 G6 E6', 0.08, pluck)),
  'BlindBox@Open': sound(slide(300, 700, 0.12), later(run('C5+E5 E5+G5 G5+C6', 0.1, brass), 0.12)),
  'BlindBox@Resst': sound(steps(4, 0.09, 700, 1300, 0.28)),

  // Garden
  'Garden@Order': sound(run('A5 A5 - E6', 0.09, bell)),
  'Garden@Stash': sound(slide(170, 260, 0.16, { wave: 'triangle' }), hiss(700, 1200, 0.14, 0.14, 0.06)),
  'Garden@sow': sound(steps(3, 0.09, 500, 300, 0.3)),
  'Garden@water': sound(
    hiss(1300, 2800, 0.6, 0.2),
    slide(900, 1500, 0.06, { volume: 0.1 }, 0.2),
    slide(1000, 1700, 0.06, { volume: 0.1 }, 0.38),
  ),
  'Garden@harvest': sound(hiss(1200, 2600, 0.08, 0.2), later(run('G5 D6', 0.07, pluck), 0.05)),

  // Opening
  'Guide@Begin': sound(run('C5 C5 G5 - E5 G5 C6+E6', 0.13, brass), later(sparkle('E6 G6 C7 E7'), 0.8)),
  'Guide@Clean': sound(steps(5, 0.2, 1500, 3000)),
  'Guide@Fixup': sound(
    [0, 0.22, 0.44, 0.66].map((at) => slide(420, 180, 0.08, { wave: 'triangle', volume: 0.45 }, at)),
  ),

  // Research board
  'Mine@Booms': sound(slide(140, 45, 0.45, { volume: 0.6 }), hiss(700, 120, 0.4, 0.45)),
  'Mine@Hourglass': sound(hiss(4200, 2600, 0.5, 0.14), later(run('E5 A5', 0.12, bell), 0.36)),
  'Mine@Rocket': sound(hiss(600, 3600, 0.5, 0.32), slide(240, 900, 0.45, { wave: 'sawtooth', volume: 0.07 })),
  'Mine@Staff': sound(run('A5 C#6 E6', 0.09, bell)),
  'mine@fly': sound(slide(420, 840, 0.12, { volume: 0.2 })),
  'mine@fly2': sound(run('G6', 0.1, pluck)),

  // Surf run
  'Summer@GameEnd': sound(run('G5 E5 C5 - C6', 0.15, brass)),
  'Summer@Impact': sound(slide(260, 80, 0.18, { volume: 0.5 }), hiss(1800, 500, 0.25, 0.3)),
  'Summer@Pick': sound(run('E6 B6', 0.05, pluck)),

  // Travel
  'Travel@Go': sound(run('C5 E5 G5 C6 - G5 C6', 0.11, brass)),
  'Boost@SpeedUP': sound(slide(260, 1100, 0.35, { wave: 'triangle', volume: 0.22 }), hiss(800, 3000, 0.35, 0.16)),
  'TravelPostCardF@Fly': sound(hiss(900, 3000, 0.4, 0.2), later(run('E6', 0.1, bell), 0.36)),
};
