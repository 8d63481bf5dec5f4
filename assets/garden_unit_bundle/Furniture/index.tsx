// The furniture of the garden. Code finds parts by their names, in every level.
import { emoji, Label, Prefab, Sprite } from '@engine';
import { pets } from '../../common_bundle/World/cast';
import {
  birdBath,
  flowerCounter,
  flowerMarket,
  gardenHouse,
  gardenSwing,
  greenhouse,
  petHouse,
  roseArch,
  royalOrderBox,
  vase,
  wishingBottle,
} from '../../common_bundle/World/garden';
import { block, Piece, tones } from '../../common_bundle/World/paint';
import { petPortrait } from '../../common_bundle/World/pets';
import { levels, still } from '../../common_bundle/World/piece';

/** Says when the vase can be bought: a level with a lock, or a hint. */
const LockedTip = () => (
  <node name="LockedTip" y={196}>
    <Piece
      box={[-100, -92, 200, 174]}
      art={block(-98, -80, 196, 156, 26, '#5a2f0f', 0.25) + block(-98, -86, 196, 156, 26, tones.cream[0])}
    />
    <node name="LockedLayout">
      <node name="Level" y={8} width={182} height={128}>
        <Label size={46} color="#5f3a1e" align="center" />
      </node>
      <node name="Tip" y={-96} width={196} height={54}>
        <Label size={44} color="#fffdf6" outline="#5f3a1e" align="center" />
      </node>
    </node>
    <node name="LockedIcon" y={96} width={64} height={64}>
      <Sprite picture={emoji('locked')} />
    </node>
  </node>
);

/**
 * The three flower sprites start without a picture. Index 0 is the upright one in the middle, and
 * the other two lean by 22 to either side, so filling them in order looks right with one flower as
 * well. Only level 0 carries the tip with the lock.
 */
const Vase = ({ level }: { level: number }) => (
  <node width={110} height={150} anchorY={0}>
    <Piece {...vase(level)} />
    {/* A single flower stands in the middle. */}
    {[
      { x: 0, y: 141 },
      { x: -14, y: 138, angle: 22 },
      { x: 14, y: 138, angle: -22 },
    ].map((place, index) => (
      <node name={`flower${index}`} {...place} width={72} height={72} anchorY={0.1}>
        <Sprite />
      </node>
    ))}
    {level === 0 && <LockedTip />}
  </node>
);

const GardenHouse = ({ level }: { level: number }) => (
  <node width={400} height={380} anchorY={0}>
    <node name="Body">
      <Piece {...gardenHouse(level)} />
    </node>
  </node>
);

/**
 * The node called Button draws nothing itself. It repeats the size and the anchor of the whole
 * house, so a change of one size belongs in both places.
 */
const Greenhouse = ({ level }: { level: number }) => (
  <node width={300} height={250} anchorY={0}>
    <node name="Body">
      <Piece {...greenhouse(level)} />
    </node>
    <node name="Button" width={300} height={250} anchorY={0} />
  </node>
);

/**
 * Two switches hide a pet's portrait: Icon is inactive, and so is each Pet node inside it. Both
 * have to be turned on before one shows. The portraits come from the list of pets, so a new entry
 * there gets its node here, named by its id.
 */
const PetHouse = ({ level }: { level: number }) => (
  <node width={220} height={190} anchorY={0}>
    <node name="Icon" active={false}>
      <Piece {...petHouse(level, '')} />
      {Object.entries(pets).map(([id, look]) => (
        <node name={`Pet_${id}`} y={44} width={84} height={84} active={false}>
          <Sprite picture={petPortrait(look)} />
        </node>
      ))}
    </node>
    <node name="Body">
      <Piece {...petHouse(level)} />
    </node>
  </node>
);

/**
 * These carry "Lv" in their names, as in FlowerMarketLv2, so they are built by hand and not by
 * levels.
 */
const markets = [1, 2, 3, 4].map((level) => [
  `FlowerMarketLv${level}`,
  new Prefab(() => still(flowerMarket, 300, 240)(level)),
]);

/**
 * Things that are a single drawing go through still, and those with named nodes inside have a
 * component of their own. A range that starts at 0 matters: the vase shows its lock at level 0
 * only. The spreads merge by key, so of two equal names the later would silently replace the
 * earlier.
 */
export default {
  ...Object.fromEntries(markets),
  ...levels('BirdBath', 1, 5, still(birdBath, 150, 150)),
  ...levels('FlowerCounter', 1, 4, still(flowerCounter, 190, 150)),
  ...levels('GardenHouse', 0, 5, (level) => <GardenHouse level={level} />),
  ...levels('GardenSwing', 1, 5, still(gardenSwing, 260, 230)),
  ...levels('Greenhouse', 0, 4, (level) => <Greenhouse level={level} />),
  ...levels('PetHouse', 1, 4, (level) => <PetHouse level={level} />),
  ...levels('RoseArch', 1, 5, still(roseArch, 200, 230)),
  ...levels('RoyalOrderBox', 1, 3, still(royalOrderBox, 120, 190)),
  ...levels('Vase', 0, 4, (level) => <Vase level={level} />),
  ...levels('WishingBottle', 0, 3, still(wishingBottle, 110, 180)),
};
