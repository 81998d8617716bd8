/*
 * Builds two 'story-module' items at opposite ends: one with picture, message, cta and a row of
 * tiles, and one with a message alone.
 */
import { background, cta, image, item, tile } from '../document';

/**
 * The second leaves image, ctas and links out entirely instead of passing empty lists, so a reader
 * of these items has to cope with absent fields.
 */
export const stories = [
  item('story-module', 'story-picture-above', {
    background: background('#f6e4cd'),
    image: {
      moduleImage: image('morning-run'),
      imagePadding: '0px',
      imageAlt: 'Two running shoes',
    },
    message: {
      subhead: 'Before the city wakes',
      headline: 'Five to seven',
      bodyCopy: 'Nobody is watching. Wear the loud ones.',
      mobileAlign: 'left',
    },
    ctas: [cta('Shop running', { category: 'running-shoes' })],
    links: [
      tile('Shoes', 'runningShoe-Ember-Ocean-front', 'running-shoes'),
      tile('Tees', 'tee-Teal-Snow-front', 'jackets'),
      tile('Watches', 'watch-Charcoal-Ember-front', 'accessories', { bannerText: 'New' }),
      tile('Bottles', 'bottle-Forest-Dune-front', 'camp-kitchen'),
    ],
  }),
  item('story-module', 'story-text-alone', {
    background: background('#24364a'),
    message: { headline: 'No tiles, no picture', headlineColor: '#ffffff', mobileTextSize: '2' },
  }),
];
