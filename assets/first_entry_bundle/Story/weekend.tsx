/*
 * Draws the third chapter, a camp at sunset where the hero sits with a phone. The landscape is one
 * painted picture, and trees, tent, fire and log are placed on it before the camper. The reactions
 * wait invisibly at one common spot, and play sends them up one after the other, drifting and
 * fading. Their nodes and their motion both run over the same list, so the two cannot differ in
 * number.
 */
import { emoji, Sprite } from '@engine';
import { person } from '../../common_bundle/World/figures';
import { block, disc, fade, Piece, path, shine } from '../../common_bundle/World/paint';
import { Bush, FirePlace, Log, Tent, Tree } from '../../common_bundle/World/places';
import { Actor, type Chapter, hero, left, ramp, top, width } from './chapter';

const camper = person({ ...hero, clothes: 'hoodie', holds: emoji('mobile-phone') });

/**
 * The lake is a plain block from 12 to 142, and the meadow painted last gives it its lower shore.
 * The three glints get shorter by 26 and move right by 14, so they stay centred under the sun.
 */
const Meadow = () => (
  <Piece
    box={[left, top, width, 1200]}
    art={[
      block(left, top, width, 700, 0, fade('#f7a26b', '#ffe9bd')),
      disc(-180, -60, 330, 330, shine('#fff1bd')),
      disc(-180, -60, 80, 80, '#fff7dc'),
      path('M-480 -60Q-300 -170 -60 -70T480 -110V300H-480Z', '#d9cf8f'),
      path('M-480 20Q-200 -60 100 20T480 0V300H-480Z', '#bfc777'),
      block(left, 12, width, 130, 0, fade('#ffe0ad', '#9fcfc4')),
      ...[30, 48, 70].map((y, index) => block(-230 + 14 * index, y, 110 - 26 * index, 7, 3, '#fffbe8', 0.8)),
      path('M-480 100Q-100 40 480 90V620H-480Z', fade('#a9c765', '#7fae4d')),
    ].join('')}
  />
);

/**
 * An emoji may occur twice, because the nodes are named by index and not by picture.
 */
const likes = [emoji('red-heart'), emoji('thumbs-up'), emoji('two-hearts'), emoji('red-heart'), emoji('sparkles')];

/** A weekend outdoors, of which a picture on the phone will be left. */
export const weekend: Chapter = {
  lines: [
    {
      zh: '“旅途”就这样结束了吗?',
      'zh-tw': '“旅途”就這樣結束了嗎?',
      en: 'Is this where the "journey" ends?',
      ja: '「旅」は、これでおしまい？',
      ko: '"여행"은 이렇게 끝나는 걸까?',
    },
    {
      zh: '只是发个朋友圈吗…',
      'zh-tw': '只是發個朋友圈嗎…',
      en: 'Just one more picture online...',
      ja: '写真を1枚上げて、それだけ？',
      ko: '사진 한 장 올리면 끝일까…',
    },
  ],
  parts: [
    <Meadow />,
    <Tree x={-360} y={-120} scale={1.2} />,
    <Tree x={400} y={-90} scale={1.05} tone="green" />,
    <Tent x={190} y={-190} scale={1.3} tone="yellow" />,
    <FirePlace x={-250} y={-330} scale={1.3} />,
    <Log x={90} y={-400} scale={1.5} />,
    <Actor name="Camper" x={90} y={-408} scale={1.7} data={camper} motion="idle_1" isLeft />,
    ...likes.map((like, index) => (
      <node name={`Like${index}`} x={130} y={-290} width={76} height={76} opacity={0}>
        <Sprite picture={like} />
      </node>
    )),
    <Bush x={-420} y={-580} scale={1.5} />,
    <Bush x={430} y={-590} scale={1.4} flowers="cream" />,
  ],
  play(second, part) {
    likes.forEach((_, index) => {
      // Seconds since this one appeared, negative before. Index 2 begins at 1.8 + 0.7 = 2.5, is
      // fully visible at 2.7 and fades between 3.7 and 4.4.
      const age = second - 1.8 - 0.35 * index;
      const like = part(`Like${index}`);
      // Without the lower limit of 0 it would begin below its spot and rise to it. The sideways
      // drift needs no such limit, as the opacity is still 0 then.
      like.y += 190 * Math.max(0, age);
      like.x += 34 * Math.sin(3 * age + index) + 24 * (index % 3);
      like.opacity = 255 * ramp(age, 0, 0.2) * (1 - ramp(age, 1.2, 1.9));
    });
  },
};
