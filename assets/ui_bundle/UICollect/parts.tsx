/** @jsxImportSource @uikit */
// Parts of several windows of the collection.
import { Cost, edge, font, ground, ink, litStar, rest, rim, sand, Tick } from '@theme';
import { component, type ObjectProps, pages } from '@uikit';

/**
 * Page n lights n + 1 stars: page 0 shows one, page 5 all six.
 */
const level = pages('Lv', 6);
/**
 * Used both as the star positions and as the pages to pick a shift for, so it must keep one entry
 * for each page of `level`. The shift centres the lit stars: on page 2 with size 44, three stars
 * take 132 of 264, and (5 - 2) * 44 / 2 = 66 is left at each side.
 */
const counts = [0, 1, 2, 3, 4, 5] as const;

/** As many stars as there are, one for page 0: how many there could be differs with the quality. */
export const LitStars = ({ name, size = 44, ...place }: ObjectProps & { name: string; size?: number }) => (
  <panel name={name} {...place} width={size * 6} height={size} pages={[level]}>
    <panel x={level.pick(...counts.map((star) => ((5 - star) * size) / 2))}>
      {counts.map((star) => (
        <image src={litStar} at={[star * size, 0, size, size]} when={level.from(star)} />
      ))}
    </panel>
  </panel>
);

export const CostRow = component(<Cost name="Cost" />);

/**
 * The order of the names is the order of the values in each `step.pick`, so a new page needs a
 * value in every one of them.
 */
const step = pages('StateCtrl', 'reached', 'ahead', 'ascend');

/** What a star brings. */
const Step = ({ stars, ...own }: ObjectProps & { stars: 'own' | 'nested' }) => (
  <panel {...own} width={788} height={92} pages={stars === 'own' ? [step, level] : [step]}>
    <box
      width={788}
      height={92}
      radius={30}
      fill={step.pick(stars === 'own' ? sand : ink.white, ink.white, ground.gold[0])}
      border={step.pick(edge, edge, rim.ready)}
      shadow={rest}
    />
    {stars === 'nested' ? (
      <LitStars name="ItemStarLv" x={14} y={25} size={42} when={step.is('reached', 'ahead')} />
    ) : (
      <panel x={14} y={25}>
        <panel x={level.pick(...counts.map((star) => ((5 - star) * 42) / 2))}>
          {counts.map((star) => (
            <image src={litStar} at={[star * 42, 0, 42, 42]} when={level.from(star)} />
          ))}
        </panel>
      </panel>
    )}
    <text
      at={[14, 0, 252, 90]}
      text="升 品"
      size={font.body}
      align="center"
      color={rim.orange}
      when={step.is('ascend')}
    />
    <text name="lbDesc" at={[284, 0, stars === 'own' ? 410 : 480, 90]} size={font.label} color={ink.dark} />
    {stars === 'own' && <Tick x={712} y={18} size={56} when={step.is('reached')} />}
  </panel>
);

/**
 * The star count belongs to the nested ItemStarLv, which hides on the page 'ascend'. There is no
 * tick, so the text may be 480 wide.
 */
export const PreviewStep = component(<Step stars="nested" />);
/**
 * The row itself carries Lv beside StateCtrl. The text ends at 284 + 410 = 694, which leaves room
 * for the tick at 712.
 */
export const UpgradeStep = component(<Step stars="own" />);
