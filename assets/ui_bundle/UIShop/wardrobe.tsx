/** @jsxImportSource @uikit */
// The shop window: furniture and outfits in packs.
import { Empty, edge, font, ground, ink, Popup, PrimaryButton, QuietButton, rest, Screen } from '@theme';
import { type Children, component, type PageTest, pages } from '@uikit';

/**
 * On 'sold' the picture turns grey and the word 售罄 takes the exact place of the buy button. The
 * button for details shows on both pages.
 */
const state = pages('StateCtrl', 'sale', 'sold');
/**
 * 'two' adds a second framed gift at 228, which is 12 after the first (112 + 104 + 12). Only the
 * furniture pack has these pages.
 */
const gifts = pages('SkinCtrl', 'one', 'two');

/**
 * The common body of both packs. It tests `state` itself, so whatever a caller passes as `pages`
 * must contain `state`. The `extra` part has to fit between the score and the buttons: at y 142
 * with height 104 it ends at 246, and the buttons begin at 262.
 */
const Pack = (p: { score: string; pages: Parameters<typeof Screen>[0]['pages']; extra: Children }) => (
  <panel width={936} height={388} pages={p.pages}>
    <box width={936} height={388} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <box at={[16, 16, 330, 356]} radius={30} fill={ground.ready} />
    <panel greyed={state.pick(false, true)}>
      <image name="icon" at={[31, 34, 300, 320]} />
    </panel>
    <text name="lbName" at={[372, 20, 536, 64]} size={font.heading} color={ink.dark} />
    <text name="lbScore" at={[372, 86, 536, 52]} text={p.score} size={font.label} color={ink.good} />
    {p.extra}
    <QuietButton name="btnDetails" text="详情" x={372} y={266} width={220} height={96} />
    <PrimaryButton name="btnBuy" text="¥30" x={612} y={262} width={296} height={104} when={state.is('sale')} />
    <text
      at={[612, 262, 296, 100]}
      text="售罄"
      size={font.heading}
      align="center"
      color={ink.soft}
      when={state.is('sold')}
    />
  </panel>
);

/**
 * Its score line has two variables, `nums1` and `nums2`, set apart from each other; both begin at
 * 0.
 */
export const FurniturePack = component(
  <Pack
    pages={[state, gifts]}
    score="环境+{nums1=0}  每小时金币+{nums2=0}"
    extra={
      <panel x={372} y={142}>
        <text width={110} height={104} text="附赠" size={font.label} color={ink.soft} />
        <box at={[112, 0, 104, 104]} radius={24} fill={ground.ready[0]} border={edge} />
        <image name="giveSkin1" at={[120, 8, 88, 88]} />
        <panel x={228} when={gifts.is('two')}>
          <box width={104} height={104} radius={24} fill={ground.ready[0]} border={edge} />
          <image name="giveSkin2" at={[8, 8, 88, 88]} />
        </panel>
      </panel>
    }
  />,
);

/**
 * The gift is a fixed picture and only its count `give` changes, so this pack needs no `gifts`
 * pages.
 */
export const ClothesPack = component(
  <Pack
    pages={[state]}
    score="服务+{nums=0}"
    extra={
      <panel x={372} y={142}>
        <text width={110} height={104} text="附赠" size={font.label} color={ink.soft} />
        <box at={[112, 0, 190, 104]} radius={24} fill={ground.ready[0]} border={edge} />
        <image src="ui://Icons/icon_training_manual" at={[122, 12, 80, 80]} />
        <text name="give" at={[204, 0, 88, 102]} text="x1" size={font.body} align="center" color={ink.dark} />
      </panel>
    }
  />,
);

/**
 * Selects which of the two lists shows; both lists exist at the same time under different names.
 */
const tab = pages('TabCtrl', 'clothes', 'furniture');
/**
 * Only adds the placeholder for this tab. The list depends on `tab` alone, so this page has to be
 * set along with the list's contents.
 */
const clothes = pages('ClothesCtrl', 'some', 'none');
/**
 * Kept apart from `clothes`, because one tab can be empty while the other has packs.
 */
const furniture = pages('FurnitureCtrl', 'some', 'none');

/**
 * Takes its tests as an array: the right tab must be open and its list must be empty, or the
 * placeholder of one tab would show on the other.
 */
const Later = (p: { text: string; when: PageTest[] }) => <Empty {...p} who="ui://Icons/staff_2" />;

/**
 * Both placeholders sit in the same slot as the lists, so the tabs swap list and placeholder
 * together.
 */
export const ClothingShop = component(
  <Screen
    title="橱窗"
    pages={[tab, clothes, furniture]}
    tabs={[
      { name: 'tabStaff', text: '员工服装', selects: tab.is('clothes') },
      { name: 'tabFurniture', text: '家具', selects: tab.is('furniture') },
    ]}
    list={
      <>
        <list name="FurnitureList" item={FurniturePack} gap={24} margin={14} when={tab.is('furniture')} />
        <list name="StaffList" item={ClothesPack} gap={24} margin={14} when={tab.is('clothes')} />
        <Later text="有同事能穿的衣服，才会摆出来" when={[tab.is('clothes'), clothes.is('none')]} />
        <Later text="餐厅升级后会上架" when={[tab.is('furniture'), furniture.is('none')]} />
      </>
    }
  />,
);

/**
 * Changes nothing but the title; pieces of both kinds go into the same list.
 */
const inside = pages('TypeCtrl', 'clothes', 'furniture');

/**
 * Three of these fill a row of the details exactly: 3 * 256 + 2 * 24 + 2 * 10 = 836, the width of
 * the list. A wider piece would break the three columns.
 */
export const PackPiece = component(
  <panel width={256} height={306}>
    <box width={256} height={240} radius={32} fill={ground.cream} border={edge} shadow={rest} />
    <image name="Icon" at={[28, 20, 200, 200]} />
    <text name="lbName" at={[0, 246, 256, 58]} size={font.label} align="center" color={ink.dark} />
  </panel>,
);

/**
 * Set `inside` as well as the list when it opens, since the title does not follow from the pieces.
 */
export const ClothingDetails = component(
  <Popup title={inside.pick('员工服装礼包详情', '家具礼包详情')} grow pages={[inside]}>
    <list name="list" item={PackPiece} columns={3} gap={24} margin={10} width={836} height={306} />
  </Popup>,
);
