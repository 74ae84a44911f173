/*
 * Builds the park's content as a tree of linked objects from the attractions, facilities and
 * facts, with all texts in one language. Links run from child to parent: each object names the one
 * above it when it is created, so a parent has to exist before its children. Everything hangs from
 * the chapter, which hangs through the park's info from the root that is returned. The wrappers
 * between add no data here; they only join the levels.
 */
import { aed } from '../../src/common/amounts';
import { create } from '../../src/runtime/objects';
import type { Pair } from '../../src/runtime/language';
import * as tree from '../../src/features/themedpark/model';
import { areaWith } from '../../src/widgets/QzLumericParkNavigator/areas';
import { drawingUrl } from '../drawings';
import { attractions, facilities, type Attraction } from './attractions';
import * as facts from './facts';

/** Everything that the park tells of itself, in one language. */
export function contentIn(half: 0 | 1) {
  // Half 0 is English and 1 is Arabic, as in every pair.
  const say = (text: Pair) => text[half];
  const nameOf = (area: string) => areaWith(area)!.name[half];
  const root = create(tree.LumericParkRoot);
  const chapter = create(tree.Acf, { Acf_LumericParkInfo: create(tree.LumericParkInfo, { LumericParkInfo_LumericParkRoot: root }) });

  const info = create(tree.Park_info, { Park_address: say(facts.address), Park_info_Acf: chapter });
  const numbers = create(tree.TolvarWrapper, { TolvarWrapper_Park_info: info });
  // Value is named after the field it fills, and skips say because the number is the same in both
  // languages.
  for (const [place, Value] of facts.geoAddresses) create(tree.Tolvar, { Title: say(place), Value, Tolvar_TolvarWrapper: numbers });
  for (const { what, days, time } of facts.openingHours)
    create(tree.OpeningHours, { Title: say(what), Day: say(days), Time: say(time), OpeningHours_Park_info: info });

  const all = create(tree.Attractions, { Attractions_Acf: chapter });
  // One wrapper for each attraction. tell can be called above its own lines because function
  // declarations are hoisted.
  for (const attraction of attractions) tell(attraction, create(tree.atractionWrapper, { atractionWrapper_Attractions: all }));
  function tell({ area, drawing, summary, lines = [], plants = [] }: Attraction, atractionWrapper: tree.atractionWrapper) {
    const picture = drawingUrl(drawing);
    const told = create(tree.Attraction, {
      Title: nameOf(area),
      Summary: say(summary),
      Icon: picture,
      Banner: picture,
      Attraction_atractionWrapper: atractionWrapper,
    });
    const description = create(tree.Descriptions, { Descriptions_Attraction: told });
    for (const line of lines) create(tree.description, { Description: say(line), description_Descriptions: description });
    // Made even for an attraction without plants, which then has an empty list under it.
    const grown = create(tree.Plants, {
      Plants_Additionnal_plants: create(tree.Additionnal_plants, { Additionnal_plants_Attraction: told }),
    });
    // Here `drawing` is still the attraction's: a plant without one of its own falls back to it,
    // so the onion of area 4 shows 'onion'.
    for (const { name, about, drawing: own = drawing } of plants) {
      create(tree.Plant, {
        Title: say(name),
        Description: say(about),
        Image: drawingUrl(own),
        isHidden: true,
        Plant_plantWrapper: create(tree.plantWrapper, { plantWrapper_Plants: grown }),
      });
    }
  }

  const useful = create(tree.Facilities, { Facilities_Main_facilities: create(tree.Main_facilities, { Main_facilities_Acf: chapter }) });
  // Facilities carry only a number and a drawing; their names come from the plan.
  for (const [area, drawing] of facilities) {
    create(tree.Facility, {
      Title: nameOf(area),
      Icon: drawingUrl(drawing),
      Facility_facilitiesWrapper: create(tree.facilitiesWrapper, { facilitiesWrapper_Facilities: useful }),
    });
  }

  const people = create(tree.People_of_determination, {
    Description: say(facts.forPeopleOfDetermination.about),
    People_of_determination_Acf: chapter,
  });
  const services = create(tree.ServiceFacilityWrapper, { ServiceFacilityWrapper_People_of_determination: people });
  for (const service of facts.forPeopleOfDetermination.services)
    create(tree.ServiceFacility, { Service_facility: say(service), ServiceFacility_ServiceFacilityWrapper: services });

  const about = create(tree.About_park, { About_park_Acf: chapter });
  for (const place of facts.destinations)
    create(tree.ParkDestinations, { Park_destination: say(place), ParkDestinations_About_park: about });
  const ways = create(tree.ParkAccessWrapper, { ParkAccessWrapper_About_park: about });
  // A price of 0 is falsy and reads as free, so the park itself costs nothing, while 10 for the
  // halls goes through aed.
  for (const [title, price, more] of facts.access)
    create(tree.ParkAccess, {
      Title: say(title),
      Value: say(price ? aed(price) : ['Free', 'مجاني']),
      Description: say(more),
      ParkAccess_ParkAccessWrapper: ways,
    });
  const rules = create(tree.ParkRuleWrapper, { ParkRuleWrapper_About_park: about });
  for (const rule of facts.rules) create(tree.ParkRule, { Park_rules_regulation_description: say(rule), ParkRule_ParkRuleWrapper: rules });
  return root;
}
