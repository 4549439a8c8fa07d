/*
 * Builds contexts for check-in and booking steps from prepared states, and compares them after
 * `normalizeContext`, which turns values into texts and drops false ones. Variants of a state are
 * made with `write`.
 */
import { write } from '@/state/create-slice';
import { key } from '@/state/selecting';
import { emptyState, stateWithCheckIn } from '@/state/selectors/testing';
import { normalizeContext } from './helpers';
import { AnalyticsState } from './pages';
import * as steps from './step-contexts';

const { deliveryAndCollection, home, reviewAndReserve, vehicleExtras } = AnalyticsState;

test('steps of the check-in tell an upgrade only when one is offered', () => {
  const upgrade = key('nuvi.session.check_in.ticket.next_upgrade_car_class');
  const plain = stateWithCheckIn('70001');
  // The first upgrade has a class code. The second is an empty object, which must count as no
  // offer.
  const states = [
    write(plain, upgrade, { car_class_code: 'ICAR' } as never),
    write(plain, upgrade, {} as never),
  ];
  for (const build of [steps.getConfirmArrivalContext, steps.getPaymentDetailsContext]) {
    const contexts = states.map(globalState => normalizeContext(build({ globalState })));
    expect(contexts.map(context => context['reservation.upgrade_shown'])).toEqual(['true', undefined]);
    expect(contexts[1]).toMatchObject({ 'reservation.type': 'Original' });
  }
  expect(steps.getConfirmArrivalContext({ globalState: plain })).toMatchObject({
    'a.action': 'uci.confirm your arrival',
  });
});

test.each([
  [reviewAndReserve, { 'car.sipp_upgrade': 'ICAR:SCAR' }],
  [vehicleExtras, { 'car.sipp_upgrade': 'ICAR:SCAR' }],
  [home, {}],
])('an upgrade on the page %s tells %j', (currentState, expected) => {
  // The codes are joined as old:new, here ICAR:SCAR. The third page, home, must give nothing
  // although the state holds both codes.
  const codes = { oldCarClassCode: 'ICAR', newCarClassCode: 'SCAR' };
  const globalState = write(emptyState, key('app.analytics'), codes as never);
  const context = steps.getReservationContextForUpgradedClass({ currentState, globalState });
  expect(normalizeContext(context)).toEqual(expected);
});

test.each([
  [
    deliveryAndCollection,
    { 'reservation.delivery_status': 'true', 'reservation.collection_status': 'false' },
  ],
  [home, {}],
])('saving delivery on the page %s tells %j', (currentState, expected) => {
  // `isCollectionChecked` is left out on purpose: a missing choice is told as 'false'. It survives
  // normalizing because the builder already makes it a text, whereas a boolean false would be
  // dropped.
  const source = { currentState, globalState: emptyState, params: { isDeliveryChecked: true } };
  const context = steps.getReservationContextForDeliveryCollectionSave(source);
  expect(normalizeContext(context)).toEqual(expected);
});
