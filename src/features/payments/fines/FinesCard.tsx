/*
 * Lets a person choose between building, company and vehicle and fill in the matching form, then
 * starts the search. One Visibility object holds the three flags and the three forms; the tabs set
 * the flags, and the Search button reads them to pick the form it sends. The searches in fines.ts
 * set HasValidationError on a form that lacks something, and the boxes here turn that into
 * messages.
 */
import { required } from '../../../common/forms';
import { Chooser, part, screen, Tabs, TextBox, useNew, useSource } from '../../../kit';
import { Card, Halves, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import {
  ACT_Visibility_ShowBuildingFine,
  ACT_Visibility_ShowCompanyFine,
  ACT_Visibilty_ShowVeichleFine,
  DSS_Visibility_CreateContext,
  nameOf,
  plateChoices,
} from './card';
import { Nav_BuildingFines, Nav_CompanyFines, Nav_VehicleFines } from './fines';
import type { BuildingFines, CompanyFines, VeichleFines, Visibility } from './model';

/** Looks up the fines of a building, a company or a vehicle. */
export default part(({ title }: { title: Pair }) => {
  // The card comes with all three forms already made, which is what the non-null marks on them
  // below rely on. As each tab has its own form object, what was typed under one tab is still
  // there after a look at another.
  const card = useNew(DSS_Visibility_CreateContext);
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={() => find(card)} />}>
      <Card>
        <Tabs
          label={['Fines of', 'غرامات']}
          of={[
            {
              text: ['Building', 'مبنى'],
              isShown: card.BuildingVisibility,
              run: () => ACT_Visibility_ShowBuildingFine(card),
              show: () => <Building of={card.Visibility_BuildingFines!} />,
            },
            {
              text: ['Company', 'شركة'],
              isShown: card.CompanyVisibility,
              run: () => ACT_Visibility_ShowCompanyFine(card),
              show: () => <Company of={card.Visibility_CompanyFines!} />,
            },
            {
              text: ['Vehicle', 'مركبة'],
              isShown: card.VehicleVisibility,
              run: () => ACT_Visibilty_ShowVeichleFine(card),
              show: () => <Vehicle of={card.Visibility_VeichleFines!} />,
            },
          ]}
        />
      </Card>
    </Page>
  );
});

/**
 * Reads the flags when Search is pressed, so the form that is sent is the one whose tab is shown.
 */
function find({
  BuildingVisibility,
  CompanyVisibility,
  Visibility_BuildingFines,
  Visibility_CompanyFines,
  Visibility_VeichleFines,
}: Visibility) {
  if (BuildingVisibility) return Nav_BuildingFines(Visibility_BuildingFines!);
  // Vehicle is what remains when the other two flags are off; a fourth kind of fine would need its
  // own test before this.
  return CompanyVisibility ? Nav_CompanyFines(Visibility_CompanyFines!) : Nav_VehicleFines(Visibility_VeichleFines!);
}

/**
 * Either number is enough. The message stands under the first box only, and goes as soon as one of
 * the two is filled, even though HasValidationError stays set until the next search.
 */
const Building = screen(function Building(form: BuildingFines) {
  return (
    <>
      <TextBox
        of={form}
        at="ParcelId"
        keyboard="number"
        max={20}
        label={['Plot number', 'رقم قطعة الأرض']}
        wrong={
          form.HasValidationError &&
          !form.ParcelId &&
          !form.ProjectNo && ['Please enter one of the two numbers.', 'يرجى إدخال أحد الرقمين.']
        }
        submit={() => Nav_BuildingFines(form)}
      />
      <TextBox
        of={form}
        at="ProjectNo"
        keyboard="number"
        max={20}
        label={['or project number', 'أو رقم المشروع']}
        submit={() => Nav_BuildingFines(form)}
      />
    </>
  );
});

/**
 * Submitting from the box runs the same search as the Search button, so both give the same
 * messages.
 */
const Company = screen(function Company(form: CompanyFines) {
  return (
    <TextBox
      of={form}
      at="TradeLicenseNumber"
      keyboard="number"
      max={20}
      label={['Trade licence number', 'رقم الرخصة التجارية']}
      wrong={form.HasValidationError && !form.TradeLicenseNumber && required}
      submit={() => Nav_CompanyFines(form)}
    />
  );
});

const Vehicle = screen(function Vehicle(form: VeichleFines) {
  // One list holds the choices for source, type and colour together; it is undefined until it has
  // loaded.
  const choices = useSource(plateChoices);
  // Picks one kind out of the list, and passes undefined on while there is no list, so a chooser
  // can tell loading from having no choices.
  const of = (kind: string) => choices?.filter(({ Kind }) => Kind === kind);
  const { HasValidationError, PlateNumber, Veichle_Source, Veichle_Type, Veichle_Color } = form;
  // Stays false until a search has found the form incomplete, so an untouched form shows no
  // messages. After that each empty field is marked by itself: with only the colour left out, only
  // the colour is marked.
  const isMissing = (value: unknown) => HasValidationError && !value && required;
  return (
    <>
      <TextBox
        of={form}
        at="PlateNumber"
        keyboard="number"
        max={10}
        label={['Plate number', 'رقم اللوحة']}
        wrong={isMissing(PlateNumber)}
      />
      <Chooser of={form} at="Veichle_Source" from={of('Source')} label={['Plate source', 'مصدر اللوحة']} wrong={isMissing(Veichle_Source)}>
        {nameOf}
      </Chooser>
      <Halves>
        <Chooser of={form} at="Veichle_Type" from={of('Type')} label={['Plate type', 'نوع اللوحة']} wrong={isMissing(Veichle_Type)}>
          {nameOf}
        </Chooser>
        <Chooser of={form} at="Veichle_Color" from={of('Color')} label={['Plate colour', 'لون اللوحة']} wrong={isMissing(Veichle_Color)}>
          {nameOf}
        </Chooser>
      </Halves>
    </>
  );
});
