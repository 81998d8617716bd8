import { mediaAddress } from '../http/media';
import { turnedViews, VIEWS } from '../pictures/productPicture';
import { CLUB_SET } from './descriptions';
import type { Traits } from './kind';

/** Products that show a special case in the app, by title. */
export const SPECIALS: Record<string, Traits> = {
  'Tarnfell Ridgeline Tent': {
    badge: 'best-seller',
    sale: 0.2,
    promotion: 'Free Summit Headlamp with this tent',
    companion: { title: 'Tarnfell Summit Headlamp', price: 0 },
    attributes: {
      expertContentMedia: ['https://youtu.be/tentpitching'],
      expertContentTitle: ['Pitch It in Five Minutes'],
      expertContentDesc: ['Our camping lead shows the quickest way.'],
    },
  },
  'Emberkettle Tundra Box 45 Cooler': {
    promotion: 'Buy one, get a Trail Bottle for $5',
    companion: { title: 'Emberkettle Trail Bottle 32 oz', price: 5 },
  },
  'Spokehaven Tumbleweed Bike': { badge: 'exclusive', isNew: true },
  'Stridemoor Tempo GT Running Shoes': { badge: 'new-arrival', isNew: true, comingSoon: 20 },
  'Frostmere Cornice Jacket': { preOrder: 12 },
  'Quillfoot Gable Sneakers': { soldOut: true },
  'Pebble & Pine Little Camper Chair': { buying: 'instoreonly' },
  'Stridemoor Halfpipe Sneakers': { cardHoldersFirst: 6 },
  'Quorvel Beginner Ski Lesson': { ticketSale: 9 },
  'Quillfoot Spectrum Sneakers': {
    dearColors: { Plum: 10, Teal: 10, Ember: 10, Sunflower: 20, Blush: 20 },
    newColors: ['Snow'],
    hasNumbers: true,
  },
  'Quorvel First Kayak Lesson': { ticketSale: -3, attributes: { isLiability: [true] } },
  'Farholm Long Valley Scope': { attributes: { eCheckpointRequired: [true] } },
  'Wendmark Squall Jacket': { foreverChemicals: ['Forest', 'Ocean'], lostFromLook: 1 },
  'Wendmark Harbor Jacket': { listedByColor: true },
  'Marrowby Back Nine Club Set': {
    priceShown: 'priceInStore',
    buying: 'instorepickup',
    description: CLUB_SET,
    attributes: { prop65Warning: ['Yes'] },
  },
  'Courtlane Rookie 44" Hoop': { badge: 'online-only', buying: 'shiptoonly' },
  'Farholm Whittler Knife': { attributes: { isAutomaticKnife: [true] } },
  'Drifthollow Glassy Paddleboard': {
    attributes: { shipDropship: [true], dropShipDays: [7] },
    buying: 'shiptoonly',
  },
  'Drifthollow Heron Tandem Kayak': {
    video: 'lake-camp',
    attributes: {
      expertContentMedia: [mediaAddress('/videos/lake-camp.mp4')],
      expertContentTitle: ['Camp Where the Road Ends'],
      expertContentDesc: [
        '<p>Two seats, one tent, and <a href="https://lakes.example/">forty lakes</a>.</p>',
      ],
    },
  },
  'Batterby Gym Basketball': { views: [...VIEWS, ...turnedViews(17)] },
  'Batterby Spike Volleyball': { views: ['front', 'lost', 'outdoors'] },
  'Batterby Practice Baseball': { views: [] },
};
