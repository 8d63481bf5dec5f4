import { flipRows } from './flip-rows';
import { type Host, host, type Platform } from './host';
import { cssFont } from './text-painter';

/** What a web page has in place of the stand-ins of `host`. */
export function browserHost(): Partial<Host> {
  const pen = document.createElement('canvas').getContext('2d')!;
  return {
    platform: { runtime: 'browser', system: systemOf(navigator.userAgent), language: navigator.language },
    storage: ownStorage() ?? host.storage,
    createRequest: () => new XMLHttpRequest(),
    measureText: (text, size, font) => {
      pen.font = cssFont(size, font);
      return pen.measureText(text).width;
    },
    restart: () => location.reload(),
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
function ownStorage(): Storage | undefined {
  try {
    return localStorage;
  } catch {
    return undefined;
  }
}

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
