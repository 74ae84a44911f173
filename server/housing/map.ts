import { squareMetres } from '../../src/common/amounts';
import { forms } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import { centreOf, corners, plotCalled, plotNumbered, sizeOf } from '../maps/ground/plots';
import { lineThrough, positionIn, positionOf, spotAt } from '../maps/ground/sheet';
import { plotsWithin } from '../maps/tiles/ground';
import { around } from '../maps/tiles/view';
import { mapPage } from '../maps/webMap';
import { handsOver, inScript, page, sayIn } from '../page';
import { Refusal, type Feature, type Reply, type Request } from '../serve';
import { bearerOf } from '../visitors';
import { chooserBehind, type Applicant } from './applicants';
import { hold } from './facts';
import { communities, holdOf, letOthersLook, standingOf, take } from './land';

// The site on which applicants choose their plot. It holds the plot itself, and then sends them back to the app.

export const mapAddress = (community: number, token: string, isArabic: boolean) =>
  `/housing/map?${new URLSearchParams({ community: String(community), lang: isArabic ? 'ar' : 'en', token })}`;
const visitor = (token: string | null) => chooserBehind(bearerOf(token));

/** Where the map of each community opens: several plots are free there. */
const opensAt: Record<number, number> = { 862: 8622093, 838: 8382003, 754: 7541293, 466: 4663342 };
function middleFor(community: number, applicant: Applicant) {
  const own = [holdOf(applicant)?.plot, applicant.plot].find(plot => plot && Math.floor(plot / 10_000) === community);
  return positionOf(centreOf(plotNumbered(own ?? opensAt[community]!)!));
}

const title: Pair = ['Housing plots', 'أراضي الإسكان'];
const standings = { free: ['Free', 'متاحة'], taken: ['Taken', 'محجوزة'], own: ['Yours', 'لك'] } satisfies Record<string, Pair>;
/** Nobody needs to tell green from red: what is taken is grey, what is free bears its size, and the own plot has a thick line. */
const colours = { free: '#2e7d32', taken: '#77706c', own: '#b71e3d' };

const style = `
  .cityMap .leaflet-pane > svg path.leaflet-interactive { pointer-events: auto } path:focus-visible { outline: 0; stroke: #1a6fd1; stroke-width: 6 }
  .word { position: absolute; pointer-events: none; font: 700 13px Cairo; white-space: nowrap; unicode-bidi: plaintext; color: ${colours.free}; text-shadow: 0 0 3px #fff, 0 0 3px #fff, 0 0 3px #fff } .word.own { color: ${colours.own} }
  ul { display: flex; flex-wrap: wrap; gap: 4px 16px; list-style: none; margin: 0 0 4px; padding: 0; font-weight: 700 } li { display: flex; align-items: center; gap: 6px }
  li::before { content: ''; width: 18px; height: 18px; box-sizing: border-box; border: 2px solid; border-radius: 4px; background: color-mix(in srgb, currentColor 35%, #fff) } li.own::before { border-width: 4px }
  main { min-height: 80px }`;

function map({ query }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const applicant = visitor(query.get('token'));
  const community = communities.find(({ number }) => number === Number(query.get('community')));
  if (!applicant || !community)
    return page(
      say,
      title,
      `<h1>${say(['This map is too old', 'هذه الخريطة قديمة'])}</h1><p>${say(['Please enter your reference number again.', 'يرجى إدخال رقمك المرجعي من جديد.'])}</p>`,
    );
  const edges = around(lineThrough(corners(community)).map(({ lat, lng }) => [lat, lng]));
  const minutes = counted(hold.lasts, forms.minute, true);
  const words = {
    standings: Object.fromEntries(Object.entries(standings).map(([standing, word]) => [standing, say(word)])),
    plot: say(['Plot', 'قطعة الأرض']),
    begin: applicant.plot
      ? say([
          `Tap a free plot. ${applicant.plot} stays yours until you have reserved the new one.`,
          `اضغط على قطعة أرض متاحة. تبقى ${applicant.plot} لك حتى تحجز القطعة الجديدة.`,
        ])
      : say([
          `Tap a free plot. It is yours to decide about for ${hold.lasts} minutes.`,
          `اضغط على قطعة أرض متاحة لتُحجز لك مؤقتًا لمدة ${minutes}.`,
        ]),
    taken: say(['is taken.', 'محجوزة.']),
    wait: say(['One moment, please…', 'لحظة من فضلك…']),
    again: say(['It is held for you. Tap it to go on.', 'إنها محجوزة لك. اضغط عليها للمتابعة.']),
    away: say(['Check your connection, then try again.', 'يرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.']),
  };
  return mapPage(say, {
    title,
    style,
    about: `<ul>${Object.entries(standings)
      .map(([standing, word]) => `<li class="${standing}" style="color: ${colours[standing as keyof typeof colours]}">${say(word)}</li>`)
      .join('')}</ul><p id="says" role="status">${words.begin}</p>`,
    script: `
      const words = ${inScript(words)}, colours = ${inScript(colours)}, token = ${inScript(query.get('token'))}, lang = ${inScript(say(['en', 'ar']))}
      const tell = text => { document.getElementById('says').textContent = text }
      const drawn = L.featureGroup().addTo(map)
      let looks = 0, isAsking = false

      /** Only what is in sight, as it stands now. */
      async function draw() {
        const look = ++looks, bounds = map.getBounds()
        const corner = ({ lat, lng }) => lat + ',' + lng
        try {
          const sight = { token, lang, community: ${community.number}, from: corner(bounds.getSouthWest()), to: corner(bounds.getNorthEast()) }
          const answer = await fetch('/housing/plots?' + new URLSearchParams(sight))
          if (!answer.ok) throw answer.status
          const plots = await answer.json()
          if (look !== looks) return
          drawn.clearLayers()
          plots.forEach(show)
        } catch { if (look === looks) tell(words.away) }
      }
      function show({ number, is, size, corners }) {
        const color = colours[is]
        const shape = L.polygon(corners, { color, weight: is === 'own' ? 5 : 1.5, fillOpacity: is === 'taken' ? 0.28 : 0.35 }).addTo(drawn)
        const name = words.plot + ' ' + number
        shape.on('click', () => is === 'taken' ? tell(name + ' ' + words.taken) : choose(number))
        if (is === 'taken') return
        const path = shape.getElement()
        for (const [key, value] of Object.entries({ role: 'button', tabindex: 0, 'aria-label': [name, words.standings[is], size].join(', ') })) path.setAttribute(key, value)
        path.onkeydown = event => { if (event.key === 'Enter' || event.key === ' ') choose(number) }
        if (map.getZoom() > 17) shape.bindTooltip(is === 'own' ? words.standings.own : size, { permanent: true, direction: 'center', className: 'word ' + is })
      }
      /** Holds the plot, and opens it in the app. */
      async function choose(plot) {
        if (isAsking) return
        isAsking = true
        tell(words.wait)
        try {
          const answer = await fetch('/housing/hold', { method: 'POST', body: new URLSearchParams({ token, lang, plot }) })
          if (!answer.ok) throw answer.status
          const { link, reason } = await answer.json()
          tell(reason || words.plot + ' ' + plot + '. ' + words.again)
          if (link) ${handsOver('link')}
          draw()
        } catch { tell(words.away) }
        isAsking = false
      }

      map.setMinZoom(17).setMaxBounds(${inScript([edges.from, edges.to])})
      map.on('moveend', draw)
      map.setView(${inScript(middleFor(community.number, applicant))}, 18, { animate: false })`,
  });
}

const json = (value: unknown): Reply => ({
  type: 'application/json',
  body: JSON.stringify(value),
  headers: { 'cache-control': 'no-store' },
});

/** Further than the map can see, in metres. */
const furthest = 1500;
function plots({ query }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const applicant = visitor(query.get('token'));
  const [from, to] = [positionIn(query.get('from') ?? ''), positionIn(query.get('to') ?? '')];
  if (!applicant || !from || !to) throw new Refusal(400);
  const seen = around([from, { lat: from.lat, lng: to.lng }, to, { lat: to.lat, lng: from.lng }].map(spotAt));
  if (Math.max(seen.to[0] - seen.from[0], seen.to[1] - seen.from[1]) > furthest) throw new Refusal(400);
  const shown = plotsWithin(seen)
    .filter(({ block }) => block.use === 'plots' && block.district.number === Number(query.get('community')))
    .map(plot => ({
      number: plot.number,
      is: standingOf(plot, applicant),
      size: say(squareMetres(sizeOf(plot))),
      corners: corners(plot).map(positionOf),
    }));
  letOthersLook();
  return json(shown);
}

function choose({ form, method }: Request): Reply {
  const applicant = visitor(form.get('token'));
  if (method !== 'POST' || !applicant) throw new Refusal(403);
  const plot = plotCalled(form.get('plot') ?? '');
  const reason = take(plot, applicant);
  if (reason) return json({ reason: sayIn(form.get('lang'))(reason) });
  const value = [plot!.number, applicant.reference, plot!.block.district.number, applicant.plot ?? 'NA'].join(',');
  return json({ link: `cityservices://housing?${new URLSearchParams({ applicant: value })}` });
}

export const pages: Feature['pages'] = { '/housing/map': map, '/housing/plots': plots, '/housing/hold': choose };
