import { svg } from './svg';

// The services of the catalogue, by their numbers: one line drawing each, on a 24 by 24 grid within a thin circle.
const circled = (...parts: string[]) => svg(50, 50,
  `<g fill="none" stroke="#9a102a" stroke-linecap="round" stroke-linejoin="round"><circle cx="25" cy="25" r="24" stroke-width="1"/><g transform="translate(9.400 9.400) scale(1.300)" stroke-width="1.350">${parts.map(d => `<path d="${d}"/>`).join('')}</g></g>`);

const bin = 'M6 9l1 12h10l1-12M4.500 9h15';
const house = 'M4 12l8-7 8 7M6 10.500V21h12V10.500';
const road = 'M2 21h20';
const car = 'M3 18v-4l2-.500L7.500 9h6l3.500 4.500 3 1V18H3zM7.500 13.500h7';
const wheels = 'M6 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0M14 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0';

// Land, building and construction
export const Service_110 = circled('M3 8h18v6H3zM7.500 8L4 14M13 8l-3.500 6M18.500 8L15 14M6 14v6M18 14v6M4 20h4M16 20h4M6 8V5.500M18 8V5.500');
export const Service_112 = circled('M5 21V4h14v17M3 21h18', 'M14 4l-3 5 3 3-4 4 2 5', 'M8 8v1M8 13v1M16.500 9v1M16.500 15v1');
export const Service_113 = circled('M3 21V7h7v14M10 21V3h7v18M2 21h20', 'M5.500 10.500h2M5.500 14h2M12.500 7h2M12.500 10.500h2M12.500 14h2', 'M20 21v-4M18.500 15a1.500 2 0 1 1 3 0q0 2-1.500 2t-1.500-2z');
export const Service_114 = circled('M6 3h9l4 4v14H6zM15 3v4h4', 'M9 17v-4l3.500-3 3.500 3v4z');
export const Service_116 = circled('M3 9l2-2 2 2v11H3zM10 9l2-2 2 2v11h-4zM17 9l2-2 2 2v11h-4z', 'M7 12h3M14 12h3M7 17h3M14 17h3');

// Food, health and safety
export const Service_7011 = circled('M4 13a8 7.500 0 0 1 16 0zM2.500 13h19M12 5.500V4', 'M3 20l4-3.500h5q1.500 0 1.500 1.200T12 19H9.500M13 18l5-2q2 0 1.500 1.500L14 21H7');
export const Service_7010 = circled('M9 3h6v3l2 3v12H7V9l2-3zM9 6h6', 'M7 12h10M7 17.500h10', 'M10 14v1.500M12 14v1.500M14 14v1.500');
export const Service_203 = circled('M2.500 8.500q0-1.500 1.500-1.500h9.500q1.500 0 1.500 1.500V16H2.500zM15 10h3.500l3 3v3H15', 'M6 7v9M11 7v9', 'M5 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0M16.500 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0M2.500 16v2H5M8 18h8.500M19.500 18h2v-2');
export const Service_201 = circled('M12 7.500C9 5 4 6.500 4 12c0 5 3.500 9.500 6 9 1.500-.400 2.500-.400 4 0 2.500.500 6-4 6-9 0-5.500-5-7-8-4.500zM12 7q0-2.500 2.500-4', 'M8.800 13a3.200 3 0 0 1 6.400 0q0 1.500-1.400 2v2h-3.600v-2q-1.400-.500-1.400-2z', 'M10.700 13v.100M13.300 13v.100');
export const Service_200 = circled('M4 15l8-6 8 6M6 13.800V21h12v-7.200', 'M8 8q-1.500-1.500 0-3t0-3M12 6.500q-1.500-1.300 0-2.500t0-2.500M16 8q-1.500-1.500 0-3t0-3');

// Drainage and waste
export const Service_168 = circled(bin, 'M7 9q-1-3 1.500-3.500Q9 3 11.500 4q2.500-2 3.500 1 3 0 2 4', 'M10 12.500v5M14 12.500v5', 'M20 21h2M2 21h2');
export const Service_171 = circled('M6 13l1 8h10l1-8M4.500 13h15', 'M12 13V7', 'M12 8q-5 .500-5-4 5-.500 5 4zM12 7q0-4 5-4 .500 4-5 4z');
export const Service_172 = circled('M2 18v-4l1.500-.500L6 9.500h5l3 4 2 .700V18H2zM6 13.500h6', 'M4.500 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0M11 18a1.500 1.500 0 1 0 3 0 1.500 1.500 0 0 0-3 0', 'M20 20q0-4-1.500-6M20 20v-8M20 20q0-4 2-6M17 20h5');
export const Service_197 = circled('M4 5h7v4q0 2 2 2h7v6h-8q-6 0-6-6V9H4zM4 3.500v7M20 9.500v9', 'M13 20v1M16 20v1M19 20.500v1');
export const Service_120 = circled('M15.500 3L11 12M7.500 10.500l7 3.500-1.500 7q-5-.500-9-3.500 2.500-2.500 3.500-7zM8 18l1.500-3M11 19.700l1-3', 'M17 20h4M18.500 17h2.500');
export const Service_115 = circled('M2.500 6H14v11H2.500zM14 10h4l3.500 3.500V17H14', 'M5 17.500a1.700 1.700 0 1 0 3.400 0 1.700 1.700 0 0 0-3.400 0M16 17.500a1.700 1.700 0 1 0 3.400 0 1.700 1.700 0 0 0-3.400 0');
export const Accident_waste = circled(car, wheels, 'M19 4l-1.500 2.500h3L19 9M14 3l.500 2M22 9l-1 1', road);

// Environment and pest control
export const Service_102 = circled('M9 21l1-11h4l1 11M5 21h14M10 13.500h4', 'M12 7.500q-3 .500-3-1.500t2.500-2q.500-2 3-1.500T17 4q2.500 0 2.500 2T17 7.500z');
export const Service_108 = circled('M4 12a8 8 0 0 1 16 0zM12 12v8M12 4V2.500M9 12q0-6 3-8 3 2 3 8', 'M3 21q1.500-1.300 3 0t3 0 3 0 3 0 3 0 3 0');
export const Service_125 = circled('M8 21v-9M8 15l2-2M4 9a4 4 0 0 1 1-4.500 3.500 3.500 0 0 1 6.500 0A4 4 0 0 1 12 10q-2 2.500-4 2T4 9z', 'M14 21l2-10M22 21l-2-10M18 12v2M18 16.500v2', 'M5 21h6');
export const Service_129 = circled('M3 6h3v12H3zM6 8h6v8H6z', 'M15 8q1.500-1.500 3 0t3 0M15 12q1.500-1.500 3 0t3 0M15 16q1.500-1.500 3 0t3 0');
export const Service_131 = circled('M12 8.500a4 4 0 0 1 4 4V16a4 4 0 0 1-8 0v-3.500a4 4 0 0 1 4-4zM12 8.500V20M9.500 9q0-3.500 2.500-3.500T14.500 9', 'M8 13H4M8 16.500l-3.500 2M8.500 10.500L5 8M16 13h4M16 16.500l3.500 2M15.500 10.500L19 8M10 5.500L8.500 3.500M14 5.500l1.500-2');
export const Service_132 = circled('M8 10h6v11H8zM9.500 10V7h3v3M9.500 7h-3M12.500 7h2.500', 'M17.500 5v.100M19.500 3.500v.100M19.500 7v.100M21.500 5.200v.100', 'M8 14h6');

// Pets
const paw = 'M12 12c-2 0-4.500 3-4.500 5.500 0 2.500 2.500 2 4.500 2s4.500.500 4.500-2c0-2.500-2.500-5.500-4.500-5.500zM3.500 11a1.600 2 0 1 0 3.200 0 1.600 2 0 0 0-3.200 0M7.600 6.500a1.600 2 0 1 0 3.200 0 1.600 2 0 0 0-3.200 0M13.200 6.500a1.600 2 0 1 0 3.200 0 1.600 2 0 0 0-3.200 0M17.300 11a1.600 2 0 1 0 3.200 0 1.600 2 0 0 0-3.200 0';
const cat = 'M5 4l4 3.500q3-1 6 0L19 4v9q0 7-7 7t-7-7z';
const dog = 'M7 6q5-2 10 0v7q0 7-5 7t-5-7zM7 6q-4-1-4 4 0 3 1.500 4T7 11M17 6q4-1 4 4 0 3-1.500 4T17 11';
export const Service_103 = circled(paw, 'M20 17.500v4M18 19.500h4');
export const Service_104 = circled('M18 3l3 3M19.500 4.500L16 8M10 5l9 9M12.500 7.500L5 15v4h4l7.500-7.500M5 19l-3 3M9 11l2 2M7 13l1.500 1.500');
export const Service_139 = circled('M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M5.600 5.600l12.800 12.800', 'M7.500 12.500l3.500 3.500L17 9');
export const Service_186 = circled(cat, 'M9.500 11.500v.100M14.500 11.500v.100M12 14v1M12 15q-1 1.500-2.500.800M12 15q1 1.500 2.500.800M3 13.500l3 .500M3 16.500l3-.500M21 13.500l-3 .500M21 16.500l-3-.500');
export const Service_187 = circled(dog, 'M10 11v.100M14 11v.100M11 14.500h2l-1 1.200zM12 15.700v1.300');

// Community
export const Service_135 = circled('M12 3v2M9.500 21h5M12 21V9M7 9h10l-1.500-4h-7z', 'M5 12l-1 1M19 12l1 1M8 12v1.500M16 12v1.500');
export const Service_136 = circled(house, 'M12.800 10.500L10 15h4l-2.800 4');
export const Service_137 = circled('M3 14h2q0-4 2-4t2 4q0-4 2-4t2 4q0-4 2-4t2 4h4', 'M5 5.500h3M16 5.500h3M17.500 4v3', 'M12 3l-1 2h2l-1 2M7 18l-1 2M12 18v2.500M17 18l1 2');
export const Service_144 = circled('M4 11v3h3l7 4V7l-7 4zM7 14l1 5h2.500l-1-4', 'M17 9.500q2 3 0 6M19.500 7.500q3.500 5 0 10');
export const Service_150 = circled('M9 8a3 3 0 1 0 6 0 3 3 0 0 0-6 0M6 20q0-6.500 6-6.500t6 6.500z', 'M4.500 11.500a2 2 0 1 1 1.500-3.500M19.500 11.500a2 2 0 1 0-1.500-3.500M3 18q0-3.500 2.500-4.500M21 18q0-3.500-2.500-4.500');
export const Queue_ticket = circled('M4 7h16v3.500a1.500 1.500 0 0 0 0 3V17H4v-3.500a1.500 1.500 0 0 0 0-3z', 'M14.500 7v1.500M14.500 11v2M14.500 15.500V17M7.500 10.500h4M7.500 13.500h3');
export const More_services = circled('M12 5v14M5 12h14');
/** For the services without a drawing of their own. */
export const Any_service = circled('M12 3l7.500 4.500v9L12 21l-7.500-4.500v-9z', 'M8.500 12l2.500 2.500 4.500-5');

// Services that share the drawing of another
export const Service_169 = Service_201;
