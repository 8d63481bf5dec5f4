// The papers of bubbles. Their tip is their place: above a head.
import { type Picture, Sprite } from '@engine';
import { fade, line, Piece, type Place, path, tones } from './paint';

const paperLight = fade('#fffaf0', '#fff0d6');

function PaperCut({ box, outline }: { box: [number, number, number, number]; outline: string }) {
  const shade = `<g transform="translate(0 5)">${path(outline, '#5a2f0f', 0.25)}</g>`;
  return <Piece box={box} art={shade + path(outline, paperLight) + line(outline, tones.wood[1], 5)} />;
}

/** All of it above the tip, with the lower edge as given. */
function paperOutline(width: number, height: number, edge: string) {
  const [x, y, r] = [-width / 2, -height - 16, Math.min(34, height / 2.4)];
  return `M${x + r} ${y}H${-x - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + height - r}a${r} ${r} 0 0 1 ${-r} ${r}${edge}H${x + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${y + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
}

export const Paper = ({ width, height }: { width: number; height: number }) => (
  <PaperCut
    box={[-width / 2 - 8, -height - 24, width + 16, height + 32]}
    outline={paperOutline(width, height, 'H16Q8 -14 0 -2Q-8 -14 -16 -16')}
  />
);

/** A paper that can be moved above its tip, which lies over it. */
export const LoosePaper = ({ width, height }: { width: number; height: number }) => (
  <PaperCut box={[-width / 2 - 8, -height - 24, width + 16, height + 32]} outline={paperOutline(width, height, '')} />
);

export const PaperTip = () => (
  <Piece
    box={[-22, -24, 44, 32]}
    art={
      path('M-16 -21H16V-16Q8 -14 0 -2Q-8 -14 -16 -16Z', '#fff0d6') +
      line('M-17 -16Q-8 -14 0 -2Q8 -14 17 -16', tones.wood[1], 5)
    }
  />
);

export const IconBubble = ({ icon, ...place }: Place & { icon: Picture }) => (
  <node {...place}>
    <Paper width={108} height={100} />
    <node name="Icon" y={66} width={72} height={72}>
      <Sprite picture={icon} />
    </node>
  </node>
);
