/*
 * Supplies the English questions, from family words for primary school to reported speech for
 * grade 9, as topics that other code looks up by name. The ask tag receives each block when the
 * module is first loaded, and the result stays under its topic name. Questions are in English or
 * Vietnamese, while the explanations are mainly Vietnamese with the English words they explain.
 * Three underscores mark the gap to fill, and the options are the words or phrases that could
 * stand there. The right one is written first throughout, and the line after the options says why
 * it fits.
 */
import { ask, type Topics } from './ask.ts';

/**
 * A wrong option has to be truly wrong, so other correct answers are kept out of the options.
 * "Whether" would fit beside "if", and "the following day" beside "the next day", so both are
 * named only in the explanations. "That" would also suit the girl who is talking and the book from
 * the library, so it is missing there; it is offered for Ha Long Bay, where the commas rule it
 * out. Check new options the same way. The content tests name the topic "Healthy living" directly,
 * so its spelling is fixed there as well. Colours needs no quotes because it is a single word.
 */
export const english: Topics = {
  // Tiểu học
  'My family': ask`
    “Mother” nghĩa là gì?
    mẹ | bố | chị | bà
    Mother: mẹ; father: bố; sister: chị hoặc em gái; grandmother: bà.
    Từ nào nghĩa là “ông”?
    grandfather | father | brother | grandmother
    Grandfather: ông; grandmother: bà.
    ___ is my sister.
    She | He | They | We
    Sister là nữ, nên ta dùng “she”.
    Từ nào không chỉ người trong gia đình?
    teacher | brother | father | sister
    Teacher là giáo viên.
    How old is your brother? – ___
    He's seven. | He's tall. | She's seven. | I'm fine.
    “How old” hỏi tuổi; brother là nam nên ta dùng “he”.
    My father's mother is my ___.
    grandmother | mother | sister | grandfather
    Mẹ của bố là bà.`,
  Colours: ask`
    Từ nào nghĩa là “màu đỏ”?
    red | blue | green | white
    Red: đỏ; blue: xanh da trời; green: xanh lá cây; white: trắng.
    “Pink” là màu gì?
    màu hồng | màu tím | màu nâu | màu đen
    Pink: hồng; purple: tím; brown: nâu; black: đen.
    Young leaves on a tree are usually ___.
    green | blue | black | purple
    Lá non trên cây thường có màu xanh lá cây.
    What colour is it? – ___
    It's yellow. | It's a cat. | I'm Nam. | Yes, it is.
    “What colour” hỏi màu sắc.
    Trộn màu “red” với màu “yellow” thì được màu nào?
    orange | green | purple | white
    Đỏ trộn với vàng thành cam.
    What colour ___ the pencils?
    are | is | am | do
    “The pencils” là số nhiều nên ta dùng “are”.`,
  'In the classroom': ask`
    Từ nào nghĩa là “quyển sách”?
    book | ruler | pen | bag
    Book: sách; ruler: thước kẻ; pen: bút mực; bag: cặp.
    You sit on a ___.
    chair | pencil | ruler | window
    Em ngồi trên ghế: chair.
    Cô giáo nói “Stand up, please.” Em làm gì?
    Đứng lên | Ngồi xuống | Mở sách | Đóng cửa
    Stand up: đứng lên; sit down: ngồi xuống.
    These ___ my pencils.
    are | is | am | be
    “These” và “pencils” là số nhiều nên ta dùng “are”.
    Em muốn xin vào lớp. Em nói:
    May I come in? | How are you? | What's this? | Goodbye!
    “May I…?” dùng để xin phép.
    Is this your ruler? – Yes, ___.
    it is | I am | they are | it isn't
    Hỏi “Is this…?”, ta trả lời “Yes, it is” hoặc “No, it isn't”.`,

  // Lớp 6
  'My new school': ask`
    We ___ a uniform at school every Monday.
    wear | do | play | study
    Wear a uniform: mặc đồng phục.
    My brother ___ to school by bus.
    goes | go | going | to go
    Chủ ngữ số ít “my brother” đi với “goes”.
    You use a ___ to draw circles.
    compass | rubber | calculator | notebook
    Compass: com-pa.
    They ___ homework after dinner.
    do | play | go | make
    Do homework: làm bài tập về nhà.
    Lan ___ late for school. She always comes early.
    is never | never is | is always | are never
    Trạng từ chỉ tần suất đứng sau động từ “be”.`,
  'Present continuous': ask`
    Look! The children ___ in the playground.
    are playing | play | plays | is playing
    “Look!” cho biết việc đang xảy ra: are + V-ing.
    She ___ a book at the moment.
    is reading | reads | read | are reading
    “At the moment” đi với thì hiện tại tiếp diễn.
    Dạng V-ing đúng của “swim” là:
    swimming | swiming | swimeing | swimmimg
    Động từ một âm tiết kết thúc bằng phụ âm – nguyên âm – phụ âm: gấp đôi phụ âm cuối.
    ___ you doing your homework now?
    Are | Do | Is | Does
    Câu hỏi: Are you + V-ing?
    I usually walk to school, but today I ___.
    am cycling | cycle | cycles | cycling
    “Today” cho biết việc khác với thường lệ, đang diễn ra trong thời gian này.`,
  'Natural wonders': ask`
    Ha Long Bay has many beautiful ___.
    islands | deserts | skyscrapers | buses
    Island: đảo.
    A ___ is a very dry area with a lot of sand.
    desert | forest | river | waterfall
    Desert: sa mạc.
    Mount Everest is the ___ mountain in the world.
    highest | higher | high | most high
    So sánh nhất của tính từ ngắn: the + adj-est.
    You ___ litter on the beach. It's against the rules.
    mustn't | must | can | should
    “Mustn't” dùng cho điều bị cấm.
    How ___ sun cream have we got?
    much | many | any | some
    “Sun cream” không đếm được nên đi với “how much”.`,

  // Lớp 9
  'Local community': ask`
    People who make things skilfully with their hands are called ___.
    artisans | electricians | firefighters | garbage collectors
    Artisan: nghệ nhân, thợ thủ công.
    Bat Trang is famous ___ its pottery.
    for | of | with | about
    Be famous for something: nổi tiếng về điều gì.
    A ___ takes rubbish away from our streets.
    garbage collector | police officer | delivery person | craftsman
    Garbage collector: người thu gom rác.
    This craft has been ___ from generation to generation.
    handed down | turned down | taken off | looked for
    Hand down: truyền lại cho thế hệ sau.
    They are discussing how ___ the old market.
    to preserve | preserve | preserving | preserved
    Sau từ để hỏi “how” ta dùng động từ nguyên mẫu có “to”.
    There are so many shops here. I don't know ___ to buy a present.
    where | who | why | whose
    Where to buy: mua ở đâu.`,
  'Healthy living': ask`
    You should eat more ___ to get vitamins.
    vegetables | sweets | crisps | soft drinks
    Rau củ có nhiều vitamin.
    If you ___ late every night, you may feel tired at school.
    stay up | get up | give up | make up
    Stay up late: thức khuya.
    Doing exercise regularly is good ___ your health.
    for | at | with | in
    Be good for something: tốt cho điều gì.
    You ___ drink enough water every day.
    should | shouldn't | can't | needn't
    “Should” dùng để khuyên nên làm gì.
    Teenagers need to keep a ___ between study and rest.
    balance | deadline | stress | diet
    Keep a balance between A and B: giữ cân bằng giữa A và B.`,
  'Relative clauses': ask`
    The girl ___ is talking to Nam is my sister.
    who | which | whose | where
    “Who” thay cho người và làm chủ ngữ của mệnh đề quan hệ.
    The book ___ I borrowed from the library is about space.
    which | who | whose | where
    “Which” thay cho vật.
    This is the village ___ my father was born.
    where | which | who | whose
    “Where” thay cho nơi chốn: was born in the village.
    The man ___ car was stolen called the police.
    whose | who | which | whom
    “Whose” chỉ sự sở hữu: his car.
    Ha Long Bay, ___ is in Quang Ninh, attracts many tourists.
    which | that | who | where
    Trong mệnh đề quan hệ không xác định (có dấu phẩy), ta không dùng “that”.
    In which sentence can we leave out the relative pronoun?
    The film that we watched was great. | The man who lives next door is a doctor. | The bag which is on the table is mine. | The girl whose bike is red is Lan.
    Ta bỏ được đại từ quan hệ khi nó làm tân ngữ: we watched the film.`,
  'Reported speech': ask`
    “I am tired,” she said. → She said that she ___ tired.
    was | am | were | be
    Động từ lùi một thì: am → was.
    “Do you like English?” she asked. → She asked me ___ I liked English.
    if | that | what | unless
    Câu hỏi Yes/No được tường thuật với “if” hoặc “whether”.
    In reported speech, “tomorrow” usually becomes ___.
    the next day | the day before | yesterday | that day
    Tomorrow → the next day hoặc the following day.
    “Where do you live?” he asked me. → He asked me ___.
    where I lived | where did I live | where do you live | where lived I
    Câu hỏi tường thuật có trật tự như câu kể: chủ ngữ đứng trước động từ.
    “Don't touch the glass,” the teacher told us. → The teacher told us ___ the glass.
    not to touch | don't touch | to not touching | didn't touch
    Tell somebody not to do something: bảo ai đừng làm gì.
    “I will help you,” Tom told me. → Tom told me that ___.
    he would help me | he would help you | I would help him | he will helped me
    Will → would; I (Tom) → he; you (tôi) → me.`,
  'Planet Earth': ask`
    Earth is the ___ planet from the Sun.
    third | first | second | fourth
    Thứ tự: Mercury, Venus, Earth, Mars.
    Which is the largest ocean on Earth?
    The Pacific Ocean | The Atlantic Ocean | The Indian Ocean | The Arctic Ocean
    Thái Bình Dương là đại dương lớn nhất.
    The place where an animal naturally lives is its ___.
    habitat | climate | orbit | landform
    Habitat: môi trường sống.
    “Fauna” means all the ___ of an area.
    animals | plants | rocks | rivers
    Fauna: hệ động vật; flora: hệ thực vật.
    ___ is the cutting down of trees over a large area.
    Deforestation | Recycling | Reforestation | Pollination
    Deforestation: nạn phá rừng; reforestation: trồng lại rừng.
    If we ___ less plastic, our oceans will be cleaner.
    use | used | will use | had used
    Câu điều kiện loại 1: if + thì hiện tại đơn, mệnh đề chính có “will”.`,
};
