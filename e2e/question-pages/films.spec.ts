/** The page of ours that frames films for questions, which on phones come from a local file. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { webAssets } from '../../tools/page/assets.ts';
import { expect, test } from './support.ts';

test.use({ ownPage: true });

const PLAYER = 'http://localhost:4010/frames/embed/';

// The address after the "#" of the player page, and the one it must request, or undefined where it
// must refuse. The second begins with the right path but leaves it by "..", and the third only
// continues the folder's name.
for (const [address, asked] of [
  [`${PLAYER}abc?rel=0`, `${PLAYER}abc?rel=0`],
  [`${PLAYER}../scorm`, undefined],
  ['http://localhost:4010/frames/embed.example/', undefined],
  ['https://guest.example/', undefined],
  ['javascript:parent.postMessage(1,"*")', undefined],
] as const) {
  test(`it ${asked ? 'tells a player where it stands' : `doesn’t frame ${address}`}`, async ({
    page,
    pages: _built,
  }, testInfo) => {
    const requests: (string | undefined)[][] = [];
    // The player page comes from the local build and isn't counted. Other requests are noted with
    // their referer and get a stub, so nothing reaches a network.
    await page.route(/^http/, async route => {
      const request = route.request();
      const { referer } = await request.allHeaders();
      if (request.url().includes('player.html')) {
        return route.fulfill({ path: join(webAssets, 'player.html') });
      }
      requests.push([request.url(), referer]);
      return route.fulfill({ contentType: 'text/html', body: '<p>Phim</p>' });
    });
    const question = testInfo.outputPath('question.html');
    writeFileSync(
      question,
      `<iframe src="http://127.0.0.1:4010/web/player.html#${address}"></iframe>`,
    );
    await page.goto(pathToFileURL(question).href);
    const film = page.frameLocator('iframe').frameLocator('iframe');
    if (asked) await expect(film.getByText('Phim')).toBeVisible();
    else await expect(page.frameLocator('iframe').getByText('Không mở được video')).toBeVisible();
    // One request at most, and its referer is just the origin of the framing page. A refused
    // address causes none.
    expect(requests).toEqual(asked ? [[asked, 'http://127.0.0.1:4010/']] : []);
  });
}
