/*
 * Serves the map on which an applicant picks a plot: the page itself, the plots in sight as data,
 * and the tap that holds one. The token in the address or form stands for the visitor in all
 * three, as there is no other sign of who they are. A tap that succeeds answers with a link that
 * carries the choice back into the app.
 */
import { squareMetres } from '../../src/common/amounts';
import { corners, plotCalled, sizeOf } from '../maps/ground/plots';
import { parsePosition, positionOf, spotAt } from '../maps/ground/sheet';
import { plotsWithin } from '../maps/tiles/ground';
import { around } from '../maps/tiles/view';
import { page, sayIn } from '../page';
import { HttpError, json, type Feature, type Reply, type Request } from '../serve';
import { bearerOf } from '../visitors';
import { chooserBehind } from './applicants';
import { communities, letOthersLook, standingOf, take } from './land';
import { communityMap, title } from './mapPage';

// The site on which applicants choose their plot. It holds the plot itself, and then sends them back to the app.

export const mapAddress = (community: number, token: string, isArabic: boolean) =>
  `/housing/map?${new URLSearchParams({ community: String(community), lang: isArabic ? 'ar' : 'en', token })}`;
/**
 * Gives nobody for a person whose numbers are all replaced or rejected, so these can neither look
 * nor hold.
 */
const visitor = (given: URLSearchParams) => chooserBehind(bearerOf(given.get('token')));

function map({ query }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const applicant = visitor(query);
  const community = communities.find(({ number }) => number === Number(query.get('community')));
  if (applicant && community) return communityMap(say, community, applicant, query.get('token')!);
  return page(
    say,
    title,
    `<h1>${say(['This map is too old', 'هذه الخريطة قديمة'])}</h1><p>${say(['Please enter your reference number again.', 'يرجى إدخال رقمك المرجعي من جديد.'])}</p>`,
  );
}

/** What is free now may be taken a moment later. */
const forNow = (value: unknown): Reply => ({ ...json(value), headers: { 'cache-control': 'no-store' } });

/** Further than the map can see, in metres. */
const furthest = 1500;
function plots({ query }: Request): Reply {
  const say = sayIn(query.get('lang'));
  const applicant = visitor(query);
  const [from, to] = [parsePosition(query.get('from') ?? ''), parsePosition(query.get('to') ?? '')];
  if (!applicant || !from || !to) throw new HttpError(400);
  // All four corners are turned into spots on the sheet, since a box that is straight in degrees
  // needn't be straight there.
  const seen = around([from, { lat: from.lat, lng: to.lng }, to, { lat: to.lat, lng: from.lng }].map(spotAt));
  // The longer side decides, so a long narrow strip is refused too.
  if (Math.max(seen.to[0] - seen.from[0], seen.to[1] - seen.from[1]) > furthest) throw new HttpError(400);
  const shown = plotsWithin(seen)
    .filter(({ block }) => block.use === 'plots' && block.district.number === Number(query.get('community')))
    .map(plot => ({
      number: plot.number,
      is: standingOf(plot, applicant),
      size: say(squareMetres(sizeOf(plot))),
      corners: corners(plot).map(positionOf),
    }));
  // Comes after the standings were read: the visitor sees the plot as free, and finds it taken on
  // the tap or the next look.
  letOthersLook();
  return forNow(shown);
}

function choose({ form, method }: Request): Reply {
  const applicant = visitor(form);
  // Holding changes something, so it takes a POST; merely opening an address must not hold a plot.
  if (method !== 'POST' || !applicant) throw new HttpError(403);
  const plot = plotCalled(form.get('plot') ?? '');
  // An unknown plot counts as taken, so past the next line the plot surely exists.
  const reason = take(plot, applicant);
  if (reason) return forNow({ reason: sayIn(form.get('lang'))(reason) });
  // For example 8622083,70014418,862,NA: plot, reference number, community, and the plot that they
  // would give up or NA.
  const value = [plot!.number, applicant.reference, plot!.block.district.number, applicant.plot ?? 'NA'].join(',');
  return forNow({ link: `cityservices://housing?${new URLSearchParams({ applicant: value })}` });
}

export const pages: Feature['pages'] = { '/housing/map': map, '/housing/plots': plots, '/housing/hold': choose };
