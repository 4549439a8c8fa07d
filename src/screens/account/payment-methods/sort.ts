import type { PaymentMethod } from '@/client-library/records';

/** The preferred one first, then by nickname, those without one before the others. */
export function sortByPreferredAndAlias<Method extends PaymentMethod>(methods: Method[]): Method[] {
  const sorted = [...methods];
  sorted.sort(
    (a, b) =>
      Number(!!b.preferred) - Number(!!a.preferred) ||
      (a.alias ?? '').toLowerCase().localeCompare((b.alias ?? '').toLowerCase()),
  );
  return sorted;
}
