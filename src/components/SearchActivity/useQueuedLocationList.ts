import { useRef } from 'react';

/** Entries that were swiped away and can still be taken back. Nothing is drawn anew when they change. */
export function useQueuedLocationList<Item extends { id: string }>() {
  const queue = useRef(new Map<string, Item>());
  return {
    getLocationItems: (): Item[] => [...queue.current.values()],
    addToQueue: (item: Item): void => void queue.current.set(item.id, item),
    removeFromQueue: ({ id }: Pick<Item, 'id'>): void => void queue.current.delete(id),
    clearRef: (): void => queue.current.clear(),
  };
}
