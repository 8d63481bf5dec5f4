/** @jsxImportSource @uikit */
import { game, Picture, type Point } from '@engine';
import { tapOn } from '@engine/testing';
import { viewport } from '@engine/viewport';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { makeComponent } from './build';
import type { UIButton } from './button';
import { component, type Description, definitionOf, pages, type UIComponent } from './description';
import type { UIList } from './list';
import type { UIObject } from './object';
import { createObject, definePackage, itemAddress, setClass } from './package';
import { UIPanel } from './panel';
import { packages } from './registry';
import { UIRoot } from './root';
import { sizeOf } from './size-of';
import { setStrings } from './strings';
import type { UIText } from './text';

let root: UIRoot;
// A fresh root for each test, on the stage that the reset after the test before has left behind.
beforeEach(() => {
  root = new UIRoot(game.stage);
});
// Stage, packages and strings are shared by the whole program. Without this, a package or a
// translation from one test would still be found in the next.
afterEach(() => {
  game.reset();
  packages.clear();
  setStrings('{}');
});

/**
 * Builds a description without putting it on the stage, which is enough for tests of looks, layout
 * and texts. Tests that need touches or running time use `show`.
 */
const make = (description: Description) => makeComponent(definitionOf(component(description))!);
function show(description: Description): UIPanel {
  const view = make(description);
  root.add(view);
  return view;
}
const box = (name: string) => <box name={name} width={10} height={10} />;
/**
 * Tests name points from the upper left corner with y going down, while the game takes them from
 * the middle of a 1080 by 1920 stage with y going up. So { x: 50, y: 50 } becomes { x: -490, y:
 * 910 }.
 */
const onStage = ({ x, y }: Point): Point => ({ x: x - 540, y: 960 - y });
/**
 * Time passes in whole frames of a sixtieth of a second: 0.9 seconds are 54 steps. Ends that are
 * tested therefore lie well away from the moment of checking.
 */
const run = (seconds: number) => {
  for (let frame = 0; frame < Math.round(seconds * 60); frame++) game.step();
};

test('notches take their room from what is safe, and nothing from the background', () => {
  viewport.hideEdges({ top: 0.1, bottom: 0.05 });
  const view = show(
    <panel width={1080} height={1920}>
      <box name="sky" width={1080} height={1920} pinY="stretch" />
      <panel width={1080} height={1920} pinY="stretch" safe>
        <box name="counter" width={10} height={10} />
        <box name="dock" at={[0, 1910, 10, 10]} pinY="end" />
      </panel>
    </panel>,
  );
  // Put back before the expectations, since a failing one would end the test and leave the edges
  // to the tests after it. The view was laid out earlier and keeps its places.
  viewport.hideEdges({ top: 0, bottom: 0 });
  // Of 1920, a tenth is hidden at the top and a twentieth at the bottom, 192 and 96. The counter
  // moves down to 192, the dock up from 1910 to 1814, and the sky outside the safe panel stays at
  // 0.
  expect(['sky', 'counter', 'dock'].map((name) => view.child(name)!.toGlobal().y)).toEqual([0, 192, 1814]);
  expect(view.child('sky')!.height).toBe(1920);
});

describe('pages', () => {
  // Named pages count from 0 in this order: 'owned' is 0, 'missing' 1 and 'lost' 2. The other
  // controller has four pages without names.
  const lock = pages('LockCtrl', 'owned', 'missing', 'lost');
  const stars = pages('Lv', 4);

  test('turn looks, hide what belongs to others, and are announced only when code does not whisper', () => {
    const view = make(
      <panel width={100} height={100} pages={[lock, stars]}>
        <panel>
          <text name="label" text={lock.pick('mine', 'gone')} color={lock.pick('#111111', '#222222', '#333333')} />
          <box name="both" width={10} height={10} when={[lock.is('missing', 'lost'), stars.from(2)]} />
        </panel>
      </panel>,
    );
    const controller = view.controller('LockCtrl')!;
    const heard: number[] = [];
    controller.on('change', (page) => heard.push(page));
    const label = view.child<UIText>('label')!;
    // `both` needs its two tests to hold at once, so its node tells whether the conditions are
    // joined by "and".
    const look = () => [label.text, label.color, view.child('both')!.node.active];

    expect(look()).toEqual(['mine', '#111111', false]);
    // Half a page counts as page 2 here: otherwise `from(2)` would not hold, and `both` would stay
    // hidden when the lock turns to 'missing' below.
    view.controller('Lv')!.page = 1.5;
    controller.page = 1;
    expect(look()).toEqual(['gone', '#222222', true]);
    // Asking for the page that is already open must change nothing. If looks were applied again,
    // the text written by code would turn back into 'gone'.
    label.text = 'written';
    controller.page = 1;
    expect(label.text).toBe('written');
    // A page beyond the last is kept as it is. The last choice of each `pick` stands in for it,
    // 'gone' of two and '#333333' of three, while `is` finds no match and hides `both`.
    controller.showQuietly(7);
    expect([...look(), controller.page]).toEqual(['gone', '#333333', false, 7]);
    // Neither a NaN nor a string may become the page. It stays 7, and the listener has heard
    // nothing but the 1 from above, not the quiet turn either.
    controller.page = Number.NaN;
    controller.page = '2' as never;
    expect([heard, controller.page]).toEqual([[1], 7]);
  });

  test('own switch and page tests do not touch each other', () => {
    const view = make(
      <panel width={10} height={10} pages={[lock]}>
        <box name="box" width={10} height={10} when={lock.is('owned')} />
      </panel>,
    );
    const child = view.child('box')!;
    const controller = view.controller('LockCtrl')!;
    // Each step turns one of the two switches. The node is active when both agree, while `visible`
    // gives back what code asked for, even when the page hides the child: after the third step it
    // is true with an inactive node.
    const states = [
      () => {
        child.visible = false;
      },
      () => {
        controller.page = 1;
      },
      () => {
        child.visible = true;
      },
      () => {
        controller.page = 0;
      },
    ].map((change) => {
      change();
      return [child.visible, child.node.active];
    });
    expect(states).toEqual([
      [false, false],
      [false, false],
      [true, false],
      [true, true],
    ]);
  });
});

describe('layout', () => {
  test('rows and columns are gone after evaluation, and the sizes follow from what is in them', () => {
    // The fragment, the null and the array stand for what they hold: they add neither a child nor
    // a gap of their own. Children are found by name straight from the view, as rows and columns
    // leave nothing behind.
    const description = (
      <panel>
        <column x={5} gap={10} align="start">
          <row width={100} justify="between" align="end">
            <box name="a" width={20} height={20} />
            <>
              <box name="b" width={20} height={40} />
            </>
          </row>
          {null}
          {[1, 2].map((i) => (
            <box name={`c${i}`} at={[0, i, 30, 10]} />
          ))}
        </column>
      </panel>
    );
    const view = make(description);
    const place = (name: string) => {
      const child = view.child(name)!;
      return [child.x, child.y];
    };
    // The row is 40 high and aligned to its end, so `a` stands at 40 - 20 = 20, and `b` ends at 5
    // + 100. The column goes on at 40 + 10, and a child's own place is added to that: 50 + 1 = 51,
    // then 60 + 10 + 2 = 72.
    expect(['a', 'b', 'c1', 'c2'].map(place)).toEqual([
      [5, 20],
      [85, 0],
      [5, 51],
      [5, 72],
    ]);
    // The farthest edges count: `b` ends at 85 + 20 = 105, and `c2` at 72 + 10 = 82.
    expect(sizeOf(description)).toEqual({ width: 105, height: 82 });
  });

  test('pins keep the distance to their side, and growing panels follow their text', () => {
    const view = make(
      <panel width={100} height={100}>
        <box name="end" at={[80, 0, 10, 10]} pinX="end" />
        <box name="center" at={[40, 0, 20, 10]} pinX="center" />
        <box name="stretch" width={100} height={100} pinX="stretch" pinY="stretch" />
        <panel name="bubble" at={[0, 20, 100, 60]} pinY="end" grow>
          <box name="ground" width={100} height={60} pinX="stretch" pinY="stretch" />
          <text name="words" x={10} y={10} text="一" />
        </panel>
      </panel>,
    );
    // 60 more in width: what is pinned to the end moves by all of it, to 140, what is pinned to
    // the center by half, to 70, and what stretches takes it into its own width. The bubble has no
    // `pinX` and stays at 0.
    view.width = 160;
    const numbers = (name: string) => {
      const { x, y, width, height } = view.child(name)!;
      return [x, y, width, height];
    };
    expect(numbers('end')).toEqual([140, 0, 10, 10]);
    expect(numbers('center')).toEqual([70, 0, 20, 10]);
    expect(numbers('stretch')).toEqual([0, 0, 160, 100]);
    // One more letter in the longest line and one more line make the text 32 wider and 38 higher.
    // The bubble grows by the same amounts, so the room around the words is kept.
    view.child<UIText>('bubble.words')!.text = '一二\n三';
    // Pinned to the end, the bubble grows upwards: its lower edge stays at 20 + 60 = 80, so y
    // becomes 80 - 98 = -18. The ground stretches along with it.
    expect(numbers('bubble')).toEqual([0, 20 - 38, 132, 98]);
    expect(numbers('bubble.ground')).toEqual([0, 0, 132, 98]);
  });
});

describe('transitions', () => {
  test('end once, keep the last values, follow code meanwhile and give the place back', () => {
    const view = show(
      <panel width={100} height={100}>
        <panel>
          <box name="box" at={[10, 0, 10, 10]} moves={{ t0: { time: 0.5, x: [0, 20], alpha: [1, 0] } }} />
        </panel>
      </panel>,
    );
    const child = view.child('box')!;
    const transition = view.transition('t0');
    let ends = 0;
    // Two rounds of half a second end after one second. The checks at 0.9 and 1.1 seconds show
    // that the end is told once, not after each round.
    transition.play({ times: 2, onEnd: () => ends++ });
    run(0.9);
    expect(ends).toBe(0);
    // Moves are added to the place that code gives, so code may change it while they run. `x`
    // stays at 50 and the node ends at 50 + 20 = 70.
    child.x = 50;
    run(0.2);
    expect([ends, child.x, child.node.x, child.node.opacity]).toEqual([1, 50, 70, 0]);
    // During the delay the first values already show, not the last ones of the round before: the
    // node is at 50 + 0 and fully opaque.
    transition.play({ delay: 1 });
    run(0.9);
    expect([child.node.x, child.node.opacity]).toEqual([50, 255]);
    // Stopping early leaves the child at its own place and does not call the listener of the
    // earlier play again.
    transition.stop();
    expect([ends, child.x, child.node.x, child.alpha]).toEqual([1, 50, 50, 1]);
  });

  test('without moves are over at once, and end silently with their component', () => {
    const view = show(
      <panel width={10} height={10}>
        <box width={10} height={10} moves={{ t0: { time: 0.5, y: [0, 5] } }} />
      </panel>,
    );
    const ends: string[] = [];
    // Must end although it is asked to repeat forever, so that code waiting for a move that does
    // not exist goes on.
    view.transition('nobody drew it').play({ times: -1, onEnd: () => ends.push('missing') });
    view.transition('t0').play({ onEnd: () => ends.push('t0') });
    // Destroyed before its half second is over. The second that runs afterwards would bring a late
    // 't0' if the transition still lived.
    view.destroy();
    run(1);
    expect(ends).toEqual(['missing']);
  });
});

describe('buttons', () => {
  const room = pages('RoomCtrl', 'all', 'garden');

  // The order of what is heard matters: the page turns first, then the button tells its change,
  // then the tap comes. A tap listener can thus rely on `selected`.
  test('tabs and pages follow each other, and a toggle has turned before its tap is heard', () => {
    const view = show(
      <panel width={300} height={100} pages={[room]}>
        <button name="tab" width={100} height={100} selects={room.is('garden')}>
          <box width={100} height={100} />
        </button>
        <button name="toggle" at={[100, 0, 100, 100]} toggle />
      </panel>,
    );
    const heard: unknown[] = [];
    for (const name of ['tab', 'toggle']) {
      const button = view.child<UIButton>(name)!;
      button.on('change', () => heard.push(`${name} ${button.selected}`));
      button.on('tap', () => heard.push(`${name} tapped ${button.selected}`));
    }
    view.controller('RoomCtrl')!.on('change', (page) => heard.push(page));
    tapOn(view.child('tab')!.node);
    // A second tap on the open tab neither closes it nor tells a change; it is heard as a tap
    // alone.
    tapOn(view.child('tab')!.node);
    tapOn(view.child('toggle')!.node);
    // Changes made by code reach the controller's listeners, but the buttons stay silent: neither
    // the tab, which loses its selection, nor the toggle tells a change.
    view.controller('RoomCtrl')!.page = 0;
    view.child<UIButton>('toggle')!.selected = false;
    expect(heard).toEqual([
      1,
      'tab true',
      'tab tapped true',
      'tab tapped true',
      'toggle true',
      'toggle tapped true',
      0,
    ]);
    expect(view.child<UIButton>('tab')!.selected).toBe(false);
  });

  test('one that is off is grey and hears no taps', () => {
    const button = show(<button width={100} height={100} />) as UIButton;
    const heard: boolean[] = [];
    button.on('tap', () => heard.push(button.greyed));
    // Both rounds tap the same button, and one entry is expected: the tap while it is off is lost,
    // and the one afterwards finds it no longer grey.
    for (const enabled of [false, true]) {
      button.enabled = enabled;
      tapOn(button.node);
    }
    expect(heard).toEqual([false]);
  });

  test('panels let touches through until somebody listens; a thumb may slide from part to part of a button', () => {
    const view = show(
      <panel width={200} height={200}>
        <button name="behind" width={200} height={200}>
          <box name="left" width={100} height={200} />
          <box name="right" at={[100, 0, 100, 200]} />
        </button>
        <panel name="cover" width={200} height={200} />
      </panel>,
    );
    const heard: string[] = [];
    view.child('behind')!.on('tap', () => heard.push('behind'));
    // Pressed over `left` and released over `right`: two parts, but one button, so it is a tap.
    // The cover lies on top and has no listener yet, so it does not stand in the way.
    game.press(0, onStage({ x: 95, y: 50 }));
    game.release(0, onStage({ x: 110, y: 50 }));
    game.step();
    const cover = view.child('cover')!;
    const listener = () => heard.push('cover');
    cover.on('tap', listener);
    tapOn(cover.node);
    // Without its listener the cover lets touches through again; otherwise the next taps would end
    // up there.
    cover.off('tap', listener);
    // With the hole set, the button hears exactly one of the two taps that follow.
    view.hole = view.child('behind.right');
    tapOn(view.child('behind.right')!.node);
    tapOn(view.child('behind.left')!.node);
    expect(heard).toEqual(['behind', 'cover', 'behind']);
  });
});

// Lists that scroll across each other share one finger. The inner one has 900 of width in 200, the
// outer one 900 of height in 300, so both have room to scroll, and the direction of the finger
// decides.
test('one finger belongs to the first that drags or scrolls with it', () => {
  const Cell = component(
    <panel width={200} height={100}>
      <list
        name="inner"
        item={component(<panel width={100} height={100} />)}
        horizontal
        count={9}
        width={200}
        height={100}
      />
    </panel>,
  );
  const view = show(
    <panel width={200} height={300}>
      <list name="outer" item={Cell} count={9} width={200} height={300} />
    </panel>,
  );
  const outer = view.child<UIList>('outer')!;
  const inner = outer.cellAt(0)!.child<UIList>('inner')!;
  // Starts inside the first cell, where both lists lie under the finger, and from places set back
  // to 0. It moves in five parts, as a real finger would, and gives back which list has moved,
  // inner first.
  const swipe = (x: number, y: number) => {
    outer.scrolled = inner.scrolled = 0;
    game.press(0, onStage({ x: 150, y: 90 }));
    for (let step = 1; step <= 5; step++) game.move(0, onStage({ x: 150 + (x * step) / 5, y: 90 + (y * step) / 5 }));
    game.step();
    // Read before the finger is lifted, so that swinging on or springing back cannot change the
    // answer.
    const moved = [inner.scrolled > 0, outer.scrolled > 0];
    game.release(0, onStage({ x: 150 + x, y: 90 + y }));
    game.step();
    return moved;
  };
  expect(swipe(-80, -30)).toEqual([true, false]);
  expect(swipe(-30, -80)).toEqual([false, true]);

  const dragged = outer.cellAt(0)!;
  dragged.draggable = true;
  // The inner list is switched off, so the finger is left to the dragged cell and the outer list.
  inner.scrollable = false;
  const heard: string[] = [];
  dragged.on('dragstart', () => heard.push('start'));
  // Giving up the drag at its first move hands the finger on: the outer list scrolls with the same
  // swipe, and no 'dragend' follows.
  dragged.on('dragmove', () => {
    heard.push('move');
    dragged.stopDrag();
  });
  dragged.on('dragend', () => heard.push('end'));
  expect(swipe(-30, -80)).toEqual([false, true]);
  expect(heard).toEqual(['start', 'move']);
});

test('the root carries on when the window that asked for it is gone', () => {
  const Cup = component(<panel width={40} height={40} />);
  // The package has to be known before the touch, since `itemAddress` gives '' for what it does
  // not find.
  packages.set('Things', definePackage('Things', { './things.tsx': { Cup } }));
  const view = show(<button width={100} height={100} />);
  view.node.on('touchstart', () => root.carry(itemAddress('Things', 'Cup'), 'cup'));
  const heard: unknown[] = [];
  root.on('drop', (data, point) => heard.push(data, point));
  game.press(0, onStage({ x: 50, y: 50 }));
  game.step();
  // The button that took the touch is gone while the finger is still down. What is carried belongs
  // to the root, and so do the move and the drop.
  view.destroy();
  game.move(0, onStage({ x: 300, y: 400 }));
  game.step();
  // The cup is held by its middle: 300 - 20 and 400 - 20. After the drop the root is empty again.
  expect(root.children.map(({ x, y }) => [x, y])).toEqual([[280, 380]]);
  game.release(0, onStage({ x: 310, y: 400 }));
  game.step();
  expect([heard, root.children]).toEqual([['cup', { x: 310, y: 400 }], []]);
});

describe('texts', () => {
  test('fill their template in the language of the player, and come back to it', () => {
    // The whole template, marks included, is the key of the translation. The translation may add
    // marks of its own with values to start from, here `all`.
    setStrings('{"剩余{nums=3}次": "{nums=3} of {all=5} left"}');
    const text = make(
      <panel width={9} height={9}>
        <text name="text" text="剩余{nums=3}次" />
      </panel>,
    ).child<UIText>('text')!;
    const shown = [text.text];
    text.fill({ nums: 2 });
    shown.push(text.text);
    text.text = 'wait';
    shown.push(text.text);
    // Filling brings the template back after a plain text was written, and remembers earlier
    // values: `nums` is still 2.
    text.fill({ all: 9 });
    expect([...shown, text.text]).toEqual(['3 of 5 left', '2 of 5 left', 'wait', '2 of 9 left']);
  });

  test('may carry a note for translators, which nobody else sees', () => {
    // The note after the bar is part of the key, so the same words can be translated differently
    // in different places. Without a translation, the bar and what follows it are cut off.
    setStrings('{"已拥有｜员工": "Our team"}');
    const view = make(
      <panel width={9} height={9}>
        <text name="translated" text="已拥有｜员工" />
        <text name="chinese" text="已拥有｜藏品" />
      </panel>,
    );
    expect(['translated', 'chinese'].map((name) => view.child<UIText>(name)!.text)).toEqual(['Our team', '已拥有']);
  });

  // Numbers of five digits or more are set apart. Four digits, the color inside a mark, digits
  // that belong to a name, decimals and times stay as they are.
  test.each([
    ['1234567/54321', '1,234,567/54,321'],
    ['x60000 / 9999', 'x60,000 / 9999'],
    ['[color=#123456]70000[/color]', '70,000'],
    ['Pip20270 0.12345 12:30', 'Pip20270 0.12345 12:30'],
  ])('set thousands apart for the eye only: %s', (written, seen) => {
    const view = make(
      <panel width={9} height={9}>
        <text name="text" size={20} />
        <text name="seen" size={20} text={seen} plain />
      </panel>,
    );
    const text = view.child<UIText>('text')!;
    text.text = written;
    // `text` gives back what was written, so the commas are proved by width: it has to match a
    // plain text that holds the expected letters.
    expect([text.text, text.width]).toEqual([written, view.child('seen')!.width]);
  });

  test('keep Chinese words whole where they scroll, too', () => {
    const text = make(
      <panel width={9} height={9}>
        <text name="text" width={40} height={12} size={10} text="只要一点点耐心，不花哨。" scroll />
      </panel>,
    ).child<UIText>('text')!;
    // Four letters fit into a line, so the twelve would fill three lines if broken anywhere.
    // Keeping 一点点 together takes a fourth, at 12 a line.
    expect(text.node.find('letters')!.height).toBe(4 * 12);
  });

  test('give up a side at a time: follow the letters, break lines, shrink', () => {
    const text = make(
      <panel width={9} height={9}>
        <text name="text" at={[100, 0, 320, 40]} text="一二三四" size={40} align="right" />
      </panel>,
    ).child<UIText>('text')!;
    const sides = () => [text.x, text.width, text.height];
    expect(sides()).toEqual([100, 320, 40]);
    // Four letters of 40 need 160. As the text is aligned to the right, its right edge stays at
    // 420 and x moves to 260; with two letters it moves to 340.
    text.autoSize();
    expect(sides()).toEqual([260, 160, 48]);
    text.text = '一二';
    expect(sides()).toEqual([340, 80, 48]);
    // A width set by code no longer follows the letters: one letter fits into a line, and two
    // lines of 48 make 96.
    text.width = 40;
    expect(sides()).toEqual([340, 40, 96]);
    // Now both sides are fixed. Six letters do not change them, so the letters have to shrink.
    text.height = 30;
    text.text = '一二三四五六';
    expect(sides()).toEqual([340, 40, 30]);
  });
});

describe('life', () => {
  test('classes get their children after construction and hear of their end once, parents first', () => {
    const heard: string[] = [];
    class Cell extends UIPanel {
      title: UIObject | null = null;
      /**
       * Must run after the constructor has finished: the field above is set to null at the end of
       * construction and would wipe out a title found earlier.
       */
      override onConstruct() {
        this.title = this.child('title');
        heard.push(`made ${this.title?.name}`);
      }
      override onEnable() {
        heard.push('on');
      }
      override onDisable() {
        heard.push('off');
      }
      override onDestroy() {
        heard.push(`gone ${this.child('title')?.name}`);
      }
    }
    class Window extends Cell {}
    const Inner = component(
      <button width={10} height={10}>
        {box('title')}
      </button>,
      'abc123',
    );
    const Outer = component(
      <panel width={10} height={10}>
        {box('title')}
        <Inner name="inner" />
      </panel>,
    );
    setClass('ui://Life/Inner', UIPanel);
    // A class can be set by the ids of package and component as well as by name. It is set after
    // the one by name and wins: `inner` becomes a Cell.
    setClass('ui://12345678abc123', Cell);
    setClass('ui://Life/Outer', Window);
    packages.set('Life', definePackage('Life', { './life.tsx': { Inner, Outer } }, '12345678'));
    const view = createObject('ui://Life/Outer')!;
    expect([view.constructor, view.name, view.child('inner')!.constructor]).toEqual([Window, 'Outer', Cell]);
    root.add(view);
    view.detach();
    // The end comes twice, through the node and through the object, yet each of the two components
    // tells it once. Their children can still be found at that moment.
    view.node.destroy();
    view.destroy();
    expect(heard).toEqual(['made title', 'made title', 'on', 'on', 'off', 'off', 'gone title', 'gone title']);
    expect([view.alive, createObject('ui://Life/Nobody'), itemAddress('Life', 'Nobody')]).toEqual([false, null, '']);
  });
});

test('what cannot be built is refused with file and path', () => {
  const lock = pages('LockCtrl', 2);
  // The child comes second in `inner`, so a child without a name appears as [1] in the path.
  const holder = (child: Description) => (
    <panel width={10} height={10}>
      <panel name="inner">
        {box('a')}
        {child}
      </panel>
    </panel>
  );
  // A panel without a name does not keep names apart, so its "a" meets the one beside it in the
  // first case.
  const cases: [Description, string][] = [
    [holder(<panel>{box('a')}</panel>), 'Bad/bad.tsx: Bad.inner: two children are named "a"'],
    [
      holder(<box width={1} height={1} when={lock.is(1)} />),
      'Bad/bad.tsx: Bad.inner.box[1]: nothing around it has the controller "LockCtrl"',
    ],
    [holder(<image src="ui://Nobody/x" />), 'Bad/bad.tsx: Bad.inner.image[1]: <image> needs a width and a height'],
    [<panel />, 'Bad/bad.tsx: Bad: it has no size'],
  ];
  for (const [description, message] of cases) {
    const Bad: UIComponent = component(description);
    // The description itself is accepted; the refusal comes when the package is defined, where the
    // file is known.
    expect(() => definePackage('Bad', { './bad.tsx': { Bad } })).toThrow(message);
  }
  expect(() => pages('LockCtrl', 'owned').is('lost' as never)).toThrow('The controller "LockCtrl" has no page "lost"');
  expect(sizeOf(<image src={new Picture('<svg/>', 20, 10)} width={40} />)).toEqual({ width: 40, height: 20 });
});
