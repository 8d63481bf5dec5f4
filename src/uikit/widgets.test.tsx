/** @jsxImportSource @uikit */
import { game, Picture, SkeletonData, Sprite } from '@engine';
import { addBundle } from '@engine/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { UIProgressBar, UISlider } from './bar';
import { makeComponent } from './build';
import { component, type Description, definitionOf } from './description';
import type { UILoader } from './loader';
import { UIRoot } from './root';
import type { UISkeleton } from './skeleton';

let root: UIRoot;
beforeEach(() => {
  root = new UIRoot(game.stage);
});
afterEach(() => game.reset());

/**
 * The description must carry `name="it"`, because the child of that name in the panel is what
 * comes back. `T` is a cast that nothing checks.
 */
function show<T>(description: Description): T {
  const view = makeComponent(
    definitionOf(
      component(
        <panel width={500} height={500}>
          {description}
        </panel>,
      ),
    )!,
  );
  root.add(view);
  return view.child('it') as T;
}

test('a bar shows its share and its numbers, also while it moves and when its size changes', async () => {
  const bar = show<UIProgressBar>(
    <bar name="it" width={220} height={40} value={3} max={4}>
      <box name="bar" at={[10, 0, 200, 40]} />
      <text name="title" width={220} height={40} text="{value=0}/{max=0}" />
    </bar>,
  );
  // At full share the inner box is 200 wide, so 3 of 4 gives 150.
  const look = () => [bar.child('bar')!.width, bar.title];
  const seen = [look()];
  // A maximum of 0 leaves nothing to divide by; the bar then shows as full, 200 wide.
  bar.max = 0;
  seen.push(look());
  bar.max = 10;
  bar.moveTo(8, 1);
  // Halfway from 3 to 8 the value is 5.5, which the title rounds to 6.
  await game.run(0.5);
  seen.push([bar.value, bar.title]);
  // Writing the title also ends the movement: a second later the value is still 5.5.
  bar.title = 'full';
  await game.run(1);
  seen.push([bar.value, bar.title]);
  // The share stops at 1 although the title says 20/10, and the box keeps its margins of 10 on
  // both sides: 120 − 20 = 100.
  bar.value = 20;
  bar.width = 120;
  seen.push(look());
  expect(seen).toEqual([
    [150, '3/4'],
    [200, '3/0'],
    [5.5, '6/10'],
    [5.5, 'full'],
    [100, '20/10'],
  ]);
});

test('the player drags the grip of a slider', () => {
  const slider = show<UISlider>(
    <slider name="it" width={200} height={40} value={0} max={10}>
      <box name="bar" width={200} height={40} />
      <box name="grip" width={40} height={40} />
    </slider>,
  );
  const heard: number[] = [];
  slider.on('change', () => heard.push(slider.value));
  // The listener is already there, yet `heard` has no 5: a value set by code is not reported.
  slider.value = 5;
  const y = 940;
  game.press(0, { x: -540 + 100, y });
  game.move(0, { x: -540 + 160, y });
  // The move to 160 reported nothing; this one does, and 180 of the bar's 200 gives 9. The next
  // goes far beyond the end and is held at 10.
  game.move(0, { x: -540 + 180, y });
  game.move(0, { x: -540 + 900, y });
  game.release(0, { x: -540 + 900, y });
  game.step();
  expect([heard, slider.child('grip')!.x]).toEqual([[9, 10], 180]);
});

test('a loader shows the picture of its description until the one it was given arrives', async () => {
  const [standIn, tent] = [new Picture('<svg/>', 10, 10), new Picture('<svg/>', 10, 10)];
  addBundle('pictures_bundle', { tent });
  const loader = show<UILoader>(<image name="it" src={standIn} width={50} height={50} />);
  const seen: (Picture | null)[] = [loader.picture];
  loader.url = 'pictures_bundle://tent';
  seen.push(loader.picture);
  await game.run(0.1);
  seen.push(loader.picture);
  // An address that leads nowhere brings back the description's picture, whereas an empty one
  // leaves none.
  loader.url = 'pictures_bundle://nowhere';
  await game.run(0.1);
  seen.push(loader.picture);
  loader.url = '';
  seen.push(loader.picture);
  // Both pictures have equal contents, so comparing them directly could not tell them apart.
  // `indexOf` goes by identity.
  expect(seen.map((picture) => picture && [standIn, tent].indexOf(picture))).toEqual([0, 0, 1, 0, null]);
});

test('who ends at the belt stands on the floor of his cell, and keeps his head where it was', () => {
  const [tent, person] = [
    new Picture('<svg/>', 10, 10),
    Object.assign(new Picture('<svg/>', 10, 10), { stands: true }),
  ];
  const loader = show<UILoader>(<image name="it" src={tent} width={50} height={50} floor={12} />);
  // The sprite's node is placed by its centre with y upwards; this turns it into a left and top
  // edge with y downwards.
  const rectangle = () => {
    const { x, y, width, height } = loader.node.search(Sprite)!.node;
    return { left: x - width / 2, top: -y - height / 2, width, height };
  };
  expect(rectangle()).toEqual({ left: 0, top: 0, width: 50, height: 50 });
  // The floor of 12 is added to the size, 50 + 12 = 62, and shared by both sides, (50 − 62) / 2 =
  // −6. The top stays at 0.
  loader.source = person;
  expect(rectangle()).toEqual({ left: -6, top: 0, width: 62, height: 62 });
});

test('an animation played once always ends', async () => {
  addBundle('figures_bundle', {
    bear: new SkeletonData({ motions: { wave: { seconds: 0.5 }, idle: { seconds: 1 } } }),
  });
  const skeleton = show<UISkeleton>(<skeleton name="it" />);
  const ends: string[] = [];
  const play = (name: string) => skeleton.setAnimation(name, false, () => ends.push(name));
  play('before any content');
  skeleton.url = 'figures_bundle://bear';
  // Asked for while the figure still loads, so it has to wait for it. `splice(0)` empties the
  // list, and each check sees only what ended since the last one.
  play('wave');
  expect([ends.splice(0), skeleton.ready]).toEqual([['before any content'], false]);
  await game.run(0.4);
  expect([ends, skeleton.ready]).toEqual([[], true]);
  await game.run(0.2);
  play('unknown');
  expect(ends.splice(0)).toEqual(['wave', 'unknown']);
  play('wave');
  // The new address replaces the figure in the middle of the wave, whose callback must come
  // nevertheless.
  skeleton.url = 'figures_bundle://nobody';
  await game.run(0.1);
  expect(ends.splice(0)).toEqual(['wave']);
  skeleton.destroy();
  play('gone');
  expect(ends).toEqual(['gone']);
});
