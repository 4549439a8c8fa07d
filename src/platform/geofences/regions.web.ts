import type { Region, RegionEvent } from './types';

// The simulated phone does not move: a test raises the tap on a notice by itself.
export function defineRegionTask(
  _name: string,
  _onEvent: (event: RegionEvent) => Promise<void> | void,
): void {}

export async function startRegionTask(_name: string, _regions: Region[]): Promise<void> {}

export async function stopRegionTask(_name: string): Promise<void> {}

export async function getTaskRegions(_name: string): Promise<Region[]> {
  return [];
}
