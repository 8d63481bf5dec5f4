// Furniture on screens: the drawings of the world, so that a piece looks in the shop as it will stand in the yard.
import type { Picture } from '@engine/picture';
import type { Pictures } from '@uikit';
import * as barbecue from '../../common_bundle/World/barbecue';
import { lakeFar, lakeGround } from '../../common_bundle/World/barbecue-grounds';
import { yardFar, yardGround } from '../../common_bundle/World/dining-yard';
import { badge, orSeaside, SEASIDE } from '../../common_bundle/World/finish';
import * as garden from '../../common_bundle/World/garden';
import { gardenGround, hillsFar } from '../../common_bundle/World/garden-grounds';
import * as kitchen from '../../common_bundle/World/kitchen';
import { later } from '../../common_bundle/World/later';
import { type Box, type Drawing, group } from '../../common_bundle/World/paint';
import { tree } from '../../common_bundle/World/places';
import { season } from '../../common_bundle/World/scenery';
import * as service from '../../common_bundle/World/service-things';
import { tableWithSeats } from '../../common_bundle/World/tables';
import { truck } from '../../common_bundle/World/truck';
import * as yard from '../../common_bundle/World/yard-things';

type Draw = (level: number) => Drawing;

/** The part that says what it is, of a drawing too wide for a square. */
const part =
  (draw: Draw, box: Box): Draw =>
  (level) => ({ box, art: draw(level).art });

/** Without its middle, from x to x: what is long looks the same, only shorter. */
const shortened =
  (draw: Draw, from: number, to: number, onTop: Draw = () => ({ box: [0, 0, 0, 0], art: '' })): Draw =>
  (level) => {
    const {
      box: [left, top, width, height],
      art,
    } = draw(level);
    const piece = (x: number, end: number, at: number) =>
      `<svg x="${at}" y="${top}" width="${end - x}" height="${height}" viewBox="${x} ${top} ${end - x} ${height}">${art}</svg>`;
    const cut = to - from;
    const halves = piece(left, from, left + cut / 2) + piece(to, left + width, to - cut / 2);
    return { box: [left + cut / 2, top, width - cut, height], art: halves + onTop(level).art };
  };

/** A postcard of a place. */
const view =
  (far: Draw, ground: Draw, thing: Draw): Draw =>
  (level) => {
    const [left, right] = season(level).trees;
    const card = [
      ground(level).art,
      far(level).art,
      group(-330, -560, 1.3, tree(left).art),
      group(340, -540, 1.4, tree(right).art),
      group(0, -440, 0.8, thing(level).art),
    ];
    return {
      box: [-480, -1260, 960, 960],
      art: `<clipPath id="card"><rect x="-470" y="-1250" width="940" height="940" rx="150"/></clipPath><g clip-path="url(#card)">${card.join('')}</g>`,
    };
  };

/** Of what the summer event gives. */
const seasonal =
  (draw: Draw): Draw =>
  (level) =>
    draw(orSeaside(level));

/** Where the cook of the long table works. */
const grillInside: Draw = (level) => ({ box: [0, 0, 0, 0], art: group(0, 120, 1, barbecue.grill(level).art) });

const pieces: readonly [ids: readonly number[], levels: number, draw: Draw][] = [
  [[1], 8, kitchen.stove],
  [[4], 8, shortened(kitchen.counter, -56, 214)],
  [[5], 7, part(kitchen.spiceShelf, [-96, -76, 190, 100])],
  [[6], 5, kitchen.roofSign],
  [[8], 7, kitchen.drinksMachine],
  [[9], 8, part(yard.stringLights, [-690, -30, 270, 200])],
  [[10], 8, truck],
  [[11], 6, service.tipJar],
  [[12], 8, service.menuBoard],
  [[13, 14], 8, seasonal(tableWithSeats)],
  [[15, 16, 17, 18], 8, tableWithSeats],
  [[19], 8, seasonal(yard.campfire)],
  [[20, 21], 7, yard.tent],
  [[22], 8, seasonal(yard.fence)],
  [[24], 6, service.wishingPool],
  [[25], 7, kitchen.toaster],
  [[26], 4, service.toyMachine],
  [[28], 8, seasonal(yard.flowerBed)],
  [[64], 5, service.letterBox],
  [[69], 4, service.invitationBoard],
  [[65], 6, view(yardFar, yardGround, truck)],

  [[29], 8, shortened(barbecue.grillTableWithSeats, -200, 200, grillInside)],
  [[30, 31], 8, barbecue.sideTableWithSeats],
  [[32], 8, barbecue.smokeOven],
  [[33], 8, barbecue.drinksTub],
  [[34], 8, barbecue.stage],
  [[35], 8, part(barbecue.paperLanterns, [-56, -290, 290, 200])],
  [[36], 8, barbecue.hammock],
  [[37], 8, barbecue.torches],
  [[67], 6, view(lakeFar, lakeGround, barbecue.stage)],

  [[39], 4, garden.flowerMarket],
  [[40], 5, garden.roseArch],
  [[41], 5, garden.birdBath],
  [[42], 5, garden.gardenSwing],
  [[45], 4, garden.flowerCounter],
  [[50, 51, 52, 53, 54, 55], 4, garden.soilBed],
  [[56], 3, garden.wishingBottle],
  [[57], 4, garden.greenhouse],
  [[58, 59, 60], 4, garden.vase],
  [[61], 5, garden.gardenHouse],
  [[68], 4, garden.petHouse],
  [[85], 3, garden.royalOrderBox],
  [[66], 6, view(hillsFar, gardenGround, (level) => garden.gardenHouse(Math.min(level, 5)))],
];

/** Screens show pictures in squares. They are drawn when somebody looks: few players see all levels of everything. */
const squared = (draw: Draw, level: number): Picture =>
  later([0, 0, 100, 100], () => {
    const {
      box: [left, top, width, height],
      art,
    } = draw(level);
    const side = Math.max(width, height);
    return `<svg width="100" height="100" viewBox="${left - (side - width) / 2} ${top - (side - height) / 2} ${side} ${side}">${art}</svg>`;
  });

/** What stands for the piece itself, whatever its level. */
const TYPICAL_LEVEL = 4;

function* named(): Generator<[name: string, picture: Picture]> {
  for (const [ids, levels, draw] of pieces) {
    const looks = Array.from({ length: levels }, (_, index) => squared(draw, index + 1));
    for (const id of ids) {
      yield [`furniture_${id}`, looks[Math.min(levels, TYPICAL_LEVEL) - 1]!];
      for (const [index, look] of looks.entries()) yield [`furniture_${id}_${index + 1}`, look];
    }
  }
  for (let level = 1; level <= 8; level++) yield [`furniture_set_${level}`, squared(badge, level)];
  yield ['furniture_set_summer', squared(badge, SEASIDE)];
}

/** Furniture at every level, and the sets it is sold in. */
export const pictures: Pictures = Object.fromEntries(named());
