/** A point in decimal degrees. */
export type Coordinate = { latitude: number; longitude: number };
/** What a map shows: its centre, and how many degrees it reaches from edge to edge. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

export const regionAround = ({ latitude, longitude }: Coordinate, span: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** A coordinate as a person or a server wrote it; nothing when it is no decimal number. */
export function degrees(text: string | number | undefined): number | undefined {
  const number = /^\s*[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?\s*$/i.test(String(text)) ? Number(text) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

export function coordinate(latitude: string | number | undefined, longitude: string | number | undefined): Coordinate | undefined {
  const [up, right] = [degrees(latitude), degrees(longitude)];
  return up === undefined || right === undefined ? undefined : { latitude: up, longitude: right };
}

export const isOnEarth = ({ latitude, longitude }: Coordinate) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
