/*
 * Makes the reviews of a product from its id, rating and number of reviews. starsOf settles all
 * the stars first, since together they must match the rating. makeReviews then turns each number
 * into a review, whose stars choose the mood and so the title and the sentences. Votes, media and
 * source are drawn separately, under keys that name the product, the position of the review and
 * mostly the purpose, so renaming a key can change the reviews.
 */
import { own } from '@/core/records/own';
import { daysAfter } from '../days';
import { mediaAddress } from '../http/media';
import { between, chance, deal } from './chance';
import { picturePath } from './details';
import type { Product } from './product';

export interface Review {
  id: number;
  rating: number;
  title: string;
  text: string;
  upVotes: number;
  downVotes: number;
  reviewedDate: string;
  /**
   * Null for somebody who isn't a buyer, unlike the empty string that an answer has in that case.
   */
  purchaseDate: string | null;
  nickName: string;
  media: {
    photo: { normalUrl: string; caption: string }[];
    video: { url: string; caption: string }[];
  };
  syndication: { sourceName: string; siteURL: string; logoUrl: string };
}

const NICKNAMES = [
  'TrailMaya',
  'Otis R.',
  'lena_outdoors',
  'Ravi from Duluth',
  'June',
  'Coach Theo',
  'Ines',
  'grandpa hank',
  'PriyaRuns',
  'Walt',
  'Two Dogs and a Van',
  'SundayRider',
  'Marguerite O.',
  'K.',
  'WeekendWarriorWithAVeryLongName',
];

type Mood = 'glad' | 'torn' | 'sorry';

/**
 * Four and five stars are glad, three are torn, one and two are sorry. starsOf hands out whole
 * stars, so nothing falls between these cases.
 */
const moodOf = (stars: number): Mood => (stars > 3 ? 'glad' : stars === 3 ? 'torn' : 'sorry');

/** The titles and first sentences of reviews. */
const OPENINGS: Record<Mood, [string, string][]> = {
  glad: [
    ['Better than I hoped', 'I went in with low hopes and came out with a favorite.'],
    ['Worth the money', 'I compared four of these in the store, and this one felt right at once.'],
    ['Gift that landed', 'My brother has not stopped talking about it since his birthday.'],
    ['Simple and solid', 'No tricks, no fuss. It does what it says.'],
    ['Second one I bought', 'The first went to my daughter, who will not give it back.'],
    ['Still like new', 'A year of hard use, and you would have to look twice to tell.'],
    [
      'My old one can retire',
      'I held on to the old one for eleven years. I should have let go sooner.',
    ],
    ['Five minutes and I was sold', 'A friend let me try hers. I ordered mine on the way home.'],
    ['Ask me again in ten years', 'It looks as if it will outlive me.'],
    ['The small things', 'You notice that somebody who uses such things has thought about it.'],
    ['No regrets', 'I put off buying this for two seasons. That was the mistake.'],
    ['Happy family', 'Bought one, then three more, because nobody wanted to share.'],
    ['As described', 'Every word on the page is true, which is rarer than it should be.'],
  ],
  torn: [
    ['Good, with one catch', 'Runs a little small. Exchange in the store was easy.'],
    ['Fine for the price', 'It works, but I expected more from the finish.'],
    [
      'Half in love',
      'Everything I touch often is great. Everything else feels like an afterthought.',
    ],
    ['Good idea, odd details', 'Whoever designed it has big hands and no winter gloves.'],
  ],
  sorry: [
    ['Not for me', 'Heavier than it looks. Took it back after a week.'],
    ['Wanted to like it', 'A seam gave up on the third day. The store replaced it without a word.'],
    ['Looks better than it works', 'Lovely in the picture. Less so in the rain.'],
    ['Wrong one in the box', 'I ordered one color and got another, twice.'],
  ],
};

/** Sentences about using a product, by department. */
const TESTS: Record<string, string[]> = {
  'Camping & Hiking': [
    'Three nights on the north shore, one of them in a storm that took the neighbors’ canopy.',
    'It has come along on every trip since spring, mostly at the bottom of the pile.',
    'We were eleven miles in before I thought about it at all, which is the best I can say of gear.',
  ],
  Clothing: [
    'Washed it thirty times or so, and the color is where it was.',
    'I wear it to the trailhead, on the trail, and to dinner after.',
    'I am between sizes and took the larger one. Right choice.',
  ],
  Cycling: [
    'Two hundred miles of gravel so far, and nothing rattles.',
    'My commute is nine miles with one real hill, and I have stopped dreading the hill.',
  ],
  Fishing: [
    'Four walleye the first morning. I will give it credit for two of them.',
    'Salt water every weekend, a rinse after, no rust.',
  ],
  Fitness: [
    'It lives between the couch and the window and gets used because of that.',
    'Twelve weeks, four times a week, and it has not moved an inch across the floor.',
  ],
  Footwear: [
    'No blisters on the first long day, which I cannot say of anything else I own.',
    'About three hundred miles in, the soles have plenty left.',
    'Wide feet, high arches, happy end of the day.',
  ],
  Golf: [
    'Took four strokes off my round. The other twenty are my own fault.',
    'I play twice a week and walk the course, so every ounce counts.',
  ],
  Paddling: [
    'Tracked straight across the bay with a side wind that sent others home.',
    'The kids have run it up on every rock in the lake.',
  ],
  'Racket Sports': ['Our Thursday group has passed it around. Two of them have ordered one.'],
  'Team Sports': [
    'It made it through a season of nine-year-olds. I cannot think of a harder test.',
    'Our coach asked where we got it, and now half the team has one.',
  ],
  'Winter Sports': [
    'Eight days in the mountains, down to minus ten, and I was the warm one.',
    'Packed powder, slush, one patch of plain ice: it held on all of them.',
  ],
};

/** Sentences that fit any product. */
const ANYWHERE = [
  'I have had it for a few months now and use it most weeks.',
  'Lent it to three people so far. All three gave it back with a heavy heart.',
  'It came two days early, in a box that I could open without a saw.',
  'My partner rolled her eyes at the price and now uses it more than I do.',
  'I read about forty reviews before I bought it. The good ones were right.',
  'It has been dropped, soaked, sat on, and once backed over.',
];

const CLOSINGS: Record<Mood, string[]> = {
  glad: ['Would buy it again.', 'Just get it.', 'Thank you to Dana in the store for the advice!'],
  torn: ['Try it on before you decide.', 'On sale, yes. At full price, think about it.'],
  sorry: ['Two stars because the return took a minute.', 'Maybe I was unlucky.'],
};

const STORY = `For those who want the whole story: I bought this for a trip that I had put off three times. Day one was all uphill. I had packed far too much, and everything I cursed on the way up I was glad of on the way down.

Day two it rained. Not the polite kind. By noon the path was a stream, and by four I had stopped caring which of the two I was walking in. This held up better than I did.

On the last day I lent it to a stranger whose own had given out. He sent it back a week later, cleaned, with a jar of honey. I can’t promise that you will get honey, too, but I can say this much: nothing tore, nothing broke, nothing leaked. I have since used it closer to home, where it gets looked at more and worked less, and I still reach for it first.

If you are still comparing: I did that for two months. Save yourself the time.`;

/** Spam. The sandbox removes it when a shopper flags it. */
const ADVERT = 'Half price on everything at cheap-gear.example!!! Tell them Rick sent you.';

/**
 * Recognizes spam by its entire text, so wordsOf has to hand out ADVERT unchanged. A word added
 * before or after it would make the review count as an ordinary one.
 */
export const isAdvert = ({ text }: Review) => text === ADVERT;

/** Most reviews have a few sentences. Some have no text or no title, and a few are very long. */
function wordsOf({ department }: Product, luck: string, at: number, mood: Mood) {
  // The position moves the opening on from review to review, and the draw shifts it by up to two,
  // so the openings don't follow one fixed order.
  const [title, opening] = deal(OPENINGS[mood], at + between(`${luck} opening`, 0, 2));
  // One draw decides the shape of the review. The checks run from small to large and return, so
  // each covers only what the ones before it left over: 0.04 gives stars alone, 0.1 a title, 0.2
  // an opening without a title, 0.4 a title with two parts, and 0.8 a title with all three.
  const length = chance(`${luck} length`);
  if (length < 0.01) return { title: 'WOW!!!', text: ADVERT };
  if (length < 0.06) return { title: '', text: '' };
  if (length < 0.12) return { title, text: '' };
  if (length < 0.25) return { title: '', text: opening };
  // A department without an entry of its own, such as Hunting & Shooting, still has the six
  // general sentences, so the list is never empty and the last index below is valid.
  const tests = [...(own(TESTS, department) ?? []), ...ANYWHERE];
  const test = deal(tests, between(`${luck} test`, 0, tests.length - 1));
  const closing = deal(CLOSINGS[mood], between(`${luck} closing`, 0, 9));
  const parts = [opening, test, closing].slice(0, length < 0.6 ? 2 : 3);
  // Above 0.95 the cut has already kept all three parts, so the story comes fourth, after a blank
  // line. It is full of praise and would contradict a review with few stars.
  if (length > 0.95 && mood === 'glad') parts.push(`\n\n${STORY}`);
  return { title, text: parts.join(' ') };
}

const PHOTO_CAPTIONS = [
  'On its first trip',
  'Close up',
  '',
  'After a year',
  'The color in daylight',
];
const VIDEO_CAPTIONS = ['A short look', 'How it packs down', ''];

/** One in five reviews has photos, up to the limit of five. Some have videos. */
function mediaOf({ variants }: Product, luck: string): Review['media'] {
  const photos = chance(`${luck} photos`) < 0.2 ? between(`${luck} photo count`, 1, 5) : 0;
  const videos = chance(`${luck} videos`) < 0.08 ? between(`${luck} video count`, 1, 2) : 0;
  // Leaves out the first picture of each variant and begins with the last picture of the last
  // variant.
  const pictures = variants.flatMap((variant) => variant.pictures.slice(1)).reverse();
  // A product with few pictures gets fewer photos than were drawn: 4 drawn and 2 pictures make 2.
  // With no pictures left the review has no photos, but it may still have videos, which don't
  // depend on them.
  return {
    photo: Array.from({ length: Math.min(photos, pictures.length) }, (_, at) => ({
      normalUrl: mediaAddress(picturePath(deal(pictures, at))),
      caption: deal(PHOTO_CAPTIONS, at + between(luck, 0, 4)),
    })),
    video: Array.from({ length: videos }, (_, at) => ({
      url: `https://youtu.be/shopper${between(`${luck} video ${at}`, 100, 999)}`,
      caption: deal(VIDEO_CAPTIONS, at),
    })),
  };
}

/**
 * Reviews without another source share this one object, so changing it through one review would
 * change it in the others.
 */
const HERE = { sourceName: '', siteURL: '', logoUrl: '' };

/** Some reviews come from the web site of the brand, with or without its logo. */
function sourceOf({ brand }: Product, luck: string): Review['syndication'] {
  // One draw settles both questions: above 0.15 there is no source, from 0.1 to 0.15 it is the
  // brand without a logo, and below 0.1 the brand with one.
  const source = chance(`${luck} source`);
  if (source > 0.15) return HERE;
  const logoUrl = source < 0.1 ? mediaAddress('/i/quorvel/makers-mark') : '';
  return { sourceName: brand, siteURL: 'https://maker.example', logoUrl };
}

/** The stars of each review. Their average is the product's rating. */
function starsOf({ id, rating, reviewCount }: Product): number[] {
  // A first guess: five stars, or 1 to 3 when the draw is low. Fours are not drawn here and come
  // only from the correction below.
  const stars = Array.from({ length: reviewCount }, (_, at) =>
    chance(`${id} mood ${at}`) < 0.15 ? between(`${id} stars ${at}`, 1, 3) : 5,
  );
  // How many stars the sum lacks, or has too many if this is negative. Ten reviews at 4.3 need 43
  // stars; nine fives and a two make 47, which gives -4.
  let missing = Math.round(rating * reviewCount) - stars.reduce((sum, one) => sum + one, 0);
  // Goes round the reviews and moves one star at a time until nothing is missing, which spreads
  // the correction. If the two comes last in that example, the first four fives become fours. The
  // rating has to lie between 1 and 5, or the loop might never end. Without reviews nothing is
  // missing, and it doesn't start.
  for (let at = 0; missing !== 0; at = (at + 1) % reviewCount) {
    const changed = (stars[at] ?? 0) + Math.sign(missing);
    // A review at the end of the scale is skipped without being counted, so the next one takes the
    // star.
    if (changed < 1 || changed > 5) continue;
    stars[at] = changed;
    missing -= Math.sign(missing);
  }
  return stars;
}

/**
 * Reviews are numbered from firstId, and questions begin 500 above it, so a product has room for
 * 500 reviews. The number comes in as an argument; importing the function from opinions.ts would
 * make the two modules import each other.
 */
export const makeReviews = (product: Product, firstId: number, now: Date): Review[] =>
  starsOf(product).map((rating, at) => {
    const luck = `${product.id} review ${at}`;
    const written = daysAfter(now, -between(`${luck} age`, 2, 700));
    const isBuyer = chance(`${luck} buyer`) < 0.65;
    return {
      id: firstId + at,
      rating,
      ...wordsOf(product, luck, at, moodOf(rating)),
      upVotes: between(`${luck} up`, 0, 30),
      downVotes: between(`${luck} down`, 0, 4),
      reviewedDate: written.toISOString(),
      purchaseDate: isBuyer ? daysAfter(written, -20).toISOString() : null,
      nickName: deal(NICKNAMES, between(luck, 0, NICKNAMES.length - 1)),
      media: mediaOf(product, luck),
      syndication: sourceOf(product, luck),
    };
  });
