/*
 * Lets a person choose one service centre and go on to book there, now or later. The list and the
 * map are two views of the same BranchRoot: the choice lives in the IsSelected flags of its
 * centres and the view in its View attribute, so switching views keeps the choice. Both booking
 * buttons hand on the root, from which the booking code reads the chosen centre again.
 */
import { IconButton, RadioRow, Row, screen, useSource } from '../../kit';
import { Card, Entries, Entry, Loading, NextStep, Page, Status } from '../../layouts';
import { MapPage } from '../../layouts/MapPage';
import { children, say, type Pair } from '../../runtime';
import { look } from '../../theme';
import { CityMap } from '../../widgets/map/CityMap';
import { regionShowing } from '../../widgets/map/outlined';
import { Nav_Request_IssueTicket, Nav_Request_IssueTicket_Later } from './booking';
import { ACT_PhonCall, Act_Tolvar, Ds_MapDetails, OnC_SelectBranch, wayTo } from './centres';
import { isLaterOffered, isOpen, onlyNow } from './hours';
import { Branch, type BranchRoot } from './model';

/** Where a service is offered, and how many people wait: in a list or on the map. */
export default screen(function Centres(root: BranchRoot) {
  const centres = children(root, Branch);
  const chosen = centres.find(({ IsSelected }) => IsSelected);
  const title: Pair = [root.Name ?? '', root.NameArabic ?? ''];
  const view = <RadioRow chips labelHidden of={root} at="View" start="List" label={['View', 'العرض']} />;
  // Anything but "Map" shows the list, also a View that isn't set yet.
  const isMap = root.View === 'Map';
  // With a centre chosen on the map, the button carries no name of its own, because the centre's
  // whole entry already stands in the page's "about" place.
  const next = (
    <NextStep
      about={!chosen ? ['Choose a service centre', 'اختر مركز خدمة'] : isMap ? undefined : nameOf(chosen)}
      other={
        isLaterOffered() ? { text: ['Book later', 'احجز لوقت لاحق'], run: here => Nav_Request_IssueTicket_Later(root, here) } : undefined
      }
      text={['Book now', 'احجز الآن']}
      run={here => Nav_Request_IssueTicket(root, here)}
    />
  );
  if (isMap) {
    const about = chosen && (
      <Entries>
        <Centre of={chosen} />
      </Entries>
    );
    return (
      <MapPage title={title} above={view} about={about} next={next}>
        <CentreMap of={root} />
      </MapPage>
    );
  }
  return (
    <Page title={title} next={next}>
      {view}
      <Hours of={root} />
      <Card>
        <Entries of={centres} empty={null}>
          {centre => <Centre of={centre} />}
        </Entries>
      </Card>
    </Page>
  );
});

/** What can't be had at this hour. */
const Hours = screen(function Hours(root: BranchRoot) {
  const centres = children(root, Branch);
  const opens = centres[0]?.OpenTime ?? '';
  // One open centre is enough to keep this notice away. An empty list counts as closed, since
  // "some" finds nothing in it.
  if (!centres.some(isOpen))
    return (
      <Status
        is="Ended"
        text={[`The service centres are closed now. They open at ${opens}.`, `مراكز الخدمة مغلقة الآن، وتفتح الساعة ${opens}.`]}
      />
    );
  if (isLaterOffered()) return null;
  // Reached only while some centre is open but booking for later isn't on offer.
  return <Status is="Ended" text={onlyNow} />;
});
const nameOf = ({ Branchname = '', Branchnamearabic = '' }: Branch): Pair => [Branchname, Branchnamearabic];

/**
 * A tap on the chosen centre passes undefined and so clears the choice; a tap on another one moves
 * it there.
 */
const Centre = screen(function Centre(centre: Branch) {
  const { Customerswaiting: waiting, IsSelected, Branch_BranchRoot: root } = centre;
  // Undefined where latitude or longitude is lacking, and the directions button is left out then.
  const way = wayTo(centre);
  return (
    <Entry
      title={nameOf(centre)}
      line={[`${waiting} Customer waiting`, `عدد المنتظرين: ${waiting}`]}
      isChosen={IsSelected}
      run={() => OnC_SelectBranch(IsSelected ? undefined : centre, root!)}
      beside={
        <Row look="entryControls">
          <IconButton plain icon="phone" label={['Phone', 'اتصال']} run={() => ACT_PhonCall(centre)} />
          {way && <IconButton plain icon="navigation" label={['Direction', 'الاتجاهات']} run={way} />}
          <IconButton plain icon="map-pin" label={['Geo-address', 'العنوان الجغرافي']} run={() => Act_Tolvar(centre)} />
        </Row>
      }
    />
  );
});

const CentreMap = screen(function CentreMap(root: BranchRoot) {
  // Loading this also writes the fresh waiting counts into the centres themselves, so the list
  // shows them too after a visit to the map. A centre for which the service has no position gets
  // no pin, but stays in the list.
  const centres = useSource(Ds_MapDetails, root);
  if (!centres) return <Loading />;
  // Branchid is the key that ties a pin to its centre: the chosen pin and a tapped one are both
  // matched by it.
  const places = centres.map(({ centre, lat, lng }) => ({
    key: centre.Branchid!,
    title: say(nameOf(centre)),
    latitude: lat,
    longitude: lng,
  }));
  // Unlike in the list, tapping the chosen pin again keeps it chosen. A key that matches no centre
  // would clear the choice.
  return (
    <CityMap
      region={regionShowing([places])}
      places={places}
      chosen={centres.find(({ centre }) => centre.IsSelected)?.centre.Branchid}
      showsPosition
      placeTapped={key => OnC_SelectBranch(centres.find(({ centre }) => centre.Branchid === key)?.centre, root)}
      style={look('wholeMap').container}
    />
  );
});
