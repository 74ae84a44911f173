/*
 * Builds a whole HTML page around a Leaflet map, and serves the Leaflet script that the page
 * loads. The server settles language and direction through `say` and writes the caller's script
 * into `drawMap`, where `map` is in scope; `outlining` makes script text that relies on that name.
 * In the browser, `begin` makes sure that Leaflet is there, and then draws.
 */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { look } from '../../src/widgets/map/look';
import { fetchInTime, typefaces, type Say } from '../page';
import { escaped, type Feature, type Reply } from '../serve';
import type { Name } from './ground/districts';
import type { Position } from './ground/sheet';

/**
 * The title gets escaped on its way into the page. The other parts go in as they are, so `about`
 * must be finished HTML and `script` must run inside a function.
 */
interface Shown {
  title: Name;
  /** What happens on the map, which the script knows as `map`. */
  script: string;
  /** HTML that stands below the map. */
  about: string;
  /** More style rules. */
  style?: string;
}
/** Draws round something on the map, each by its corners; the first one fills it. */
export const outlining = (outlines: readonly Position[][]) =>
  `const outlines = ${JSON.stringify(outlines)}.map(corners => L.polygon(corners, { color: '#b71e3d', weight: 4, fillOpacity: 0.12, interactive: false }).addTo(map))
   map.fitBounds(outlines[0].getBounds().pad(0.8), { animate: false })`;

/** A page with a map that people move, for the city's other sites. */
export function mapPage(say: Say, { title, script, about, style = '' }: Shown): Reply {
  const language = say(['en', 'ar']);
  // The script tag in the head normally brings Leaflet before `begin` runs. If `window.L` is
  // missing, `load` fetches the same file again with a time limit; a script element with its text
  // set runs as soon as it is appended, so `L` is there for `drawMap`. `begin` has to stay a
  // global function, because the button in the failure message calls it by name. The message is
  // cleared before Leaflet takes over the element. That element runs left to right in both
  // languages, so `.instead` sets the direction of its text again.
  const body = `<!doctype html><html lang="${language}" dir="${say(['ltr', 'rtl'])}"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>${escaped(say(title))}</title><script src="/leaflet.js"></script>
    <style>
      ${typefaces}
      html, body { height: 100%; margin: 0 } body { display: flex; flex-direction: column; font: 1rem/1.5 Cairo, system-ui, sans-serif; color: #333 }
      #map { flex: 1; min-height: 120px; direction: ltr } main { padding: 12px 16px } h1 { font-size: 1.125rem; line-height: 1.4; margin: 0; color: #9a102a } p { margin: 0 }
      .instead { height: 100%; display: grid; place-content: center; justify-items: center; gap: 16px; padding: 0 24px; text-align: center; font: 1rem/1.5 Cairo; direction: ${say(['ltr', 'rtl'])} }
      .instead button { min-height: 44px; padding: 0 24px; font: inherit; font-weight: 700; border: 0; border-radius: 22px; background: #b71e3d; color: #fff; cursor: pointer }
      ${look} ${style}
    </style>
    <div id="map" class="cityMap" role="application" aria-label="${say(['Map', 'خريطة'])}"></div><main>${about}</main>
    <script>
      const place = document.getElementById('map')
      const tell = text => { place.innerHTML = '<div class="instead" role="status">' + text + '</div>' }
      async function load() {
        const { ok, text } = await (${fetchInTime})('/leaflet.js')
        if (!ok) throw new Error('The map did not come')
        document.head.append(Object.assign(document.createElement('script'), { text }))
      }
      async function begin() {
        try {
          if (!window.L) {
            tell('${say(['Loading...', 'جار التحميل...'])}')
            await load()
          }
        } catch {
          return tell('${say(['The map didn’t come. Check your connection, then try again.', 'تعذر تحميل الخريطة. يرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.'])}<button onclick="begin()">${say(['Try again', 'حاول مرة أخرى'])}</button>')
        }
        place.textContent = ''
        drawMap()
      }
      function drawMap() {
        const map = L.map('map', { zoomControl: false, attributionControl: false, inertia: false, minZoom: 9, maxZoom: 20 })
        L.control.zoom({ position: 'bottomleft', zoomInTitle: '${say(['Zoom in', 'تكبير'])}', zoomOutTitle: '${say(['Zoom out', 'تصغير'])}' }).addTo(map)
        L.tileLayer('/map/tiles/street/${language}/{z}/{x}/{y}.svg', { maxZoom: 20 }).addTo(map)
        ${script}
      }
      begin()
    </script></html>`;
  // The page is built for the language and content of one request, so the browser keeps no copy of
  // it.
  return { body, headers: { 'cache-control': 'no-store' } };
}

/**
 * The file comes out of the installed package; `createRequire` finds it, as an ES module has no
 * `require` of its own. Browsers may keep it for 604800 seconds, which is seven days.
 */
export const pages: Feature['pages'] = {
  '/leaflet.js': async () => ({
    body: await readFile(createRequire(import.meta.url).resolve('leaflet/dist/leaflet.js')),
    type: 'text/javascript',
    headers: { 'cache-control': 'max-age=604800' },
  }),
};
