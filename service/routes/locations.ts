import type { Place } from '@/foundation/records';

import { is } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';

const places = [
  { id: '110774245616525', name: 'Berlin, Germany', verified: true, info: 'City' },
  { id: '204518836227190', name: 'Berlin Hauptbahnhof', info: 'Europaplatz 1, 10557 Berlin' },
  { id: '318840571902264', name: 'Northlight Store Berlin-Mitte', verified: true, info: 'Torstraße 112, 10119 Berlin' },
  { id: '107603795936410', name: 'Bergen, Norway', verified: true, info: 'City' },
  { id: '452209187743058', name: 'Bryggen', info: '5003 Bergen, Norway' },
  { id: '109384752418836', name: 'Tromsø, Norway', verified: true, info: 'City' },
  { id: '563017724481902', name: 'Arctic Cathedral and the Northern Lights Viewpoint above Tromsdalen' },
  { id: '671942208315547', name: 'Lofoten Islands', info: 'Nordland, Norway' },
  { id: '106505586052951', name: 'Stockholm, Sweden', verified: true, info: 'City' },
  { id: '785530419276613', name: 'Café Morgenrot', info: 'Coffee shop' },
] satisfies Place[];

export const locationRoutes = [
  route.workspace('GET /api/v1/locations/:provider', { query: { q: is.filled } }, ({ params, query }): Place[] => {
    if (!['facebook', 'instagram', 'threads'].includes(params.provider)) refuse(404, 'This network has no locations.');
    const term = query.q.trim().toLowerCase();
    return places.filter(({ id, name }) => id === term || name.toLowerCase().includes(term));
  }),
];
