import { flipRows } from './flip-rows';
import { type DeviceStorage, type Host, host, type Platform } from './host';
import { roomyStorage } from './roomy-storage';
import { cssFont } from './text-painter';

/** Milliseconds until a server that says nothing counts as out of reach. */
const LONGEST_ANSWER = 5000;

/** What a web page has in place of the stand-ins of `host`. */
export function browserHost(): Partial<Host> {
  const pen = document.createElement('canvas').getContext('2d')!;
  return {
    platform: { runtime: 'browser', system: systemOf(navigator.userAgent), language: navigator.language },
    storage: ownStorage(),
    createRequest: () => new XMLHttpRequest(),
    measureText: (text, size, font) => {
      pen.font = cssFont(size, font);
      return pen.measureText(text).width;
    },
    restart: () => location.reload(),
    canRestart: async () => Boolean((await askForPage('HEAD'))?.ok),
    isOutdated,
    exit: () => {
      // Browsers close only what a script has opened.
      close();
      location.replace('about:blank');
    },
    openPage: (address) => void open(address, '_blank', 'noopener'),
    copyText: navigator.clipboard && ((text) => navigator.clipboard.writeText(text)),
    savePicture,
  };
}

function systemOf(userAgent: string): Platform['system'] {
  if (/iPhone|iPad|iPod/.test(userAgent)) return 'ios';
  return /Android/.test(userAgent) ? 'android' : 'other';
}

/** Reading it throws where the player has forbidden it. */
function ownStorage(): DeviceStorage {
  try {
    return roomyStorage(localStorage);
  } catch {
    return host.storage;
  }
}

/** What the server says about this page now; null: nothing. */
function askForPage(method: 'GET' | 'HEAD'): Promise<Response | null> {
  const answer = fetch(location.pathname, { method, cache: 'no-store' }).catch(() => null);
  return Promise.race([answer, host.clock.wait(LONGEST_ANSWER).then(() => null)]);
}

async function isOutdated(): Promise<boolean> {
  const text = await (await askForPage('GET'))?.text().catch(() => null);
  const script = text && mainScript(new DOMParser().parseFromString(text, 'text/html'));
  return Boolean(script) && script !== mainScript(document);
}

/** Its name changes with whatever it loads. */
const mainScript = (page: Document) => page.querySelector('script[type=module][src]')?.getAttribute('src');

async function savePicture(fileName: string, pixels: Uint8Array, width: number, height: number): Promise<void> {
  const paper = new OffscreenCanvas(width, height);
  const image = new ImageData(width, height);
  image.data.set(flipRows(pixels, width));
  paper.getContext('2d')!.putImageData(image, 0, 0);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await paper.convertToBlob());
  link.download = fileName;
  link.click();
  // The download has its own hold on the data as soon as it has begun.
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
}
