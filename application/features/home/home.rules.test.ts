/*
 * Pins down the home's pure rules: where a member is led on arriving, how ads are ordered and
 * described, which picture addresses are used, and what the next appointment's card says and
 * allows. The rules get their input as arguments, so no screen is drawn. Most cases are tables
 * whose first column names the case or gives the input.
 */
import { decideArrival } from './arrival/decideArrival';
import { buildSegmentation, interleaveBanners, parseImageUrlHttpToHttps, type BannerAd } from './banners/rules';
import { adviceText, isRoomOpen, type AppointmentData } from './cards/nextAppointment';
import { returnImageFallbackYoutube } from './contents/returnImageFallbackYoutube';

/**
 * The quiet starting state that each case overrides. It has no noticesStatus, which is a different
 * case from the status 0 below.
 */
const home = { hasNotices: false, isWelcomeDue: false, hasReviews: false };

// The order is notices, welcome, reviews. Status 0 stands for no answer and keeps the member where
// they are, whereas 500 lets the welcome through.
test.each([
  ['nothing waits', {}, 'stay'],
  ['notices come first', { noticesStatus: 200, hasNotices: true, isWelcomeDue: true, hasReviews: true }, 'notices'],
  ['the welcome comes before services to rate', { isWelcomeDue: true, hasReviews: true }, 'welcome'],
  ['a refused request for notices holds nothing up', { noticesStatus: 500, isWelcomeDue: true }, 'welcome'],
  ['without an answer the welcome waits', { noticesStatus: 0, isWelcomeDue: true, hasReviews: true }, 'stay'],
  ['services to rate', { noticesStatus: 204, hasReviews: true }, 'reviews'],
])('on arriving: %s', (_, state, arrival) => {
  expect(decideArrival({ ...home, ...state })).toBe(arrival);
});

// By position the own ads are 1, 2, 3 and the sold one is 5. Taking turns gives 1, 5, 2, and the
// remaining own ad 3 follows once the sold ones run out.
test('own and sold ads take turns, each in its order; those of others are dropped', () => {
  const ad = (seller_id: string, position: number) => ({ seller_id, position }) as BannerAd;
  const ads = [
    ad('institucional', 2),
    ad('bid_comercial', 5),
    ad('other', 1),
    ad('institucional', 1),
    ad('institucional', 3),
  ];
  expect(interleaveBanners(ads).map(({ position }) => position)).toEqual([1, 5, 2, 3]);
});

test('facts for the ads: numbers become texts, lists stay whole, absent ones are left out', () => {
  expect(buildSegmentation({ city: undefined, age: 30, audiences: ['a', 'b'], gender: null })).toEqual([
    { key: 'AGE', values: ['30'] },
    { key: 'AUDIENCES', values: ['a', 'b'] },
  ]);
});

// Only the scheme at the start changes; an http address inside the query stays as it was.
test.each([
  ['http://a.example/?b=http://c', 'https://a.example/?b=http://c'],
  ['https://a.example', 'https://a.example'],
])('pictures come over a safe connection: %s', (address, safe) => {
  expect(parseImageUrlHttpToHttps(address)).toBe(safe);
});

const watch = 'https://video.example/watch?v=abc';
// The picture in capitals shows that the ending is compared regardless of case. Without a video
// even a text that is no picture address is passed on, and a video address without v= gives
// undefined when there is no picture.
test.each([
  ['no video', { linkImage: 'cover' }, 'cover'],
  ['neither', {}, ''],
  [
    'a picture of its own',
    { linkImage: 'https://a.example/COVER.PNG', linkVideo: watch },
    'https://a.example/COVER.PNG',
  ],
  ['no picture of its own', { linkVideo: watch }, 'https://capas.corvane.example/vi/abc/hqdefault.jpg'],
  ['a video without a name', { linkVideo: 'https://video.example/abc' }, undefined],
])("a video's cover: %s", (_, addresses, cover) => {
  expect(returnImageFallbackYoutube(addresses)).toBe(cover);
});

test.each([
  ['Preparo: jejum: 8 horas', 'Preparo:\n jejum'],
  ['Jejum de 8 horas', 'Jejum de 8 horas'],
  [undefined, ''],
])('preparation for an exam: %s', (description, text) => {
  expect(adviceText(description)).toBe(text);
});

// The time of now is 0, so the date is simply the minutes in milliseconds. The limit is exclusive:
// 19 minutes ahead is open, 20 is not.
test.each([
  ['teleconsulta', 19, true],
  ['teleconsulta', 20, false],
  ['saude', 19, false],
])('a %s in %i minutes can be entered: %s', (type, minutes, isOpen) => {
  expect(isRoomOpen({ type, date: new Date(minutes * 60_000) } as AppointmentData, 0)).toBe(isOpen);
});
