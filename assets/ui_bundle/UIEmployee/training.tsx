/** @jsxImportSource @uikit */
// One more star for somebody of the staff.
import { Done, onward, PrimaryButton, quality, StarRow } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Improvement, TrainingCost } from './numbers';
import { StaffProfile } from './people';

/**
 * Shows what one more star brings and what it costs, on the shared staff profile. One controller,
 * Maxlevel, leads through three stages: training while there is room to grow, a way to promotion
 * when that comes first, and a plate at the very top. The stats list stays through all of them.
 */
const level = pages('Maxlevel', 'growing', 'promotion', 'highest');

/**
 * While growing, the stars stand in the body as before and after, ItemStarLv2 and ItemStarLv3,
 * with the arrow centred at 466 + 60 / 2 = 496. In the other two stages there is nothing to
 * compare, so that row goes and ItemStarLv4 appears in the head. The two buttons and the plate
 * share x 216 and width 560, one to a stage.
 */
export const EmployeeTraining = component(
  <StaffProfile
    title="培训"
    pages={[quality, level]}
    scale={0.82}
    leaps
    stars={
      <panel width={312} height={52} when={level.is('promotion', 'highest')}>
        <StarRow name="ItemStarLv4" size={52} />
      </panel>
    }
    buttons={
      <panel width={992} height={132}>
        <PrimaryButton
          name="BtnTraining"
          text="培 训"
          icon={emoji('orange-book')}
          x={216}
          width={560}
          height={132}
          when={level.is('growing')}
        />
        <PrimaryButton
          name="BtnGet"
          text="前往晋升"
          icon={emoji('glowing-star')}
          x={216}
          width={560}
          height={132}
          when={level.is('promotion')}
        />
        <Done text="已达最大星级" x={216} y={10} width={560} when={level.is('highest')} />
      </panel>
    }
  >
    <panel width={992} height={56} when={level.is('growing')}>
      <StarRow name="ItemStarLv2" x={86} size={56} />
      <image src={onward} at={[466, 2, 60, 54]} />
      <StarRow name="ItemStarLv3" x={570} size={56} />
    </panel>
    <list name="AttrList" item={Improvement} width={992} height={312} gap={8} />
    <panel width={992} height={76} when={level.is('growing')}>
      <list name="CostList" item={TrainingCost} horizontal center at={[126, 0, 740, 76]} gap={20} />
    </panel>
  </StaffProfile>,
);
