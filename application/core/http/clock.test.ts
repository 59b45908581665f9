import { followClock, sharedNow } from './clock';

test("the back end's time counts on a phone that is years behind, until its clock is corrected", () => {
  followClock('post', new Date(2040, 0).toUTCString());
  expect(new Date(sharedNow()).getFullYear()).toBe(2040);
  // An answer to a read that is older than that may come from the phone itself.
  followClock('get', new Date(2039, 0).toUTCString());
  expect(new Date(sharedNow()).getFullYear()).toBe(2040);
  followClock('get', new Date().toUTCString());
  expect(Math.abs(sharedNow() - Date.now())).toBeLessThan(1000);
});
