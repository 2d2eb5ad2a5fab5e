import { html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { figuresOf } from '../practice/attempts.ts';
import { chaptersOf, problemsOf, subjectsOf } from '../practice/catalogue.ts';
import { webPage } from '../web-app/page.ts';

const simulations = [
  ['TOAN', 'do-thi', 'Đồ thị hàm số bậc hai'],
  ['TOAN', 'vong-tron', 'Đường tròn lượng giác'],
  ['VATLY', 'mach-dien', 'Lắp mạch điện nối tiếp và song song'],
  ['VATLY', 'thau-kinh', 'Đường đi của tia sáng qua thấu kính'],
  ['VATLY', 'con-lac', 'Con lắc đơn'],
  ['HOAHOC', 'can-bang', 'Cân bằng phương trình hoá học'],
  ['HOAHOC', 'do-ph', 'Đo độ pH của dung dịch quen thuộc'],
  ['SINH', 'te-bao', 'Khám phá tế bào thực vật'],
] as const;

export const laboratoryRoutes = [
  ...routes('main', {
    'GET api/laboratory/find': {
      handle: ({ query, origin }) => {
        const subject = query.get('subjectCode');
        return simulations
          .filter(([code]) => !subject || code === subject)
          .map(([code, id, title]) => ({
            title,
            urlThunbnail: `${origin}/storage/learning/laboratory-${code}.png`,
            urlFile: `${origin}/web/laboratory/${id}`,
          }));
      },
    },
    'GET api/school-online/report/practice/grades': {
      handle: ({ ...who }) =>
        subjectsOf(who.account.gradeId).map(({ id, name, gradeId }) => {
          const practised = chaptersOf(id, gradeId)
            .flatMap(problemsOf)
            .map(({ code }) => figuresOf(who, code))
            .filter(({ status }) => status > 0);
          return { subjectId: id, subjectName: name, gradeId, totalPractice: practised.length };
        }),
    },
  }),
  ...routes('web', {
    'GET laboratory/:id': {
      auth: false,
      headers: false,
      handle: ({ params }) => {
        const title = simulations.find(([, id]) => id === params.id)?.[2] ?? params.id;
        return html(
          webPage(
            title,
            `<p>Kéo thanh trượt và quan sát điều gì thay đổi.</p><input type="range">`,
          ),
        );
      },
    },
  }),
];
