/** An area that the phone watches, and the notice that it shows on arrival. */
export interface Geofence {
  id: string;
  title: string;
  description: string;
  lat: number;
  lon: number;
  /** In metres. */
  radius: number;
  /** The text of the notice's button. */
  actionName: string;
}

export interface Region {
  identifier?: string;
  latitude: number;
  longitude: number;
  /** In metres. */
  radius: number;
}

export type RegionState = 'unknown' | 'inside' | 'outside';

export type RegionEvent =
  | { type: 'entered' | 'exited'; region: Region; state: RegionState }
  | { type: 'failed'; error: { message: string } };
