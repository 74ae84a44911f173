// What pages are made of.
import './look';
export { Answer } from './Answer';
export { AttachedPhoto } from './AttachedPhoto';
export { Buttons } from './Buttons';
export { Card, Fact, Facts, Halves, Sum, type KnownFact } from './Card';
export { CardFoot } from './CardFoot';
export { Day, Days } from './Days';
export { Cards, Coming, Entries, Entry } from './Entry';
export { Head } from './Head';
export { Failed, Nothing } from '../kit/Nothing';
export { Page } from './Page';
export { PlaceCard } from './PlaceCard';
export { Points } from './Points';
export { Price } from './Price';
export { Status } from './Status';
export { NextStep, Steps } from './Steps';
export { ThankYou } from './ThankYou';
export { Timeline } from './Timeline';
