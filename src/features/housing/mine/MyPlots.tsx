/*
 * Lists the plots a person owns as folding cards, with a filter by community and entitlement above
 * them. Everything hangs from one root object: its flags say which panels are open, and the filter
 * entries beneath it hold the ticks. The list is drawn from RET_ParcelDetails, which applies those
 * ticks, and SH_Filter refreshes it when the filter panel closes. Each card can open or share its
 * site plan if it has one.
 */
import { squareMetres } from '../../../common/amounts';
import { Button, CheckBox, GroupBox, Image, part, screen, Text, useSource } from '../../../kit';
import { Buttons, Cards, EmptyState, Entries, Facts, Page } from '../../../layouts';
import { Filters } from '../../../layouts/Filters';
import type { Pair } from '../../../runtime';
import type { JsonObject_parcel, Root_parcel } from './model';
import {
  ACT_ResetFilter,
  allParcels,
  GET_Community_Filter,
  GET_Entitlement_Filter,
  NF_ShareParcelDetails,
  NF_ViewSitePlan_Service,
  Parcel_Item_Collapse,
  RET_ParcelDetails,
  SH_CommList,
  SH_EntitList,
  SH_Filter,
} from './parcels';

/**
 * Missing names become empty strings, so a label never shows the word undefined.
 */
const pair = (english = '', arabic = ''): Pair => [english, arabic];

/** The land that is a person's, with its site plans. */
export default screen(function MyPlots(root: Root_parcel) {
  // Counts the plots before filtering. With 3 plots and none that fits, the page suggests clearing
  // the filter; with 0 it says that there are no plots yet. A single plot needs no filter, so that
  // appears from 2 on.
  const { length: count } = allParcels(root);
  return (
    <Page title={['My plots', 'قطع أراضيّ']}>
      {count > 1 && <ParcelFilter of={root} />}
      <Cards
        of={useSource(RET_ParcelDetails, root)}
        empty={
          count ? (
            <EmptyState
              picture="Nothing_found"
              title={['No plot fits', 'لا توجد قطعة أرض مطابقة']}
              text={['Clear the filter to see all.', 'ألغِ التصفية لعرض الكل.']}
            />
          ) : (
            <EmptyState
              picture="Nothing_here"
              title={['No plots yet', 'لا توجد قطع أراضٍ']}
              text={['Land that is registered in your name stands here.', 'تجد هنا الأراضي المسجلة باسمك.']}
            />
          )
        }
      >
        {parcel => <Parcel of={parcel} />}
      </Cards>
    </Page>
  );
});

/**
 * The boxes write straight into isSelected of the filter entries, so the ticks outlast folding a
 * group. Clearing them is left to ACT_ResetFilter, which does not refresh the list itself.
 */
const ParcelFilter = screen(function ParcelFilter(root: Root_parcel) {
  return (
    <Filters open={root.ShowFilter} fold={() => SH_Filter(root)} reset={() => ACT_ResetFilter(root)}>
      <Entries>
        <GroupBox look="entryFold" title={['Community', 'المنطقة']} open={root.ShowCommList} fold={() => SH_CommList(root)}>
          {GET_Community_Filter(root).map((entry, place) => (
            <CheckBox key={place} of={entry} at="isSelected" label={pair(entry.CommNameEn_parcel, entry.CommNameAr_parcel)} />
          ))}
        </GroupBox>
        <GroupBox look="entryFold" title={['Entitlement', 'نوع الحق']} open={root.ShowEntitList} fold={() => SH_EntitList(root)}>
          {GET_Entitlement_Filter(root).map((entry, place) => (
            <CheckBox key={place} of={entry} at="isSelected" label={pair(entry.EntitlementEn_parcel, entry.EntitlementAr_parcel)} />
          ))}
        </GroupBox>
      </Entries>
    </Filters>
  );
});

/**
 * The document id decides what stands at the bottom: with one, the two buttons that need it; with
 * none or an empty one, a note where to ask for the plan. A missing area is shown as 0.
 */
const Parcel = part(({ of: parcel }: { of: JsonObject_parcel }) => (
  <GroupBox
    look="cardFold"
    icon="land-plot"
    title={[`Plot ${parcel.ParcelNumber}`, `قطعة الأرض ${parcel.ParcelNumber}`]}
    open={parcel.ItemOpen}
    fold={() => Parcel_Item_Collapse(parcel)}
  >
    <Image source={parcel.Picture} look="pageHeadPicture" />
    <Facts
      of={[
        [['Community', 'المنطقة'], pair(parcel.CommNameEn_parcel, parcel.CommNameAr_parcel)],
        [['Area', 'المساحة'], squareMetres(parcel.Area ?? 0)],
        [['Entitlement', 'نوع الحق'], pair(parcel.EntitlementEn_parcel, parcel.EntitlementAr_parcel)],
      ]}
    />
    {parcel.DocumentId_parcel ? (
      <Buttons>
        <Button look="btnSecondary" icon="map" text={['Site plan', 'الخارطة الموقعية']} run={() => NF_ViewSitePlan_Service(parcel)} />
        <Button look="btnSecondary" icon="share-2" text={['Share', 'مشاركة']} run={() => NF_ShareParcelDetails(parcel)} />
      </Buttons>
    ) : (
      <Text
        look="note"
        text={['It has no site plan yet. Ask for it under “Land plots”.', 'ليس لها خارطة موقعية. يمكنك طلبها من خدمة «قطع الأراضي».']}
      />
    )}
  </GroupBox>
));
