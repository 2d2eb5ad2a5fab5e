import {
  choice,
  choices,
  flowChart,
  gaps,
  matching,
  type Sample,
  several,
  table,
} from './markup.ts';

/** The four parts of a listening section, ten questions each. */
export const listening: Sample[] = [
  {
    title: 'Joining the school library',
    contentHtml:
      '<p><b>Librarian:</b> You can borrow five books for two weeks. Bring your student card and a photo. The reading room is on the third floor; it closes at six, and on Saturdays at noon.</p>',
    steps: [
      gaps(
        '<p>Complete the notes. Write <b>ONE WORD OR A NUMBER</b> for each answer.</p><p>Books at a time: …</p><p>Borrowing time: … weeks</p><p>Bring your student card and a …</p><p>Reading room: on the … floor</p>',
        {
          right: ['five', 'two', 'photo', 'third'],
          explain: '<p>“You can borrow <b>five</b> books for <b>two</b> weeks.”</p>',
        },
      ),
      choice(
        'When does the reading room close on Saturdays?',
        ['At noon', 'At six', 'Never'],
        0,
        '<p>“… and on Saturdays at <b>noon</b>.”</p>',
      ),
      choice(
        'What happens to a book that comes back late?',
        ['The pupil pays a fine', 'The pupil helps in the library', 'Nothing'],
        1,
        '<p>“We don’t ask for money. You help us for an hour.”</p>',
      ),
      gaps(
        '<p>Complete the card.</p><p>Name: Lan …</p><p>Class: …</p><p>Street: 12 … Street</p><p>Favourite books: …</p>',
        {
          right: ['Tran', '9B', 'Lotus', 'travel'],
          explain: '<p>Lan spells her family name: T-R-A-N.</p>',
        },
      ),
    ],
  },
  {
    title: 'A day at the craft village',
    contentHtml:
      '<p><b>Guide:</b> Welcome to the village. We begin at the kiln, then walk past the market to the old well.</p>',
    steps: [
      matching(
        'What does the guide say about each place? Choose the right letter from the box.',
        {
          title: 'Remarks',
          items: [
            'It is closed today',
            'It is the oldest building',
            'You may take photos there',
            'You can buy lunch there',
            'It needs a ticket',
            'Children must not go in',
          ],
        },
        '<p>The kiln …</p><p>The market …</p><p>The old well …</p><p>The museum …</p>',
        {
          right: ['6', '4', '2', '1'],
          explain: '<p>The kiln is hot: children must stay outside.</p>',
        },
      ),
      several(
        'Which <b>TWO</b> things should visitors bring?',
        ['a hat', 'old clothes', 'a notebook', 'their own clay', 'an umbrella'],
        {
          right: ['A', 'B'],
          explain: '<p>“It is sunny, and clay doesn’t wash out.”</p>',
        },
      ),
      table(
        'Who can join each workshop?',
        ['All', 'Adults', 'Groups'],
        ['Painting a bowl', 'Working at the wheel', 'Firing the kiln', 'Glazing'],
        {
          right: ['All', 'Groups', 'Adults', 'All'],
          explain: '<p>Only adults may stand at the fire.</p>',
        },
      ),
    ],
  },
  {
    title: 'Planning a science project',
    contentHtml:
      '<p><b>Minh:</b> Let’s measure the water first. <b>Teacher:</b> Good, and write the numbers down every day.</p>',
    steps: [
      flowChart(
        'How the pupils clean the water',
        [
          'Pour the water through a … of sand',
          'Leave it in the … for one day',
          'Add a little …',
          'Test it with … paper',
        ],
        {
          right: ['layer', 'sun', 'salt', 'litmus'],
          explain: '<p>The steps come in this order in the talk.</p>',
        },
      ),
      choices(
        'Which of these do the pupils have already? Choose all that are right.',
        ['a bottle', 'a lamp', 'some sand', 'a thermometer'],
        {
          right: ['a bottle', 'some sand'],
          explain: '<p>They still have to buy a lamp and a thermometer.</p>',
        },
      ),
      choice(
        'Why does Minh want to repeat the test?',
        ['The bottle broke', 'Two results differed', 'The teacher was away', 'It was fun'],
        1,
        '<p>“Yesterday it was seven, today nine. That can’t be.”</p>',
      ),
      choice(
        'What will they show at the fair?',
        ['a film', 'a poster', 'a model'],
        2,
        '<p>“People like things that they can touch: a <b>model</b>.”</p>',
      ),
      gaps('<p>They meet again on … at … o’clock.</p>', {
        right: ['Friday', 'four'],
        explain: '<p>“Friday, four o’clock, in the lab.”</p>',
      }),
    ],
  },
  {
    title: 'The history of the bicycle',
    contentHtml:
      '<p><b>Lecturer:</b> The first bicycles had no pedals at all: riders pushed themselves along with their feet.</p>',
    steps: [
      gaps(
        '<p>Complete the notes. Write <b>ONE WORD</b> for each answer.</p><ul><li>The first bicycles had no …</li><li>Their frames were made of …</li><li>Riders pushed with their …</li><li>A large front … made them faster</li><li>Falls were common on bad …</li></ul>',
        {
          right: ['pedals', 'wood', 'feet', 'wheel', 'roads'],
          explain: '<p>“No <b>pedals</b>, a <b>wooden</b> frame …”</p>',
        },
      ),
      gaps(
        '<table><tr><th>Invention</th><th>What it brought</th></tr><tr><td>…</td><td>power for the back wheel</td></tr><tr><td>Air in the tyres</td><td>more …</td></tr><tr><td>Gears</td><td>easier …</td></tr></table>',
        {
          right: ['chain', 'comfort', 'hills'],
          explain: '<p>The chain changed everything.</p>',
        },
      ),
      several(
        'Which <b>TWO</b> groups used bicycles first for their work?',
        ['postmen', 'farmers', 'doctors', 'soldiers'],
        { right: ['A', 'C'], explain: '<p>“Letters and medicine travelled on two wheels.”</p>' },
      ),
    ],
  },
];
