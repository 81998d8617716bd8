/** An answer to a question, or a reply to an answer. */
export interface Said {
  /**
   * Plain words or a piece of HTML: the first answer below holds a paragraph and a link.
   * makeAnswer passes the string on as it stands, so whatever shows it has to cope with both.
   */
  text: string;
  /**
   * Decides the author too. makeAnswer gives every text with this flag the same EXPERT, where the
   * others get a person drawn for their id. Left out, it becomes false in the finished answer.
   */
  isStaff?: boolean;
  /**
   * Becomes a date in makeAnswer, thirty days before the answer was written. Without it the
   * purchase date is an empty string.
   */
  hasBought?: boolean;
  /**
   * Lifts the highest possible number of votes from 7 to 24, but doesn't move the answer, because
   * makeQuestions keeps the order in which answers are written here. In the texts below it stands
   * on the first answer of a question, and on one at most.
   */
  isBest?: boolean;
  /**
   * Required, and empty when nobody replied, because makeAnswer maps over it without a check.
   * Nesting costs time: each level is dated up to three days after the one above it. An answer, a
   * reply and a reply to that reply come to nine days at most, which fits into the twelve days
   * that the youngest question is old. A fifth level could be dated in the future.
   */
  replies: Said[];
}

export interface Asked {
  /**
   * More than a label for the general questions: textsAbout draws their order from the product's
   * id and these words. Rewording one can move it to another place, and so in or out of the part
   * that a product with few reviews shows.
   */
  question: string;
  /**
   * May be empty, which gives a question that nobody has answered. The length also sets how many
   * votes the question can have: no answers allow up to 4, two allow up to 4 + 9 * 2 = 22.
   */
  answers: Said[];
}

/**
 * Takes the answers as separate arguments, so the calls below can be nested like the conversation
 * they stand for. With the question alone, the rest parameter is an empty array and not undefined.
 */
const ask = (question: string, ...answers: Said[]): Asked => ({ question, answers });
/**
 * Sets no flag, so the finished answer has neither a staff mark nor a purchase date. Replies are
 * built before the text they belong to, being its arguments, but get their ids after it, in
 * makeAnswer.
 */
const shopper = (text: string, ...replies: Said[]): Said => ({ text, replies });
const buyer = (text: string, ...replies: Said[]): Said => ({ text, replies, hasBought: true });
/**
 * Replies can come from anybody, whoever wrote the answer, since each one carries its own flags
 * and inherits none.
 */
const expert = (text: string, ...replies: Said[]): Said => ({ text, replies, isStaff: true });
/**
 * Wraps one of the three above and copies it, so its text, replies and other flags stay:
 * best(buyer('Not at all.')) has hasBought and isBest, both true, and an empty list of replies.
 */
const best = (said: Said): Said => ({ ...said, isBest: true });

/** Questions that fit any product except gift cards. */
export const ABOUT_ANYTHING = [
  ask(
    'Can I return it after I have tried it outside?',
    best(
      expert(
        '<p>Yes, within 60 days, if it is clean and complete. Our <a href="https://quorvel.example/s/returns">return policy</a> names the few exceptions.</p>',
        shopper(
          'Does that hold for things from the clearance table too?',
          expert(
            'It does. Bring the receipt, or have the cashier look it up by your phone number.',
          ),
        ),
      ),
    ),
    buyer(
      'I took mine back with mud on it. They were kind about it, but asked me to wipe it next time.',
    ),
  ),
  ask(
    'Is there a warranty, and whom do I call?',
    expert(
      'Two years against faults in material. Call 800-555-0142 and keep the order number at hand.',
    ),
    buyer('Had a seam repaired after fourteen months. Took nine days, no bill.'),
  ),
  ask(
    'Does the color look like it does in the pictures?',
    buyer('A shade darker in daylight. I like it better that way.'),
  ),
  ask(
    'Is this the same one that was in the window of the Ridgeport store last month?',
    shopper('Looks like it, but the one in the window had the older label.'),
  ),
  ask(
    'How long did shipping take for you?',
    buyer('Four days to Asheville.'),
    buyer('Ordered Sunday night, on my porch Wednesday.'),
    buyer(
      'Almost two weeks, but that was in the week of the snow.',
      shopper('Same here, that week nothing moved.'),
    ),
    expert(
      'Most orders leave our warehouse within a day. The tracking link in your e-mail is right.',
    ),
  ),
  ask('Is it worth waiting for the next sale?'),
  ask(
    'Would you give it to somebody who is just starting out?',
    best(buyer('Yes. My sister had never owned one and was fine after a weekend.')),
    shopper(
      'I would start with something smaller and trade up.',
      buyer('I did that and paid twice.'),
    ),
  ),
  ask(
    'What is in the box besides the thing itself?',
    buyer('A leaflet, a spare part in a tiny bag, and far too much paper.'),
  ),
  ask(
    'Where is it made?',
    expert(
      'The label of the current run says so under the bar code. It differs from color to color.',
    ),
  ),
  ask(
    'Does it smell when it is new?',
    buyer('For two days. Leave it on the balcony.'),
    buyer('Not at all.'),
  ),
  ask(
    'Can I pick it up in the store today?',
    expert(
      'If your store has it in stock, it is ready within two hours. Choose "Pick up" above the button.',
    ),
  ),
  ask(
    'How do you clean it?',
    best(buyer('Lukewarm water, a soft brush, patience. No dryer.')),
    expert('What Lena says. And no softener.'),
  ),
  ask('Does anyone sell spare parts for it?'),
  ask('Is it any good for left-handed people?', buyer('I am one and had no trouble.')),
  ask(
    'Mine arrived with a scratch. Is that normal?',
    expert(
      'It is not, and we are sorry. Write to us from the order in the app and we send another one.',
    ),
  ),
  ask(
    'How does it compare with last year’s?',
    buyer('Lighter, and the zipper no longer sticks. The rest is the same.'),
  ),
  ask('Will it survive a ten-year-old?', buyer('It has survived two of them, and a dog.')),
  ask(
    'Do you ship it to Alaska?',
    expert('We do. The checkout shows what it costs before you pay.'),
  ),
  ask(
    'Is the price for one or for a pair?',
    shopper('For one.'),
    expert('For what the first picture shows.'),
  ),
  ask('Does the employee discount apply?'),
  ask('Can it stay outside over winter?', buyer('It can, but it will look like it.')),
  ask(
    'Who designed this? It is beautiful.',
    expert('Thank you! We have passed it on to the maker, who was very pleased.'),
  ),
];

/** Questions by department. */
export const ABOUT: Record<string, Asked[]> = {
  'Camping & Hiking': [
    ask(
      'Is it really dry after a night of heavy rain?',
      best(
        buyer('Two nights on the Larkspur ridge, rain from the side, dry socks in the morning.'),
      ),
      expert(
        'It is, if you pitch it with the foot of the slope behind you and keep the vents open.',
        shopper(
          'Why the vents? I always close them.',
          expert('Your own breath is half a cup of water a night. It has to go somewhere.'),
        ),
      ),
      buyer('A few drops at the zipper. I waxed it and that was that.'),
      shopper('Bring a ground cloth all the same.'),
    ),
    ask(
      'How small does it pack?',
      buyer('About as big as a loaf of bread. A big loaf.'),
      expert('The measures are under "Specs" on the product page.'),
    ),
    ask('Does it fit into a bear box?', buyer('It did in the ones on the lower trail.')),
    ask('Can two grown people carry it for a week?', buyer('We did. One took the poles.')),
    ask(
      'What would you pack with it for a first trip?',
      expert('A lamp for each of you, a repair kit, and more tea than you think.'),
    ),
  ],
  Footwear: [
    ask(
      'Do they run small?',
      best(buyer('Half a size. I wear 9 and took 9.5.')),
      buyer('Not for me, but I have narrow feet.'),
      expert('Come in and let us measure both feet. They are hardly ever the same.'),
    ),
    ask('How many miles do they last?', buyer('The first pair did 420 before the sole went flat.')),
    ask('Are they fine without socks?', shopper('Please wear socks.')),
  ],
  Clothing: [
    ask(
      'Does it shrink in the wash?',
      buyer('A finger’s width in length, after the first time. Not since.'),
    ),
    ask(
      'How long are the sleeves?',
      expert('In size M, 25 inches from the shoulder seam.'),
      buyer('Long enough for my monkey arms.'),
    ),
    ask(
      'Is it warm enough for the stands in November?',
      best(buyer('With a sweater under it, yes, until the fourth quarter.')),
    ),
  ],
  'Team Sports': [
    ask(
      'Is it allowed in league games?',
      expert(
        'It carries the stamp of the league. Some schools have rules of their own, so ask the coach.',
      ),
    ),
    ask(
      'Which size for an eleven-year-old?',
      buyer('We took the middle one and it was right for two seasons.'),
    ),
    ask('How does it do on wet grass?', buyer('Slippery for a minute, then fine.')),
  ],
  'Racket Sports': [
    ask(
      'Is it strung?',
      expert('Yes, at a middling tension. We restring it in the store while you wait.'),
    ),
  ],
  Golf: [
    ask(
      'Does it help with a slice?',
      shopper('Nothing helps with my slice.'),
      expert('A lesson does. We have one on Saturdays.'),
    ),
  ],
  Cycling: [
    ask(
      'Do I have to put it together myself?',
      best(
        expert(
          'Only the pedals and the handlebar, with the key in the box. Or have it built in the store for nothing.',
        ),
      ),
      buyer('Twenty minutes and one swear word.'),
    ),
    ask('Does it take a child seat?', buyer('Ours clicks on without a tool.')),
  ],
  Paddling: [ask('Does it float when it is full of water?', buyer('It does. Ask me how I know.'))],
  Fishing: [
    ask(
      'Good for trout in small creeks?',
      buyer('Made for it, if you ask me.'),
      shopper('I would go one size lighter.'),
    ),
  ],
  'Winter Sports': [ask('Does it fog up?', buyer('Only in the lift line.'))],
  Fitness: [
    ask(
      'Do the neighbors below hear it?',
      best(buyer('With a mat under it they have stopped knocking.')),
    ),
    ask('Does it fit under a bed?', buyer('Under mine, with an inch to spare.')),
  ],
  'Hunting & Shooting': [
    ask('How loud is it, compared with the old one?', buyer('Noticeably quieter.')),
  ],
};

/**
 * These replace the other two lists instead of joining them, and the number of reviews doesn't
 * shorten them: a gift card without reviews still has all four. For a product with the id 12 they
 * take the ids from 12500 to 12507, four questions and four answers, numbered together.
 */
export const ABOUT_GIFT_CARDS = [
  ask(
    'Can it be spent in every store?',
    best(expert('In all of them, on the web site and in the app. It never expires.')),
  ),
  ask(
    'Can I choose the day on which it is sent?',
    buyer('Yes. I chose the morning of the party, and it was there before the guests.'),
  ),
  ask(
    'My mother has no e-mail. What now?',
    expert('Take the plastic one. We put it into an envelope and mail it for nothing.'),
    buyer('Mine came with a little bow.'),
  ),
  ask('Is there a largest amount?'),
];
