/*
 * Builds a collapsible panel on the page that logs what is asked of a desk and lets its answers be
 * changed. `showDesk` takes over `desk.onCall`, and each call adds selects for questions not yet
 * listed, then a log line. The selects and the button act on the desk directly.
 */
import type { Desk, Manner } from '@/platform/simulated/desk';

const manners: Manner[] = ['grant', 'refuse', 'twice', 'late'];
const MOST_LINES = 200;

const style = `
  #desk { position: fixed; top: 0; left: 0; z-index: 1; max-width: 400px; max-height: 100%; overflow: auto; padding: 0 8px;
    background: #ffffffe0; font: 12px/1.6 monospace; overflow-wrap: anywhere; }
  #desk summary, #desk button { cursor: pointer; }
  #desk label { display: flex; justify-content: space-between; gap: 12px; }
`;

/** For developers, in a corner of the page: what the game asks of its simulated platform, and how it is answered from now on. */
export function showDesk(name: string, desk: Desk) {
  const lines = create('div');
  const choices = create('div');
  desk.onCall = (call, argument) => {
    // Rows are not removed, so their count tells where the new questions begin: with three rows
    // and four questions, only the fourth gets a select.
    const news = [...desk.questions].slice(choices.childElementCount);
    choices.append(...news.map((question) => choiceFor(question, desk)));
    // `JSON.stringify` gives undefined for an undefined argument, and the fallback keeps that word
    // out of the line.
    lines.prepend(create('div', `${call} ${JSON.stringify(argument) ?? ''}`));
    // The newest line is on top, so the last is the oldest.
    if (lines.childElementCount > MOST_LINES) lines.lastElementChild!.remove();
  };

  const late = create('button', 'answer what is late');
  late.onclick = () => desk.answerLate();
  const panel = create('details');
  panel.id = 'desk';
  panel.append(create('style', style), create('summary', name), choices, late, lines);
  document.body.append(panel);
}

function choiceFor(question: string, desk: Desk) {
  const label = create('label', question);
  const choice = create('select');
  choice.append(...manners.map((manner) => new Option(manner)));
  choice.value = desk.mannerOf(question);
  choice.onchange = () => desk.set(question, choice.value as Manner);
  label.append(choice);
  return label;
}

function create<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}
