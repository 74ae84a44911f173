/*
 * Measures how fast the app opens, answers a tap and draws, and prints the figures beside those of
 * an empty page. Three builds are made first, and each is served by its own process on its own
 * port. One browser is shared by the measurements, except that Lighthouse is run through judge.
 * They run one after another, since at the same time they would slow each other down. Scripts put
 * into the pages note times on window, and the functions here collect them and reduce them to
 * medians.
 */
import { spawn } from 'node:child_process';
import { chromium } from 'playwright-core';
import { findChromium, needChromium, quiet, whole } from '../chromium.mjs';
import { build, install } from '../ready.mjs';
import { judge } from './lighthouse.mjs';

// The app beside an empty page: both built, served and opened on this machine in this run.

const rounds = 20;
/**
 * Sorts a copy, so the caller's list keeps its order. With an even count it takes the upper of the
 * two middle values: of 20 times, the eleventh.
 */
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const inMs = value => `${value.toFixed(1)} ms`;

install();
needChromium(whole);
await build(['web'], 'dist');
await build(['web'], '../../../dist/bench-empty', 'run/bench/empty');
await build(['web'], '../../../dist/bench-looks', 'run/bench/looks');

const servers = [];
/**
 * Detached makes the process the leader of its own group, so that at the end the group can be
 * stopped as a whole, with whatever npx started.
 */
async function serve(folder, port) {
  const server = spawn('npx', ['tsx', 'server/index.ts'], {
    env: { ...process.env, PORT: port, BUILD: folder },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  servers.push(server);
  // The first output counts as ready. An exit before that rejects; a later one changes nothing, as
  // the promise is already settled.
  await new Promise((ready, fail) => {
    server.stdout.once('data', ready);
    server.once('exit', () => fail(new Error(`Port ${port} is taken`)));
  });
  return `http://localhost:${port}`;
}
const [app, empty, looks] = await Promise.all([serve('dist', 8191), serve('dist/bench-empty', 8192), serve('dist/bench-looks', 8193)]);
const browser = await chromium.launch({ executablePath: findChromium(whole), args: quiet });

/** Notes when an element first stands on the page. */
const watch = selector => {
  // Runs in the page, so it can use nothing from this module except the selector handed to it.
  const look = () => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    // Waits for the next frame, so the time lies close to when the element is drawn. The page's
    // clock starts with the navigation, so shownAt is already the time since opening.
    requestAnimationFrame(() => Object.assign(window, { shownAt: performance.now() }));
  };
  const observer = new MutationObserver(look);
  observer.observe(document, { childList: true, subtree: true });
};

/** From opening the address to the first usable screen, and the JavaScript loaded by then. */
async function opening(address, selector, prepare) {
  // All rounds share one context, so what the first leaves in storage or cache is there for the
  // later ones.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  if (prepare) await prepare(context);
  const times = [];
  let script = 0;
  for (let round = 0; round < rounds; round++) {
    const page = await context.newPage();
    await page.addInitScript(watch, selector);
    await page.waitForTimeout(500); // a new window is busy with itself at first
    await page.goto(address);
    await page.waitForFunction(() => 'shownAt' in window);
    times.push(await page.evaluate(() => window.shownAt));
    // Adds up the unpacked size of scripts requested before the screen stood there. Each round
    // overwrites the sum, so the last one is returned.
    script = await page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime, initiatorType }) => name.endsWith('.js') && initiatorType === 'script' && startTime < window.shownAt)
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    );
    await page.close();
  }
  await context.close();
  return { time: median(times), script };
}

/** Notes since when a control can be tapped: it stands there, and nothing lies over it. */
const watchTap = (selector, words) => {
  const look = () => {
    // Empty words match any text, so then the selector alone decides.
    const control = [...document.querySelectorAll(selector)].find(({ textContent }) => textContent.includes(words));
    const { x, y, width, height } = control?.getBoundingClientRect() ?? {};
    const isFree = !!width && control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    // Keeps the first moment of an unbroken free stretch. Free at 900, covered at 1200 and free
    // again at 1500 gives 1500.
    window.freeSince = isFree ? (window.freeSince ?? performance.now()) : undefined;
    requestAnimationFrame(look);
  };
  look();
};
const aWhile = 2000;

/** On a phone with a slow processor and 200 kB/s: when something stands there, and from when on a control can be tapped. */
async function openingSlowly(address, [selector, words], prepare) {
  const [sights, times] = [[], []];
  // Five rounds, each in a new context, so nothing is cached from the round before.
  for (let round = 0; round < rounds / 4; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    if (prepare) await prepare(context);
    const page = await context.newPage();
    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await phone.send('Network.enable');
    await phone.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 100,
      downloadThroughput: 200_000,
      uploadThroughput: 50_000,
    });
    // An init script takes a single argument, so the function is sent as text with both values
    // written into the call.
    await page.addInitScript(`(${watchTap})(${JSON.stringify(selector)}, ${JSON.stringify(words)})`);
    await page.goto(address);
    // While the control is missing or covered, freeSince is undefined and the comparison with NaN
    // is false, so the wait goes on. What is reported later is the start of the free stretch,
    // without these two seconds.
    await page.waitForFunction(aWhile => performance.now() - window.freeSince > aWhile, aWhile);
    sights.push(await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime));
    times.push(await page.evaluate(() => window.freeSince));
    await context.close();
  }
  return { sight: median(sights), time: median(times) };
}

/** A device that has been used before: the walkthrough lies behind it. */
async function use(context) {
  const page = await context.newPage();
  // Set before the app's own scripts run. Storage belongs to the context, so pages opened in it
  // later find the mark too.
  await page.addInitScript(() => localStorage.setItem('firstLoadOver', 'Y'));
  await page.goto(app);
  await page.waitForTimeout(3000);
  await page.close();
}

/** From a tap in the bottom bar to the opened screen. */
async function tapping() {
  const first = [];
  const later = [];
  for (let round = 0; round < rounds; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    await use(context);
    const page = await context.newPage();
    await page.goto(app);
    await page.waitForTimeout(1800);
    // Both taps happen in the same page: the first opens the screen for the first time, the second
    // when it has been open before.
    for (const times of [first, later]) {
      times.push(
        await page.evaluate(async () => {
          // Takes the first and the fifth link of the bar, so this depends on their order.
          const [home, , , , more] = document.querySelectorAll('[role=navigation] a, nav a, [role=navigation] [role=link]');
          // A changed number of these elements is taken as the sign that the screen has opened.
          const layers = () => document.querySelectorAll('[tabindex="-1"]').length;
          const before = layers();
          const begun = performance.now();
          const took = await new Promise(opened => {
            new MutationObserver((_, observer) => {
              if (layers() === before) return;
              observer.disconnect();
              opened(performance.now() - begun);
            }).observe(document, { childList: true, subtree: true });
            more.click();
          });
          // Goes back, so that the second tap starts from the same screen as the first.
          home.click();
          await new Promise(next => setTimeout(next, 100));
          return took;
        }),
      );
    }
    await context.close();
  }
  return { first: median(first), later: median(later) };
}

/** Pages are judged in turn: what else this computer does meanwhile disturbs all of them. */
async function judging(...addresses) {
  const rounds = [];
  for (let round = 0; round < 3; round++) {
    const judged = [];
    for (const address of addresses) judged.push(await judge(address));
    rounds.push(judged);
  }
  return addresses.map((_, page) => {
    // Each measure gets its own median of three, so the figures in one line may come from
    // different rounds.
    const of = measure => median(rounds.map(judged => judged[page][measure]));
    return `performance ${of('performance').toFixed()}, largest paint ${inMs(of('largestPaint'))}, blocked for ${inMs(of('blocked'))}`;
  });
}

async function drawing() {
  const page = await browser.newPage();
  await page.goto(looks);
  await page.waitForFunction(() => 'draw' in window);
  const times = { plain: [], styled: [] };
  // The first five rounds only warm up and are not counted, which leaves 20 times for each kind.
  for (let round = 0; round < rounds + 5; round++) {
    for (const name of ['plain', 'styled']) {
      await page.evaluate(name => window.draw(name), name);
      await page.waitForTimeout(20);
      if (round >= 5) times[name].push(await page.evaluate(() => window.took));
      // Emptied after each drawing, so the next time doesn't include removing the previous
      // widgets.
      await page.evaluate(() => window.clear());
    }
  }
  return { plain: median(times.plain), styled: median(times.styled) };
}

try {
  const bare = await opening(empty, '[role=heading], h1, h2');
  const home = await opening(app, '[role=group] button', use);
  console.log(
    `First usable screen  ${inMs(home.time)}, an empty page ${inMs(bare.time)}: ${(home.time / bare.time).toFixed(2)} times (aim 1.5)`,
  );
  console.log(
    `JavaScript by then   ${Math.round(home.script / 1000)} kB, an empty page ${Math.round(bare.script / 1000)} kB (aim under 900)`,
  );
  const slowBare = await openingSlowly(empty, ['[role=heading], h1, h2', '']);
  const slowNew = await openingSlowly(app, ['button', 'Next']);
  const slowKnown = await openingSlowly(app, ['[role=group] button', ''], use);
  console.log(`On a slow phone      first sight ${inMs(slowNew.sight)} (aim 1000), an empty page ${inMs(slowBare.sight)}`);
  console.log(`  until it can be tapped  the walkthrough of a new person ${inMs(slowNew.time)}, an empty page ${inMs(slowBare.time)}`);
  console.log(`                          home of a returning person ${inMs(slowKnown.time)}`);
  const [judgedApp, judgedBare] = await judging(app, empty);
  console.log(`Lighthouse           a new person   ${judgedApp}`);
  console.log(`                     an empty page  ${judgedBare}`);
  const tap = await tapping();
  console.log(`From a tap to its screen  first ${inMs(tap.first)} (aim 50), later ${inMs(tap.later)} (aim 16)`);
  const { plain, styled } = await drawing();
  console.log(`500 widgets  styled ${inMs(styled)}, plain ${inMs(plain)}: ${(styled / plain).toFixed(2)} times (aim 1.2)`);
} finally {
  await browser.close();
  // The minus sign addresses the whole process group. Standing in finally, this also happens when
  // a measurement fails.
  for (const server of servers) process.kill(-server.pid);
}
