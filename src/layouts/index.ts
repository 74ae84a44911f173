// What pages are made of.
import './look';
export { AttachedPhoto } from './AttachedPhoto';
export { BulletList } from './BulletList';
export { Buttons } from './Buttons';
export { Card, Fact, Facts, Halves, Sum, type KnownFact } from './Card';
export { CardFoot } from './CardFoot';
export { Day, Days } from './Days';
export { EmptyState, Failed } from '../kit/EmptyState';
export { Cards, Entries, Entry, Loading } from './Entry';
export { Page } from './Page';
export { PageHero } from './PageHero';
export { PlaceCard } from './PlaceCard';
export { Price } from './Price';
export { ResultMessage } from './ResultMessage';
export { Status } from './Status';
export { NextStep, Steps } from './Steps';
export { ThankYou } from './ThankYou';
export { Timeline } from './Timeline';
