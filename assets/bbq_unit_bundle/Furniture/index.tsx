// The furniture of the barbecue. Code finds parts by their names, in every level.
import { Label } from '@engine';
import {
  drinksTub,
  grill,
  grillTable,
  hammock,
  longSeats,
  paperLanterns,
  plot,
  sideTable,
  smokeOven,
  stage,
  stool,
  Torches,
} from '../../common_bundle/World/barbecue';
import { type Drawing, Piece } from '../../common_bundle/World/paint';
import { Effect, levels, still } from '../../common_bundle/World/piece';
import { Food, seats } from '../../common_bundle/World/tables';

/** The drawing, or the place where it will stand with the restaurant level that opens it. */
const Body = ({ drawing, signAt }: { drawing: Drawing; signAt?: number }) => (
  <node name="Body">
    <Piece {...drawing} />
    {signAt !== undefined && (
      <node name="Unlock" y={signAt}>
        <node name="LbLevel" width={300} height={116}>
          <Label size={50} color="#5f3a1e" align="center" />
        </node>
      </node>
    )}
  </node>
);

/** Around three sides of a counter; those behind it come first, the lower ones at the sides last. */
const GrillTable = ({ level }: { level: number }) => {
  // The seat number is fixed here, before the list is split and sorted. Seat0, Food 0 and
  // CleanEffect0 must stay one place, and an index taken after the filter would start again at 0
  // in each half.
  const places = longSeats.map((place, seat) => ({ ...place, seat }));
  // These become bare nodes without a stool, placed before Body so that the counter covers whoever
  // sits there.
  const behind = places.filter((place) => place.isBehind);
  // filter returns a new array, so sorting it leaves places in seat order for the food and the
  // effects. Higher y comes first: a seat at 40 is drawn before one at -10, and the nearer guest
  // overlaps the farther.
  const beside = places.filter((place) => !place.isBehind).sort((a, b) => b.y - a.y);
  // Level 0 is the unopened place: the plot and its sign at 32 are shown, without stools or grill.
  // The Seat and Grill nodes remain even then, since code looks them up by name at each level.
  return (
    <node width={860} height={160} anchorY={0.3}>
      {behind.map(({ seat, x, y }) => (
        <node name={`Seat${seat}`} x={x} y={y} />
      ))}
      <Body drawing={level ? grillTable(level) : plot(840, -70, 190)} signAt={level ? undefined : 32} />
      {places.map(({ seat, food }) => (
        <Food seat={seat} {...food} />
      ))}
      {beside.map(({ seat, x, y }) => (
        <node name={`Seat${seat}`} x={x} y={y}>
          {level > 0 && <Piece {...stool(level)} />}
        </node>
      ))}
      {places.map(({ seat, food }) => (
        <Effect name={`CleanEffect${seat}`} {...food} />
      ))}
      <node name="Grill" y={-92}>
        {level > 0 && <Piece {...grill(level)} />}
      </node>
      <Effect name="UnlockEffect" y={60} />
    </node>
  );
};

/**
 * Seats 1 and 3 come before Body and are hidden partly by the table, 0 and 2 come after it and sit
 * in front. Food keeps the same order, so plates at y 66 overlap those at 92.
 */
const SideTable = ({ level }: { level: number }) => (
  <node width={200} height={130} anchorY={0}>
    {level > 0 && <Piece {...seats(level)} />}
    <node name="Seat1" x={-52} y={58} />
    <node name="Seat3" x={52} y={58} />
    <Body drawing={level ? sideTable(level) : plot(300, -70, 30)} signAt={level ? undefined : 112} />
    <Food seat={1} x={-50} y={92} />
    <Food seat={3} x={50} y={92} />
    <Food seat={0} x={-62} y={66} />
    <Food seat={2} x={62} y={66} />
    <node name="Seat0" x={-117} y={2} />
    <node name="Seat2" x={117} y={2} />
    <Effect name="CleanEffect" y={90} />
    <Effect name="UnlockEffect" y={60} />
  </node>
);

/**
 * Body compares signAt with undefined, not with zero, so a sign could also stand at y 0; an opened
 * stage must therefore pass undefined to lose its sign.
 */
const Stage = ({ level }: { level: number }) => (
  <node width={760} height={560} anchorY={0.4}>
    <Body drawing={level ? stage(level) : plot(760, -40, 240)} signAt={level ? undefined : -8} />
    <Effect name="UnlockEffect" y={60} />
  </node>
);

/**
 * The three pieces with a plot drawing start at 0, the others at 1 because they draw nothing for
 * an unopened place. All are spread into one object, so a name used twice would replace the
 * earlier piece.
 */
export default {
  ...levels('GrillTable', 0, 8, (level) => <GrillTable level={level} />),
  ...levels('SideTable', 0, 8, (level) => <SideTable level={level} />),
  ...levels('Stage', 0, 8, (level) => <Stage level={level} />),
  ...levels('DrinksTub', 1, 8, still(drinksTub, 200, 130)),
  ...levels('Hammock', 1, 8, still(hammock, 280, 140)),
  ...levels('PaperLanterns', 1, 8, still(paperLanterns, 0, 0)),
  ...levels('SmokeOven', 1, 8, still(smokeOven, 200, 200)),
  ...levels('Torches', 1, 8, (level) => <Torches level={level} />),
};
