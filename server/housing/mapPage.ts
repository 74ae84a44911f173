/*
 * Builds the web page of one community's map, with a legend, a line that says what to do, and the
 * script that draws plots and takes taps. The server settles language, colours, bounds and the
 * opening view and writes them into the script; what is free is asked for from the browser each
 * time the map has moved. A tap asks the server to hold the plot, hands the link to the app and
 * draws again.
 */
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import type { District } from '../maps/ground/districts';
import { centreOf, corners, plotNumbered } from '../maps/ground/plots';
import { lineThrough, positionOf } from '../maps/ground/sheet';
import { around } from '../maps/tiles/view';
import { mapPage } from '../maps/webMap';
import { fetchInTime, handsOver, inScript, type Say } from '../page';
import type { Applicant } from './applicants';
import { hold } from './facts';
import { holdOf } from './land';

export const title: Pair = ['Housing plots', 'أراضي الإسكان'];
/**
 * The keys are the standings that the server gives a plot. The script finds words and colours by
 * them, so a new standing needs an entry here, in the colours and in the script's weights.
 */
const standings = { free: ['Free', 'متاحة'], taken: ['Taken', 'محجوزة'], own: ['Yours', 'لك'] } satisfies Record<string, Pair>;
/** Nobody needs to tell green from red: what is free bears its size, and the own plot a word and a thick line. */
const colours = { free: '#2e7d32', taken: '#77706c', own: '#b71e3d' };

/**
 * Words lie over the plots and let taps through to the shape below. In the legend the squares take
 * their colour from the text of their item, and the own one gets a thicker border, like the own
 * plot on the map.
 */
const style = `
  .cityMap .leaflet-pane > svg path.leaflet-interactive { pointer-events: auto } path:focus-visible { outline: 0; stroke: #1a6fd1; stroke-width: 6 }
  .word { position: absolute; pointer-events: none; font: 700 13px/1.35 Cairo; white-space: nowrap; unicode-bidi: plaintext; color: ${colours.free}; background: #fff; border-radius: 9px; padding: 0 5px } .word.own { color: ${colours.own} }
  ul { display: flex; flex-wrap: wrap; gap: 4px 16px; list-style: none; margin: 0 0 4px; padding: 0; font-weight: 700 } li { display: flex; align-items: center; gap: 6px }
  li::before { content: ''; width: 18px; height: 18px; box-sizing: border-box; border: 2px solid; border-radius: 4px; background: color-mix(in srgb, currentColor 35%, #fff) } li.own::before { border-width: 4px }
  main { min-height: 80px }`;

/** Where the map of each community opens: several plots are free there. */
const opensAt: Record<number, number> = { 862: 8622093, 838: 8382003, 754: 7541293, 466: 4663342 };
/**
 * Opens the map at the visitor's own plot if it lies in this community, or else at a place with
 * plots to choose from. Each community that is offered needs an entry in opensAt, or there would
 * be no plot to take the centre of.
 */
function middleOf({ number }: District, applicant: Applicant) {
  // The community is the plot's number without its last four digits: 8622071 divided by 10000 and
  // rounded down is 862. The held plot goes before the reserved one, as it is the one being
  // decided about.
  const own = [holdOf(applicant)?.plot, applicant.plot].find(plot => plot && Math.floor(plot / 10_000) === number);
  return positionOf(centreOf(plotNumbered(own ?? opensAt[number]!)!));
}

/**
 * Goes by what is most pressing: a plot held now, then one already reserved, and last somebody who
 * has neither. A hold that has run out counts as none.
 */
function whatToDo(applicant: Applicant, community: District): Pair {
  const held = holdOf(applicant)?.plot;
  if (held) {
    const { number, name } = plotNumbered(held)!.block.district;
    // A plot held in another community can't be tapped on this map, so its community is named, and
    // that a new tap lets go of it.
    return number === community.number
      ? [`Plot ${held} is held for you. Tap it to go on.`, `قطعة الأرض ${held} محجوزة لك. اضغط عليها للمتابعة.`]
      : [
          `Plot ${held} in ${name[0]} is held for you until you tap another.`,
          `قطعة الأرض ${held} في ${name[1]} محجوزة لك حتى تضغط على قطعة أخرى.`,
        ];
  }
  // Reached only without a hold; the old plot isn't given up until the new one is confirmed.
  if (applicant.plot)
    return [
      `Tap a free plot. ${applicant.plot} stays yours until you have reserved the new one.`,
      `اضغط على قطعة أرض متاحة. تبقى ${applicant.plot} لك حتى تحجز القطعة الجديدة.`,
    ];
  return [
    `Tap a free plot to hold it for ${hold.lasts} minutes.`,
    `اضغط على قطعة أرض متاحة لتُحجز لك مؤقتًا لمدة ${counted(hold.lasts, arabicPlurals.minute, true)}.`,
  ];
}

/** The plots of a community, on which an applicant taps the one that they want. */
export function communityMap(say: Say, community: District, applicant: Applicant, token: string) {
  // Pairs of degrees go into the box here, not spots on the sheet, because the map in the browser
  // takes its outermost bounds in degrees.
  const edges = around(lineThrough(corners(community)).map(({ lat, lng }) => [lat, lng]));
  // Chosen here in the visitor's language, so the script needs no translation. The standings lie
  // beside the other words under their own keys, which lets the script write words[is].
  const words = {
    ...Object.fromEntries(Object.entries(standings).map(([standing, word]) => [standing, say(word)])),
    plot: say(['Plot', 'قطعة الأرض']),
    isTaken: say(['is taken.', 'محجوزة.']),
    isHeld: say(['is held for you. Tap it to go on.', 'محجوزة لك. اضغط عليها للمتابعة.']),
    wait: say(['One moment, please…', 'لحظة من فضلك…']),
    away: say(['Check your connection, then try again.', 'يرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.']),
  };
  // The class gives the own plot its thicker border, and the colour in the style feeds both the
  // word and its square.
  const legend = Object.entries(standings).map(
    ([standing, word]) => `<li class="${standing}" style="color: ${colours[standing as keyof typeof colours]}">${say(word)}</li>`,
  );
  // In the script, each draw takes a number from looks, and an answer that a newer draw has
  // overtaken is dropped, so old standings never cover new ones. A failed draw shows its notice
  // without changing told, so the next good draw puts the former text back; a failed tap goes
  // through tell and stays. While isAsking is set further taps do nothing, and it is cleared after
  // failures too. The listener for moveend has to stand before setView, because that call is what
  // sets off the first draw. Sizes appear only above zoom 17, where they have room.
  return mapPage(say, {
    title,
    style,
    about: `<ul>${legend.join('')}</ul><p id="says" role="status">${say(whatToDo(applicant, community))}</p>`,
    script: `
      const words = ${inScript(words)}, colours = ${inScript(colours)}, visitor = ${inScript({ token, lang: say(['en', 'ar']) })}
      const says = document.getElementById('says')
      /** It stands there again once plots that didn't come are there. */
      let told = says.textContent
      const tell = (...text) => { says.textContent = told = text.join(' ') }
      const ask = async (path, given, more) => {
        const { ok, status, text } = await (${fetchInTime})(path + (given ? '?' + new URLSearchParams({ ...visitor, ...given }) : ''), more)
        if (!ok) throw status
        return JSON.parse(text)
      }
      const drawn = L.featureGroup().addTo(map)
      let looks = 0, isAsking = false

      /** Only what is in sight, as it stands now. */
      async function draw() {
        const look = ++looks, corners = [map.getBounds().getSouthWest(), map.getBounds().getNorthEast()]
        const [from, to] = corners.map(({ lat, lng }) => lat + ',' + lng)
        try {
          const plots = await ask('/housing/plots', { community: ${community.number}, from, to })
          if (look !== looks) return
          drawn.clearLayers()
          plots.forEach(show)
          if (says.textContent !== told) says.textContent = told
        } catch { if (look === looks) says.textContent = words.away }
      }
      function show({ number, is, size, corners }) {
        const [weight, fillOpacity] = { free: [1.5, 0.35], taken: [1.5, 0.28], own: [5, 0.35] }[is]
        const shape = L.polygon(corners, { color: colours[is], weight, fillOpacity }).addTo(drawn)
        if (is === 'taken') return shape.bringToBack().on('click', () => tell(words.plot, number, words.isTaken))
        shape.on('click', () => choose(number))
        const path = shape.getElement()
        path.onkeydown = ({ key }) => { if (key === 'Enter' || key === ' ') choose(number) }
        const spoken = { role: 'button', tabindex: 0, 'aria-label': words.plot + ' ' + number + ', ' + words[is] + ', ' + size }
        for (const name in spoken) path.setAttribute(name, spoken[name])
        if (map.getZoom() > 17) shape.bindTooltip(is === 'own' ? words.own : size, { permanent: true, direction: 'center', offset: [0, 16], className: 'word ' + is })
      }
      /** Has the plot held, and shows it in the app. */
      async function choose(plot) {
        if (isAsking) return
        isAsking = true
        tell(words.wait)
        try {
          const { link, reason } = await ask('/housing/hold', undefined, { method: 'POST', body: new URLSearchParams({ ...visitor, plot }) })
          if (reason) tell(reason)
          else tell(words.plot, plot, words.isHeld)
          if (link) ${handsOver('link')}
          draw()
        } catch { tell(words.away) }
        isAsking = false
      }

      map.setMinZoom(17).setMaxBounds(${inScript([edges.from, edges.to])})
      map.on('moveend', draw)
      map.setView(${inScript(middleOf(community, applicant))}, 18, { animate: false })`,
  });
}
