/*
 * Frames the page at the plot's URL, so the plot needs that address before it gets here. Confirm
 * hands the same Plot object on to the options screen, and whatever was found out about it travels
 * along.
 */
import { screen, Text, WebFrame } from '../../kit';
import { NextStep } from '../../layouts';
import { MapPage } from '../../layouts/MapPage';
import { open } from '../../runtime';
import type { Plot } from './model';
import { serviceName } from './name';

/** Whether it is the right plot: its owner sees that best on the map. */
export default screen(function PlotMap(plot: Plot) {
  return (
    <MapPage
      title={serviceName}
      above={<Text look="body" text={['View the location and Confirm', 'الاطلاع على الموقع والتأكيد']} />}
      next={<NextStep text={['Confirm', 'تأكيد']} run={() => open('Zenmorida.PG_PlotOptions', plot)} />}
    >
      <WebFrame look="flexMain" address={plot.URL} label={['Map of the plot', 'خريطة قطعة الأرض']} />
    </MapPage>
  );
});
