import { daysAfter } from '../days';
import { mediaAddress } from '../http/media';
import { part } from '../world';
import { between, chance, deal } from './chance';
import { picturePath } from './details';
import type { Product } from './product';

/** What shoppers wrote about products. Votes are kept; new texts wait for an editor. */

const NAMES = ['Maya', 'Otis', 'Lena', 'Ravi', 'June', 'Theo', 'Ines', 'Hank', 'Priya', 'Walt'];

const PRAISE = [
  ['Better than I hoped', 'Used it every weekend since spring and it still looks new.'],
  ['Worth the money', 'I compared four of these in the store. This one felt right at once.'],
  ['Gift that landed', 'My brother has not stopped talking about it.'],
  ['Simple and solid', 'No tricks, no fuss. It does what it says.'],
  ['Second one I bought', 'The first went to my daughter, who will not give it back.'],
] as const;

const DOUBT = [
  ['Good, with one catch', 'Runs a little small. Exchange in the store was easy.'],
  ['Fine for the price', 'It works, but I expected more from the finish.'],
  ['Not for me', 'Heavier than it looks. Took it back after a week.'],
] as const;

export interface Review {
  id: number;
  rating: number;
  title: string;
  text: string;
  upVotes: number;
  downVotes: number;
  reviewedDate: string;
  purchaseDate: string | null;
  nickName: string;
  media: { photo: object[]; video: object[] };
  syndication: { sourceName: string; siteURL: string; logoUrl: string };
}

const NOWHERE = { sourceName: '', siteURL: '', logoUrl: '' };

/** The first id of a product's reviews, questions and answers; each product has room for a thousand. */
export const firstId = ({ id }: Product) => (Number(id) || 1) * 1000;

/** Whether the id of a review, question or answer is one of this product's. */
export const isAbout = (product: Product, id: number) =>
  id >= firstId(product) && id < firstId(product) + 1000;

function makeReviews(product: Product, now: Date): Review[] {
  return Array.from({ length: product.reviewCount }, (_, at) => {
    const luck = `${product.id} review ${at}`;
    const pleased = chance(luck) < (product.rating - 2) / 3;
    const [title, text] = pleased ? deal(PRAISE, at) : deal(DOUBT, at);
    const written = daysAfter(now, -between(`${luck} age`, 2, 700));
    return {
      id: firstId(product) + at,
      rating: pleased ? between(`${luck} stars`, 4, 5) : between(`${luck} stars`, 1, 3),
      title,
      text,
      upVotes: between(`${luck} up`, 0, 30),
      downVotes: between(`${luck} down`, 0, 4),
      reviewedDate: written.toISOString(),
      purchaseDate: at % 3 ? daysAfter(written, -20).toISOString() : null,
      nickName: deal(NAMES, between(luck, 0, 9)),
      media: {
        photo: at % 7 ? [] : [{ normalUrl: picture(product), caption: 'On its first trip' }],
        video: at === 1 ? [{ url: 'https://youtu.be/firsttrip', caption: 'A short look' }] : [],
      },
      syndication: at % 5 ? NOWHERE : { ...NOWHERE, sourceName: `${product.brand}.example` },
    };
  });
}

const picture = ({ variants }: Product) =>
  mediaAddress(picturePath(variants[0]?.pictures[2] ?? ''));

/** Products without reviews have a few short remarks. */
const makeComments = (product: Product, now: Date) =>
  product.reviewCount
    ? []
    : ['Saw it in the store, looks great.', 'Waiting for the next pay day.'].map((text, at) => ({
        id: firstId(product) + 900 + at,
        text,
        nickName: deal(NAMES, at + between(product.id, 0, 9)),
        dateCreated: daysAfter(now, -at - 2).toISOString(),
      }));

function makeOpinions(product: Product, now: Date) {
  return {
    reviews: makeReviews(product, now),
    comments: makeComments(product, now),
  };
}

export const opinions = part((world) => {
  const known = new Map<string, ReturnType<typeof makeOpinions>>();
  return (product: Product) => {
    const found = known.get(product.id) ?? makeOpinions(product, world.now());
    known.set(product.id, found);
    return found;
  };
});
