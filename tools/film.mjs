// Films a level that is played by itself: sheets of small stills, each with its time and what the characters show.
import { mkdirSync, writeFileSync } from 'node:fs';

/**
 * Takes a still every so many ticks of the game from now on, from one second of it to another, and writes the sheets into a folder.
 * Fewer stills `across` are larger ones, and `area` is the part of the stage they show: x, y, width and height.
 * @param {import('./webkit.mjs').PlainPage} page
 * @returns {Promise<() => Promise<void>>} to be called at the end, writes the sheets
 */
export async function film(page, folder, { every, from, to, across, area }) {
  mkdirSync(folder, { recursive: true });
  await page.evaluate(roll, [every, from, to, across, area]);
  return async () => {
    const count = await page.evaluate(() => window.endFilm());
    for (let sheet = 0; sheet < count; sheet++) {
      const url = await page.evaluate((i) => window.sheets[i], sheet);
      writeFileSync(`${folder}/${String(sheet + 1).padStart(2, '0')}.jpg`, url.split(',')[1], 'base64');
    }
  };
}

/** Runs in the page. */
function roll([every, from, to, across, [left, top, wide, high]]) {
  const { state, page, draw, watchers } = window.pirouella;
  const width = Math.floor(1500 / across);
  const height = Math.round((width * high) / wide);
  const row = height + 16;
  const down = Math.floor(1580 / row);
  const sheet = Object.assign(document.createElement('canvas'), { width: across * width, height: down * row });
  const context = sheet.getContext('2d', { alpha: false });
  let taken = 0;
  let ticks = 0;

  const shown = () =>
    Object.entries(state)
      .filter(([name, clip]) => name.startsWith('current') && clip?.shown && clip.visible && clip.currentLabel)
      .map(([, clip]) => clip.currentLabel)
      .join(' / ');
  window.sheets = [];
  window.endFilm = () => {
    if (taken) window.sheets.push(sheet.toDataURL('image/jpeg', 0.9));
    taken = 0;
    return window.sheets.length;
  };

  watchers.push(() => {
    const second = ticks / 30;
    if (ticks++ % every || second < from || second > to) return;
    if (!taken) {
      context.fillStyle = '#fff';
      context.fillRect(0, 0, sheet.width, sheet.height);
    }
    const [x, y] = [(taken % across) * width, Math.floor(taken / across) * row];
    draw();
    const { canvas, scaleX, scaleY } = page.stage;
    context.drawImage(canvas, left * scaleX, top * scaleY, wide * scaleX, high * scaleY, x + 1, y, width - 2, height);
    context.fillStyle = '#234';
    context.font = '12px sans-serif';
    context.fillText(`${second.toFixed(every % 15 ? 2 : 1)}  ${shown()}`, x + 3, y + height + 12, width - 6);
    if (++taken === across * down) window.endFilm();
  });
}
