import { openQuestion, questionOfCountry } from './open-question';

test('what each country has of its own is missing until it has come, also for who asks through another question', async () => {
  const answers = [false, false, true];
  const load = jest.fn(async () => answers.shift());
  const question = questionOfCountry(load);
  const tryNow = openQuestion();
  for (let tries = 0; tries < 4; tries += 1) await tryNow(() => question());
  expect(load).toHaveBeenCalledTimes(3);
});
