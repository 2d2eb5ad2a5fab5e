import { choice, dropZones, gaps, matching, type Sample, several, table } from './markup.ts';

/** The passages of a reading section. The second has its gaps in the text. */
export const reading: Sample[] = [
  {
    title: 'Rice terraces of the north',
    contentHtml:
      '<h3>Rice terraces of the north</h3><p>For centuries, farmers in the northern mountains have shaped steep hillsides into steps that hold water. Each terrace follows the curve of the hill, so that rain runs slowly from one field to the next and takes little soil with it.</p><p>The fields are flooded in May. By September the rice turns gold, and families help one another with the harvest. No machine can reach the highest steps: everything is carried down on foot.</p><p>Visitors come for the colours, and they bring money. They also bring rubbish, and some villages now ask them to take it home. The oldest channels, cut into the rock by hand, still work. Each family looks after its own part, and a dry week without care would be felt in every field below.</p>',
    steps: [
      choice(
        'Why do the terraces follow the curve of the hill?',
        ['To look beautiful', 'To slow the water down', 'To make room for roads'],
        1,
        '<p>“… so that rain runs <b>slowly</b> from one field to the next.”</p>',
      ),
      gaps(
        '<p>Write ONE word for each gap.</p><p>Fields are flooded in …. The rice is ready in ….</p>',
        { right: ['May', 'September'], explain: '<p>Both months are in the second paragraph.</p>' },
      ),
      table(
        'Do these statements agree with the passage?',
        ['True', 'False', 'Not given'],
        [
          'Machines bring the harvest down.',
          'Some villages ask visitors to take their rubbish home.',
          'The channels were built by one family.',
        ],
        {
          right: ['False', 'True', 'Not given'],
          explain: '<p>“Everything is carried down on foot.”</p>',
        },
      ),
      several(
        'Which <b>TWO</b> things does the writer say about the channels?',
        [
          'They are cut into rock.',
          'They are new.',
          'Each family looks after a part.',
          'They are dry in May.',
        ],
        { right: ['A', 'C'], explain: '<p>Both are in the last paragraph.</p>' },
      ),
    ],
  },
  {
    title: 'The sleeping brain',
    contentHtml: dropZones(
      '<h3>The sleeping brain</h3><p>…</p><p>When we sleep, the brain does not rest. It goes through the day once more and decides what to keep. Pupils who sleep well after learning new words remember more of them a week later.</p><p>…</p><p>Bright screens tell the brain that it is still day. An hour without a phone before bed helps more than any tea.</p><p>…</p><p>Teenagers fall asleep later than children, and not because they are lazy: their inner clock has moved. Some schools have tried to begin at nine, and their pupils’ marks went up.</p>',
    ),
    steps: [
      {
        ...matching(
          'Choose the right heading for each paragraph.',
          {
            title: 'List of headings',
            items: [
              'Why light keeps us awake',
              'Dreams and their meaning',
              'The night shift of memory',
              'A later morning for schools',
              'How animals sleep',
            ],
          },
          '',
          {
            right: ['3', '1', '4'],
            explain: '<p>The first paragraph is about what the brain keeps.</p>',
          },
        ),
        template: 54,
      },
      choice(
        'What does the writer advise?',
        ['Tea before bed', 'An hour without a phone', 'Learning at night'],
        1,
        '<p>“An hour without a phone before bed helps more than any tea.”</p>',
      ),
      gaps('<p>Some schools now begin at …. Their pupils’ … went up.</p>', {
        right: ['nine', 'marks'],
        explain: '<p>See the last paragraph.</p>',
      }),
    ],
  },
  {
    title: 'Cities that drink the rain',
    contentHtml:
      '<h3>Cities that drink the rain</h3><p><b>A</b> Concrete is the enemy of rain. Where streets and roofs cover the ground, water has nowhere to go but the drains, and after a storm these are soon full.</p><p><b>B</b> A “sponge city” lets the ground do the work again. Parks lie lower than the streets around them and turn into ponds for a day. Pavements have pores, and roofs carry gardens.</p><p><b>C</b> The idea is cheap compared with larger drains, but it needs space, and in an old town space is what nobody has. There, even a row of trees in the right soil can hold a bathtub of water each.</p>',
    steps: [
      matching(
        'Which paragraph contains this information?',
        { title: 'Paragraphs', items: ['Paragraph A', 'Paragraph B', 'Paragraph C'] },
        '<p>a reason why drains overflow …</p><p>what trees can do …</p><p>a place that is dry on most days …</p>',
        { right: ['1', '3', '2'], explain: '<p>The parks turn into ponds “for a day”.</p>' },
      ),
      gaps(
        '<p>Complete the summary. Write ONE word for each gap.</p><p>In a sponge city, … are lower than streets, pavements have …, and there are gardens on the …. The idea costs little but needs ….</p>',
        {
          right: ['parks', 'pores', 'roofs', 'space'],
          explain: '<p>Paragraphs B and C.</p>',
        },
      ),
      choice(
        'What is the best title for the passage?',
        ['Why it rains more', 'Streets without cars', 'Letting the ground work again'],
        2,
        '<p>This is the main idea of paragraph B.</p>',
      ),
    ],
  },
];
